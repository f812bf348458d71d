/**
 * Returns the CPU time that `work` takes, in microseconds. Compare it only with other work on the same
 * machine. Uses the fastest of ten runs, which other processes have disturbed least.
 */
export async function measureLowestCpuTime(work: () => unknown) {
  let lowest = Number.POSITIVE_INFINITY;
  for (let run = 0; run < 10; run += 1) {
    const start = process.cpuUsage();
    await work();
    const { user, system } = process.cpuUsage(start);
    lowest = Math.min(lowest, user + system);
  }
  return lowest;
}
