import { AppState } from 'react-native';

// In milliseconds: the next network is there by then.
const PAUSE = 5000;

const untilReturn = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const waiting = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      waiting.remove();
      resolve();
    });
  });

/**
 * Android takes the network from an app that is put aside: what has failed over that is done again when
 * the user is back. Whatever else fails, as when the phone leaves its Wi-Fi, is done `times` more.
 */
export async function retry<Result>(work: () => Promise<Result>, times = 0): Promise<Result> {
  let wasAway = AppState.currentState === 'background';
  const watching = AppState.addEventListener('change', () => {
    wasAway = true;
  });
  try {
    return await work();
  } catch (error) {
    if (!wasAway && !times) throw error;
  } finally {
    watching.remove();
  }
  await untilReturn();
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  return retry(work, wasAway ? times : times - 1);
}
