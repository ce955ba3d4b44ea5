/** A failure to simulate for the next requests to a path. */
export interface Fault {
  /** Begins with "/", and `*` matches anything. A path that contains "?" is compared with the query too. */
  path: string;
  method?: string;
  /** How many requests fail. Without it, all do. */
  times?: number;
  /** Refuse with this status, and with `body` or the service's usual error. */
  status?: number;
  body?: unknown;
  /** Answer as usual, but after this delay. */
  delayMs?: number;
  /** Never answer. */
  hang?: boolean;
  /** Process the request, but close the connection in the middle of the response. */
  breakOff?: boolean;
  /** Process the request, but close the connection before the response. Browsers silently repeat the request then. */
  hangUp?: boolean;
}

function matches(fault: Fault, method: string, path: string): boolean {
  if (fault.method && fault.method.toUpperCase() !== method) return false;
  const compared = fault.path.includes('?') ? path : path.replace(/\?.*/, '');
  const pattern = fault.path.split('*').map((piece) => piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${pattern.join('.*')}$`).test(compared);
}

/** The fault that applies to this request, if any, counted as used. `path` includes the query. */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const index = faults.findIndex((fault) => matches(fault, method, path));
  const fault = faults[index];
  if (fault?.times !== undefined && --fault.times <= 0) faults.splice(index, 1);
  return fault;
}
