import { RATE } from './recording';

/** How many samples a frame holds. */
const FRAME = 4096;

/**
 * The same sound as a FLAC file that does not say how long it is, as one that is written while it is sent. Nobody knows its
 * length before all of it has come.
 */
export function withoutLength(wave: Buffer) {
  const start = Buffer.alloc(42);
  start.write('fLaC');
  // The last block of its kind, 34 bytes long. Nothing is said of sizes and of the number of samples.
  start.writeUInt32BE(0x80000022, 4);
  start.writeUInt16BE(FRAME, 8);
  start.writeUInt16BE(FRAME, 10);
  // One channel, 16 bits a sample.
  start.writeUInt32BE(((RATE << 12) | (15 << 4)) >>> 0, 18);

  const samples = wave.subarray(44);
  const frames = Array.from({ length: Math.floor(samples.length / 2 / FRAME) }, (_, i) => {
    const header = Buffer.from([0xff, 0xf8, 0xc4, 0x08, i]);
    // Uncompressed, and with the high byte first.
    const sound = Buffer.from(samples.subarray(i * FRAME * 2, (i + 1) * FRAME * 2)).swap16();
    const frame = Buffer.concat([header, checksum(header, 8, 0x07), Buffer.from([2]), sound]);
    return Buffer.concat([frame, checksum(frame, 16, 0x8005)]);
  });
  return Buffer.concat([start, ...frames]);
}

function checksum(bytes: Buffer, bits: 8 | 16, polynomial: number) {
  const top = 1 << (bits - 1);
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte << (bits - 8);
    for (let i = 0; i < 8; i++) sum = ((sum << 1) ^ (sum & top ? polynomial : 0)) & (2 * top - 1);
  }
  return bits === 8 ? Buffer.from([sum]) : Buffer.from([sum >> 8, sum & 0xff]);
}
