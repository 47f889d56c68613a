import { ErrorSummary, type ErrorSummaryProps } from '../base/ErrorSummary';
import { Text } from './Text';
import { colors, radius, tints } from './tokens';

/** Tells why a form can't go on. Nothing is drawn while it can. */
export const FormErrorSummary = (props: ErrorSummaryProps) => <ErrorSummary {...props} look={look} />;

const look = {
  box: {
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: tints.error30,
    borderRadius: radius.md,
    backgroundColor: tints.error09,
  },
  ink: colors.errorInk,
  heading: (text: string) => (
    <Text variant="label" tone="error">
      {text}
    </Text>
  ),
  line: (text: string, key: number) => (
    <Text key={key} variant="micro" tone="error">
      {text}
    </Text>
  ),
};
