/**
 * Ends this process when its parent ends. npm runs a script in a shell, which ends at a signal
 * without passing it on.
 */
function endWithShell() {
  const shell = process.ppid;
  const watch = setInterval(() => {
    if (process.ppid === shell) return;
    clearInterval(watch);
    process.kill(process.pid, 'SIGTERM');
  }, 500);
  watch.unref();
}

/**
 * Runs a command. An error is printed as one line without a stack trace, because its message says
 * what to correct.
 */
export function command(work) {
  if (process.env.npm_lifecycle_event) endWithShell();
  work().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
