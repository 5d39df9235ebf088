/*
 * Checks how rows for people and chats are built, ranked, searched, ordered and described, through
 * the functions that `OptionListUtils` exports. The tests share one Lodex store, which is filled
 * before the first of them, and some write reports, a session or a language that stay for those
 * after them. Their order therefore matters where a test doesn't set up what it reads. The search
 * tests mostly go the way a list does: `createOptionList`, `getValidOptions`, then
 * `filterAndOrderOptions`.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {personToAttendee} from '@src/libs/expenses/TransactionUtils';
import type {Attendee} from '@src/types/lodex/expenses/Transaction';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {
    BinaryHeap,
    createOptionList,
    filterAndOrderOptions,
    formatSectionsFromSearchTerm,
    getActionText,
    getAttendeeOption,
    getFilteredRecentAttendees,
    getHeaderMessage,
    getLastActorDisplayName,
    getMatchRanking,
    getParticipantsOption,
    getUserToInviteOption,
    getValidOptions,
    MATCH_RANK,
    optionsOrderBy,
    shallowOptionsListCompare,
} from '.';
import type {OptionSet} from '.';

const {LOGIN_LIST, PERSONAL_DETAILS_LIST, SESSION} = LODEXKEYS;
const PEOPLE = {
    1: {accountID: 1, login: 'ilse@studio.example', displayName: 'Ilse Brandt'},
    2: {accountID: 2, login: 'zoe.berg@studio.example', displayName: 'Zoë Berg'},
    3: {accountID: 3, login: 'amir@studio.example', displayName: 'Amir Haddad'},
};

// Account 1 is the signed-in user throughout. The phone number and the second address are further
// logins of that user, which the invitation cases below depend on.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(SESSION, {accountID: 1, email: PEOPLE[1].login});
    await Lodex.set(PERSONAL_DETAILS_LIST, PEOPLE);
    await Lodex.set(LOGIN_LIST, {
        '+14155550132@tallivo.sms': {partnerUserID: '+14155550132@tallivo.sms', validatedDate: '2026-05-01 10:00:00.000'},
        'ilse@brandt.example': {partnerUserID: 'ilse@brandt.example', validatedDate: ''},
    });
});

// The cases go down from the best rank to no match. Plain lowercasing turns "Işık" into "işık",
// which still differs from "ışık", so that pair is equal only if the dotless letter is folded as
// well.
test.each([
    ['ab', 'ab', MATCH_RANK.CASE_SENSITIVE_EQUAL],
    ['ab', 'AB', MATCH_RANK.EQUAL],
    ['Zoë', 'zoe', MATCH_RANK.EQUAL],
    ['Işık', 'ışık', MATCH_RANK.EQUAL],
    ['abc', 'ab', MATCH_RANK.STARTS_WITH],
    ['x ab', 'ab', MATCH_RANK.WORD_STARTS_WITH],
    ['xab', 'ab', MATCH_RANK.CONTAINS],
    ['abc', 'ac', MATCH_RANK.MATCHES + 1 / 3],
    ['ac', 'b', MATCH_RANK.NO_MATCH],
    ['ab', 'abc', MATCH_RANK.NO_MATCH],
])('"%s" for "%s"', (text, typed, rank) => {
    // Letters that are found in order but apart get a fraction on top of `MATCHES`, here 1/3 for
    // "ac" in "abc", so the ranks are compared as floating-point numbers.
    expect(getMatchRanking(text, typed)).toBeCloseTo(rank);
});

test('the greatest few come first, from a heap that empties in order', () => {
    const keys = [5, 1, 9, 9, 3];
    const identity = (key: number) => key;
    // Equal keys are all kept, so both nines fill a limit of two. A limit of 0 gives nothing,
    // while an undefined one gives everything that passes the filter: 5, 3 and 1 are below 9.
    expect(optionsOrderBy(keys, identity, 2)).toEqual([9, 9]);
    expect(optionsOrderBy(keys, identity, 2, undefined, true)).toEqual([1, 3]);
    expect(optionsOrderBy(keys, identity, 0)).toEqual([]);
    expect(optionsOrderBy(keys, identity, undefined, (key) => key < 9)).toEqual([5, 3, 1]);
    const heap = new BinaryHeap<number>((a, b) => a - b);
    keys.forEach((key) => heap.push(key));
    expect([...heap]).toEqual([1, 3, 5, 9, 9]);
    // Iterating over the heap has taken everything out of it, so there is nothing left to pop.
    expect(heap.pop()).toBeNull();
});

test.each([
    ['an address in any case', 'New.Person@Example.com', 'new.person@example.com'],
    ['a national phone number', '(415) 555-2671', '+14155552671'],
    ['a name', 'somebody', undefined],
    ['the own address', 'ilse@studio.example', undefined],
    ['a further number of the user', '(415) 555-0132', undefined],
    ['an address that may not be theirs', 'ilse@brandt.example', 'ilse@brandt.example'],
    ['an address of the service itself', CONST.EMAIL.NOTIFICATIONS, undefined],
])('a search for %s', (_what, typed, invited) => {
    // With both lists empty and no `currentUserOption`, `filterUserToInvite` has no row to object
    // to. What is turned down here is turned down by `getUserToInviteOption`, which has to know
    // the user's own logins from the store.
    const options: OptionSet = {recentReports: [], personalDetails: []};
    expect(filterAndOrderOptions(options, typed, 1).userToInvite?.login).toBe(invited);
});

test('an address that ends like a known one can still be invited', () => {
    const options = getValidOptions(createOptionList(PEOPLE, {}));
    const invite = (typed: string) => filterAndOrderOptions(options, typed).userToInvite?.login;
    expect(['mir@studio.example', 'mir＠studio.example', 'amir@studio.ex', 'amir@studio.example'].map(invite)).toEqual([
        'mir@studio.example',
        'mir@studio.example',
        undefined,
        undefined,
    ]);
});

test('a name invites only where a name will do', () => {
    expect(getUserToInviteOption({searchValue: 'Grandma', shouldAcceptName: true})).toMatchObject({login: '', text: 'Grandma'});
    // A login that is selected already is not offered a second time.
    expect(getUserToInviteOption({searchValue: 'a@b.example', selectedOptions: [{login: 'a@b.example'}]})).toBeNull();
});

test('people are found by name without accents and by address without dots, and stand in order', () => {
    const list = createOptionList(PEOPLE, {});
    const options = getValidOptions(list);
    const find = (typed: string) => filterAndOrderOptions(options, typed).personalDetails.map(({text}) => text);
    // Ilse is missing because she is the signed-in user, who doesn't stand among the other people.
    expect(find('')).toEqual(['Amir Haddad', 'Zoë Berg']);
    expect(find('zoe berg')).toEqual(['Zoë Berg']);
    // Japanese input methods type wide blanks and letters
    expect(find('berg\u3000zoe')).toEqual(['Zoë Berg']);
    expect(find('ｚｏｅ')).toEqual(['Zoë Berg']);
    expect(find('zoeberg@')).toEqual(['Zoë Berg']);
    // Each word narrows what the other has left, so two words that fit two different people find
    // nobody.
    expect(find('zoe amir')).toEqual([]);
    // Two lists that were built separately from the same data count as equal, although their rows
    // are different objects.
    expect(shallowOptionsListCompare(list, createOptionList(PEOPLE, {}))).toBe(true);
});

test('a chosen person is found by the whole name, without accents', () => {
    const chosen = [2, 3].map((accountID) => getParticipantsOption({accountID}, PEOPLE));
    expect(formatSectionsFromSearchTerm('zoe berg', chosen, [], []).section.data).toEqual([chosen[0]]);
});

test('the user can be added to the attendees again, unless chosen already', () => {
    const recent = [{displayName: 'Grandma'}, {email: PEOPLE[3].login}];
    const offer = (...chosen: Attendee[]) => getFilteredRecentAttendees(PEOPLE, chosen, recent).map(({text}) => text);
    // Grandma is chosen and drops out. The user is not in `recent` and is added at the end, until
    // the next case chooses her.
    expect(offer({displayName: 'Grandma'})).toEqual(['Amir Haddad', 'Ilse Brandt']);
    expect(offer({email: PEOPLE[1].login})).toEqual(['Grandma', 'Amir Haddad']);
    // `offer` reads the same array, so its next call sees three recent attendees. With the user
    // chosen, nobody is added behind them and the number comes last.
    recent.push({displayName: '+4791234501'});
    expect(offer({email: PEOPLE[1].login}).at(-1)).toBe('+47 912 34 501');
});

test('an attendee without a name goes by the phone number as people read it', async () => {
    const person = {accountID: 4, login: `+14155550142${CONST.SMS.DOMAIN}`, displayName: '+14155550142'};
    await Lodex.merge(PERSONAL_DETAILS_LIST, {4: person});
    expect(getAttendeeOption({email: person.login}, {4: person}).text).toBe('(415) 555-0142');
    // Others, who may read it otherwise, get it as it is
    expect(personToAttendee(person)?.displayName).toBe(person.displayName);
    await Lodex.merge(PERSONAL_DETAILS_LIST, {4: null});
});

test.each([
    ['', ''],
    ['+1', 'messages.errorMessageInvalidPhone'],
    ['06 12 34 56 78', 'messages.errorMessageInvalidPhone'],
    ['a@', 'messages.errorMessageInvalidEmail'],
    ['12ab', 'common.noResultsFound'],
])('below a search for "%s" without results', async (typed, key) => {
    const {translateLocal} = await import('@src/libs/formats/Localize');
    // For an empty search the key itself is the expected text, and `&&` keeps it from being
    // translated.
    expect(getHeaderMessage(false, false, typed)).toBe(key && translateLocal(key as 'common.noResultsFound'));
    // Once there are results, the message stays empty whatever was typed.
    expect(getHeaderMessage(true, false, typed)).toBe('');
});

test('a task goes by its present title, and its steps are told in the language of the user', async () => {
    await IntlStore.load('de');
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}8`, {reportID: '8', type: 'task', reportName: 'Order desks'});
    const entry = (actionName: string, text: string, fields = {}) =>
        ({
            reportActionID: '9',
            actionName,
            created: '2026-03-04',
            message: [{html: text, text, ...fields}],
            childReportID: '8',
        }) as ReportAction;
    // The message still says "Order lamps" while report 8 is called "Order desks". The expected
    // title comes from the report, which is reached by its ID.
    const task = entry('ADDCOMMENT', 'task for Order lamps', {taskReportID: '8'});
    expect(getActionText(task, {reportID: '1'})).toBe('Aufgabe: Order desks');
    expect(getActionText(entry('TASKCOMPLETED', 'marked as complete'), {reportID: '8'})).toBe('als erledigt markiert');
    // The entry's text is English, as it is stored. Its wording is replaced by the German one, and
    // the new title is kept.
    const edit = entry('TASKEDITED', 'updated the task title to Order desks');
    expect(getActionText(edit, {reportID: '8'})).toBe('hat den Titel der Aufgabe geändert: Order desks');
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}8`, {isDeletedParentAction: true});
    expect(getActionText(task, {reportID: '1'}), 'in the chat with its assignee').toBe('Gelöschte Aufgabe');
});

test('a row calls a colleague in the title of a task, and a payment, as their chats do', async () => {
    await IntlStore.load('en');
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1, email: 'ilse@pine.studio'},
        [`${LODEXKEYS.DARUZUZION.REPORT}8`]: {
            reportID: '8',
            type: 'task',
            reportName: 'call <mention-user>@tomas@pine.studio</mention-user>',
        },
    });
    const entry = (fields: Partial<ReportAction>) => ({reportActionID: '9', created: '2026-03-04', ...fields}) as ReportAction;
    const task = entry({actionName: 'ADDCOMMENT', message: [{html: 'task', text: 'task', taskReportID: '8'}], childReportID: '8'});
    expect(getActionText(task, {reportID: '1'})).toBe('task for call @tomas');
    const text = 'paid $12.00 with Tallivo';
    // The amount is in cents: 1200 is the $12.00 of the text, which is expected back unchanged.
    const originalMessage = {type: 'pay', paymentType: 'ACH', amount: 1200, currency: 'USD'} as const;
    const payment = entry({actionName: 'IOU', originalMessage, message: [{type: 'COMMENT', html: text, text}]});
    expect(getActionText(payment, {reportID: '1'})).toBe(text);
});

// What the user is called depends on the language and the kind of entry together: German puts the
// first name before a changed expense, but "Sie" before a comment.
test.each([
    ['en', 'MODIFIEDEXPENSE', 'You'],
    ['de', 'MODIFIEDEXPENSE', 'Ilse'],
    ['de', 'ADDCOMMENT', 'Sie'],
] as const)('what the reader is called in %s before a %s', async (locale, actionName, name) => {
    await IntlStore.load(locale);
    const entry: ReportAction = {reportActionID: '9', actionName, created: '2026-03-04'};
    expect(getLastActorDisplayName({accountID: 1, firstName: 'Ilse'}, entry)).toBe(name);
});

// A failed scan only matters while there is no amount. With 3000 cents the bill is told as any
// other, "split $30.00".
test.each([
    ['SCANREADY', 0, 'Receipt scanning...'],
    ['SCANFAILED', 0, 'Receipt missing details'],
    ['SCANFAILED', 3000, 'split $30.00'],
] as const)('a bill whose receipt is at %s, with an amount of %i', async (state, amount, text) => {
    await IntlStore.load('en');
    const bill = {transactionID: '7', amount, currency: 'USD', created: '2026-03-04', merchant: 'Ferry', receipt: {source: 'a.png', state}};
    await Lodex.set(`${LODEXKEYS.DARUZUZION.TRANSACTION}7`, bill);
    // The transaction ID is what leads from the entry to the stored bill. The message says no more
    // than "split", so amount and scan state must come from there.
    const originalMessage = {type: 'split', IOUTransactionID: '7'};
    const entry = {reportActionID: '9', actionName: 'IOU', created: '2026-03-04', originalMessage, message: [{html: 'split'}]};
    expect(getActionText(entry as ReportAction, {reportID: '1'})).toBe(text);
});
