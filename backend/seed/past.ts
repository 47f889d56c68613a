import { DAY, dayInKigali, HOUR, MINUTE, type World } from '../world';

/**
 * What happened before somebody first opens the app. It is told in any order; then the backend's own rules
 * live through it from the first day to this minute, so that every record fits the others.
 *
 * Moments are seen from now: "-3d 14:30" is half past two in Kigali, three days ago; "-2h" and "+90m" count
 * from this minute.
 */
export class Past {
  private events: { time: number; happen: () => void }[] = [];
  private now: number;

  constructor(private world: World) {
    this.now = Math.floor(world.now() / MINUTE) * MINUTE;
  }

  moment(when: string): number {
    const [, amount = '', unit, time] = /^([+-]\d+)([dhm])(?: (\d\d:\d\d))?$/.exec(when) ?? [];
    if (!unit || (unit === 'd') !== Boolean(time)) throw new Error(`No moment: ${when}`);
    if (unit !== 'd') return this.now + Number(amount) * (unit === 'h' ? HOUR : MINUTE);
    return Date.parse(`${dayInKigali(this.now + Number(amount) * DAY)}T${time}:00+02:00`);
  }

  /** What happens may bring more to happen later. */
  at(when: string | number, happen: () => void) {
    this.events.push({ time: typeof when === 'number' ? when : this.moment(when), happen });
  }

  live() {
    const { world, events, now } = this;
    const ahead = world.clockAhead;
    while (events.length > 0) {
      events.sort((a, b) => a.time - b.time);
      const { time, happen } = events.shift()!;
      world.clockAhead = ahead + Math.min(time, now) - now;
      happen();
    }
    world.clockAhead = ahead;
  }
}
