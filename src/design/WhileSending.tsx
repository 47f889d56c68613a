import { createContext, use, useEffect, useState, type ReactNode } from 'react';

const Lock = createContext({ isLocked: false, isFaded: false });

interface WhileSendingProps {
  isPending: boolean;
  /** It waits for a connection, and may still be changed: it only fades. */
  isHeld?: boolean;
  children: ReactNode;
}

/**
 * Around the fields of a form, as what is shown is what was sent: while it is on its way they take no changes, fade
 * and say so. It draws nothing itself, and people can still scroll and read.
 */
export function WhileSending({ isPending, isHeld = false, children }: WhileSendingProps) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isPending) return;
    const timer = setTimeout(() => setLong(true), QUICK_ANSWER_MS);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isPending]);
  return <Lock value={{ isLocked: isPending, isFaded: isHeld || (isPending && isLong) }}>{children}</Lock>;
}

/** For what takes touches or keys. */
export const useLock = () => use(Lock);

export const faded = { opacity: 0.5 };

/** A quick answer makes nothing flicker. */
const QUICK_ANSWER_MS = 300;
