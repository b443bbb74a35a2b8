import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';
import { expect, onTestFinished, test } from 'vitest';

function start(env: NodeJS.ProcessEnv) {
  const child = spawn(process.execPath, ['scripts/start.mjs'], {
    env: { ...process.env, PORT: '0', ...env },
  });
  onTestFinished(() => {
    child.kill();
  });
  const exit = new Promise((resolve) => child.on('exit', (code) => resolve(code)));
  return { child, exit };
}

test.each([
  { BRAND: 'VELMOR', line: 'BRAND must be one of VELMORA, EV, SOLVANE; it is "VELMOR".\n' },
  { PORT: '80a', line: 'PORT must be a number up to 65535; it is "80a".\n' },
])('a wrong setting gets one clear line: $line', async ({ line, ...env }) => {
  const { child, exit } = start(env);
  expect(await text(child.stderr)).toBe(line);
  expect(await exit).toBe(1);
});

test('the app starts, and says so when its port is taken', async () => {
  const first = start({ BRAND: 'EV' });
  const address = await new Promise<string>((resolve) => {
    first.child.stdout.on('data', (output) => {
      const found = /EV is ready at (\S+)/.exec(String(output))?.[1];
      if (found) resolve(found);
    });
  });
  expect(await (await fetch(address)).text()).toContain('<title>EV COVID-19 Support</title>');

  const { port } = new URL(address);
  const second = start({ PORT: port });
  expect(await text(second.child.stderr)).toBe(
    `Port ${port} is taken: choose another with PORT.\n`,
  );
  expect(await second.exit).toBe(1);

  first.child.kill('SIGTERM');
  expect(await first.exit).toBe(0);
});
