import type { RecordedCall, SimulatedEvent } from './types';

// Simulates what browsers lack, such as push messages and phone calls. Only active if the page comes from the
// local server, which sends the simulated events. For tests, `__platform` records which platform functions
// the app has called.

declare global {
  var __platform: RecordedCall[] | undefined;
}

export const isPlatformSimulated = document.querySelector('meta[name="local-server"]') !== null;
if (isPlatformSimulated) globalThis.__platform = [];

// Maximum number of entries in `__platform`. Each search adds many entries, so the oldest ones are removed.
const MAX_CALLS = 50;

export function recordPlatformCall(capability: string, call: string, ...args: unknown[]) {
  const calls = globalThis.__platform;
  calls?.push({ capability, call, args, time: Date.now() });
  if (calls && calls.length > MAX_CALLS) calls.shift();
}

type Listener = (event: SimulatedEvent) => void;
const listeners = new Set<Listener>();
let stream: EventSource | undefined;

function openEventStream() {
  if (stream) return;
  stream = new EventSource('/__control/events');
  stream.onopen = () => recordPlatformCall('outside', 'connected');
  stream.onmessage = ({ data }) => {
    const event: SimulatedEvent = JSON.parse(data);
    for (const listener of [...listeners]) listener(event);
  };
}

export function onSimulatedPlatformEvent<Type extends SimulatedEvent['type']>(
  type: Type,
  handler: (event: Extract<SimulatedEvent, { type: Type }>) => void,
) {
  if (!isPlatformSimulated) return () => undefined;
  const listener: Listener = (event) => {
    if (event.type === type) handler(event as Extract<SimulatedEvent, { type: Type }>);
  };
  listeners.add(listener);
  // Wait before connecting, so that the requests of the first screen are sent first.
  setTimeout(openEventStream, 500);
  return () => {
    listeners.delete(listener);
  };
}
