import { StackLayout } from '@/components/StackLayout';
import { colors } from '@/design/tokens';

export const MessagesLayout = () => <StackLayout background={colors.surface} />;
