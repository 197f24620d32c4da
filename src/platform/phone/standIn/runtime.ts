/*
 * Lays the settings over the browser's runtime: version, launch arguments and intent extras come
 * from them first. Installing a package checks its signature and then only records the new
 * version. `tapShortcut` acts as the home screen would, feeding the values that the service hands
 * the app.
 */
import { createEventBus } from "../../events";
import { readFile } from "../browser/files";
import { PhoneFailure, type LauncherShortcut, type Phone, type RuntimeService } from "../phone";
import { isPublished } from "./packages";
import { serverLines } from "./serverLines";
import type { OpenSettings } from "./settings";

/** The runtime, and what taps one of the app's shortcuts on the phone's home screen. */
export function standInRuntime(settings: OpenSettings, { runtime, http }: Phone, app: string) {
  const events = createEventBus<{ newIntent: void }>();
  let shortcuts: LauncherShortcut[] = [];
  /** Counts for one start only. */
  let { launchArguments } = settings.current;
  // The settings outlive a reload, so the text is cleared there once copied; otherwise each later
  // start would look like a shortcut's.
  settings.set({ launchArguments: "" });

  const service: RuntimeService = {
    ...runtime,
    version: () => settings.current.version ?? runtime.version(),
    launcher: () => (launchArguments ? "shortcut" : ""),
    launchArguments: () => launchArguments,
    onNewIntent: (listener) => events.on("newIntent", listener),
    intentExtra: (name) => settings.current.intentExtras[name] ?? runtime.intentExtra(name),
    removeIntentExtra(name) {
      runtime.removeIntentExtra(name);
      // JSON leaves out undefined values, so the name is gone after a reload. Reads fall back to
      // the browser's runtime, hence the removal there too.
      settings.set({ intentExtras: { ...settings.current.intentExtras, [name]: undefined } });
    },
    installShortcuts: (installed) => (shortcuts = installed),
    async installPackage(path, version) {
      const key = await http.request({
        url: serverLines.publisherKey,
        method: "GET",
        header: {},
        data: {},
      });
      const isGenuine = await isPublished(
        await readFile(path),
        app,
        version,
        key.data as JsonWebKey,
      );
      // The preset failure comes after this check, so a wrongly signed package reports -1205 even
      // when "fail" is set.
      if (!isGenuine) throw new PhoneFailure("安装包签名错误", -1205);
      if (settings.current.answers.installation === "fail") throw new PhoneFailure("安装失败", -1);
      // From here on `version()` returns the installed version, also after a reload.
      settings.set({ version });
    },
  };

  /** On iOS by its type, on Android by its id. */
  function tapShortcut(name: string) {
    if (settings.current.platform === "ios") {
      // Set before the event, so that a listener reading `launchArguments` finds the new text.
      launchArguments = JSON.stringify({ type: name });
      events.emit("newIntent", undefined);
      return;
    }
    // The path is known only from the list the app installed last, so a name outside it is an
    // error.
    const shortcut = shortcuts.find(({ id }) => id === name);
    if (!shortcut) throw new Error(`The app has installed no shortcut "${name}"`);
    // Replaces all earlier extras with the path alone.
    settings.set({ intentExtras: { path: shortcut.path } });
  }
  return { service, tapShortcut };
}
