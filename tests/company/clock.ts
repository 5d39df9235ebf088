import {vi} from 'vitest';
import type {RunningService} from '../../service';
import {harvest} from '../../service/harvester';
import {oneOf} from './chance';

const MINUTE = 60 * 1000;

let ahead = 0;

/** From here on the clocks of everybody, the service among them, can run ahead. */
export function startClock() {
    vi.stubGlobal(
        'Date',
        new Proxy(Date, {
            construct: (real, values, built) => Reflect.construct(real, values.length > 0 ? values : [real.now() + ahead], built) as Date,
            get: (real, name) => (name === 'now' ? () => real.now() + ahead : (Reflect.get(real, name) as unknown)),
        }),
    );
}

/** Midnight passes, or the end of the month, and the service does what it has planned for that. */
export function passTime({service}: RunningService): string {
    const now = new Date();
    const [year, month, day] = [now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate()];
    const [name, next] = oneOf([
        ['midnight passes', Date.UTC(year, month, day + 1)],
        ['a week passes', Date.UTC(year, month, day + 7)],
        ['the month ends', Date.UTC(year, month + 1, 1)],
    ] as const);
    ahead += next - now.getTime() + MINUTE;
    harvest(service);
    return name;
}
