import { Text } from '@/design/Text';

/** At the end of a booking's row: until when it can be answered, while that counts, else where a press leads. */
export const BookingRowEnd = ({ deadline, link }: { deadline: string | null; link: string }) => (
  <Text variant={deadline ? 'caption' : 'captionStrong'} tone={deadline ? 'subtle' : 'primary'}>
    {deadline ?? link}
  </Text>
);
