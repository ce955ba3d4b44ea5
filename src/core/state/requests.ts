import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { type Answer, type Failure, NO_ANSWER } from '@/core/api/http';
import type { RequestFlags } from './types';

/**
 * Requests that several screens share. A request action names its family; the middleware does the family's
 * work and passes on exactly one outcome, `…_SUCCESS` with the data or `…_FAILURE`.
 */
export interface Family<State, Payload, Data> {
  /** The work. `isCurrent` turns false when the retailer signs out or switches shop meanwhile. */
  load(payload: Payload, context: RequestContext): Promise<Answer<Data>>;
  /** Its answer counts until the retailer signs out, whichever shop is chosen meanwhile. */
  outlivesShop?: boolean;
  /** The family as whose outcomes this one is answered, when it has none of its own. */
  answersAs?: string;
  /** What the slice takes from the data. */
  keep?(state: State, data: Data): void;
  /** What the phone keeps of it. */
  save?(data: Data): unknown;
  /** What a failure callback is told. */
  explain?(failure: Failure, payload: Payload, context: RequestContext): unknown;
  /** An outcome of its own that some failures have, reported in the same way ahead of the failure. */
  failWith?(
    failure: Failure,
    payload: Payload,
    context: RequestContext,
  ): { action: Outcome; told: unknown } | null;
}

export interface RequestContext {
  // biome-ignore lint/suspicious/noExplicitAny: the two slices' types stand above this file
  getState(): any;
  isCurrent(): boolean;
}

/**
 * How a screen hears of an outcome. `async`: the slices have it already. `sync`: the slices take it when the
 * callback calls `commit`, and never if it doesn't.
 */
export type CallbackDescriptor<Data = void> =
  | { type: 'sync'; callback: (data: Data, commit: () => void) => void }
  | { type: 'async'; callback: (data: Data) => void };

// biome-ignore lint/suspicious/noExplicitAny: a table holds families of every payload and data
export type Families = Record<string, Family<any, any, any>>;

export interface RequestAction extends UnknownAction {
  payload?: {
    onSuccess?: CallbackDescriptor<unknown>;
    onFailure?: CallbackDescriptor<unknown>;
    [argument: string]: unknown;
  };
}

type Outcome = UnknownAction & { payload?: unknown };

const OUTCOME = /^(.+)_(REQUEST|SUCCESS|FAILURE)$/;

/** The family and the step that an action type names, if it is one of the table's. */
function stepOf(type: string, families: Families) {
  const [, name = '', step = ''] = OUTCOME.exec(type) ?? [];
  return name in families ? { name, step: step as 'REQUEST' | 'SUCCESS' | 'FAILURE' } : null;
}

/** The flag rule of both slices, and what the family keeps of a success. */
export function applyStep<State extends { requestsProcessing: RequestFlags; requestsFailure: RequestFlags }>(
  state: State,
  action: Outcome,
  families: Families,
) {
  const found = stepOf(action.type, families);
  if (!found) return;
  const request = `${found.name}_REQUEST` as const;
  state.requestsProcessing[request] = found.step === 'REQUEST';
  if (found.step !== 'SUCCESS') state.requestsFailure[request] = found.step === 'FAILURE';
  else families[found.name]?.keep?.(state, action.payload);
}

/**
 * The report step: the outcome reaches the slices before the callback, or when a sync callback commits it.
 * `pass` answers false when the slices could not take it; then the callback has nothing to hear.
 */
export function reportOutcome(
  descriptor: CallbackDescriptor<unknown> | undefined,
  pass: () => boolean,
  data?: unknown,
) {
  const callback = descriptor?.callback as ((data: unknown, commit?: () => void) => void) | undefined;
  if (callback && descriptor?.type === 'sync') tell(() => callback(data, pass));
  else if (pass() && callback) tell(() => callback(data));
}

/**
 * A callback that throws is a fault of its screen. It surfaces as such, and never makes a request that
 * succeeded (a payment, an accepted order) look failed.
 */
function tell(callback: () => void) {
  try {
    callback();
  } catch (fault) {
    setTimeout(() => {
      throw fault;
    });
  }
}

/** The middleware of one table of families. Every other action goes on unchanged. */
export function requestMiddleware(families: Families): Middleware {
  return (store) => (next) => (action) => {
    const { type, payload = {} } = action as RequestAction;
    const result = next(action);
    const found = stepOf(type, families);
    const family = found && families[found.name];
    if (!family) return result;
    // A success that a screen sent itself, having changed the data.
    if (found.step === 'SUCCESS') family.save?.(payload);
    if (found.step !== 'REQUEST') return result;

    const outcome = family.answersAs ?? found.name;
    const { signOuts, shopChanges } = store.getState().main;
    const context: RequestContext = {
      getState: store.getState,
      isCurrent: () => {
        const { main } = store.getState();
        return main.signOuts === signOuts && (family.outlivesShop || main.shopChanges === shopChanges);
      },
    };

    const pass = (action: Outcome) => {
      // A sync callback may commit after the session, or the work on the shop, has ended.
      if (!context.isCurrent()) return false;
      next(action);
      return true;
    };
    const fail = (failure: Failure) => {
      const first = family.failWith?.(failure, payload, context);
      if (first) reportOutcome(payload.onFailure, () => pass(first.action), first.told);
      const told = family.explain?.(failure, payload, context);
      reportOutcome(payload.onFailure, () => pass({ type: `${outcome}_FAILURE` }), told);
    };
    const succeed = (answer: { data: unknown }) => {
      const take = () => {
        try {
          if (!pass({ type: `${outcome}_SUCCESS`, payload: answer.data })) return false;
        } catch {
          fail(NO_ANSWER.failure);
          return false;
        }
        family.save?.(answer.data);
        return true;
      };
      reportOutcome(payload.onSuccess, take, answer.data);
    };

    void family.load(payload, context).then((answer) => {
      if (!context.isCurrent()) return;
      if (answer.ok) succeed(answer);
      else fail(answer.failure);
    });
    return result;
  };
}

/** A successful answer with what `pick` takes from it; an answer without it counts as none. */
export function pickFrom<Body, Data>(answer: Answer<Body>, pick: (body: Body) => Data): Answer<Data> {
  if (!answer.ok) return answer;
  try {
    return { ...answer, data: pick(answer.data) };
  } catch {
    return NO_ANSWER;
  }
}

/** An answer whose body a family keeps whole. */
export async function whole<Body>(answer: Promise<Answer<Body>>): Promise<Answer<{ data: Body }>> {
  return pickFrom(await answer, (data) => ({ data }));
}

/** An answer of which a family keeps the `data`. */
export async function inner<T>(answer: Promise<Answer<{ data: T }>>): Promise<Answer<{ data: T }>> {
  return pickFrom(await answer, ({ data }) => ({ data }));
}
