/**
 * Draws the avatars of `recipes.json`, for the client and for the service's public files: npx tsx src/assets/avatars/build.ts
 * A recipe: an icon, and the family of palette colours that gives its ground and its inner part.
 */
import fs from 'node:fs';
import path from 'node:path';
import {colorOf, paintItem} from '../shapes';

const SIDE = 80;
const ICON_SIDE = 52;

const here = import.meta.dirname;
const served = path.resolve(here, '../../../service/public/images/avatars');
const recipes = Object.entries<{icon: string; color: string}>(JSON.parse(fs.readFileSync(path.join(here, 'recipes.json'), 'utf8')));
const margin = (SIDE - ICON_SIDE) / 2;

fs.mkdirSync(served, {recursive: true});
const drawings = recipes.map(([name, {icon, color}]) => {
    const shapes = paintItem({icon, at: [margin, margin], size: ICON_SIDE, area: `${color}400`}).map((paint) => `<path fill="${paint.color}" d="${paint.d}"/>`);
    const body = `<circle cx="${SIDE / 2}" cy="${SIDE / 2}" r="${SIDE / 2}" fill="${colorOf(`${color}100`)}"/>${shapes.join('')}`;
    fs.writeFileSync(path.join(served, `${name}.svg`), `<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512" viewBox="0 0 ${SIDE} ${SIDE}">${body}</svg>\n`);
    return [name, {canvas: [SIDE, SIDE], body}];
});
fs.writeFileSync(path.join(here, 'drawings.json'), `${JSON.stringify(Object.fromEntries(drawings))}\n`);
