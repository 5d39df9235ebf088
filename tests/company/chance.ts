import {vi} from 'vitest';
import {seeded} from '../seeded';

let random = seeded(0);
let inService = seeded(2000);

/** From here on all that is left to chance, also in the clients and the service, follows from the seed. */
export function startChance(seed: number) {
    random = seeded(seed);
    inService = seeded(seed + 2000);
    const inClients = seeded(seed + 1000);
    vi.spyOn(Math, 'random').mockImplementation(inClients);
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((numbers) => {
        new Uint8Array(numbers.buffer).forEach((_byte, index, bytes) => (bytes[index] = inClients() * 256));
        return numbers;
    });
}

/** What the service draws its IDs and lots from, in place of those of `node:crypto`. */
export const chanceOfService = {
    randomBytes: (size: number) => Buffer.from(Array.from({length: size}, () => Math.floor(inService() * 256))),
    randomInt: (...limits: number[]) => {
        const [from = 0, to = 0] = limits.length > 1 ? limits : [0, ...limits];
        return from + Math.floor(inService() * (to - from));
    },
};

export const happens = (probability: number) => random() < probability;
export const upTo = (limit: number) => Math.floor(random() * limit);
export const oneOf = <Item>(items: readonly Item[]) => items[upTo(items.length)] as Item;
