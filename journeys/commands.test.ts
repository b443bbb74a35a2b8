/*
 * Runs the start script as a real process and checks its messages, its exit codes and the page
 * that it serves. Each process is killed when its test ends, even if the test fails.
 */
import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';
import { expect, onTestFinished, test } from 'vitest';
import { otherEditions } from '../scripts/hostPages';

function start(env: NodeJS.ProcessEnv, program = process.execPath, args = ['scripts/start.mjs']) {
  // Port 0 lets the system choose a free port. `env` comes last, so a test can replace that.
  const child = spawn(program, args, { env: { ...process.env, PORT: '0', ...env } });
  onTestFinished(() => {
    child.kill();
  });
  const exit = new Promise((resolve) => child.on('exit', (code) => resolve(code)));
  return { child, exit };
}

/**
 * Never settles if the line does not appear, and the test then ends by its timeout.
 */
const addressOf = (child: ReturnType<typeof start>['child']) =>
  new Promise<string>((resolve) => {
    child.stdout.on('data', (output) => {
      const found = /is ready at (\S+)/.exec(String(output))?.[1];
      if (found) resolve(found);
    });
  });

test.each([
  { BRAND: 'VELMOR', line: 'BRAND must be one of VELMORA, EV, SOLVANE; it is "VELMOR".\n' },
  { PORT: '80a', line: 'PORT must be a number up to 65535; it is "80a".\n' },
])('the start script refuses a wrong setting with the message $line', async ({ line, ...env }) => {
  const { child, exit } = start(env);
  expect(await text(child.stderr)).toBe(line);
  expect(await exit).toBe(1);
});

test('the start script serves the app, and reports a port that is taken', async () => {
  const first = start({ BRAND: 'EV' });
  const address = await addressOf(first.child);
  expect(await (await fetch(address)).text()).toContain(`<title>${otherEditions.EV.title}</title>`);

  const { port } = new URL(address);
  const second = start({ PORT: port });
  expect(await text(second.child.stderr)).toBe(
    `Port ${port} is taken: choose another with PORT.\n`,
  );
  expect(await second.exit).toBe(1);

  first.child.kill('SIGTERM');
  // A process that dies from the signal itself has the exit code `null`, so 0 shows that the
  // script handles `SIGTERM`.
  expect(await first.exit).toBe(0);
});

test('the server ends when `npm start` is stopped', async () => {
  const { child } = start({}, 'npm', ['start']);
  const address = await addressOf(child);
  child.kill('SIGTERM');
  // The signal goes to npm, not straight to the server. While the server still answers, `fetch`
  // gives a response, and only a refused connection becomes `gone`.
  await expect.poll(() => fetch(address).catch(() => 'gone'), { timeout: 20_000 }).toBe('gone');
});
