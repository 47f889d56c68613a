import type { BookingStatus } from '@/data/bookings/records';

import { judgeMove } from '../../../backend/domains/booking-rules';
import { booking, counterProposal, rating } from '../../../test/records';
import { ACTION_TARGET, actionsFor, type BookingAction, type BookingSide } from './actions-for';

const suggested = { counterProposal: counterProposal() };
const rated = { ratings: [rating()] };
const paid = { markedAsPaid: true };

test.each<[BookingStatus, object, BookingSide, BookingAction[]]>([
  ['PENDING', {}, 'worker', ['DECLINE', 'COUNTER', 'ACCEPT']],
  ['PENDING', {}, 'employer', ['CANCEL']],
  ['PENDING', suggested, 'worker', []],
  ['PENDING', suggested, 'employer', ['ACCEPT_COUNTER', 'CANCEL']],
  ['ACCEPTED', suggested, 'worker', ['START']],
  ['ACCEPTED', suggested, 'employer', ['CANCEL']],
  ['IN_PROGRESS', {}, 'worker', ['MARK_COMPLETE']],
  ['IN_PROGRESS', {}, 'employer', []],
  ['AWAITING_CONFIRMATION', {}, 'worker', []],
  ['AWAITING_CONFIRMATION', {}, 'employer', ['CONFIRM_COMPLETE']],
  ['COMPLETED', {}, 'worker', []],
  ['COMPLETED', {}, 'employer', ['RATE', 'MARK_PAID']],
  ['COMPLETED', paid, 'employer', ['RATE']],
  ['COMPLETED', rated, 'employer', ['MARK_PAID']],
  ['COMPLETED', { ...rated, ...paid }, 'employer', []],
  ['COMPLETED', rated, 'worker', ['SEE_REVIEW']],
  ['DECLINED', {}, 'worker', []],
  ['CANCELLED', {}, 'employer', []],
  ['EXPIRED', {}, 'worker', []],
  ['DISPUTED', {}, 'employer', []],
  ['PAUSED' as BookingStatus, {}, 'worker', []],
])('%s with %j offers the %s %j, and the server takes it', (status, changes, side, actions) => {
  expect(actionsFor(booking({ status, ...changes }), side)).toEqual(actions);

  const targets = actions.flatMap((action) =>
    action in ACTION_TARGET ? ACTION_TARGET[action as keyof typeof ACTION_TARGET] : [],
  );
  expect(targets.filter((target) => judgeMove(status, target, side) !== 'fine')).toEqual([]);
});
