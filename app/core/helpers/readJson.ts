/** What a JSON text of the server's holds; nothing when it is none. */
export function readJson(text?: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}
