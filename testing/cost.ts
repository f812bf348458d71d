/**
 * The processor's time for some work, in microseconds, to be compared with that for other work on
 * the same machine. The cheapest of some runs counts: that is the one which nothing has disturbed.
 */
export async function cost(work: () => unknown) {
  let least = Number.POSITIVE_INFINITY;
  for (let run = 0; run < 10; run += 1) {
    const start = process.cpuUsage();
    await work();
    const { user, system } = process.cpuUsage(start);
    least = Math.min(least, user + system);
  }
  return least;
}
