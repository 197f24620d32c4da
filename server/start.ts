/*
 * Starts the HTTP server on the host and port from the environment, prints the sample accounts for
 * signing in, and closes the server at the first SIGINT or SIGTERM.
 */
import type { FastifyInstance } from "fastify";
import { samplePassword, samples } from "./domains/members";
import { buildServer, type ServerOptions } from "./server";

/** Builds the server, listens, and tells who can sign in. */
export async function startServer(options?: ServerOptions): Promise<FastifyInstance> {
  const { HOST = "127.0.0.1", PORT = "8080" } = process.env;
  const server = await buildServer(options);
  const address = await server.listen({ host: HOST, port: Number(PORT) }).catch((failure) => {
    // Other failures go on to the caller, whose promise rejects.
    if (failure.code !== "EADDRINUSE") throw failure;
    console.error(`Port ${PORT} is taken. Set the variable PORT to a free one.`);
    process.exit(1);
  });

  console.log(`\n  Tarvina is ready: ${address}\n`);
  console.log(`  Sample accounts, all with the password ${samplePassword}:\n`);
  for (const { mobile, nickName, role } of samples) {
    console.log(`  ${mobile}  ${nickName}  ${role}`);
  }
  console.log("\n  SMS codes appear here.\n");

  for (const signal of ["SIGINT", "SIGTERM"]) {
    process.once(signal, async () => {
      // The onClose hooks run here; exiting first would skip them.
      await server.close();
      process.exit();
    });
  }
  return server;
}
