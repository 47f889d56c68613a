import type { UserSummary } from '@/core/session/records';
import { ofUser } from '../accounts';
import { nonEmpty } from '../non-empty';
import { found } from '../refuse';
import type { Company } from '../tables/hiring';
import type { World } from '../world';

/** The picture that others see: the account's, else the one of a profile. */
export function photoOf(world: World, userId: number): string | null {
  const user = { id: userId };
  const image = world.accounts.get(userId)?.image;
  return image ?? ofUser(world.workers, user)?.photo ?? ofUser(world.professionals, user)?.photo ?? null;
}

export function summaryOf(world: World, userId: number): UserSummary {
  const { id, name, contactVerified, phoneProved } = found(world.accounts.get(userId));
  return {
    id,
    name,
    contact_verified: contactVerified,
    phoneVerified: phoneProved,
    ...nonEmpty({ image: photoOf(world, userId) }),
  };
}

export const nameOf = (world: World, userId: number) => found(world.accounts.get(userId)).name;

/** The company that somebody hires for. */
export function companyOf(world: World, userId: number) {
  const { companyId } = found(world.accounts.get(userId));
  return companyId ? world.companies.get(companyId) : undefined;
}

/** A company as it stands beside a job. */
export const companyRecord = ({ name, logo }: Company) => ({ name, ...nonEmpty({ logo }) });
