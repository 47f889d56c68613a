import { useQueryClient } from '@tanstack/react-query';
import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { keepFirstPage } from '@/data/paging';

/** Who leaves a long list at its top comes back to its first page; who has scrolled into it finds the place again. */
export function useShortenedList({ data }: { data: unknown }) {
  const queryClient = useQueryClient();
  const navigation = use(NavigationContext);
  const offsetRef = useRef(0);
  const shorten = useEffectEvent(() => {
    if (offsetRef.current < NEAR_THE_TOP) keepFirstPage(queryClient, data);
  });
  useEffect(() => navigation?.addListener('blur', () => shorten()), [navigation]);
  return (event: NativeSyntheticEvent<NativeScrollEvent>) =>
    void (offsetRef.current = event.nativeEvent.contentOffset.y);
}

const NEAR_THE_TOP = 600;
