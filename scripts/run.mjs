import { spawn } from 'node:child_process';

/**
 * Runs a program to its end and tells whether it succeeded. Its output shows as it comes, or goes
 * to `onOutput`. What would stop us stops the program first.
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
