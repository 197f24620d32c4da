import { defineConfig, mergeConfig } from "vitest/config";
import { PATIENCE_MS } from "./tests/harness/patience.ts";
import viteConfig from "./vite.config.ts";

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      // All flows share one browser: with more of them at once, each only gets slower.
      maxWorkers: "50%",
      projects: [
        {
          extends: true,
          test: {
            name: "unit",
            include: ["{src,server,tools}/**/*.test.ts"],
            environment: "happy-dom",
            // Its components import style sheets, which Node.js can't load.
            server: { deps: { inline: ["vant"] } },
          },
        },
        {
          extends: true,
          test: {
            name: "flows",
            include: ["tests/**/*.flow.ts"],
            environment: "node",
            globalSetup: "tests/harness/setup.ts",
            // Each step has a limit of its own.
            testTimeout: 180_000,
            expect: { poll: { timeout: PATIENCE_MS } },
            // A busy machine fails sound work now and then; the report names what was tried twice.
            retry: 1,
          },
        },
      ],
    },
  }),
);
