/** Numbers from 0 to 1 that are the same at every run from one seed. */
export function seeded(seed: number) {
    let state = seed;
    return () => {
        state = (Math.imul(state ^ (state >>> 15), 0x2c1b3c6d) + 0x9e3779b9) >>> 0;
        return state / 2 ** 32;
    };
}
