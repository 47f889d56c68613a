import { render, screen } from '@testing-library/react-native';

import type { StrengthMetrics } from '@/core/worker/records';

import { ProfileCompletionCard } from './ProfileCompletionCard';

const UNKNOWN = 'AVAILABILITY_CALENDAR';

test.each<[number, StrengthMetrics['level'], string[], string]>([
  [50, 'INTERMEDIATE', [UNKNOWN, 'REACH'], '50%Finish Reach to reach StrongAdd →'],
  [90, 'ALL_STAR', ['PROMOTION'], '90%Finish Promotion to round off your profileAdd →'],
  [75, 'ADVANCED', [UNKNOWN], '75%Add →'],
  [45, undefined, [], '45%Add →'],
  [99.6, 'BEGINNER', [], '100%Awesome! Your profile is complete'],
])('at %s%% and %s, with %j open, the card says "%s"', (overallPercentage, level, open, text) => {
  const sections = open.map((key) => ({ key, isComplete: false }));
  const strength = { overallPercentage, level, sections, suggestedImprovements: [] };
  render(<ProfileCompletionCard strength={strength} onPress={jest.fn()} />);
  expect(screen.getByLabelText('Complete your profile')).toHaveTextContent(`Complete your profile${text}`);
});
