/** What a person can mend is told in one line, without a stack trace. */
export function command(work) {
  work().catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
}
