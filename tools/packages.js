// Runs before any package is installed, so it uses none.
import { execSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

/**
 * @param {string} lockFile
 * @returns {Record<string, { version?: string, optional?: boolean }>}
 */
const packagesOf = (lockFile) =>
  existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, "utf8")).packages : {};

/** The bundler's: on others, npm leaves out its native part without a word. */
function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split(".").map(Number);
  if (major > 22 || (major === 22 && minor >= 13) || (major === 20 && minor >= 19)) return;
  console.error(`This is Node.js ${process.versions.node}. It takes 22.13 or later.`);
  process.exit(1);
}

export function installPackages() {
  checkNode();
  const installed = packagesOf("node_modules/.package-lock.json");
  const isMissing = Object.entries(packagesOf("package-lock.json")).some(
    // The nameless one is the project itself; optional ones are for other systems.
    ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
  );
  if (!isMissing) return;
  console.log("Installing packages …");
  execSync("npm ci --no-audit --no-fund --loglevel error", { stdio: "inherit" });
}
