/**
 * A record as it travels: what may be missing may come as null too, and the other way round. `Lacking` names what else
 * a server may leave out though screens always get it, `Other` what it writes in another way.
 */
export type Sent<Whole, Lacking extends keyof Whole = never, Other = unknown> = Omit<
  Whole,
  Open<Whole> | Lacking | keyof Other
> & { [Name in Exclude<Open<Whole> | Lacking, keyof Other>]?: Whole[Name] | null } & Other;

/** The members of a record that may be null or missing. */
type Open<Whole> = {
  [Name in keyof Whole]-?: Extract<Whole[Name], null | undefined> extends never ? never : Name;
}[keyof Whole];

type WithoutNulls<Record> = Omit<Record, Open<Record>> & {
  [Name in Open<Record>]?: NonNullable<Record[Name]>;
};

/** What isn't there is missing from here on, whichever way the server said so. */
export const withoutNulls = <Record extends object>(record: Record) =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== null),
  ) as unknown as WithoutNulls<Record>;
