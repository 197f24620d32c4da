import type { Stop } from "./stop";

export interface NetworkStatus {
  isConnected: boolean;
  /** "wifi", "4g", … or "none". */
  networkType: string;
}

export interface NetworkService {
  status(): Promise<NetworkStatus>;
  onChange(listener: (status: NetworkStatus) => void): Stop;
  openSocket(url: string): WebSocket;
}
