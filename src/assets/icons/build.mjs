/**
 * Gathers the drawings of this folder into `drawings.json`, and what the first page needs of them into `first.json`: node src/assets/icons/build.mjs
 * `sources.json` names for each icon its file, in the icon package or in `drawn/`, and its canvas when that isn't 20 by 20.
 */
import fs from 'node:fs';
import path from 'node:path';

const here = import.meta.dirname;
const published = path.resolve(here, '../../../node_modules/@phosphor-icons/core/assets');

function readSvg(file, name) {
    const svg = fs.readFileSync(file, 'utf8').trim();
    const [, root, body] = /^<svg([^>]*)>(.*)<\/svg>$/s.exec(svg);
    const [, , width, height] = /viewBox="([\d.]+) ([\d.]+) ([\d.]+) ([\d.]+)"/.exec(root).slice(1).map(Number);
    // identifiers of one drawing must not reach another
    const apart = body.replace(/\bid="/g, `id="${name}_svg__`).replace(/url\(#/g, `url(#${name}_svg__`).replace(/href="#/g, `href="#${name}_svg__`);
    return {width, height, body: apart};
}

/** Scales a drawing into its canvas and centres it there. */
function fit({width, height, body}, [w, h]) {
    if (width === w && height === h) {
        return body;
    }
    const round = (value) => Number(value.toFixed(5));
    const scale = Math.min(w / width, h / height);
    const move = [round((w - width * scale) / 2), round((h - height * scale) / 2)];
    return `<g transform="${move.some(Boolean) ? `translate(${move.join(' ')}) ` : ''}scale(${round(scale)})">${body}</g>`;
}

function folder(name) {
    const files = fs.readdirSync(path.join(here, name)).sort();
    return Object.fromEntries(
        files.map((file) => {
            const {width, height, body} = readSvg(path.join(here, name, file), `${name}-${path.parse(file).name}`);
            return [path.parse(file).name, {canvas: [width, height], body}];
        }),
    );
}

const sources = JSON.parse(fs.readFileSync(path.join(here, 'sources.json'), 'utf8'));
const icons = Object.fromEntries(
    Object.entries(sources).map(([name, source]) => {
        const {file, canvas} = typeof source === 'string' ? {file: source, canvas: [20, 20]} : source;
        const drawing = readSvg(path.join(/^(drawn|\.\.)\//.test(file) ? here : published, file), name);
        return [name, {canvas, body: fit(drawing, canvas)}];
    }),
);

const groups = {icons, banks: folder('banks'), cards: folder('cards')};

/** Icons of the pages for visitors and of what lies over every page. All others arrive together, as a file of their own. */
const FIRST = ['checkmark-circle', 'chevron-down', 'close', 'exclamation', 'globe', 'info', 'wifi-off'];

/** One entry a line, so that a change shows as one. */
function write(file, groupsOfEntries) {
    const text = Object.entries(groupsOfEntries).map(([group, entries]) => {
        const lines = Object.entries(entries).map(([name, entry]) => `${JSON.stringify(name)}: ${JSON.stringify(entry)}`);
        return `${JSON.stringify(group)}: {\n${lines.join(',\n')}\n}`;
    });
    fs.writeFileSync(path.join(here, file), `{\n${text.join(',\n')}\n}\n`);
}

write('drawings.json', groups);

const names = Object.fromEntries(Object.entries(groups).map(([group, drawings]) => [group, Object.keys(drawings)]));
const first = Object.fromEntries(FIRST.map((name) => [name, icons[name]]));
fs.writeFileSync(path.join(here, 'first.json'), `${JSON.stringify({names, first}, null, 4)}\n`);
