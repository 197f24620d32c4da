// Runs before any package is installed, so it uses none.
import { execSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

/**
 * @param {string} lockFile
 * @returns {Record<string, { version?: string, optional?: boolean }>}
 */
const packagesOf = (lockFile) =>
  existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, "utf8")).packages : {};

export function installPackages() {
  const installed = packagesOf("node_modules/.package-lock.json");
  const isMissing = Object.entries(packagesOf("package-lock.json")).some(
    // The nameless one is the project itself; optional ones are for other systems.
    ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
  );
  if (!isMissing) return;
  console.log("Installing packages …");
  execSync("npm ci --no-audit --no-fund --loglevel error", { stdio: "inherit" });
}
