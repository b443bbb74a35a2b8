import { spawn } from 'node:child_process';

/**
 * Runs a program and returns whether it succeeded. Its output is printed, or passed to `onOutput`.
 * SIGINT and SIGTERM end the program first, and then this process.
 */
export function run(program, args, { env, onOutput } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, {
      env: { ...process.env, ...env },
      stdio: onOutput ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    child.stdout?.on('data', onOutput);
    child.stderr?.on('data', onOutput);

    let received;
    const pass = (signal) => {
      received = signal;
      child.kill(signal);
    };
    process.on('SIGINT', pass).on('SIGTERM', pass);

    child.on('error', reject);
    child.on('close', (code) => {
      process.off('SIGINT', pass).off('SIGTERM', pass);
      if (received) process.kill(process.pid, received);
      else resolve(code === 0);
    });
  });
}
