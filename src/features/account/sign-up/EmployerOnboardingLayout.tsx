import { StackLayout } from '@/components/StackLayout';
import { colors } from '@/design/tokens';

export const EmployerOnboardingLayout = () => <StackLayout background={colors.surface} />;
