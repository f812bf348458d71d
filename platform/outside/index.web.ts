import type { OutsideCall, OutsideEvent } from './types';

// A browser has no support messenger, no push service, no phone. When the local
// server served the page, it plays them: what the client asked of them is kept in
// `__platform` for tests to read, and what they do comes as server-sent events.

declare global {
  var __platform: OutsideCall[] | undefined;
}

export const isPlayed = document.querySelector('meta[name="local-server"]') !== null;
if (isPlayed) globalThis.__platform = [];

// A search reports all that it found: only the latest calls are kept.
const KEPT = 50;

export function record(capability: string, call: string, ...args: unknown[]) {
  const calls = globalThis.__platform;
  calls?.push({ capability, call, args, time: Date.now() });
  if (calls && calls.length > KEPT) calls.shift();
}

type Listener = (event: OutsideEvent) => void;
const listeners = new Set<Listener>();
let stream: EventSource | undefined;

function open() {
  if (stream) return;
  stream = new EventSource('/__control/events');
  stream.onopen = () => record('outside', 'connected');
  stream.onmessage = ({ data }) => {
    const event: OutsideEvent = JSON.parse(data);
    for (const listener of [...listeners]) listener(event);
  };
}

export function onSimulatedPlatformEvent<Type extends OutsideEvent['type']>(
  type: Type,
  handle: (event: Extract<OutsideEvent, { type: Type }>) => void,
) {
  if (!isPlayed) return () => undefined;
  const listener: Listener = (event) => {
    if (event.type === type) handle(event as Extract<OutsideEvent, { type: Type }>);
  };
  listeners.add(listener);
  // The first screen's own requests go first.
  setTimeout(open, 500);
  return () => {
    listeners.delete(listener);
  };
}
