import { useEffect, useState } from 'react';

/** What somebody types, once they pause: a request for each key costs time and money. */
export function useSettled<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}

const PAUSE_MS = 300;
