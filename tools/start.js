import { spawn, spawnSync } from "node:child_process";
import { fileURLToPath } from "node:url";
import { installPackages } from "./packages.js";

installPackages();

const isDev = process.argv.includes("--dev");
if (!isDev) {
  const { status } = spawnSync("vite build --logLevel warn", { shell: true, stdio: "inherit" });
  if (status) process.exit(status);
}

const tsx = fileURLToPath(import.meta.resolve("tsx/cli"));
const server = spawn(
  process.execPath,
  isDev
    ? [tsx, "watch", "--clear-screen=false", "--include", "server", "tools/devServer.ts"]
    : [tsx, "server/main.ts"],
  { stdio: "inherit" },
);
// Ctrl-C reaches the server too; it ends first.
process.on("SIGINT", () => {});
process.on("SIGTERM", () => server.kill());
server.on("exit", (code) => process.exit(code ?? 0));
