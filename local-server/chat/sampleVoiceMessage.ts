/**
 * Synthesizes six seconds of 8-bit mono sound and puts a 44-byte WAV header in front of the
 * samples.
 */
const RATE = 8000;
const SECONDS = 6;

/** Creates a sample voice message: a hum with the rhythm of speech. */
export function createSampleVoiceMessage() {
  const samples = Buffer.alloc(RATE * SECONDS);
  for (let index = 0; index < samples.length; index += 1) {
    const time = index / RATE;
    const pitch = 130 + 25 * Math.sin(time * 2.1);
    const syllable = Math.abs(Math.sin(time * 9)) * (Math.sin(time * 1.3) > -0.8 ? 1 : 0);
    const voice = Math.sin(time * pitch * 2 * Math.PI) + 0.5 * Math.sin(time * pitch * 4 * Math.PI);
    // `voice` stays within ±1.5, so values lie between 71 and 185 around the silent level 128 and
    // fit a byte.
    samples[index] = 128 + Math.round(38 * syllable * voice);
  }
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // This size leaves out the first 8 header bytes, hence 36.
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return { type: 'audio/wav', bytes: Buffer.concat([header, samples]) };
}
