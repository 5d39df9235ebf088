import type {Style} from './flattenStyle';

/** Every distance is a step of this scale, in pixels. */
const scale = {
    0: 0,
    '0Half': 2,
    1: 4,
    '1Half': 6,
    2: 8,
    '2Half': 10,
    3: 12,
    4: 16,
    5: 20,
    6: 24,
    7: 28,
    8: 32,
    9: 36,
    10: 40,
    11: 44,
    12: 48,
    13: 52,
    14: 56,
    15: 60,
    16: 64,
    18: 72,
    20: 80,
    24: 96,
    32: 128,
} as const;

type Step = keyof typeof scale;

const sides = {
    '': '',
    t: 'Top',
    b: 'Bottom',
    l: 'Left',
    r: 'Right',
    h: 'Horizontal',
    v: 'Vertical',
} as const;

type Side = keyof typeof sides;
type SpacingName = `m${Side}${Step}` | `m${Side}n${Step}` | `p${Side}${Step}` | `${'gap' | 'rowGap' | 'columnGap'}${Step}`;

function createSpacing() {
    const entries: Record<string, Style> = {};
    for (const [step, size] of Object.entries(scale)) {
        for (const [letter, side] of Object.entries(sides)) {
            entries[`m${letter}${step}`] = {[`margin${side}`]: size};
            entries[`m${letter}n${step}`] = {[`margin${side}`]: -size};
            entries[`p${letter}${step}`] = {[`padding${side}`]: size};
        }
        entries[`gap${step}`] = {gap: size};
        entries[`rowGap${step}`] = {rowGap: size};
        entries[`columnGap${step}`] = {columnGap: size};
    }
    return entries as Record<SpacingName, Style>;
}

/** `mb3` is 12 px below, `ph5` 20 px left and right, `mtn2` pulls 8 px up, `gap2` keeps children 8 px apart. */
export const spacing = createSpacing();
