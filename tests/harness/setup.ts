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
    /** Folder of the trial pages, which stand on the app's own ground and on nothing else. */
    trialApp: string;
  }
}

async function build(folder: string, source = ".", environment = 0) {
  // Other builds may run beside this one: it has a folder of its own.
  await promisify(exec)(
    `vite build ${source} --config vite.config.ts --logLevel warn --bypass-lock --outDir ${folder}`,
    {
      env: { ...process.env, NODE_ENV: "production", VITE_APP_ENV: String(environment) },
    },
  );
  return folder;
}

export default async function setup(project: TestProject) {
  const executablePath = findChromium();
  if (!executablePath) {
    throw new Error("The flows need Chromium: install it, or name it in CHROMIUM_PATH.");
  }
  await rm("tests/failures", { recursive: true, force: true });
  const folder = await mkdtemp(join(tmpdir(), "tarvina-flows-"));
  const [app, productionApp, trialApp] = await Promise.all([
    build(join(folder, "app")),
    build(join(folder, "productionApp"), ".", 12),
    build(join(folder, "trialApp"), "tests/trial"),
  ]);
  const browser = await chromium.launchServer({
    executablePath,
    args: [
      // Nothing outside this machine is asked, and no look-up is waited for.
      "--disable-quic",
      "--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1",
      // A camera that shows a clock, a microphone that beeps, and a user who allows both.
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
    ],
  });
  project.provide("app", app);
  project.provide("productionApp", productionApp);
  project.provide("trialApp", trialApp);
  project.provide("browser", browser.wsEndpoint());

  return async () => {
    await browser.close();
    await rm(folder, { recursive: true });
  };
}
