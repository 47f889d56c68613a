/** Trades, titles, industries and skills, as they travel. */

export type TitleType = 'informal' | 'professional';

export interface TitleOption {
  id: number;
  title: string;
  localizedLabel?: string;
}

export interface Category {
  id: number;
  displayName: string;
  localizedLabel?: string;
}

export interface Industry {
  id: number;
  displayName: string;
  isInformalWork: boolean;
}

export interface Skill {
  id: number;
  name: string;
  localizedLabel?: string;
}
