/**
 * npm runs a command in a shell that ends at a signal without passing it on. So the end of the
 * shell is taken for the signal.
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

/** What a person can mend is told in one line, without a stack trace. */
export function command(work) {
  if (process.env.npm_lifecycle_event) endWithShell();
  work().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
