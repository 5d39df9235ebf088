import {dropRightWhile, isEqual, pickBy} from 'es-toolkit';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {expenseOf, levelsOf, lostTagsNote, lostTagsOf, namedTags, reportOf, tagListsIn} from '../../books';
import type {Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';

export type ParameterOfTag = 'tag' | 'tagLists' | 'transactionID';

interface Tagged {
    transactionID: string;
    policyID: string | undefined;
    /** The tags that it has so far. */
    before?: string;
}

/**
 * Tags go by the position of their lists, and some list may have come or gone since the sender chose them, who knew the lists `sent`.
 * Then each follows its list, one whose list has gone is kept for its return, and what another list has given the expense meanwhile stays.
 */
export function placeTag(
    {service: {world}, change, accountID}: Call,
    {transactionID, policyID, before: tagBefore = ''}: Tagged,
    tag: string,
    sent: unknown,
): string {
    const present = tagListsIn(world, policyID).map(({name}) => name);
    const isInPlace = !Array.isArray(sent) || isEqual(sent, present) || (!!tag && sent.length === 0);
    if (isInPlace || !world.canSee(accountID, `policy_${policyID}`)) {
        return tag;
    }
    const before = levelsOf(tagBefore);
    const chosen = Object.fromEntries(namedTags(world, policyID, tag, sent.map(textOf)));
    const lostTags = lostTagsOf(world, policyID);
    const lost = {...lostTags[transactionID], ...chosen};
    change.note(lostTagsNote(policyID), {
        ...lostTags,
        [transactionID]: pickBy(lost, (lostTag, name) => !!lostTag && !present.includes(name)),
    });
    const placed = present.map((name, level) => chosen[name] ?? before[level] ?? '');
    return dropRightWhile(placed, (name) => !name).join(':');
}

/** The tags that a command names, each where its list is by now. */
export function readTag(call: Call<ParameterOfTag>): string {
    const {service, accountID, fields, text, json} = call;
    const transactionID = text('transactionID');
    const expense = expenseOf(service.world, transactionID);
    const policyID = expense ? reportOf(service.world, expense.reportID)?.policyID : fields.get('policyID');
    // A bill that waits for its amount is on no report
    const {tag: before} = fieldsAt(service.world.view(accountID, `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`));
    return placeTag(call, {transactionID, policyID, before: textOf(before)}, text('tag'), json('tagLists'));
}
