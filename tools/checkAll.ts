import { spawn } from "node:child_process";
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";

interface Result {
  name: string;
  isOk: boolean;
  seconds: number;
  output: string;
}

const reports = mkdtempSync(join(tmpdir(), "tarvina-reports-"));

function check(name: string, command: string): Promise<Result> {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, stdio: ["ignore", "pipe", "pipe"] });
    const parts: Buffer[] = [];
    for (const stream of [child.stdout, child.stderr]) {
      stream.on("data", (part: Buffer) => parts.push(part));
    }
    child.on("close", (code) =>
      resolve({
        name,
        isOk: code === 0,
        seconds: Math.round((Date.now() - start) / 1000),
        output: Buffer.concat(parts).toString(),
      }),
    );
  });
}

const reportOf = (project: string) => join(reports, `${project}.json`);

const checkTests = (name: string, project: string) =>
  check(
    name,
    `npm run -s ${project} -- --reporter dot --reporter json --outputFile ${reportOf(project)}`,
  );

/** Prints each result as soon as those before it are printed. */
async function showInTurn(checks: Promise<Result>[]): Promise<Result[]> {
  const results: Result[] = [];
  for (const check of checks) {
    const result = await check;
    const { name, isOk, seconds } = result;
    console.log(`${isOk ? "✓" : "✗"} ${name.padEnd(14)} ${String(seconds).padStart(4)} s`);
    results.push(result);
  }
  return results;
}

interface Report {
  numPassedTests: number;
  numFailedTests: number;
  testResults: {
    name: string;
    assertionResults: { fullName: string; status: string; failureMessages: string[] }[];
  }[];
}

function readReports() {
  const counts = { passed: 0, failed: 0 };
  const secondTries: string[] = [];
  for (const path of ["unit", "flows"].map(reportOf).filter(existsSync)) {
    const report: Report = JSON.parse(readFileSync(path, "utf8"));
    counts.passed += report.numPassedTests;
    counts.failed += report.numFailedTests;
    for (const { name, assertionResults } of report.testResults) {
      for (const { fullName, status, failureMessages } of assertionResults) {
        const [failure] = failureMessages;
        if (status !== "passed" || !failure) continue;
        secondTries.push(`${relative(".", name)} > ${fullName}\n    ${failure.split("\n")[0]}`);
      }
    }
  }
  return { ...counts, secondTries };
}

const results = [
  ...(await showInTurn([
    check("type check", "npm run -s typecheck"),
    check("lint", "npm run -s lint"),
    checkTests("unit tests", "unit"),
    check("build", "npm run -s build"),
  ])),
  // They need the processor for themselves: what they test has time limits.
  ...(await showInTurn([checkTests("browser flows", "flows")])),
];

const failures = results.filter(({ isOk }) => !isOk);
for (const { name, output } of failures) console.log(`\n── ${name} ──\n\n${output.trim()}`);
if (failures.length > 0) {
  console.log(`\nFailed: ${failures.map(({ name }) => name).join(", ")}`);
  process.exitCode = 1;
}
const { passed, failed, secondTries } = readReports();
if (secondTries.length > 0) {
  console.log(`\nPassed at the second try only:\n  ${secondTries.join("\n  ")}`);
}
console.log(`\n${passed} passed, ${failed} failed`);
rmSync(reports, { recursive: true });
