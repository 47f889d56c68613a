import { StackLayout } from '@/components/StackLayout';
import { colors } from '@/design/tokens';

export const JobsLayout = () => <StackLayout background={colors.surface} />;
