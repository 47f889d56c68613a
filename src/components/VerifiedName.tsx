import { Platform, View, type TextStyle } from 'react-native';

import { Icon } from '@/design/Icon';
import { Text, type AppTextProps } from '@/design/Text';
import { colors } from '@/design/tokens';

interface VerifiedNameProps extends Omit<AppTextProps, 'children'> {
  name: string;
  verified?: boolean;
  tickSize?: number;
  tickColor?: string;
}

/** A name and its tick, which is a part of the text: beside it, it would stand far from a name of two lines. */
export function VerifiedName({
  name,
  verified = false,
  tickSize = 15,
  tickColor = colors.primary,
  ...text
}: VerifiedNameProps) {
  if (!verified) return <Text {...text}>{name}</Text>;
  const lastWord = name.lastIndexOf(' ') + 1;
  // A view in a text stands on its base line: a little lower, the tick is level with the letters.
  const tick = { width: tickSize, height: tickSize, transform: [{ translateY: tickSize * 0.15 }] };
  return (
    <Text {...text}>
      {name.slice(0, lastWord)}
      <Text {...text} accessibilityRole={undefined /* the name is one heading */} style={withTick}>
        {`${name.slice(lastWord)}\u00a0`}
        <View style={tick}>
          <Icon name="verified-check-bold" size={tickSize} color={tickColor} />
        </View>
      </Text>
    </Text>
  );
}

/** The phone keeps the tick on the line of its word for the blank that doesn't break; the browser needs to be told. */
const withTick = Platform.OS === 'web' && ({ whiteSpace: 'nowrap' } as TextStyle);
