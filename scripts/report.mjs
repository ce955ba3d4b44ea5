import { stripVTControlCharacters } from 'node:util';

/** The counts of Jest and Playwright, and the journeys that needed a second try. */
const SUMMARY = /^Tests: .*|^ +\d+ flaky\n( {4}.*\n)*|^ +\d+ passed .*/gm;
/** Between the failures, Jest names each file that has passed. */
const NOISE = /^PASS .*\n/gm;

/** Runs a script's steps, and tells at its end in a line each how they went. */
export function report() {
  const results = [];
  return {
    /** All output of a step is shown when it fails, else its summary. Resolves to whether it has passed. */
    async step(name, work) {
      const began = Date.now();
      const output = [];
      const code = await work({ write: (data) => output.push(data) });
      const seconds = Math.round((Date.now() - began) / 1000);
      const passed = code === 0;
      results.push({ name, passed });
      console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
      const written = stripVTControlCharacters(Buffer.concat(output).toString());
      for (const lines of passed ? (written.match(SUMMARY) ?? []) : [written.replace(NOISE, '')])
        console.log(lines.trimEnd());
      return passed;
    },
    /** `hint` stands below the results. */
    end(hint = '') {
      const failed = results.filter(({ passed }) => !passed).length;
      console.log(
        `\n${results.map(({ name, passed }) => `${passed ? 'passed' : 'FAILED'}  ${name}`).join('\n')}`,
      );
      console.log(`${results.length - failed} passed, ${failed} failed`);
      if (hint) console.log(`\n${hint}`);
      process.exit(failed === 0 ? 0 : 1);
    },
  };
}
