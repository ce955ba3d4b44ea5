import texts from '@/assets/explainers/texts.json';
import { recordings } from './recordings';

test('every recording has its file and its text, and every text is recorded', () => {
  for (const file of Object.values(recordings)) expect(file()).toBeDefined();
  const written = Object.entries(texts).flatMap(([name, text]) =>
    Object.keys(text).map((language) => `${name}_${language}`),
  );
  expect(written.sort()).toEqual(Object.keys(recordings).sort());
});
