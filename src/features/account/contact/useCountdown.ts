import { useEffect, useState } from 'react';

/** Whole seconds down to 0. It goes by the clock: timers rest while somebody reads the message with the code. */
export function useCountdown(seconds: number) {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const [end, setEnd] = useState(() => Date.now() + seconds * 1000);

  useEffect(() => {
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const restart = (from: number) => {
    setSecondsLeft(from);
    setEnd(Date.now() + from * 1000);
  };
  return { secondsLeft, restart };
}
