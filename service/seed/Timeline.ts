import {databaseTime} from '../store/clock';
import type {SeedDay, SeedTime} from './format';

const DAY_STARTS_AT = {hours: 9, minutes: 45};

/** Turns the times of a seed into those of its last days, on this machine's clock. */
export class Timeline {
    /** The day that counts as today. Early in the morning that is yesterday, or the first messages would lie ahead. */
    private readonly today: Date;

    constructor(now = new Date()) {
        const isEarly = now.getHours() * 60 + now.getMinutes() < DAY_STARTS_AT.hours * 60 + DAY_STARTS_AT.minutes;
        this.today = new Date(now.getFullYear(), now.getMonth(), now.getDate() - (isEarly ? 1 : 0));
    }

    time(text: SeedTime, extraMilliseconds = 0): string {
        const [daysAgo = '0', clock = '12:00'] = text.split(' ');
        const [hours = 0, minutes = 0] = clock.split(':').map(Number);
        const moment = this.daysAgo(Number(daysAgo));
        moment.setHours(hours, minutes);
        return databaseTime(moment.getTime() + extraMilliseconds);
    }

    day(text: SeedDay): string {
        const dayOfMonth = /^(\d+)th$/.exec(text)?.[1];
        return dayOfMonth ? this.lastDayOfMonth(Number(dayOfMonth)) : isoDay(this.daysAgo(Number(text)));
    }

    private daysAgo(days: number): Date {
        return new Date(this.today.getFullYear(), this.today.getMonth(), this.today.getDate() - days);
    }

    /** In the month of the last 17th that is over, so that a trip of several days stays in one month. */
    private lastDayOfMonth(day: number): string {
        const isOver = this.today.getDate() > 17;
        return isoDay(new Date(this.today.getFullYear(), this.today.getMonth() - (isOver ? 0 : 1), day));
    }
}

function isoDay(date: Date): string {
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
}
