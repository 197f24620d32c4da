export interface BluetoothDevice {
  name: string;
  localName: string;
  deviceId: string;
  advertisData: ArrayBuffer;
}

/** Bluetooth LE. A listener that is set replaces the one before. */
export interface BluetoothService {
  /** Says so on a phone without it. */
  readonly missing?: string;
  openAdapter(): Promise<void>;
  closeAdapter(): Promise<void>;
  listenAdapterState(listener: (state: { available: boolean }) => void): void;
  startDiscovery(options: { allowDuplicates: boolean }): Promise<void>;
  stopDiscovery(): Promise<void>;
  listenDeviceFound(listener: (report: { devices: BluetoothDevice[] }) => void): void;
  connect(deviceId: string): Promise<void>;
  disconnect(deviceId: string): Promise<void>;
  services(deviceId: string): Promise<{ uuid: string }[]>;
  characteristics(deviceId: string, serviceUuid: string): Promise<{ uuid: string }[]>;
}
