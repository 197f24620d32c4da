/*
 * Passes traffic to the browser's network while the settings say online. Going offline closes the
 * open sockets, makes new HTTP calls fail and turns the status to "none". The flag is read at each
 * call, so a change needs no new service.
 */
import {
  PhoneFailure,
  type HttpService,
  type NetworkService,
  type NetworkStatus,
  type Phone,
} from "../phone";
import type { OpenSettings } from "./settings";

/** The browser's network, which the settings can cut off. */
export function standInNetwork(
  settings: OpenSettings,
  browser: Phone,
): { network: NetworkService; http: HttpService } {
  const sockets = new Set<WebSocket>();
  settings.onChange(({ isOffline }) => {
    // Changes to other settings arrive without `isOffline` and leave the sockets open.
    if (isOffline) for (const socket of sockets) socket.close();
  });

  const status = async (): Promise<NetworkStatus> =>
    settings.current.isOffline
      ? { isConnected: false, networkType: "none" }
      : browser.network.status();

  const whileOnline =
    <Input extends unknown[], Answer>(send: (...input: Input) => Promise<Answer>) =>
    async (...input: Input) => {
      // Checked only before sending: a request already under way runs on.
      if (settings.current.isOffline) throw new PhoneFailure("网络连接失败");
      return send(...input);
    };

  return {
    network: {
      status,
      onChange(listener) {
        // Asks for the status afresh, so a browser event during offline mode still reports "none".
        const tell = async () => listener(await status());
        const stops = [
          browser.network.onChange(tell),
          settings.onChange(({ isOffline }) => {
            if (isOffline !== undefined) void tell();
          }),
        ];
        return () => stops.forEach((stop) => stop());
      },
      openSocket(url) {
        const socket = browser.network.openSocket(url);
        sockets.add(socket);
        socket.addEventListener("close", () => sockets.delete(socket));
        // Offline, the caller still gets a socket, and learns of the failure from its close event
        // instead of an exception.
        if (settings.current.isOffline) socket.close();
        return socket;
      },
    },
    http: {
      request: whileOnline(browser.http.request),
      upload: whileOnline(browser.http.upload),
      download: whileOnline(browser.http.download),
    },
  };
}
