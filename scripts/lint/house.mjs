/** Which folder may import which: a file imports from its own room and from rooms with a lower number. */
import path from 'node:path';

const ROOT = path.resolve(import.meta.dirname, '../..');

/** Most particular folder first. `only` narrows a room to the folders it names. */
const ROOMS = [
    {folder: 'commonkit/', level: 0},
    {folder: 'lodex/', level: 1},
    {folder: 'src/constants/', level: 2, only: ['commonkit/', 'src/constants/', 'src/types/']},
    {folder: 'src/types/', level: 2, only: ['commonkit/', 'lodex/', 'src/constants/', 'src/types/']},
    {folder: 'src/languages/', level: 3},
    {folder: 'src/styles/', level: 3},
    {folder: 'src/assets/', level: 3},
    {folder: 'src/libs/Navigation/navigators/', level: 8},
    {folder: 'src/libs/actions/', level: 5},
    {folder: 'src/libs/', level: 4},
    {folder: 'src/hooks/', level: 6},
    {folder: 'src/components/', level: 6},
    {folder: 'src/pages/', level: 7},
    {folder: 'src/', level: 8},
    {folder: 'desktop/', level: 9, only: ['commonkit/', 'src/constants/', 'src/types/', 'src/languages/', 'desktop/']},
    {folder: 'service/', level: 10, only: ['commonkit/', 'src/constants/', 'src/types/', 'service/']},
    {folder: 'tests/', level: 11},
    {folder: 'bench/', level: 11},
];

const ALIASES = {'@commonkit/': 'commonkit/', '@lodex/': 'lodex/', '@src/': 'src/'};

/** An import of a folder names its index without a slash behind it. */
function roomOf(file) {
    return ROOMS.find((room) => `${file}/`.startsWith(room.folder));
}

/** Turns an import's text into a path below the project's root; packages give nothing. */
function targetOf(file, source) {
    if (source === '@lodex') {
        return 'lodex/index.ts';
    }
    const alias = Object.keys(ALIASES).find((prefix) => source.startsWith(prefix));
    if (alias) {
        return ALIASES[alias] + source.slice(alias.length);
    }
    return source.startsWith('.') ? path.posix.join(path.posix.dirname(file), source) : undefined;
}

/** The page area a file belongs to: the first folder below src/pages. */
function areaOf(file) {
    const [, area, rest] = /^src\/pages\/([^/]+)\/(.*)$/.exec(file) ?? [];
    return rest === undefined ? undefined : area;
}

function complaint(file, target) {
    const room = roomOf(file);
    const other = roomOf(target);
    if (!room || !other) {
        return undefined;
    }
    if (room.only ? !room.only.some((folder) => target.startsWith(folder)) : other.level > room.level) {
        return `${room.folder} may not import from ${other.folder}`;
    }
    const area = areaOf(file);
    if (area && areaOf(target) && areaOf(target) !== area) {
        return 'Pages of two areas meet through a route, not through an import';
    }
    return undefined;
}

const rooms = {
    create(context) {
        const file = path.relative(ROOT, context.filename).split(path.sep).join('/');
        if (/\.test\.tsx?$|^src\/libs\/server\/trial\//.test(file)) {
            return {};
        }
        const check = (node) => {
            const source = node.source?.value;
            const target = typeof source === 'string' ? targetOf(file, source) : undefined;
            const message = target && complaint(file, target);
            if (message) {
                context.report({node: node.source, message});
            }
        };
        return {ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check, ImportExpression: check};
    },
};

export default {meta: {name: 'house'}, rules: {rooms}};
