// The web build that the journeys use. Its API has a name of its own, which each browser leads to its own backend.
export const journeyBuild = {
  folder: 'dist-journeys',
  apiHost: 'api.norvelith.test',
  env: {
    EXPO_PUBLIC_API_URL: 'http://api.norvelith.test/api/v1',
    EXPO_PUBLIC_CRASH_REPORT_DSN: 'https://key@crashes.norvelith.test/1',
  },
};
