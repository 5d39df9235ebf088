/*
 * Checks whose name getActionActor puts beside an entry, and in what capacity. Both tables start
 * from one comment by account 1 and vary the delegate, the known people or the kind of action.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getActionActor} from './getActionActor';

const JONAS = {accountID: 1, displayName: 'Jonas'};
const ILSE = {accountID: 2, displayName: 'Ilse'};
/**
 * The person text is what remains of the author's name when the people list has no account 1.
 */
const entry: ReportAction = {
    reportActionID: '7',
    actionName: 'ADDCOMMENT',
    created: '2026-01-01 10:00:00.000',
    actorAccountID: 1,
    person: [{type: 'TEXT', text: 'Jonas'}],
};

// The expected capacities are English sentences, so the language has to be there before the first
// case.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

// A row that ends after the name leaves capacity undefined, and the comparison then demands that
// there is none.
test.each<[string, delegateAccountID: number | undefined, PersonalDetails[], ...shown: string[]]>([
    ['its author', undefined, [JONAS], 'Jonas'],
    ['its author, of whom only a change has come', undefined, [{displayName: 'J.'} as PersonalDetails], 'Jonas'],
    ['a delegate', 2, [JONAS, ILSE], 'Ilse', 'on behalf of Jonas'],
    ['a delegate of somebody who is not known', 2, [ILSE], 'Ilse', 'on behalf of Jonas'],
    ['the owner, when the delegate is not known', 2, [JONAS], 'Jonas'],
    ['the owner, when the delegate has no name', 2, [JONAS, {accountID: 2}], 'Jonas'],
    ['the owner, when the delegate has become a part of them', 1, [JONAS], 'Jonas'],
])('an entry is from %s', (_who, delegateAccountID, people, name, capacity) => {
    // Without a report the workspace can't stand in as the actor.
    const actor = getActionActor({...entry, delegateAccountID}, undefined, people);
    expect([actor.name, actor.capacity]).toEqual([name, capacity]);
});

// These rows have no delegateAccountID, so the capacity can come only from the vacation wording.
test.each<[ReportAction['actionName'], originalMessage: object, capacity: string]>([
    ['APPROVED', {managerOnVacation: 'Tomás'}, "as Tomás's vacation delegate"],
    ['FORWARDED', {managerOnVacation: 'Tomás'}, "as Tomás's vacation delegate"],
    ['SUBMITTED', {to: 'Ilse', vacationer: 'Tomás'}, 'to Ilse as vacation delegate for Tomás'],
])('%s says who is away', (actionName, originalMessage, capacity) => {
    expect(getActionActor({...entry, actionName, originalMessage} as ReportAction, undefined, [JONAS]).capacity).toBe(capacity);
});
