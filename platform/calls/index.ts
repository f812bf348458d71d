import { NativeModule, requireOptionalNativeModule } from 'expo';
import type { CallState } from './types';

export type { CallState } from './types';

declare class CallsModule extends NativeModule<{ onCallState(event: { state: CallState }): void }> {}

const native = requireOptionalNativeModule<CallsModule>('TarvikCalls');

/** Reports phone calls. Request the permission READ_PHONE_STATE first, or nothing is reported. */
export function onCallState(listener: (state: CallState) => void): () => void {
  const subscription = native?.addListener('onCallState', ({ state }) => listener(state));
  return () => subscription?.remove();
}
