/*
 * Checks the sentences made for system entries, as HTML and as text, in English and in German.
 * Setup fills a shared store with three people and loads English. The entry helper builds a
 * minimal action, which the tests pass to the functions under test. Language and store are global
 * state that later tests inherit, so tests that switch to German load English again at their end.
 */
import {afterAll, beforeAll, describe, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {getSystemMessageHtml} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {
    getActionableMentionWhisperMessage,
    getExportIntegrationActionFragments,
    getMemberChangeMessageElements,
    getReportActionMessageFragments,
    getRoomChangeLogMessage,
} from '.';

const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Has markup characters but no ampersand or quotes, so SAFE differs from it in the angle brackets
 * alone.
 */
const NASTY = '<img src=x onerror=alert(1)>';
const SAFE = '&lt;img src=x onerror=alert(1)&gt;';

// The language and the people must be in place before any test reads a sentence. Account 3 carries
// markup as its name, for the cases that pass just an account ID. Account 99, used further down,
// is left out on purpose of being unknown.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.set(LODEXKEYS.PERSONAL_DETAILS_LIST, {
        1: {accountID: 1, displayName: 'Ann'},
        2: {accountID: 2, displayName: 'Bob'},
        3: {accountID: 3, displayName: NASTY},
    });
});

/**
 * The cast allows incomplete entries. Fields are spread last, so they can add a message or
 * override the defaults.
 */
const entry = (actionName: string, originalMessage?: object, fields: object = {}) =>
    ({reportActionID: '1', created: '2026-01-01 10:00:00.000', actionName, originalMessage, ...fields}) as ReportAction;
/**
 * Finds no name for any report, which makes the code fall back to the room name in the payload.
 */
const getNoName = () => '';

// Each row puts markup into the values that other people can write. The two rows for integrations
// differ in the address, so both the sentence without a link and the one with it are covered.
test.each([
    [TYPE.CHANGE_FIELD, {oldValue: NASTY, newValue: NASTY, fieldName: NASTY}],
    [TYPE.CHANGE_FIELD, {oldValue: NASTY, newValue: '', fieldName: 'Project'}],
    [TYPE.SHARE, {to: NASTY}],
    [TYPE.INTEGRATIONS_MESSAGE, {label: NASTY, result: {messages: [NASTY], link: {text: NASTY, url: 'javascript:alert(1)'}}}],
    [TYPE.INTEGRATIONS_MESSAGE, {label: NASTY, result: {messages: [NASTY], link: {text: NASTY, url: 'https://a.com'}}}],
    [TYPE.INTEGRATION_SYNC_FAILED, {label: NASTY, errorMessage: NASTY}],
    [TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM, {targetAccountIDs: [3], roomName: NASTY, reportID: 9}],
    [TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs: [3]}],
    [TYPE.ACTIONABLE_JOIN_REQUEST, {email: NASTY}],
])('what others wrote stays text in %s', (actionName, payload) => {
    // Non-breaking spaces become ordinary ones, since SAFE is written with ordinary spaces and
    // would not be found otherwise.
    const html = getSystemMessageHtml(entry(actionName, payload), getNoName).replaceAll('\u00A0', ' ');
    expect(html).toContain(SAFE);
    expect(html).not.toContain('<img');
    expect(html).not.toContain('javascript:');
});

test('a field that was changed, filled in and emptied', () => {
    // Reads the plain text, which is derived from the HTML, so the quotes must survive escaping
    // and the way back.
    const read = (payload: object) => getReportActionMessageFragments(entry(TYPE.CHANGE_FIELD, payload))[0]?.text;
    expect(read({fieldName: 'Project', newValue: 'B', oldValue: 'A'})).toBe('changed Project to "B" (previously "A")');
    expect(read({fieldName: 'Project', newValue: 'B', oldValue: ''})).toBe('set Project to "B"');
    expect(read({fieldName: 'Project', newValue: '', oldValue: 'A'})).toBe('removed the Project (previously "A")');
});

// These types have no translated sentence and show the text of their fragments.
test.each([TYPE.MARKED_REIMBURSED, TYPE.CHANGE_TYPE, TYPE.STRIPE_PAID, TYPE.DONATION])(
    '%s says what the service wrote, as text',
    (name) => {
        // The first fragment has HTML and an empty text, so the HTML counts, with its bold tag
        // removed. The second has text alone. Both are joined before escaping, which gives a
        // single string to look for.
        const message = [{html: '<b>paid</b> &lt;by card&gt;', text: ''}, {text: ' & <done>'}];
        expect(getReportActionMessageFragments(entry(name, undefined, {message}))[0]?.html).toContain(
            'paid &lt;by card&gt; &amp; &lt;done&gt;',
        );
    },
);

test('a new name is told after the name of whoever gave it', () => {
    // The first piece is the name of the actor. The result has to start with the second, without
    // the space in front of it.
    const message = [{text: 'You'}, {text: " renamed this report. New title is '#a' (previously '#b')."}];
    expect(getSystemMessageHtml(entry(TYPE.RENAMED, undefined, {message}), getNoName)).toMatch(/^renamed this report/);
});

test('invitations name people and the room in the order of the language', async () => {
    // Account 99 is not in the store and must appear as hidden, not vanish from the list or the
    // count of 3.
    const action = entry(TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM, {targetAccountIDs: [1, 2, 99], reportID: '7', roomName: '#travel'});
    const read = () =>
        getMemberChangeMessageElements(action, getNoName)
            .map(({content}) => content)
            .join('');
    expect(read()).toBe('invited @Ann, @Bob, and @Hidden to #travel');
    expect(getRoomChangeLogMessage(action)).toBe('invited 3 members');
    await IntlStore.load('de');
    // The room stands before the verb in German, which works only if people and room are placed by
    // the translation. The word for a hidden person is matched loosely.
    expect(read()).toMatch(/^hat @Ann, @Bob und @\S+ in #travel eingeladen$/);
    await IntlStore.load('en');
});

test('another workspace is told in the language of the reader, who may know only one of the two', async () => {
    // Only workspace B is stored. A, the old one, and C remain unknown.
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.POLICY}B`, {id: 'B', name: 'Kontor'});
    const sentence = 'changed the workspace to Kontor (previously Osaka)';
    const read = (toPolicy: string) =>
        getSystemMessageHtml(entry(TYPE.CHANGE_POLICY, {fromPolicy: 'A', toPolicy}, {message: [{text: sentence}]}), getNoName);
    // In English the stored sentence is expected, including the old name, which the store could
    // not supply.
    expect(read('B')).toBe(sentence);
    await IntlStore.load('de');
    // In German a known target gives a translated sentence without the old name. For C there is no
    // name to tell, so the stored English sentence stays.
    expect([read('B'), read('C')]).toEqual(['hat den Arbeitsbereich auf Kontor geändert', sentence]);
    await IntlStore.load('en');
});

test('a mention of people who are not in the room', () => {
    const read = (inviteeAccountIDs: number[]) =>
        getActionableMentionWhisperMessage(
            entry(TYPE.ACTIONABLE_MENTION_WHISPER, {inviteeAccountIDs}) as ReportAction<'ACTIONABLEMENTIONWHISPER'>,
        );
    // The number of people picks the wording: one person "isn't a member", two "aren't members".
    expect(read([1])).toBe("Heads up, <mention-user accountID=1>@Ann</mention-user> isn't a member of this room.");
    expect(read([1, 2])).toContain("</mention-user> and <mention-user accountID=2>@Bob</mention-user> aren't members");
});

describe('exports', () => {
    // The payload is spread after the label, so a test states just the addresses it is about.
    const read = (payload: object) => getExportIntegrationActionFragments(entry(TYPE.EXPORTED_TO_INTEGRATION, {label: 'Xero', ...payload}));
    test('link to what came of them, by https only', () => {
        // The link sits on the last fragment, whose text ends with the full stop.
        expect(read({reimbursableUrls: ['https://a.com/1']}).at(-1)).toMatchObject({
            text: expect.stringMatching(/\.$/) as string,
            url: 'https://a.com/1',
        });
        // A rejected address leaves an empty string, not a missing field.
        expect(read({nonReimbursableUrls: ['javascript:alert(1)']}).at(-1)?.url).toBe('');
    });
    test('have no link to several reimbursable records', () => {
        // With two addresses no single one can be the target, so both fragments have an empty url.
        expect(read({reimbursableUrls: ['https://a.com/1', 'https://a.com/2']})).toEqual([
            {text: 'exported to Xero', url: ''},
            {text: 'and created a record for', url: ''},
        ]);
    });
    test('are the only entries that have fragments', () => {
        // A wrong type throws instead of giving an empty list.
        expect(() => getExportIntegrationActionFragments(entry(TYPE.SHARE))).toThrow('received wrong action type');
    });
});

test('a debt that moved to a workspace has links for those only who can open what they lead to', async () => {
    const [debt, chat] = [{type: 'expense'}, {type: 'chat'}];
    // The session belongs to account 1, who is also among the participants of the chat passed in
    // below.
    await Lodex.multiSet({session: {accountID: 1}, policy_P: {id: 'P', name: 'Garden & Co'}});
    const read = async (reports: Record<string, object>) => {
        // Both reports are set to null first, so that nothing remains from the previous call.
        // Those given are spread afterwards and win.
        await Lodex.multiSet({report_7: null, report_8: null, ...reports});
        const action = entry(TYPE.MOVED, {toPolicyID: 'P', newParentReportID: '8', movedReportID: '7'});
        const html = getSystemMessageHtml(action, getNoName, {reportID: '5', type: 'chat', participants: {1: {}, 2: {}}});
        // Shortens each link to its text and the report ID, which keeps the expected strings free
        // of the environment's address.
        return html.replaceAll(/<a href="[^"]*\/r\/(\d)">(.*?)<\/a>/g, '[$2]($1)');
    };
    // Three steps: both reports known, only the moved one known, and neither usable. Each link
    // depends on its own report, while the workspace name is told in any case.
    expect(await read({report_7: debt, report_8: chat})).toBe('moved this [report](7) to the [Garden &amp; Co](8) workspace');
    expect(await read({report_7: debt})).toBe('moved this [report](7) to the Garden &amp; Co workspace');
    // What a link to it once left behind
    expect(await read({report_7: {errorFields: {notFound: {1: 'notFound.notHere'}}}})).toBe(
        'moved this report to the Garden &amp; Co workspace',
    );
});

describe('in German', () => {
    // Loaded for this group as a whole and set back afterwards, since the language is shared.
    beforeAll(() => IntlStore.load('de'));
    afterAll(() => IntlStore.load('en'));
    // Amounts are in cents: 1250 is shown as 12,50. The patterns leave room between number and
    // verb for the currency sign and its spacing.
    test.each([
        [TYPE.SUBMITTED, {}, /^hat 12,50.+ eingereicht$/],
        [TYPE.FORWARDED, {}, /^hat 12,50.+ genehmigt$/],
        [TYPE.APPROVED, {amount: -1250}, /^hat -12,50.+ genehmigt$/],
        [TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.VBBA}, /^hat 12,50.+ bezahlt$/],
        [TYPE.MODIFIED_EXPENSE, {oldAmount: 900, oldCurrency: 'EUR'}, /Betrag/],
        [TYPE.DISMISSED_VIOLATION, {reason: 'manual', violationName: CONST.VIOLATIONS.RTER}, /Beleg/],
        [TYPE.RENAMED, {newName: '#food', oldName: '#lunch'}, /^hat den Namen in „#food“ geändert \(vorher „#lunch“\)/],
        [TYPE.POLICY_CHANGE_LOG.UPDATE_NAME, {newName: 'B & C', oldName: 'A'}, /^hat den Namen .+ auf "B &amp; C" geändert \(zuvor "A"\)$/],
        [
            TYPE.POLICY_CHANGE_LOG.UPDATE_CURRENCY,
            {newCurrency: 'EUR', oldCurrency: 'USD'},
            /^hat die .+ auf "EUR" geändert \(zuvor "USD"\)$/,
        ],
    ])("%s is not told in the service's English", (actionName, payload, sentence) => {
        // Each entry also carries an English message. Matching a German sentence shows that this
        // message was not used. The payload is spread last, so the row for APPROVED can replace
        // the amount with -1250.
        const action = entry(actionName, {amount: 1250, currency: 'EUR', ...payload}, {message: [{text: 'did €12.50'}]});
        expect(getSystemMessageHtml(action, getNoName)).toMatch(sentence);
    });
});
