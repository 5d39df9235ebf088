/**
 * Writes the animations of `recipes.json` as Lottie documents beside it: npx tsx src/assets/animations/build.ts [name ...]
 * Each item of a recipe is an icon with a calm motion: what it does, how far, and how late it starts.
 */
import fs from 'node:fs';
import path from 'node:path';
import svgpath from 'svgpath';
import {colorOf, paintItem} from '../shapes';
import type {Item, Paint} from '../shapes';

const FRAMES_PER_SECOND = 30;
/**
 * In frames: 4 × 30 = 120, so each loop lasts four seconds.
 */
const LENGTH = 4 * FRAMES_PER_SECOND;

type Motion = 'still' | 'float' | 'drift' | 'sway' | 'breathe' | 'turn' | 'twinkle';

/**
 * The unit of `by` depends on the motion: canvas units for float and drift, degrees from end to
 * end for sway, percentage points for breathe. The other motions ignore it. `delay` counts frames.
 */
interface Recipe {
    canvas: [width: number, height: number];
    disc?: [color: string, x: number, y: number, radius: number];
    items: Array<Item & {motion?: Motion; by?: number; delay?: number}>;
}

type Point = [x: number, y: number];

/**
 * `v`, `i` and `o` run in parallel: point n has its arriving tangent in `i[n]` and its leaving one
 * in `o[n]`. `c` tells whether the contour is closed.
 */
interface Contour {
    v: Point[];
    i: Point[];
    o: Point[];
    c: boolean;
}

const round = (value: number) => Math.round(value * 100) / 100;

/** Contours as corner points with their tangents, relative to the points. */
function toContours(d: string): Contour[] {
    const contours: Contour[] = [];
    let pen: Point = [0, 0];
    // Appends a point. `leaving` and `arriving` are absolute control points. The leaving one
    // belongs to the previous point, whose `o` was only a zero until now, so it must be worked out
    // before `pen` moves on.
    const add = (contour: Contour, to: Point, leaving: Point, arriving: Point) => {
        contour.o[contour.o.length - 1] = [round(leaving[0] - pen[0]), round(leaving[1] - pen[1])];
        contour.v.push([round(to[0]), round(to[1])]);
        contour.i.push([round(arriving[0] - to[0]), round(arriving[1] - to[1])]);
        contour.o.push([0, 0]);
        pen = to;
    };
    // After these steps only absolute M, L, H, V, C, Q and Z remain, which is why the branches
    // below need no shorthand curves or arcs.
    svgpath(d)
        .abs()
        .unshort()
        .unarc()
        .iterate(([command, ...values]) => {
            const n = values.map(Number);
            const at = (index: number) => n[index] ?? 0;
            const contour = contours.at(-1);
            if (command === 'M') {
                pen = [at(0), at(1)];
                contours.push({v: [[round(at(0)), round(at(1))]], i: [[0, 0]], o: [[0, 0]], c: false});
            } else if (!contour) {
                throw new Error(`A path starts with ${command}`);
            } else if (command === 'Z') {
                contour.c = true;
                // Closing takes the pen back to the start of the contour.
                pen = contour.v[0] ?? pen;
            } else if (command === 'L') {
                // Control points that coincide with the ends give zero tangents, hence a straight
                // line.
                add(contour, [at(0), at(1)], pen, [at(0), at(1)]);
            } else if (command === 'H') {
                add(contour, [at(0), pen[1]], pen, [at(0), pen[1]]);
            } else if (command === 'V') {
                add(contour, [pen[0], at(0)], pen, [pen[0], at(0)]);
            } else if (command === 'C') {
                add(contour, [at(4), at(5)], [at(0), at(1)], [at(2), at(3)]);
            } else if (command === 'Q') {
                // Raises a quadratic curve to a cubic one: each control point lies two thirds of
                // the way from its end to the shared one. From (0,0) by (3,3) to (6,0) that gives
                // (2,2) and (4,2).
                const towards = (from: Point): Point => [from[0] + (2 / 3) * (at(0) - from[0]), from[1] + (2 / 3) * (at(1) - from[1])];
                add(contour, [at(2), at(3)], towards(pen), towards([at(2), at(3)]));
            } else {
                throw new Error(`Unknown path command ${command}`);
            }
        });
    return contours;
}

const fixed = (k: unknown) => ({a: 0, k});

function toFill(color: string) {
    // Expects `#rrggbb` and scales each channel to 0–1: `#ff8000` becomes 1, 0.5, 0.
    const channels = [1, 3, 5].map((index) => round(Number.parseInt(color.slice(index, index + 2), 16) / 255));
    return {ty: 'fl', c: fixed([...channels, 1]), o: fixed(100), r: 1};
}

const unmoved = {ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100)};

function toGroup({color, d}: Paint) {
    return {ty: 'gr', it: [...toContours(d).map((contour) => ({ty: 'sh', ks: fixed(contour)})), toFill(color), unmoved]};
}

/** Goes to a value and back, softly, once or more in the loop. */
function swing(rest: number[], away: number[], delay = 0, times = 1) {
    const soft = {i: {x: 0.6, y: 1}, o: {x: 0.4, y: 0}};
    const half = LENGTH / times / 2;
    // Even keys rest and odd ones are away, so the last key rests again and the loop closes
    // without a jump. One swing has keys at 0, 60 and 120, two swings at 0, 30, 60, 90 and 120.
    const keys = Array.from({length: times * 2 + 1}, (_, index) => ({t: Math.round(index * half + delay), s: index % 2 ? away : rest, ...soft}));
    // A delayed swing holds still first, and whatever would fall past the end is cut and replaced
    // by a rest key. With a delay of 15 the keys are 0, 15, 75 and 120, so the way back takes 45
    // frames instead of 60.
    return {a: 1, k: delay ? [{t: 0, s: rest, ...soft}, ...keys.filter((key) => key.t < LENGTH), {t: LENGTH, s: rest}] : keys};
}

function toTransform(middle: Point, motion: Motion, by: number, delay: number) {
    // Anchor and position are both the middle, so the icon turns and grows about its own centre
    // and otherwise stays where it was drawn.
    const rest = {o: fixed(100), r: fixed(0), p: fixed([...middle, 0]), a: fixed([...middle, 0]), s: fixed([100, 100, 100])};
    const [x, y] = middle;
    switch (motion) {
        case 'float':
            // y grows downwards, so subtracting lifts the icon.
            return {...rest, p: swing([x, y, 0], [x, y - by, 0], delay)};
        case 'drift':
            return {...rest, p: swing([x, y, 0], [x + by, y, 0], delay)};
        case 'sway':
            // The swing is centred on upright: a `by` of 8 goes from -4 to 4 degrees.
            return {...rest, r: swing([-by / 2], [by / 2], delay)};
        case 'breathe':
            return {...rest, s: swing([100, 100, 100], [100 + by, 100 + by, 100], delay)};
        case 'turn':
            // Linear easing and a full circle make the speed even across the seam of the loop.
            return {...rest, r: {a: 1, k: [{t: 0, s: [0], i: {x: 1, y: 1}, o: {x: 0, y: 0}}, {t: LENGTH, s: [360]}]}};
        case 'twinkle':
            return {...rest, o: swing([100], [20], delay, 2), s: swing([100, 100, 100], [70, 70, 100], delay, 2)};
        default:
            return rest;
    }
}

function toLayer(name: string, index: number, shapes: unknown[], ks: unknown) {
    return {ddd: 0, ind: index, ty: 4, nm: name, sr: 1, ks, ao: 0, shapes, ip: 0, op: LENGTH, st: 0, bm: 0};
}

function toDocument(name: string, {canvas: [w, h], disc, items}: Recipe) {
    const pictures = items.map(({motion = 'still', by = 8, delay = 0, ...item}, index) => {
        // `at` is the top left corner of the icon, so half its size leads to the centre.
        const middle: Point = [item.at[0] + item.size / 2, item.at[1] + item.size / 2];
        // the first shape of a layer lies in front
        return toLayer(item.icon, index + 1, paintItem(item).map(toGroup).toReversed(), toTransform(middle, motion, by, delay));
    });
    const ground = disc && {
        ty: 'gr',
        it: [{ty: 'el', p: fixed([disc[1], disc[2]]), s: fixed([disc[3] * 2, disc[3] * 2])}, toFill(colorOf(disc[0])), unmoved],
    };
    // Earlier layers lie in front. Reversing puts later items of a recipe over earlier ones, and
    // the disc goes last, behind them all.
    const layers = [...pictures.toReversed(), ...(ground ? [toLayer('disc', pictures.length + 1, [ground], toTransform([0, 0], 'still', 0, 0))] : [])];
    return {v: '5.9.0', fr: FRAMES_PER_SECOND, ip: 0, op: LENGTH, w, h, nm: name, ddd: 0, assets: [], layers};
}

const here = import.meta.dirname;
const recipes = Object.entries<Recipe>(JSON.parse(fs.readFileSync(path.join(here, 'recipes.json'), 'utf8')));
const wanted = process.argv.slice(2);

// Without arguments every recipe is written. A name that matches no recipe is passed over
// silently.
for (const [name, recipe] of recipes.filter(([key]) => !wanted.length || wanted.includes(key))) {
    fs.writeFileSync(path.join(here, `${name}.json`), `${JSON.stringify(toDocument(name, recipe))}\n`);
}
