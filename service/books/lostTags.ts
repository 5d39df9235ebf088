import {dropRightWhile} from 'es-toolkit';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {fieldsAt} from '../store/records';
import type {World} from '../store/World';
import {expensesOf, levelsOf, type Books} from './records';

const {POLICY_TAGS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Tags whose lists have gone from a workspace, by their expenses and lists. They come back with the list. */
export type LostTags = Partial<Record<string, Record<string, string>>>;

export const lostTagsNote = (policyID: string | undefined) => `lostTags_${policyID}`;
export const lostTagsOf = (world: World, policyID: string | undefined) =>
    (world.vault.read('service', lostTagsNote(policyID)) ?? {}) as LostTags;

/** Where the service notes the order of a workspace's tag lists, with those that are imported no more. */
export const tagOrderNote = (policyID: string | undefined) => `tagOrder_${policyID}`;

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
