/** Public figures, as they travel. */

export interface PlatformStatistics {
  jobsPosted: number;
}
