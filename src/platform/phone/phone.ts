/**
 * The services of the phone that the app relies on. `browser/` serves what a browser offers,
 * `standIn/` imitates the rest during development; a phone shell can bring an implementation
 * of its own.
 *
 * An operation that fails rejects with a PhoneFailure. A user who closes a picker has picked
 * nothing: that is null, not a failure.
 */
export interface Phone {
  readonly system: SystemService;
  readonly lifecycle: LifecycleService;
  readonly network: NetworkService;
  readonly runtime: RuntimeService;
  readonly push: PushService;
  readonly permissions: PermissionService;
  readonly location: LocationService;
  readonly bluetooth: BluetoothService;
  readonly http: HttpService;
  readonly files: FileService;
  readonly media: MediaService;
  readonly chatProvider: ChatProviderService;
  readonly signIn: SignInService;
  readonly payment: PaymentService;
  vibrate(length: "short" | "long"): void;
  copyText(text: string): Promise<void>;
  dial(number: string): Promise<void>;
}

/** Code of a failure that was the user's own choice. */
export const CANCELLED = -2;

export class PhoneFailure extends Error {
  override readonly name = "PhoneFailure";
  constructor(
    message: string,
    readonly code?: number,
  ) {
    super(message);
  }
  /** What a toast shows of the failure. */
  toJSON() {
    return { errMsg: this.message, code: this.code };
  }
}

type Stop = () => void;

export interface SystemInfo {
  /** "android" or "ios" on the phones that the app is made for. */
  platform: string;
  /** Name and version of the system, such as "iOS 16.4". */
  system: string;
  model: string;
  /** Name of the framework's platform, for the behaviour log. */
  uniPlatform: string;
  pixelRatio: number;
  /** Sizes in px, of the app's own screen also where it stands in a wide window. */
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  safeArea: { left: number; top: number; right: number; bottom: number };
  safeAreaInsets: { left: number; top: number; right: number; bottom: number };
}

export interface SystemService {
  info(): SystemInfo;
}

export interface LifecycleService {
  /** The app comes back to the foreground. Not called for the launch itself. */
  onShow(listener: () => void): Stop;
  onHide(listener: () => void): Stop;
}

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

export interface LauncherShortcut {
  id: string;
  title: string;
  shortLabel: string;
  /** Page that the shortcut delivers as the extra "path" of the start. */
  path: string;
  icon: string;
}

export interface RuntimeService {
  /** Version of the installed app. */
  version(): string;
  /** Starts the app anew, at its entry page. */
  restart(): void;
  /** Opens a web page, or an app's page in a store. */
  openOutside(url: string): void;
  setBadge(count: number): void;
  /** "shortcut" when a quick action started the app. */
  launcher(): string;
  /** iOS: the text that the quick action hands over. */
  launchArguments(): string;
  /** iOS: a quick action was tapped while the app is alive. */
  onNewIntent(listener: () => void): Stop;
  /** Android: a text that came with the start, such as the page of a launcher shortcut. */
  intentExtra(name: string): string | null;
  removeIntentExtra(name: string): void;
  installShortcuts(shortcuts: LauncherShortcut[]): void;
  /**
   * Installs a downloaded package, also an older one. Rejects one whose signature doesn't show
   * that the app's publisher made it, for this app and this version.
   */
  installPackage(path: string, version: string): Promise<void>;
}

export interface PushEvent {
  /** The record that the server sent, as JSON text or parsed. */
  payload?: unknown;
  /** iOS: present on a notification that the system delivered. */
  aps?: unknown;
  /** iOS: "receive" for a message handed to the running app, "click" for a tapped notification. */
  type?: string;
  /** iOS: may carry the record of a tapped notification in place of `payload`. */
  component?: unknown;
}

export interface PushService {
  /** Empty while the phone has no push service. */
  clientId(): Promise<string>;
  /** Lets the system show incoming notifications on its own. */
  setAutoNotification(on: boolean): void;
  onReceive(listener: (event: PushEvent) => void): Stop;
  onClick(listener: (event: PushEvent) => void): Stop;
  /** Shows a notification; `cover` replaces the one before. */
  notify(notification: { title: string; content: string; payload: string; cover: boolean }): void;
  /** iOS: the badge that the push vendor keeps. */
  setVendorBadge(count: number): void;
}

export interface PermissionService {
  /** Android: asks the user. 1 granted, 0 refused this time, -1 refused for good. */
  request(name: string): Promise<1 | 0 | -1>;
  /** iOS: reads, without asking. */
  isAuthorized(name: "camera" | "photoLibrary" | "location"): Promise<boolean>;
  notificationsAllowed(): Promise<boolean>;
  /** Rejects where the user has to find them himself. */
  openAppSettings(): Promise<void>;
}

export interface LocationService {
  isServiceOn(): boolean;
  position(): Promise<{ latitude: number; longitude: number }>;
}

export interface BluetoothDevice {
  name: string;
  localName: string;
  deviceId: string;
  advertisData: ArrayBuffer;
}

/** Bluetooth LE. A listener that is set replaces the one before. */
export interface BluetoothService {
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

export interface HttpRequest {
  url: string;
  method: "GET" | "POST";
  header: Record<string, string>;
  /** Sent as the query of a GET, without its empty fields, and as the JSON body of a POST. */
  data: object;
}

export interface HttpResponse {
  statusCode: number;
  /** The parsed body, or its text where it isn't JSON. */
  data: unknown;
}

export interface UploadRequest {
  url: string;
  filePath: string;
  /** Name of the form field that carries the file. */
  name: string;
  header: Record<string, string>;
  formData: Record<string, string>;
}

/**
 * Gives up after 60 s, a file's transfer when nothing has moved for so long. Rejects when no
 * answer came; an HTTP error status is an answer.
 */
export interface HttpService {
  /** Never answered from a cache. */
  request(request: HttpRequest): Promise<HttpResponse>;
  upload(request: UploadRequest): Promise<{ statusCode: number; data: string }>;
  /** Gives the path of a temporary file; `files.save` keeps it. */
  download(
    url: string,
    onProgress?: (progress: { downloadedSize: number; totalSize: number }) => void,
  ): Promise<{ statusCode: number; tempFilePath: string }>;
}

/**
 * Local files. Their paths work as the `src` of pictures and players, also after a restart of the
 * app. What nobody saves may be gone after a week.
 */
export interface FileService {
  isLocal(path: string): boolean;
  /** Keeps a file for good and gives its lasting path. */
  save(path: string): Promise<string>;
  exists(path: string): Promise<boolean>;
  /** In bytes. */
  size(path: string): Promise<number>;
  remove(path: string): Promise<void>;
  /** Shows a document in the phone's own viewer. */
  open(path: string): Promise<void>;
}

export type MediaSource = "album" | "camera";

/** What is picked or made here is a local file. */
export interface MediaService {
  /** "compressed" among the sizes gives pictures fit for a phone's connection. */
  pickImages(options: {
    count: number;
    sizeType: ("original" | "compressed")[];
    sourceType: MediaSource[];
  }): Promise<string[] | null>;
  /** The duration is 0 where the phone can't read it. */
  pickVideo(options: {
    sourceType: MediaSource[];
  }): Promise<{ path: string; duration: number; size: number } | null>;
  imageInfo(path: string): Promise<{ width: number; height: number; path: string }>;
  cropImage(
    path: string,
    area: { left: number; top: number; width: number; height: number },
  ): Promise<string>;
  videoFirstFrame(path: string): Promise<string>;
  saveImageToAlbum(path: string): Promise<void>;
  saveVideoToAlbum(path: string): Promise<void>;
}

export type ShareContent =
  | { kind: "webPage"; href: string; title: string; summary?: string; imageUrl?: string }
  | { kind: "image"; imageUrl: string }
  | {
      kind: "miniProgram";
      title: string;
      imageUrl: string;
      miniProgram: { id: string; path: string; type: 0 | 1 | 2; webUrl: string };
    };

/** The chat app of the phone, under the provider name "weixin". */
export interface ChatProviderService {
  /** Names of the share services that the phone offers. */
  providers(): Promise<string[]>;
  /** Rejects also when cancelled. */
  share(share: {
    scene: "WXSceneSession" | "WXSceneTimeline";
    content: ShareContent;
  }): Promise<{ errMsg: string }>;
  openCustomerService(service: { corpid: string; url: string }): Promise<void>;
}

export type SignInProvider = "weixin" | "apple";

/** What the provider tells of the user, with the proof that it was the provider who told it. */
export interface SignInUser {
  openId: string;
  unionId?: string;
  nickName?: string;
  avatarUrl?: string;
  realUserStatus?: number;
  fullName?: { givenName?: string; familyName?: string };
  source?: number;
  /** A one-time code or an identity token that the server checks with the provider. */
  proof: string;
}

export interface SignInService {
  providers(): Promise<SignInProvider[]>;
  signIn(provider: SignInProvider): Promise<SignInUser>;
}

export type PaymentProvider = "wxpay" | "alipay";

export interface PaymentService {
  /** `orderInfo` are the server's parameters, handed on unread. Rejects also when cancelled. */
  pay(provider: PaymentProvider, orderInfo: unknown): Promise<void>;
}
