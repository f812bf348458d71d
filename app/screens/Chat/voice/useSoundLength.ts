import { useQuery } from '@tanstack/react-query';
import { RequestError } from '@/app/core/request/types';
import { abortAfterTimeout } from '@/app/core/withTimeout';
import { readSoundLength } from '@/platform/sound';

const MAX_PARALLEL_READS = 10;
const READ_TIMEOUT = 15000;
let activeReads = 0;
const queue: (() => void)[] = [];

/**
 * Reads a few lengths at a time: each one holds a native player, and Android limits their number. The newest
 * one comes next, because the user may have scrolled away from the others.
 */
async function readInTurn(uri: string, signal: AbortSignal) {
  if (activeReads === MAX_PARALLEL_READS) await new Promise<void>((start) => queue.push(start));
  else activeReads += 1;
  try {
    if (signal.aborted) return 0;
    return await abortAfterTimeout((timeout) => readSoundLength(uri, signal, timeout), READ_TIMEOUT);
  } catch (cause) {
    // The crash reports leave out a `RequestError`.
    throw new RequestError(String(cause));
  } finally {
    const startNext = queue.pop();
    if (startNext) startNext();
    else activeReads -= 1;
  }
}

/** The length of a stored sound. `data` is undefined until it is known, and in seconds. */
export const useSoundLength = (uri: string) =>
  useQuery({
    queryKey: ['soundLength', uri],
    queryFn: ({ signal }) => readInTurn(uri, signal),
    staleTime: Number.POSITIVE_INFINITY,
    // A stored sound never changes.
    meta: { isAskedOnce: true },
    retry: 1,
    retryDelay: 1000,
  });
