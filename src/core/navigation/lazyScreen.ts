import { type ComponentType, createElement, lazy } from 'react';

/** The code of a screen could not be fetched. Phones have all of it; browsers fetch it over the line. */
export class CodeNotFetched extends Error {
  /** Drawn anew after `tryAgain`, the screen asks for its code once more. */
  constructor(readonly tryAgain: () => void) {
    super('The code of a screen could not be fetched');
  }
}

const isNotFetched = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/** A screen whose code loads when it is first opened. */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  // React keeps the outcome of a lazy component for good, so that each attempt takes a new one.
  const attempt = () =>
    lazy(async () => {
      try {
        return { default: (await load())[name] as ComponentType };
      } catch (error) {
        throw isNotFetched(error) ? new CodeNotFetched(() => (Screen = attempt())) : error;
      }
    });
  let Screen: ComponentType = attempt();
  return (props) => createElement(Screen, props);
}
