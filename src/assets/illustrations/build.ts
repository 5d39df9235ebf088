/**
 * Draws the illustrations of `recipes.json` beside it: npx tsx src/assets/illustrations/build.ts [name ...]
 * A recipe: canvas [w, h]; disc [colour, x, y, radius]; items from back to front, or raw SVG for what no icon shows.
 */
import fs from 'node:fs';
import path from 'node:path';
import {colorOf, paintItem} from '../shapes';
import type {Item} from '../shapes';

interface Recipe {
    canvas: [width: number, height: number];
    disc?: [color: string, x: number, y: number, radius: number];
    items: Array<Item | {raw: string}>;
}

const here = import.meta.dirname;
const recipes = Object.entries<Recipe>(JSON.parse(fs.readFileSync(path.join(here, 'recipes.json'), 'utf8')));
const wanted = process.argv.slice(2);

for (const [name, {canvas, disc, items}] of recipes.filter(([recipe]) => !wanted.length || wanted.includes(recipe))) {
    const ground = disc ? `<circle cx="${disc[1]}" cy="${disc[2]}" r="${disc[3]}" fill="${colorOf(disc[0])}"/>` : '';
    const shapes = items.flatMap((item) => ('raw' in item ? item.raw : paintItem(item).map(({color, d}) => `<path fill="${color}" d="${d}"/>`)));
    fs.writeFileSync(path.join(here, `${name}.svg`), `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${canvas.join(' ')}">${ground}${shapes.join('')}</svg>\n`);
}
