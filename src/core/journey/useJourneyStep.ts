import { useEffect } from 'react';

import { trackStepViewed, type JourneyStep } from './events';

/** Each screen of the sign-up reports the step that it shows. */
export function useJourneyStep(stepKey: JourneyStep): void {
  useEffect(() => trackStepViewed(stepKey), [stepKey]);
}
