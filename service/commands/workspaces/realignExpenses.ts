/*
 * Goes through the expenses on a workspace's reports, those on no report, and the bills still
 * waiting, and writes the tag that `realignTag` finds for each. Old renames are forgotten first,
 * for the lists themselves and for the tags in each. The record of lost tags is shared by all
 * three passes and stored at the end.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyTagList} from '@src/types/lodex/workspaces/PolicyTag';
import {expensesOf, forgetRenames, isUndecided, lostTagsNote, lostTagsOf, realignTag, tagsOf, unfiledOf} from '../../books';
import {billsIn, keepBill} from '../expenses/creating/bills';
import {reportsOf, type Workspace} from './workspace';

/** Lets the tags of a workspace's expenses follow their lists, which were others before. */
export function realignExpenses(workspace: Workspace, before: readonly PolicyTagList[]) {
    const {
        service: {world},
        policyID,
        change,
    } = workspace;
    forgetRenames(
        workspace,
        policyID,
        'tagList',
        before.map(({name}) => name),
    );
    before.forEach(({name, tags}) => forgetRenames(workspace, policyID, tagsOf(name), Object.keys(tags)));
    // All calls of `realignTag` get this same copy through `lists`, so the note has to be written
    // after the last of them.
    const lostTags = {...lostTagsOf(world, policyID)};
    const lists = {policyID, before, lostTags};
    for (const report of reportsOf(workspace)) {
        const isOpen = report.type === CONST.REPORT.TYPE.EXPENSE && isUndecided(report);
        for (const expense of expensesOf(world, report.reportID)) {
            const tag = realignTag(world, lists, expense, isOpen);
            // A missing tag counts as an empty one, so an expense that had none and gets none
            // isn't written.
            if (tag !== (expense.tag ?? '')) {
                change.merge(`${LODEXKEYS.DARUZUZION.TRANSACTION}${expense.transactionID}`, {tag});
            }
        }
    }
    for (const [expense, ownerID] of unfiledOf(world, policyID)) {
        const tag = realignTag(world, lists, expense, true);
        if (tag !== (expense.tag ?? '')) {
            change.mergeOwn(ownerID, `${LODEXKEYS.DARUZUZION.TRANSACTION}${expense.transactionID}`, {tag});
        }
    }
    // Some wait for their amount, and become expenses only then
    for (const {chat, bill} of billsIn(world, (candidate) => candidate.policyID === policyID)) {
        const tag = realignTag(world, lists, bill, true);
        if (tag !== (bill.tag ?? '')) {
            keepBill(workspace, chat, {...bill, tag});
        }
    }
    change.note(lostTagsNote(policyID), lostTags);
}
