import { inMemory, type Arrival, type Unsettled } from './sendOnce';
import { createWay, keptBySignIn, type Outcome, type Way } from './way';

type Listener<Input, Result, Answer = void> = (outcome: Outcome<Arrival<Result>>, input: Input) => Answer;

/** The way of a form's content, with what of it is unsettled. */
export interface FormWay<Input, Result> {
  way: Way;
  unsettled: Unsettled<Input>;
  /** Hears the answer in place of the form where it was pressed, if that is no longer on the screen. Returns how to stop. */
  listen: (listener: Listener<Input, Result>) => () => void;
  /** Whether anybody was there to hear it. */
  tell: Listener<Input, Result, boolean>;
  /** What is sent from now on is something else. */
  restart: () => void;
}

export function createFormWay<Input, Result>(stored?: Unsettled<Input>): FormWay<Input, Result> {
  let listener: Listener<Input, Result> | null = null;
  const form: FormWay<Input, Result> = {
    way: createWay(),
    unsettled: stored ?? inMemory(),
    listen: (next) => {
      listener = next;
      return () => {
        if (listener === next) listener = null;
      };
    },
    tell: (outcome, input) => {
      listener?.(outcome, input);
      return listener !== null;
    },
    restart: () => {
      if (stored) void stored.write([]);
      else form.unsettled = inMemory(); // what is still on its way settles the old one
    },
  };
  return form;
}

/**
 * For drafts that outlast their form: `way(thing)` is the same one for as long as the person is signed in, whichever
 * screen asks. What is unsettled lies where the draft does.
 */
export function keptWays<Input, Result>(unsettledOf: (thing: number) => Unsettled<Input>) {
  const wayOf = keptBySignIn((thing: number) => createFormWay<Input, Result>(unsettledOf(thing)));
  return (thing = 0) => wayOf(thing);
}
