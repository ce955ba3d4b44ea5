import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Session } from './world';
import type { Worlds } from './worlds';

/**
 * Keeps the sessions of the sample retailers in a file, so that phones stay signed in when the server restarts.
 * Returns the function that saves them.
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
    // On the first start, or after an incomplete write, everybody has to sign in again.
    return {};
  }
}
