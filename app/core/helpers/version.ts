/**
 * Converts a version such as "3.1.63" or "v3.1.63-1" to a number that is higher for newer versions. Returns 0
 * if the text contains no version.
 */
export function getVersionCode(version: string) {
  const [, major = 0, minor = 0, patch = 0] = version.match(/(\d+)\.(\d+)(?:\.(\d+))?/) ?? [];
  return Number(major) * 10000 + Number(minor) * 100 + Number(patch);
}
