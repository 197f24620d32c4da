import type { Stop } from "./stop";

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
  /** Starts the app anew, at its entry page or the one given. */
  restart(url?: string): void;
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
