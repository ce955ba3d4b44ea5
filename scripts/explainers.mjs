import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ROOT, stop } from './steps.mjs';

/**
 * Speaks the explainers of the sales analytics from `src/assets/explainers/texts.json` into the sound files
 * beside it: `node scripts/explainers.mjs [name …]`. The files are in the repository, so this is needed only
 * after a text has changed. A person's recording can take a file's place as it is: the app asks the file for
 * its length.
 */

const FOLDER = join(ROOT, 'src/assets/explainers');
const PACKAGES = 'festival festvox-us-slt-hts espeak-ng ffmpeg';

/** Each reads a text from its input and writes it, spoken, to a WAV file. */
const VOICES = {
  en: (wav) => ['text2wave', '-eval', '(voice_cmu_us_slt_arctic_hts)', '-o', wav],
  // Festival's Hindi voice is smoother, but it skips every word with a nukta and speaks the silent vowels.
  hi: (wav) => ['espeak-ng', '-v', 'hi', '-s', '145', '--stdin', '-w', wav],
};

/** Equally loud for a phone's small speaker, and the same bytes for the same text. */
const encoder = (wav, m4a) => [
  ...['ffmpeg', '-y', '-v', 'error', '-i', wav],
  ...['-af', 'loudnorm=I=-17:TP=-4', '-ac', '1', '-ar', '22050', '-c:a', 'aac', '-b:a', '24k'],
  ...['-map_metadata', '-1', '-bitexact', '-movflags', '+faststart', m4a],
];

function run([command, ...args], input) {
  const { status, error, stderr } = spawnSync(command, args, { input, encoding: 'utf8' });
  if (error) stop(`${command} could not be started. On Debian: apt-get install ${PACKAGES}`);
  // Festival reports a missing voice and ends as if all were well.
  if (status !== 0 || stderr !== '') stop(`${command} failed:\n${stderr}`);
}

const texts = JSON.parse(readFileSync(join(FOLDER, 'texts.json'), 'utf8'));
const asked = process.argv.slice(2);
const unknown = asked.find((name) => !Object.hasOwn(texts, name));
if (unknown) stop(`There is no explainer "${unknown}". These are: ${Object.keys(texts).join(', ')}`);

const scratch = mkdtempSync(join(tmpdir(), 'explainers-'));
process.on('exit', () => rmSync(scratch, { recursive: true }));
for (const name of asked.length > 0 ? asked : Object.keys(texts)) {
  for (const [language, voice] of Object.entries(VOICES)) {
    const file = `${name}_${language}`;
    const wav = join(scratch, `${file}.wav`);
    run(voice(wav), texts[name][language]);
    run(encoder(wav, join(FOLDER, `${file}.m4a`)));
    console.log(`${file}.m4a`);
  }
}
