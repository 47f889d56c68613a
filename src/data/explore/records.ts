/** The people that guests see, as they travel. */

/** One professional in the public list. */
export interface ListedProfessional {
  id: number;
  user?: { name: string };
  title?: string;
  photo?: string | null;
}
