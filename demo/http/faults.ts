/** Bad days on demand: what is to happen to the next requests to a path instead of their usual answer. */
export interface Fault {
  /** Begins with "/"; a `*` stands for anything. One that holds a "?" is compared with the query as well. */
  path: string;
  method?: string;
  /** How many requests it happens to; all of them when absent. */
  times?: number;
  /** Refuse with this status, and with this body or the usual one. */
  status?: number;
  body?: unknown;
  /** Answer as usual, but so much later. */
  delayMs?: number;
  /** Never answer. */
  hang?: boolean;
  /** Do what was asked, and break the connection off in the middle of the answer. */
  breakOff?: boolean;
  /** Do what was asked, and break off before the answer begins. Browsers quietly ask a second time then. */
  hangUp?: boolean;
}

function matches(fault: Fault, method: string, path: string): boolean {
  if (fault.method && fault.method.toUpperCase() !== method) return false;
  const compared = fault.path.includes('?') ? path : path.replace(/\?.*/, '');
  const pattern = fault.path.split('*').map((piece) => piece.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${pattern.join('.*')}$`).test(compared);
}

/** The fault that is due for a request, if any; it counts as used then. The path comes with its query. */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const index = faults.findIndex((fault) => matches(fault, method, path));
  const fault = faults[index];
  if (fault?.times !== undefined && --fault.times <= 0) faults.splice(index, 1);
  return fault;
}
