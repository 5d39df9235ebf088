/*
 * Checks the order keepUnsentNewest gives to a list of actions, seen from the account ME.
 */
import {expect, test} from 'vitest';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {keepUnsentNewest} from './keepUnsentNewest';

const [ME, OTHER] = [1, 2];
/**
 * The fields are spread last, so a case can override any default, as the refused message does with
 * its errors.
 */
const said = (reportActionID: string, actorAccountID: number, fields: Partial<ReportAction> = {}) =>
    ({reportActionID, actorAccountID, actionName: 'ADDCOMMENT', created: '', ...fields}) as ReportAction;
const unsent = (reportActionID: string) => said(reportActionID, ME, {pendingAction: 'add'});

// In the second case 1, 9, 3, 2 becomes 3, 2, 1, 9: the user's arrived message moves behind the
// unsent ones and stays ahead of 9. The last three cases expect the order they were given.
test.each([
    ['a message that has arrived stays above those on their way', [said('1', ME), unsent('3'), unsent('2'), said('0', OTHER)], '3210'],
    ['so it does when somebody else has said something meanwhile', [said('1', ME), said('9', OTHER), unsent('3'), unsent('2')], '3219'],
    [
        'a message that is edited before it has left keeps its place',
        [unsent('3'), said('2', ME, {pendingAction: 'update', isOptimisticAction: true}), unsent('1'), said('0', OTHER)],
        '3210',
    ],
    ['what somebody else has said meanwhile stays where it is', [said('1', OTHER), unsent('3'), unsent('2')], '132'],
    [
        'a message that was refused goes nowhere any more',
        [said('2', ME), said('1', ME, {pendingAction: 'add', errors: {1: 'No'}}), said('0', OTHER)],
        '210',
    ],
])('%s', (_name, actions, expected) => {
    // Joining works because each ID is a single digit; longer ones would blur into each other.
    expect(
        keepUnsentNewest(actions, ME)
            .map(({reportActionID}) => reportActionID)
            .join(''),
    ).toBe(expected);
});
