import { makeRandom } from '../world/random';

export const RATE = 8000;
const RING = 0.8;
const SYLLABLE = 0.18;

/** A few seconds of a call as a WAV file: the ringing tone, then a low and a high voice that hum in turn. */
export function recordingOf(seed: number) {
  const random = makeRandom(seed);
  const seconds = random.whole(4, 7);
  const pitches = Array.from({ length: Math.ceil(seconds / SYLLABLE) }, (_, i) =>
    random.chance(0.2) ? 0 : (Math.floor(i / 7) % 2 ? 210 : 130) + random.whole(-20, 30),
  );

  const soundAt = (time: number) => {
    const tone = (pitch: number) => Math.sin(2 * Math.PI * pitch * time);
    if (time < RING) return (tone(400) + tone(450)) / 2;
    const syllables = (time - RING) / SYLLABLE;
    const pitch = pitches[Math.floor(syllables)]!;
    return (Math.sin(Math.PI * (syllables % 1)) * (tone(pitch) + tone(pitch * 2) + tone(pitch * 4))) / 3;
  };

  const samples = Buffer.alloc(seconds * RATE * 2);
  for (let i = 0; i < seconds * RATE; i++) samples.writeInt16LE(Math.round(soundAt(i / RATE) * 9000), i * 2);
  return Buffer.concat([waveHeader(samples.length), samples]);
}

/** Uncompressed, one channel, 16 bits a sample. */
function waveHeader(size: number) {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + size, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(size, 40);
  return header;
}
