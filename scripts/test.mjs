import { readFileSync, rmSync } from 'node:fs';
import { buildApp } from './buildApp.mjs';
import { command } from './command.mjs';
import { findChromium } from './findChromium.mjs';
import { installPackages } from './installPackages.mjs';
import { run } from './run.mjs';

const results = '.cache/test-results';
const failures = [];

/**
 * Runs a program as a step of the test run. Its output shows only if it fails, and only when it has
 * ended, so that steps side by side do not mix theirs.
 */
async function step(name, program, ...args) {
  const start = performance.now();
  let output = '';
  const succeeded = await run(`node_modules/.bin/${program}`, args, {
    onOutput: (text) => {
      output += text;
    },
  });
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  if (succeeded) {
    const tests = program === 'vitest' ? `${countTests(name).passed} tests, ` : '';
    console.log(`Passed: ${name} (${tests}${seconds} s)`);
  } else {
    console.log(`\nFAILED: ${name} (${seconds} s)\n${output.trim()}\n`);
    failures.push(name);
  }
}

const testStep = (name, ...args) =>
  step(
    name,
    ...['vitest', 'run', '--reporter=default', '--reporter=json'],
    `--outputFile.json=${results}/${name}.json`,
    ...args,
  );

function countTests(name) {
  const report = JSON.parse(readFileSync(`${results}/${name}.json`, 'utf8'));
  // A file that cannot be loaded has no tests, but it has failed.
  const broken = report.testResults.filter(
    ({ status, assertionResults }) => status === 'failed' && assertionResults.length === 0,
  );
  return { passed: report.numPassedTests, failed: report.numFailedTests + broken.length };
}

command(async () => {
  await installPackages();
  await findChromium();
  await findChromium({ restoresPages: true });
  rmSync(results, { recursive: true, force: true });

  await Promise.all([
    buildApp(),
    step('types', 'tsc', '--noEmit'),
    step('lint', 'biome', 'check'),
    testStep('unit'),
  ]);
  await testStep('journeys', '--config', 'journeys/vitest.config.ts');

  const counts = ['unit', 'journeys'].map(countTests);
  const sum = (key) => counts.reduce((total, count) => total + count[key], 0);
  if (failures.length > 0) {
    console.log(`\nNot in order: ${failures.join(', ')}`);
    process.exitCode = 1;
  }
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
});
