export const journeyBuild: {
  folder: string;
  apiHost: string;
  command: string[];
  env: Record<string, string>;
};
