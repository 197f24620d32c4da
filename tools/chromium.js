import { execSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/** @param {string} path */
function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser that the flows run in. `CHROMIUM_PATH` names one that isn't on the PATH. */
export function findChromium() {
  const { CHROMIUM_PATH, PATH = "" } = process.env;
  return (
    CHROMIUM_PATH ||
    PATH.split(delimiter)
      .flatMap((folder) => names.map((name) => join(folder, name)))
      .find(isProgram)
  );
}

function hasChineseFont() {
  try {
    return execSync("fc-list :lang=zh", { encoding: "utf8" }) !== "";
  } catch {
    return false;
  }
}

/** Installs the browser and a font for its texts where that needs nobody's consent. */
export function installChromium() {
  const missing = [
    ...(findChromium() ? [] : ["chromium"]),
    ...(hasChineseFont() ? [] : ["fonts-wqy-zenhei"]),
  ];
  const canInstall = process.getuid?.() === 0 && isProgram("/usr/bin/apt-get");
  if (missing.length === 0 || !canInstall) return;
  console.log(`Installing ${missing.join(" and ")} …`);
  try {
    execSync(
      `apt-get update -qq && apt-get install -y -qq --no-install-recommends ${missing.join(" ")}`,
      {
        stdio: ["ignore", "ignore", "inherit"],
        env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
      },
    );
  } catch {
    console.warn("That failed. The browser flows will say what they lack.");
  }
}
