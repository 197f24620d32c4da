import { exec } from "node:child_process";
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { chromium } from "playwright-core";
import type { TestProject } from "vitest/node";
import { findChromium } from "../../tools/chromium.js";

declare module "vitest" {
  export interface ProvidedContext {
    /** Where the one browser of all flows listens. */
    browser: string;
    /** Folder of the app as it is built for this machine. */
    app: string;
    /** Folder of the app as its users get it. */
    productionApp: string;
  }
}

async function build(folder: string, environment: number) {
  // Other builds may run beside this one: it has a folder of its own.
  await promisify(exec)(`vite build --logLevel warn --bypass-lock --outDir ${folder}`, {
    env: { ...process.env, VITE_APP_ENV: String(environment) },
  });
  return folder;
}

export default async function setup(project: TestProject) {
  const executablePath = findChromium();
  if (!executablePath) {
    throw new Error("The flows need Chromium: install it, or name it in CHROMIUM_PATH.");
  }
  const folder = await mkdtemp(join(tmpdir(), "tarvina-flows-"));
  const [app, productionApp] = await Promise.all([
    build(join(folder, "app"), 0),
    build(join(folder, "productionApp"), 12),
  ]);
  const browser = await chromium.launchServer({
    executablePath,
    // Nothing outside this machine is asked, and no look-up is waited for.
    args: ["--disable-quic", "--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1"],
  });
  project.provide("app", app);
  project.provide("productionApp", productionApp);
  project.provide("browser", browser.wsEndpoint());

  return async () => {
    await browser.close();
    await rm(folder, { recursive: true });
  };
}
