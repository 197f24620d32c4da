import { findCircles, readImports } from "./circles";

const circles = findCircles(readImports(["src", "server", "tests", "tools"]));
if (circles.length > 0) {
  console.error("These files import each other in a circle:\n");
  for (const circle of circles) console.error(`  ${circle.join("\n    → ")}\n`);
  process.exitCode = 1;
}
