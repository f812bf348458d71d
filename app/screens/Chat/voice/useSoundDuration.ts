import { useQuery } from '@tanstack/react-query';
import { RequestError } from '@/app/core/request/types';
import { abortAfterTimeout } from '@/app/core/timeouts';
import { readSoundLength } from '@/platform/sound';

const MAX_PARALLEL_READS = 10;
const READ_TIMEOUT = 15000;
let activeReads = 0;
const queue: (() => void)[] = [];

/**
 * Reads the duration of a few sounds at a time: each read uses a native player, and Android limits the number
 * of players. The latest request runs next, because the user may have scrolled away from the earlier ones.
 */
async function readDurationInQueue(uri: string, signal: AbortSignal) {
  if (activeReads === MAX_PARALLEL_READS) await new Promise<void>((start) => queue.push(start));
  else activeReads += 1;
  try {
    if (signal.aborted) return 0;
    return await abortAfterTimeout((timeout) => readSoundLength(uri, signal, timeout), READ_TIMEOUT);
  } catch (cause) {
    // Throw a `RequestError`: crash reports ignore errors of this type.
    throw new RequestError(String(cause));
  } finally {
    const startNext = queue.pop();
    if (startNext) startNext();
    else activeReads -= 1;
  }
}

/** Loads the duration of a stored sound in seconds. `data` is undefined until the duration is known. */
export const useSoundDuration = (uri: string) =>
  useQuery({
    queryKey: ['soundLength', uri],
    queryFn: ({ signal }) => readDurationInQueue(uri, signal),
    staleTime: Number.POSITIVE_INFINITY,
    // Don't load the duration again when all queries are refetched, because a stored sound never changes.
    meta: { isFetchedOnce: true },
    retry: 1,
    retryDelay: 1000,
  });
