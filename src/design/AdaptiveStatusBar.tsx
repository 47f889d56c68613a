import { useIsFocused } from 'expo-router';
import { setStatusBarStyle } from 'expo-status-bar';
import { useEffect } from 'react';

import { statusBarStyleFor, type StatusBarTone } from './status-bar-style';

interface AdaptiveStatusBarProps {
  backgroundColor?: string;
  style?: StatusBarTone;
}

/** Sets the status bar to suit the colour behind it, each time its screen comes in front. It draws nothing. */
export function AdaptiveStatusBar({
  backgroundColor,
  style = statusBarStyleFor(backgroundColor),
}: AdaptiveStatusBarProps) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setStatusBarStyle(style, true);
  }, [isFocused, style]);
  return null;
}
