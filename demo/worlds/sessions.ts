import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Session } from './world';
import type { Worlds } from './worlds';

/**
 * A marketplace that starts again forgets its orders, but phones have to go on as if it had only been away
 * for a moment: the sessions of the samples outlive it in a file. Answers what writes them down.
 */
export function rememberSessions(worlds: Worlds, file: string): () => void {
  for (const [id, sessions] of Object.entries(read(file))) {
    const world = worlds.get(id);
    if (world) world.sessions = sessions;
  }
  return () => {
    const samples = worlds.samples().map(({ id, sessions }) => [id, sessions]);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, JSON.stringify(Object.fromEntries(samples)), { mode: 0o600 });
  };
}

function read(file: string): Record<string, Session[]> {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // The first start, or a file that was cut off: everybody signs in anew.
    return {};
  }
}
