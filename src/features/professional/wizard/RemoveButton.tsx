import { Icon } from '@/design/Icon';
import { colors } from '@/design/tokens';
import { Touchable } from '@/design/Touchable';
import { useTranslate } from '@/i18n/LocaleProvider';

interface RemoveButtonProps {
  /** Of what is taken out. */
  name: string;
  onPress: () => void;
}

/** Takes out a piece of what was read in a CV. */
export const RemoveButton = ({ name, onPress }: RemoveButtonProps) => (
  <Touchable label={useTranslate()('common.removeNamed', { name })} hitSlop={14} onPress={onPress}>
    <Icon name="close-circle-linear" size={20} color={colors.textDisabled} />
  </Touchable>
);
