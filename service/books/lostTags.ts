import {difference, dropRightWhile, keyBy, omit} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {expensesOf, isUndecided, levelsOf, ownExpenseOf, tagListsIn, type Books} from './records';
import {presentName} from './renames';

const {POLICY_TAGS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Tags whose lists have gone from a workspace, by their expenses and lists. They come back with the list. */
export type LostTags = Partial<Record<string, Record<string, string>>>;

export const lostTagsNote = (policyID: string | undefined) => `lostTags_${policyID}`;
export const lostTagsOf = (world: World, policyID: string | undefined) =>
    (world.vault.read('service', lostTagsNote(policyID)) ?? {}) as LostTags;

/** Where the service notes the order of a workspace's tag lists, with those that are imported no more. */
export const tagOrderNote = (policyID: string | undefined) => `tagOrder_${policyID}`;

const UNFILED = 'unfiledExpenses';

/** Keeps by the tags of which workspace an expense goes that is on no report, and whose it is. */
export function noteUnfiled({service: {world}, change}: Books, policyID: string | undefined, transactionID: string, ownerID: number) {
    change.note(UNFILED, {...fieldsAt(world.vault.read('service', UNFILED)), [transactionID]: {policyID, ownerID}});
}

/** The workspace by whose tags and taxes an expense goes that is on no report. */
export const workspaceOfUnfiled = ({vault}: World, transactionID: string) =>
    textOf(fieldsAt(fieldsAt(vault.read('service', UNFILED)), transactionID).policyID);

/** The workspace from which an expense has its codes. */
export const codesFrom = (world: World, {report, expense}: {report?: Report; expense?: Transaction}) =>
    report ? report.policyID : workspaceOfUnfiled(world, expense?.transactionID ?? '');

/** The expenses that go by the tags of a workspace and are on no report, each with its owner. */
export const unfiledOf = (world: World, policyID: string): Array<[Transaction, number]> =>
    Object.entries(fieldsAt(world.vault.read('service', UNFILED))).flatMap(([transactionID, noted]) => {
        const ownerID = Number(fieldsAt(noted).ownerID);
        const expense = fieldsAt(noted).policyID === policyID ? ownExpenseOf(world, ownerID, transactionID) : undefined;
        return expense?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? [[expense, ownerID]] : [];
    });

/** The names of the lists by which tags go. A workspace may begin with a single one that has none, which counts for nothing. */
const namesInUse = (lists: readonly PolicyTagList[]) =>
    lists.length > 1 || lists.some(({tags}) => Object.keys(tags).length > 0) ? lists.map(({name}) => name) : [];

/**
 * Tags go by the position of their lists. These were chosen when the lists were `known`: gives each with its list's name, which may be
 * another by now. Unless the list is to return, a new one in its place that has the tag too is the same.
 */
export function namedTags(world: World, policyID: string | undefined, tag: string, known: readonly string[]): Array<[string, string]> {
    const lists = tagListsIn(world, policyID);
    const lasting = keyBy([...lists.map(({name}) => name), world.vault.read('service', tagOrderNote(policyID))].flat(), String);
    const levels = levelsOf(tag);
    return known.map((former, level) => {
        const name = presentName(world, policyID, 'tagList', lasting, former);
        const [chosen = '', inPlace] = [levels[level], lists[level]];
        const isSame =
            !!inPlace && !Object.hasOwn(lasting, name) && !known.includes(inPlace.name) && (!chosen || Object.hasOwn(inPlace.tags, chosen));
        return [isSame ? inPlace.name : name, chosen];
    });
}

/**
 * The tags of an expense by the present lists, when they went by those of `before`. One whose list has gone is kept aside, and takes its
 * place again when the list comes back. What was approved loses nothing: there it also stays in sight, behind the others. Tags that went by
 * no list go by the first that come.
 */
export function realignTag(
    world: World,
    {policyID, before, lostTags}: {policyID: string | undefined; before: readonly PolicyTagList[]; lostTags: LostTags},
    {transactionID, tag = ''}: Transaction,
    isOpen: boolean,
): string {
    const [known, present] = [before, tagListsIn(world, policyID)].map(namesInUse) as [string[], string[]];
    if (known.length === 0 && !lostTags[transactionID]) {
        return tag;
    }
    const chosen = namedTags(world, policyID, tag, known).filter(([, name]) => name);
    const all: Record<string, string> = {...lostTags[transactionID], ...Object.fromEntries(chosen)};
    const lost = omit(all, present);
    lostTags[transactionID] = Object.keys(lost).length > 0 ? lost : undefined;
    const placed = present.map((name) => all[name] ?? '');
    const loose = [...chosen.flatMap(([list, name]) => (present.includes(list) ? [] : name)), ...levelsOf(tag).slice(known.length)];
    const waiting = isOpen ? [] : difference(loose, ['', ...placed]);
    return dropRightWhile([...placed, ...waiting], (name) => !name).join(':');
}

/**
 * Whether tags of one workspace have to be taken to the lists of another: only where both have any. Between two that have one list each, a tag
 * stays, also where it isn't offered: somebody has chosen it, and can still see that.
 */
export function differInTags(world: World, fromPolicyID: string | undefined, toPolicyID: string | undefined): boolean {
    const [known = 0, present = 0] = [fromPolicyID, toPolicyID].map((id) => namesInUse(tagListsIn(world, id)).length);
    return fromPolicyID !== toPolicyID && known * present > 1;
}

/** Takes the tags of expenses that have come from another workspace's report to the lists of this one's. */
export function moveTags(
    {service: {world}, change}: Books,
    {policyID, ...report}: Report,
    fromPolicyID: string | undefined,
    expenses: Transaction[],
) {
    if (!differInTags(world, fromPolicyID, policyID)) {
        return;
    }
    const before = tagListsIn(world, fromPolicyID);
    const [left, lostTags] = [{...lostTagsOf(world, fromPolicyID)}, {...lostTagsOf(world, policyID)}];
    for (const expense of expenses) {
        lostTags[expense.transactionID] = left[expense.transactionID];
        left[expense.transactionID] = undefined;
        const tag = realignTag(world, {policyID, before, lostTags}, expense, isUndecided(report));
        if (tag !== (expense.tag ?? '')) {
            change.merge(`${TRANSACTION}${expense.transactionID}`, {tag});
        }
    }
    change.note(lostTagsNote(fromPolicyID), left);
    change.note(lostTagsNote(policyID), lostTags);
}

/** Lets what an expense becomes get the same tags back as that would have. */
export function inheritLostTags({service: {world}, change}: Books, policyID: string | undefined, fromID: string, toID: string) {
    const lostTags = lostTagsOf(world, policyID);
    if (lostTags[fromID]) {
        change.note(lostTagsNote(policyID), {...lostTags, [toID]: {...lostTags[fromID], ...lostTags[toID]}});
    }
}

/** What is decided on shows them behind its other tags. Where it may be changed again, they would only be wrong there. */
export function hideLostTags({service: {world}, change}: Books, {reportID, policyID}: Report) {
    const lostTags = lostTagsOf(world, policyID);
    const lists = Object.values(world.shared(`${POLICY_TAGS}${policyID}`)).filter((list) => Object.keys(fieldsAt(list, 'tags')).length > 0);
    for (const {transactionID, tag = ''} of expensesOf(world, reportID)) {
        const lost = Object.values(lostTags[transactionID] ?? {});
        const shown = levelsOf(tag).filter((name, level) => level < lists.length || !lost.includes(name));
        if (shown.length < levelsOf(tag).length) {
            change.merge(`${TRANSACTION}${transactionID}`, {tag: dropRightWhile(shown, (name) => !name).join(':')});
        }
    }
}
