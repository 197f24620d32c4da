import { inOurForm } from "@/api/replyRules";
import { phone } from "@/platform/phone";

const OPENS_WITHIN_MS = 5000;
const HEARTBEAT_MS = 5000;
const RECONNECT_MS = 20000;

export interface SocketLine<Message> {
  /** Address up to the token. */
  base: string;
  token(): string;
  receive(message: Message): void;
  /** It is open, also after a break that has swallowed messages. */
  opened?(): void;
}

type Timer = ReturnType<typeof setTimeout>;

/**
 * One live line to the message service. An opening that gets no answer is tried again. A line that
 * drops later stays down: the app asks the server whether it still sees this phone, and calls
 * `initWebSocket` if not.
 */
export class SocketClient<Message> {
  private webSocket?: WebSocket;
  private openCheck?: Timer;
  private heartbeat?: Timer;
  private reconnecting?: Timer;
  /** While true, the end of the connection starts no new one. */
  private isNormalClose = false;

  constructor(private readonly line: SocketLine<Message>) {}

  /** Opens a connection in place of the current one. Signed out, it does nothing. */
  initWebSocket() {
    const token = this.line.token();
    if (!token) return;
    if (this.webSocket) {
      this.nclose(true);
      unlisten(this.webSocket);
    }
    const socket = phone.network.openSocket(`${this.line.base}${encodeURIComponent(token)}/DUVIZE`);
    this.webSocket = socket;

    clearTimeout(this.openCheck);
    this.openCheck = setTimeout(() => {
      if (!this.isOpen) this.reconnect();
    }, OPENS_WITHIN_MS);

    socket.onopen = () => {
      clearTimeout(this.reconnecting);
      clearTimeout(this.openCheck);
      this.isNormalClose = true;
      this.startWsHeartbeat();
      this.line.opened?.();
    };
    socket.onclose = () => {
      if (!this.isNormalClose) this.reconnect();
    };
    socket.onerror = () => {
      clearTimeout(this.openCheck);
      if (!this.isNormalClose) this.reconnect();
    };
    socket.onmessage = ({ data }) => {
      const message = readMessage<Message>(data);
      if (message) this.line.receive(message);
    };
  }

  /** Half a second from now, revives the heartbeat, or the connection if that is gone. */
  checkConnect() {
    if (!this.webSocket) return;
    setTimeout(() => {
      if (this.isOpen) this.startWsHeartbeat();
      else this.initWebSocket();
    }, 500);
  }

  nclose(isNormal = false) {
    clearInterval(this.heartbeat);
    this.isNormalClose = isNormal;
    this.webSocket?.close();
  }

  private reconnect() {
    this.nclose();
    clearTimeout(this.reconnecting);
    this.reconnecting = setTimeout(() => {
      if (!this.isOpen) this.initWebSocket();
    }, RECONNECT_MS);
  }

  private startWsHeartbeat() {
    clearInterval(this.heartbeat);
    this.heartbeat = setInterval(() => {
      if (this.isOpen && this.line.token()) this.webSocket?.send("心跳");
      else clearInterval(this.heartbeat);
    }, HEARTBEAT_MS);
  }

  private get isOpen() {
    return this.webSocket?.readyState === WebSocket.OPEN;
  }
}

/** What a replaced connection still reports is no longer of interest. */
function unlisten(socket: WebSocket) {
  socket.onopen = socket.onclose = socket.onerror = socket.onmessage = null;
}

/** The record in a frame, unless it only answers a heartbeat. */
function readMessage<Message>(frame: string): Message | undefined {
  try {
    const record = inOurForm(JSON.parse(frame));
    return record?.isHeartbeat === true ? undefined : record;
  } catch {
    return undefined;
  }
}

/** Hands on messages that arrive together one by one, so that each is seen on its own. */
export function paced<Message>(receive: (message: Message) => void) {
  let waiting = 0;
  return (message: Message) => {
    waiting += 1;
    setTimeout(() => {
      waiting -= 1;
      receive(message);
    }, 50 * waiting);
  };
}
