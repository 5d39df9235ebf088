/*
 * Turns uploaded spreadsheets into the tag lists of a workspace, and writes those lists out as
 * CSV. An import reads the rows, builds its lists or tags in memory and then hands them to
 * changeTags or replaceTagLists; an export lays the stored lists out as rows for csvFile. A bare
 * colon joins the levels of a way, so names are stored with their own colons escaped: imports
 * escape them and exports undo it. Export writes the titles ending in REQUIRED and ENABLED that
 * importLevels looks up, so both sides have to change together.
 */
import {readFlag} from '@commonkit/readFlag';
import {CODES, countTagColumns, ENABLED, REQUIRED} from '@commonkit/tagColumns';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {PolicyTag, PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {adminOf, allow, refuse} from '../../access';
import {levelsOf, tagCodeAt} from '../../books';
import type {Handlers} from '../../Command';
import {csvFile, readCodes, readRows} from './sheets';
import {changeTags, listNamed, replaceTagLists, tagListsOf} from './tags';
import {entryOf, nameOf} from './values';
import {forAdmins, namedWorkspace, type Workspace} from './workspace';

/**
 * Tags from and into spreadsheets. With several levels each has a column, which its GL codes may follow. Independent levels just list
 * their tags; with dependent ones each row is one way down from the first level.
 */

const escape = (name: string) => name.replaceAll(':', String.raw`\:`);
const unescape = (name: string) => name.replaceAll(String.raw`\:`, ':');

/** Where members must tag all expenses, other lists don't change that. */
const areRequired = (lists: readonly PolicyTagList[]) => lists.length > 0 && lists.every(({required}) => required);

/** Adds to the one list there is, or takes the place of several: in one step, so that a refused file costs no tags. */
function importList(workspace: Workspace<'tagListIndex' | 'tagLists' | 'tags'>) {
    const before = tagListsOf(workspace);
    if (before.length > 1) {
        // The old lists are going away, so names are compared with an empty record and each goes
        // through nameOf and escape.
        const tags = readCodes(workspace.json('tags'), {}, escape);
        replaceTagLists(workspace, [{...CONST.POLICY.DEFAULT_TAG_LIST.Tag, required: areRequired(before), tags}]);
    } else {
        const list = listNamed(workspace);
        // A cell that equals a stored name is taken as it is. Escaping a\:b once more would give
        // a\\:b, and with it a second tag.
        changeTags(workspace, list, readCodes(workspace.json('tags'), list.tags, escape));
    }
    workspace.log('IMPORT_TAGS', 'imported tags from a spreadsheet');
}

/**
 * A merged cell holds its tag in the first of its rows only, so what is missing above another level is taken from the row before, as long
 * as that one led the same way.
 */
function fillWays(rows: string[][]): string[][] {
    // The last row that held anything, already filled up, so that gaps can be closed over many
    // rows in turn.
    let above: string[] = [];
    return rows.map((row) => {
        const deepest = row.findLastIndex(Boolean);
        // A blank row stays in, because importLevels pairs the result with its own rows by index.
        // It also leaves the row above in force for the next one.
        if (deepest < 0) {
            return row;
        }
        // The first level where this row leaves the way of the one before. After A, B, C a row
        // with only D in the third column turns at level 2 and becomes A, B, D. A row X, empty, D
        // turns at level 0, so B isn't taken over and the gap is refused.
        const turn = row.findIndex((name, level) => level === deepest || (!!name && name !== above[level]));
        above = row.map((name, level) => name || (level < turn && above[level]) || '');
        return above.slice(0, deepest).includes('') ? refuse('A tag has none above it') : above;
    });
}

function importLevels(workspace: Workspace<'file' | 'isFirstLineHeader' | 'isGLAdjacent' | 'isIndependent'>) {
    const {text, file, log} = workspace;
    const rows = readRows(file('file') ?? refuse('No file'));
    // Takes the titles out of the rows, so from here on the first row is the first one with tags.
    const titles = text('isFirstLineHeader') === 'false' ? [] : (rows.shift() ?? []);
    const isDependent = text('isIndependent') === 'false';
    const step = text('isGLAdjacent') === 'true' ? 2 : 1;
    const width = titles.length > 0 ? countTagColumns(titles) : (rows[0]?.length ?? 0);
    // With codes beside the tags, a width of 4 gives the columns 0 and 2. A column with neither a
    // title nor a filled cell is no level, so the place in this array is the level, not the column
    // of the sheet.
    const columns = Array.from({length: Math.ceil(width / step)}, (_, level) => level * step).filter(
        (column) => titles[column] || rows.some((row) => row[column]),
    );
    // Flags stand behind the columns of the levels, so the search starts there. A title that isn't
    // found gives -1, and a row has no cell at that index.
    const columnOf = (title: string) => titles.indexOf(title, width);
    const before = tagListsOf(workspace);
    // Dependent lists are required unless somebody has said otherwise, which says nothing of independent ones
    const known = before.some(({tags}) => Object.values(tags).some(({parentTags}) => parentTags)) === isDependent ? before : [];
    const lists = columns.map((column, orderWeight): PolicyTagList => {
        const name = nameOf(titles[column] || `Tag ${orderWeight + 1}`);
        // The first row speaks for the whole list. Without a flag there, a known list of the same
        // name decides, and then the default.
        const told = readFlag(rows[0]?.[columnOf(titles[column] + REQUIRED)] ?? '');
        const required = told ?? known.find((list) => list.name === name)?.required ?? (isDependent || areRequired(before));
        // A level without a single tag is not made required. The empty tags are filled in place by
        // the loop below.
        return {name, orderWeight, required: required && rows.some((row) => row[column]), tags: {}};
    });
    const ways = rows.map((row) => columns.map((column) => escape(row[column] ?? '')));
    for (const [index, names] of (isDependent ? fillWays(ways) : ways).entries()) {
        for (const {orderWeight: level, tags} of lists.filter(({orderWeight}) => names[orderWeight])) {
            const [row = [], column = 0] = [rows[index], columns[level]];
            const name = nameOf(names[level]);
            // The same tag may come in many rows, so each row adds to what earlier ones have
            // found.
            const tag: PolicyTag = entryOf(tags, name) ?? {name, enabled: true};
            const glCode = step === 2 && row[column + 1];
            const enabled = readFlag(row[columnOf(titles[column] + ENABLED)] ?? '') ?? tag.enabled;
            // The way down to the tag without the tag itself: for A, B, D at level 2 it is A:B.
            const above = names.slice(0, level).join(':');
            const parentTags = isDependent && level > 0 && [...new Set([...(tag.parentTags ?? []), above])];
            // Codes go by the place of their parent. If D has no code under A:B and then 20 under
            // A:C, the parents are A:B and A:C and the codes an empty text and 20. A later row
            // without a code keeps the earlier one.
            const parentCodes =
                parentTags &&
                (glCode || tag.parentCodes) &&
                parentTags.map((parent, place) => (parent === above && glCode) || tag.parentCodes?.[place] || '');
            tags[name] = {
                ...tag,
                enabled,
                ...(glCode && {'GL Code': glCode}),
                ...(parentTags && {parentTags}),
                ...(parentCodes && {parentCodes}),
            };
        }
    }
    // Lists are stored by name, so two of the same name would end up as one. This has to come
    // before anything is replaced.
    if (lists.length === 0 || new Set(lists.map(({name}) => name)).size < lists.length) {
        refuse('Every level needs tags and a name of its own');
    }
    replaceTagLists(workspace, lists);
    // Must follow replaceTagLists, which sets this to false when the sheet has a single level.
    workspace.update({hasMultipleTagLists: true});
    log('IMPORT_TAGS', 'imported tags from a spreadsheet');
}

/**
 * Tags in one row have nothing to do with each other. Lists of three tags and one tag give three
 * rows, the last two with an empty second cell.
 */
function sideBySide(lists: readonly PolicyTagList[]): string[][] {
    const columns = lists.map(({tags}) => Object.keys(tags));
    return Array.from({length: Math.max(0, ...columns.map(({length}) => length))}, (_, row) => columns.map((names) => names[row] ?? ''));
}

/**
 * Gives only the ways that go no further. With B under A and D under A:B, the ways are A, A:B and
 * A:B:D; the first two are parents of others, so one row is left. Sorting keeps ways with the same
 * beginning together.
 */
function waysDown(lists: readonly PolicyTagList[]): string[][] {
    const tags = lists.flatMap((list) => Object.values(list.tags));
    const parents = new Set(tags.flatMap(({parentTags = []}) => parentTags));
    const ways = tags.flatMap(({name, parentTags}) => parentTags?.map((parent) => `${parent}:${name}`) ?? name);
    return ways
        .filter((way) => !parents.has(way))
        .sort()
        .map(levelsOf);
}

/** What an import wouldn't know by itself: which lists are required, and which tags are disabled. */
function getDetails({name, tags, required}: PolicyTagList, isDependent: boolean) {
    // Compares with the default of importLevels, where dependent lists are required. A column is
    // written for an optional dependent list or a required independent one.
    return [
        ...(required === isDependent ? [] : [{title: name + REQUIRED, of: () => required}]),
        ...(Object.values(tags).every(({enabled}) => enabled)
            ? []
            : [{title: name + ENABLED, of: (tag: string) => entryOf(tags, tag)?.enabled}]),
    ];
}

/**
 * Which function is passed also tells whether the levels are dependent, so waysDown must be handed
 * over itself, not wrapped in another function.
 */
const exportLevels = (rowsOf: typeof waysDown) =>
    allow<'policyID'>(adminOf(), (call) => {
        const lists = tagListsOf(namedWorkspace(call));
        // Each detail remembers its level, since its column stands behind all levels and must
        // still look up the right name of the row.
        const details = lists.flatMap((list, level) => getDetails(list, rowsOf === waysDown).map((detail) => ({...detail, level})));
        return csvFile(call, CONST.MULTI_LEVEL_TAGS_FILE_NAME, [
            [...lists.flatMap(({name}) => [name, name + CODES]), ...details.map(({title}) => title)],
            ...rowsOf(lists).map((names) => [
                ...lists.flatMap((list, level) => [unescape(names[level] ?? ''), tagCodeAt(lists, names, level)]),
                ...details.map(({of, level}) => of(names[level] ?? '')),
            ]),
        ]);
    });

export const tagSheetHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET]: importList,
        [WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS]: importLevels,
    }),
    [WRITE_COMMANDS.EXPORT_TAGS_CSV]: allow(adminOf(), (call) => {
        // Takes the first list only. A workspace without lists gets a file with nothing but the
        // titles.
        const tags = Object.values(tagListsOf(namedWorkspace(call))[0]?.tags ?? {});
        return csvFile(call, 'Tags.csv', [
            ['Name', 'Enabled', 'GL Code'],
            ...tags.map((tag) => [unescape(tag.name), tag.enabled, tag['GL Code']]),
        ]);
    }),
    [WRITE_COMMANDS.EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV]: exportLevels(sideBySide),
    [WRITE_COMMANDS.EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV]: exportLevels(waysDown),
};
