import { AppState } from 'react-native';

// Time before the next attempt in milliseconds. By then, the phone has usually switched to another network.
const RETRY_DELAY = 5000;

const waitUntilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/**
 * Runs `work` again after a failure, at most `retries` times. A failure doesn't count if the app was in the
 * background, because Android cuts off the network there. `work` then runs again when the user returns.
 */
export async function retry<Result>(work: () => Promise<Result>, retries = 0): Promise<Result> {
  let wasInBackground = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', () => {
    wasInBackground = true;
  });
  try {
    return await work();
  } catch (error) {
    if (!wasInBackground && !retries) throw error;
  } finally {
    subscription.remove();
  }
  await waitUntilActive();
  await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
  return retry(work, wasInBackground ? retries : retries - 1);
}
