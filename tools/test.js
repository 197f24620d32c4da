import { spawnSync } from "node:child_process";
import { installChromium } from "./chromium.js";
import { installPackages } from "./packages.js";

installPackages();
installChromium();

// With names given, only the test files whose path holds one of them run.
const names = process.argv.slice(2);
const command = names.length > 0 ? `vitest run ${names.join(" ")}` : "tsx tools/checkAll.ts";
const { status } = spawnSync(command, { shell: true, stdio: "inherit" });
process.exitCode = status ?? 1;
