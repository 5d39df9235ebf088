import {dropRightWhile, isEqual, pickBy} from 'es-toolkit';
import {expenseOf, levelsOf, lostTagsNote, lostTagsOf, reportOf, tagListsIn, tagOrderNote} from '../../books';
import type {Call} from '../../Command';
import {textOf} from '../../store/records';

export type ParameterOfTag = 'tag' | 'tagLists' | 'transactionID';

/**
 * The tags that a command names. They go by the position of their lists, and some list may have come or gone since the sender chose them.
 * Then each follows its list, one whose list has gone is kept for its return, and what another list has given the expense meanwhile stays.
 */
export function readTag({service: {world}, change, accountID, fields, text, json}: Call<ParameterOfTag>): string {
    const [transactionID, sent] = [text('transactionID'), json('tagLists')];
    const expense = expenseOf(world, transactionID);
    const policyID = expense ? reportOf(world, expense.reportID)?.policyID : fields.get('policyID');
    const present = tagListsIn(world, policyID).map(({name}) => name);
    if (!Array.isArray(sent) || isEqual(sent, present) || !world.canSee(accountID, `policy_${policyID}`)) {
        return text('tag');
    }
    const [chosen, before] = [levelsOf(text('tag')), levelsOf(expense?.tag ?? '')];
    const lasting = [...present, world.vault.read('service', tagOrderNote(policyID))].flat();
    // A list that is neither there nor to return has another name by now
    const known = sent.map(textOf).map((name, level) => (lasting.includes(name) ? name : (present[level] ?? name)));
    const lostTags = lostTagsOf(world, policyID);
    const lost = {...lostTags[transactionID], ...Object.fromEntries(known.map((name, level) => [name, chosen[level] ?? '']))};
    change.note(lostTagsNote(policyID), {
        ...lostTags,
        [transactionID]: pickBy(lost, (tag, name) => !!tag && !present.includes(name)),
    });
    const placed = present.map((name, level) => (known.includes(name) ? chosen[known.indexOf(name)] : before[level]) ?? '');
    return dropRightWhile(placed, (tag) => !tag).join(':');
}
