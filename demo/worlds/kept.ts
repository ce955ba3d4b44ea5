/**
 * Stores a service's state for each world or shop, created at the first access: `const notesOf = kept((_: Shop) =>
 * new Map<string, string>())`.
 */
export function kept<Owner extends object, State>(make: (owner: Owner) => State): (owner: Owner) => State {
  const states = new WeakMap<Owner, State>();
  return (owner) => {
    if (!states.has(owner)) states.set(owner, make(owner));
    return states.get(owner) as State;
  };
}
