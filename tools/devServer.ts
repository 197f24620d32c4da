import { createServer } from "vite";
import { startServer } from "../server/start";

const port = Number(process.env.PORT ?? 8080);
const vite = await createServer({
  server: { middlewareMode: true, hmr: { host: "127.0.0.1", port: port + 10_000 } },
});
await startServer({ serveApp: vite.middlewares });
