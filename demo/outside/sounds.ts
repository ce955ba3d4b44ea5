/*
 * Generates a WAV file in memory and serves it whole or in part. `voiceNote` computes the same
 * bytes on each call, so ranges from separate requests fit together.
 */
import { Hono } from 'hono';
import type { Demo } from '../http/context';

const SAMPLES_PER_SECOND = 8000;
const SECONDS = 8;
/** Syllables per second, and the pitches in Hz that the voice alternates between. */
const SYLLABLES = 3.5;
const PITCHES = [180, 210, 165, 195, 150];

/** A synthetic voice that hums a sentence, in place of a recording. */
function voiceNote(): Uint8Array<ArrayBuffer> {
  const samples = Buffer.alloc(SAMPLES_PER_SECOND * SECONDS);
  let phase = 0;
  for (let index = 0; index < samples.length; index++) {
    const syllable = (index / SAMPLES_PER_SECOND) * SYLLABLES;
    const pitch = PITCHES[Math.floor(syllable) % PITCHES.length] ?? 180;
    // Adding up the phase keeps the wave continuous when the pitch changes; computing it from the
    // index would make it jump.
    phase += (pitch / SAMPLES_PER_SECOND) * Math.PI * 2;
    const voice = Math.sin(phase) + Math.sin(phase * 2) / 2 + Math.sin(phase * 3) / 4;
    // Silences syllables 6, 13, 20 and 27 of the 28.
    const isPause = Math.floor(syllable) % 7 === 6;
    const loudness = isPause ? 0 : Math.sin((syllable % 1) * Math.PI);
    // 8-bit WAV samples are unsigned with silence at 128. The voice stays below 1.75, so values
    // keep within 128 ± 79 and fit a byte.
    samples[index] = 128 + Math.round(voice * loudness * 45);
  }
  const header = Buffer.alloc(44);
  header.write('RIFF', 0, 'latin1');
  // The file size without the first 8 bytes.
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8, 'latin1');
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLES_PER_SECOND, 24);
  header.writeUInt32LE(SAMPLES_PER_SECOND, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36, 'latin1');
  header.writeUInt32LE(samples.length, 40);
  return new Uint8Array(Buffer.concat([header, samples]));
}

export const sounds = new Hono<Demo>();

/** Players request a range when the listener skips ahead. */
sounds.get('/sounds/voice-note.wav', (c) => {
  const sound = voiceNote();
  const headers = { 'Content-Type': 'audio/wav', 'Accept-Ranges': 'bytes' };
  const [, from, to] = c.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  // Other range forms, such as `bytes=-500`, don't match and get the whole file.
  if (from === undefined || Number(from) >= sound.length) return c.body(sound, 200, headers);
  // The end is inclusive: `bytes=0-99` sends 100 bytes, and `bytes=1000-` runs to the last byte,
  // 64043.
  const last = Math.min(Number(to || sound.length - 1), sound.length - 1);
  const range = `bytes ${from}-${last}/${sound.length}`;
  return c.body(sound.slice(Number(from), last + 1), 206, { ...headers, 'Content-Range': range });
});
