import {dropRightWhile, isEqual, pickBy} from 'es-toolkit';
import {expenseOf, levelsOf, lostTagsNote, lostTagsOf, reportOf, tagListsIn} from '../../books';
import type {Call} from '../../Command';
import {textOf} from '../../store/records';
import {entryOf} from '../workspaces/values';

export type ParameterOfTag = 'tag' | 'tagLists' | 'transactionID';

/**
 * The tags that a command names. They go by the position of their lists, and some list may have come or gone since the sender chose them.
 * Then each follows its list, one whose list has gone is kept for its return, and what another list has given the expense meanwhile stays.
 */
export function readTag({service: {world}, change, accountID, fields, text, json}: Call<ParameterOfTag>): string {
    const [transactionID, sent] = [text('transactionID'), json('tagLists')];
    const expense = expenseOf(world, transactionID);
    const policyID = expense ? reportOf(world, expense.reportID)?.policyID : fields.get('policyID');
    const lists = tagListsIn(world, policyID);
    const present = lists.map(({name}) => name);
    if (!Array.isArray(sent) || isEqual(sent, present) || !world.canSee(accountID, `policy_${policyID}`)) {
        return text('tag');
    }
    const [chosen, before] = [levelsOf(text('tag')), levelsOf(expense?.tag ?? '')];
    /** The same list has another name by now. */
    const isRenamed = (name: string, level: number) => {
        const list = lists[level];
        return !!list && !present.includes(name) && !sent.includes(list.name) && (!chosen[level] || !!entryOf(list.tags, chosen[level]));
    };
    const known = sent.map(textOf).map((name, level) => (isRenamed(name, level) ? (present[level] ?? name) : name));
    const lostTags = lostTagsOf(world, policyID);
    const lost = {...lostTags[transactionID], ...Object.fromEntries(known.map((name, level) => [name, chosen[level] ?? '']))};
    change.note(lostTagsNote(policyID), {
        ...lostTags,
        [transactionID]: pickBy(lost, (tag, name) => !!tag && !present.includes(name)),
    });
    const placed = present.map((name, level) => (known.includes(name) ? chosen[known.indexOf(name)] : before[level]) ?? '');
    return dropRightWhile(placed, (tag) => !tag).join(':');
}
