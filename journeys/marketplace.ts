import { AHEAD_MS, setAhead } from './day';

// The demo marketplace on the journeys' own day.
setAhead(AHEAD_MS);
void import('../demo/server');
