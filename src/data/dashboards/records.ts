/** The figures of the two home screens, as they travel. */

export type AttentionKind =
  'INTERVIEW_CONFIRM' | 'OFFER_RESPONSE' | 'ASSESSMENT_DUE' | 'INTERVIEW_UPCOMING' | 'FOLLOW_UP' | 'AWAITING';

export interface JobSeekerDashboard {
  weeklyStats: { profileViews: number };
  momentum: { current: { profileViews: number }; previous: { profileViews: number } };
  nextInterview: {
    id: number;
    startTime: string;
    type: string;
    job: { title: string; company?: { name: string } };
  } | null;
  attention: {
    id: number;
    title: string;
    company?: { name: string };
    action: { kind: AttentionKind; at?: string };
  }[];
  needsAction: number;
  totalApplications: number;
  profileCompletionPercentage: number;
}

export interface InformalWorkerDashboard {
  weeklyEarnings: number;
  newRequestsToday: number;
  pendingRequests: number;
}
