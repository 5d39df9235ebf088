/*
 * Carries out the commands that change the tags and tag lists of a workspace, and offers the same
 * steps to the spreadsheet imports. A handler finds its list through listNamed or listAt, checks
 * the tags it needs, writes through changeTags or changeTagLists, and then brings rules, expenses
 * and the log in line. The place of a list among all lists is also the level of its tags within
 * the tag of an expense, where levels are joined by colons. Changes can be read back at once, so
 * it matters whether lists are read before or after a write.
 */
import {difference, omit} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyTagList, PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import {refuse} from '../../access';
import {forgetRenames, levelsOf, noteRename, presentName, stored, tagListsIn, tagOrderNote, tagsOf, takeNames} from '../../books';
import {listOf, mergeUpdate, textOf, type Fields} from '../../store/records';
import {checkApproversOf, dropRules, renameInRules, setApprover} from './codeRules';
import {givenNamesNote, importNotesOf, namesIn, renameImported} from './importNotes';
import {realignExpenses} from './realignExpenses';
import {entriesAfterRename, entryOf, flag, forAll, freeName, goneEntries, moveEntry, nameOf, standingEntries} from './values';
import {
    changeExpenses,
    changeOpenExpenses,
    forAdmins,
    keepCodesUnder,
    logAll,
    reportsOf,
    turned,
    withMembers,
    type LogLine,
    type Workspace,
} from './workspace';

const {DEFAULT_TAG_LIST} = CONST.POLICY;

const tagsKeyOf = ({policyID}: Workspace) => `${LODEXKEYS.DARUZUZION.POLICY_TAGS}${policyID}`;
/**
 * The lists by name, as they are stored, for looking up names. Where the place of a list counts,
 * tagListsOf is used instead.
 */
const recordOf = (workspace: Workspace) => stored<PolicyTagLists>(workspace.service.world, tagsKeyOf(workspace)) ?? {};

export const tagListsOf = ({service, policyID}: Workspace) => tagListsIn(service.world, policyID);
/**
 * Merges, so whatever the change leaves out stays as it is, and null removes an entry. Taking away
 * all old lists needs a set, as in replaceTagLists.
 */
export const changeTagLists = (workspace: Workspace, change: Fields) => workspace.change.merge(tagsKeyOf(workspace), change);

/**
 * Something new may take the former name of a tag that stays. What was approved under that then gets the present one, so that it goes on
 * to count to its own tag.
 */
function passFormerNames(workspace: Workspace, listName: string, taken: Fields, leaving: readonly string[] = []) {
    // Has to run before the new tags are written, as it reads the lists as they are. A list that
    // isn't there yet gives the level -1 and no staying tags.
    const lists = tagListsOf(workspace);
    const level = lists.findIndex(({name}) => name === listName);
    const staying = omit(lists[level]?.tags ?? {}, leaving);
    const former = takeNames(workspace, workspace.policyID, tagsOf(listName), staying, taken);
    if (former.size > 0) {
        // Touches only the level of this list. If Old became New on level 1, then A:Old turns into
        // A:New, while an Old on level 0 belongs to another list and stays. A false result leaves
        // the expense alone.
        changeExpenses(workspace, reportsOf(workspace), ({tag = ''}) => {
            const present = former.get(levelsOf(tag)[level] ?? '');
            return !!present && {tag: levelsOf(tag).with(level, present).join(':')};
        });
    }
}

export function changeTags(workspace: Workspace, {name}: PolicyTagList, tags: Fields) {
    // Comes first, so that the tags about to be written don't count among those that were there
    // already.
    passFormerNames(workspace, name, tags);
    changeTagLists(workspace, {[name]: {tags}});
}

/** The list that had a place when the sender knew all lists. It may have another by now, and another name. */
function listAt(workspace: Workspace<'tagLists'>, place: number): PolicyTagList | undefined {
    // The sender's own lists, in the sender's order. The name found at the place is followed
    // through later renames; without such a name the place counts in the present order.
    const known = workspace.json('tagLists');
    const name = Array.isArray(known) ? textOf(known[place]) : '';
    const lists = recordOf(workspace);
    return name
        ? entryOf(lists, presentName(workspace.service.world, workspace.policyID, 'tagList', lists, name))
        : tagListsOf(workspace)[place];
}

/** The list whose place the command names, or the first. A workspace without one gets it now. */
export function listNamed(workspace: Workspace<'tagListIndex' | 'tagLists'>): PolicyTagList {
    // The default list must be there before the lookup below, or the first command on an empty
    // workspace would be refused.
    if (tagListsOf(workspace).length === 0) {
        changeTagLists(workspace, DEFAULT_TAG_LIST);
    }
    // An empty index becomes 0, which is the first list. An index that is no number finds nothing
    // in the present order and is refused.
    return listAt(workspace, Number(workspace.text('tagListIndex'))) ?? refuse('No such list of tags');
}

/** Puts other lists, made by hand, in the place of all present ones. A tag that none of them holds loses its approver. */
export function replaceTagLists(workspace: Workspace, lists: readonly PolicyTagList[]) {
    const {policyID} = workspace;
    // These notes belong to the lists that are about to go, so they are cleared along with them.
    for (const note of [...Object.values(importNotesOf(workspace, 'tags')), tagOrderNote(policyID), givenNamesNote(policyID)]) {
        workspace.change.note(note, null);
    }
    // Kept for realignExpenses, which runs when the old lists can no longer be read.
    const before = tagListsOf(workspace);
    const names = before.flatMap(({tags}) => Object.keys(tags));
    checkApproversOf(workspace, 'tag', names);
    // A tag that moves to another list keeps its rules, since it is looked for in all new lists
    // and not just in its own.
    dropRules(
        workspace,
        'tag',
        names.filter((name) => !lists.some(({tags}) => entryOf(tags, name))),
    );
    keepCodesUnder(workspace, names);
    // Old names that the new list lacks are passed as leaving, so they don't count as staying.
    // This needs the old lists, so it comes before the set.
    lists.forEach(({name, tags}) => passFormerNames(workspace, name, tags, difference(names, Object.keys(tags))));
    // A set and not a merge, which would leave the old lists standing beside the new ones. Lists
    // are keyed by name, so callers must give each its own.
    workspace.change.set(tagsKeyOf(workspace), Object.fromEntries(lists.map((list) => [list.name, list])));
    workspace.update({hasMultipleTagLists: lists.length > 1, requiresTag: lists.some(({required}) => required)});
    realignExpenses(workspace, before);
}

/** One of the tags that a command changes. */
const changedTag = (workspace: Workspace, {name, tags}: PolicyTagList, tagName: string, tagNames = [tagName]) =>
    entryOf(tags, tagName) ??
    refuse('No such tag', () => [mergeUpdate(tagsKeyOf(workspace), {[name]: {tags: goneEntries(tags, tagNames)}})]);

/**
 * A name that is already in the list isn't refused: the merge enables that tag and leaves its
 * other fields, such as its code, alone.
 */
function create(workspace: Workspace<'tagListIndex' | 'tagLists' | 'tags'>) {
    const list = listNamed(workspace);
    for (const sent of listOf(workspace.json('tags'))) {
        const name = nameOf(sent.name);
        changeTags(workspace, list, {[name]: {name, enabled: true}});
        workspace.log('ADD_TAG', `added the tag "${name}" to the list "${list.name}"`, {tagListName: list.name, tagName: name});
    }
}

function enable(workspace: Workspace<'tagListIndex' | 'tagLists' | 'tags'>) {
    const list = listNamed(workspace);
    const sent = listOf(workspace.json('tags'));
    // All sent names are needed for a refusal: if one tag is gone, the corrections cover every tag
    // the sender tried to change.
    const names = sent.map(({name}) => String(name));
    // All tags are looked up before the first write, so one missing tag leaves the others
    // unchanged too.
    const changes = sent.map(({name, enabled}) => ({
        tagName: changedTag(workspace, list, String(name), names).name,
        enabled: flag(enabled),
    }));
    changeTags(workspace, list, Object.fromEntries(changes.map(({tagName, enabled}) => [tagName, {enabled}])));
    const lines = changes.map((change): LogLine => [
        'UPDATE_TAG_ENABLED',
        `${turned(change.enabled)} the tag "${change.tagName}"`,
        {tagListName: list.name, ...change},
    ]);
    logAll(workspace, lines, ['UPDATE_TAG_LIST', `updated ${lines.length} tags of the list "${list.name}"`]);
}

function remove(workspace: Workspace<'tagListIndex' | 'tagLists' | 'tags'>) {
    const list = listNamed(workspace);
    // The names as the sender knows them, which may differ from the present ones worked out next.
    // Unlike in enable, a tag that is already gone is no reason to refuse.
    const sent = workspace.list('tags');
    // The sender may not have heard yet what another admin calls them, or that they are gone
    const names = sent
        .map((name) => presentName(workspace.service.world, workspace.policyID, tagsOf(list.name), list.tags, name))
        .filter((name) => entryOf(list.tags, name));
    const [tagName] = names;
    keepCodesUnder(workspace, names);
    // Clears both names. If the sender still says Old for what is now New, then Old and New are
    // both set to null.
    changeTags(workspace, list, forAll([...sent, ...names], null));
    forgetRenames(workspace, workspace.policyID, tagsOf(list.name), names);
    dropRules(workspace, 'tag', names);
    // With no tag left to remove, nothing is logged.
    if (names.length === 1) {
        workspace.log('DELETE_TAG', `removed the tag "${tagName}" from the list "${list.name}"`, {tagListName: list.name, tagName});
    } else if (names.length > 1) {
        workspace.log('DELETE_MULTIPLE_TAGS', `removed ${names.length} tags from the list "${list.name}"`, {
            tagListName: list.name,
            count: names.length,
        });
    }
}

function rename(workspace: Workspace<'newName' | 'oldName' | 'tagListIndex' | 'tagLists'>) {
    const {text, log} = workspace;
    const [list, oldName] = [listNamed(workspace), text('oldName')];
    // Read after listNamed, which may just have added the list. This is the level at which the
    // name stands in expenses and in the ways of lower lists.
    const level = tagListsOf(workspace).findIndex(({name}) => name === list.name);
    // A function, as the entries are needed only if the command is refused, by the lookup of the
    // tag or by freeName.
    const getCorrections = () => [
        mergeUpdate(tagsKeyOf(workspace), {[list.name]: {tags: entriesAfterRename(list.tags, oldName, text('newName'))}}),
    ];
    const tag = entryOf(list.tags, oldName) ?? refuse('No such tag', getCorrections);
    const newName = freeName(list.tags, text('newName'), getCorrections);
    // Compares a single level, so the same name elsewhere in a tag isn't touched. On level 1,
    // A:Old:X becomes A:New:X, but Old:Y stays.
    const hasOldName = (tag: string) => levelsOf(tag)[level] === oldName;
    const renamed = (tag: string) => (hasOldName(tag) ? levelsOf(tag).with(level, newName).join(':') : tag);
    moveEntry((entries) => changeTags(workspace, list, entries), oldName, newName, {...tag, name: newName, previousTagName: null});
    // Tags further down name their parents by the whole way, so each way through the old name must
    // change as well. The parents keep their order, because parentCodes goes by their places.
    for (const below of tagListsOf(workspace).slice(level + 1)) {
        const children = Object.values(below.tags).filter(({parentTags}) => parentTags?.some(hasOldName));
        changeTags(
            workspace,
            below,
            Object.fromEntries(children.map(({name, parentTags}) => [name, {parentTags: parentTags?.map(renamed)}])),
        );
    }
    renameInRules(workspace, 'tag', oldName, newName);
    noteRename(workspace, workspace.policyID, tagsOf(list.name), oldName, newName);
    // Handles the expenses that changeOpenExpenses covers. Others may keep the former name until
    // something new takes it, which is when passFormerNames steps in.
    changeOpenExpenses(workspace, ({tag = ''}) => hasOldName(tag) && {tag: renamed(tag)});
    log('UPDATE_TAG_NAME', `renamed the tag "${oldName}" to "${newName}"`, {tagListName: list.name, oldName, newName});
}

/** The workspace asks for tags as long as one of its lists does. */
function requireLists(workspace: Workspace, lists: readonly PolicyTagList[], required: boolean) {
    for (const {name} of lists) {
        changeTagLists(workspace, {[name]: {required}});
        workspace.log('UPDATE_TAG_LIST_REQUIRED', `made the tag list "${name}" ${required ? 'required' : 'optional'}`);
    }
    // Read again after the changes. If one of two lists becomes optional and the other is still
    // required, the workspace goes on asking for tags. Without any list, the sent value itself is
    // kept.
    const all = tagListsOf(workspace);
    workspace.update({requiresTag: all.length > 0 ? all.some((list) => list.required) : required});
}

export const tagHandlers = forAdmins({
    [WRITE_COMMANDS.CREATE_POLICY_TAG]: create,
    [WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED]: enable,
    [WRITE_COMMANDS.DELETE_POLICY_TAGS]: remove,
    [WRITE_COMMANDS.RENAME_POLICY_TAG]: rename,
    [WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE]: (workspace) => {
        const list = listNamed(workspace);
        // The old code is taken here for the log, before the change below overwrites it.
        const {name: tagName, 'GL Code': oldValue} = changedTag(workspace, list, workspace.text('tagName'));
        const newValue = workspace.text('glCode');
        // The codes for single parents are dropped, so that none of them stands beside the new
        // code of the tag.
        changeTags(workspace, list, {[tagName]: {'GL Code': newValue, parentCodes: null}});
        workspace.log('UPDATE_TAG', `set the GL code of the tag "${tagName}" to "${newValue}"`, {
            tagListName: list.name,
            tagName,
            updatedField: 'GL Code',
            oldValue,
            newValue,
        });
    },
    [WRITE_COMMANDS.SET_POLICY_TAG_APPROVER]: withMembers((workspace) => {
        const name = workspace.text('tagName');
        // The tag may be in any of the lists, as the command names no list. The refusal comes
        // while the arguments are worked out, so setApprover isn't called for an unknown tag.
        setApprover(workspace, 'tag', tagListsOf(workspace).some(({tags}) => entryOf(tags, name)) ? name : refuse('No such tag'));
    }),
    [WRITE_COMMANDS.RENAME_POLICY_TAG_LIST]: (workspace) => {
        const [list, sentName] = [listNamed(workspace), nameOf(workspace.text('newName'))];
        // The list has the wanted name already, so its entry is written again under that name,
        // with no note of a rename and no line in the log.
        if (sentName === list.name) {
            // Somebody else had the same idea
            moveEntry((entries) => changeTagLists(workspace, entries), list.name, list.name, list);
            return;
        }
        const getCorrections = () => [
            mergeUpdate(tagsKeyOf(workspace), standingEntries(recordOf(workspace), [workspace.text('oldName'), sentName])),
        ];
        // Checked against the names of all lists, since two lists can't share a key in the record.
        const newName = freeName(recordOf(workspace), sentName, getCorrections);
        const order = tagOrderNote(workspace.policyID);
        moveEntry((entries) => changeTagLists(workspace, entries), list.name, newName, {...list, name: newName});
        noteRename(workspace, workspace.policyID, 'tagList', list.name, newName);
        renameImported(workspace, list.name, newName);
        // The order is kept as names, so the new one goes into the place of the old and the list
        // doesn't move.
        workspace.change.note(
            order,
            namesIn(workspace, order).map((name) => (name === list.name ? newName : name)),
        );
        workspace.log('UPDATE_TAG_LIST_NAME', `renamed the tag list "${list.name}" to "${newName}"`, {oldName: list.name, newName});
    },
    [WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG]: (workspace) =>
        requireLists(workspace, tagListsOf(workspace), flag(workspace.text('requiresTag'))),
    [WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED]: (workspace) =>
        requireLists(workspace, [listNamed(workspace)], flag(workspace.text('requireTagList'))),
    [WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED]: (workspace) => {
        // A text like 0,2 means the first and third list. Places without a list are skipped, where
        // listNamed would refuse the whole command.
        const places = workspace.text('tagListIndexes').split(',').map(Number);
        requireLists(
            workspace,
            places.flatMap((place) => listAt(workspace, place) ?? []),
            flag(workspace.text('isRequired')),
        );
    },
});
