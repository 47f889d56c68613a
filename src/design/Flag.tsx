import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Svg } from '@/platform/svg';

import { renderArtwork, type Artwork } from './artwork';
import { responsiveSize } from './fonts';
import { flagCodes } from './generated/flag-codes';
import { colors } from './v1/tokens';

interface FlagProps {
  iso2: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A country's flag; a grey box while the drawings load and where there is none. */
export function Flag({ iso2, height = 16, style }: FlagProps) {
  const artwork = useFlagArtwork()?.[iso2.toUpperCase()];
  const size = { width: responsiveSize((height * 3) / 2), height };
  return (
    <View testID="flag" style={[styles.frame, size, style]}>
      {artwork && (
        <Svg {...size} viewBox={artwork.viewBox.join(' ')}>
          {renderArtwork(artwork.nodes)}
        </Svg>
      )}
    </View>
  );
}

export const hasFlag = (iso2: string) => flagCodes.includes(iso2.toUpperCase());

// 190 kB that only those need who choose a country: they come with the first flag.
let flags: Record<string, Artwork> | undefined;

function useFlagArtwork() {
  const [artwork, setArtwork] = useState(() => flags);
  useEffect(() => {
    if (artwork) return;
    let shown = true;
    import('./generated/flag-artwork').then(
      (loaded) => {
        flags = loaded.flagArtwork;
        if (shown) setArtwork(flags);
      },
      () => {}, // the grey box stays, and the next flag asks again
    );
    return () => {
      shown = false;
    };
  }, [artwork]);
  return artwork;
}

const styles = StyleSheet.create({
  frame: { borderRadius: 2, overflow: 'hidden', backgroundColor: colors.neutral200 },
});
