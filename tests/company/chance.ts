import {vi} from 'vitest';
import {seeded} from '../seeded';

let random = seeded(0);

/** From here on all that is left to chance, also in the clients, follows from the seed. */
export function startChance(seed: number) {
    random = seeded(seed);
    const inClients = seeded(seed + 1000);
    vi.spyOn(Math, 'random').mockImplementation(inClients);
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((numbers) => {
        new Uint8Array(numbers.buffer).forEach((_byte, index, bytes) => (bytes[index] = inClients() * 256));
        return numbers;
    });
}

export const happens = (probability: number) => random() < probability;
export const upTo = (limit: number) => Math.floor(random() * limit);
export const oneOf = <Item>(items: readonly Item[]) => items[upTo(items.length)] as Item;
