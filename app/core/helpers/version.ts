/**
 * "a.b.c" as one number that grows with the version, of "v3.1.63-1" too. What is no version counts
 * as the oldest.
 */
export function getVersionCode(version: string) {
  const [, major = 0, minor = 0, patch = 0] = version.match(/(\d+)\.(\d+)(?:\.(\d+))?/) ?? [];
  return Number(major) * 10000 + Number(minor) * 100 + Number(patch);
}
