/*
 * Pins the exact wording of the sentences for edited and moved expenses. The tests build a
 * modified-expense entry around an original message, hand it to the sentence builder with a fixed
 * set of tag lists, and compare the plain text that comes back. English covers the choice between
 * changed, set and removed, while the other languages cover word order, articles and joined lists.
 * The language is state shared by all tests, so it is loaded anew before each one.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import {getReportName} from '@src/libs/reports/ReportUtils';
import type {OriginalMessageModifiedExpense} from '@src/types/lodex/reports/OriginalMessage';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getForReportActionTemp} from '.';

const entry = (originalMessage: OriginalMessageModifiedExpense): ReportAction => ({
    reportActionID: '7',
    actionName: 'MODIFIEDEXPENSE',
    created: '',
    message: [{type: 'TEXT', text: 'You'}],
    originalMessage,
});
/**
 * The weight gives the level of a list: in a tag such as East:Old, East belongs to Region and Old
 * to Project.
 */
const list = (name: string, orderWeight: number) => ({name, orderWeight, required: false, tags: {}});
const policyTags = {Region: list('Region', 0), Project: list('Project', 1)};
/**
 * Amounts are in cents, so 670 and 700 read as $6.70 and $7.00.
 */
const money = {oldAmount: 670, amount: 700, oldCurrency: 'USD', currency: 'USD'};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
// Later tests switch to other languages; without this reset their choice would leak into whatever
// runs next.
beforeEach(() => IntlStore.load('en'));

// Several rows turn on a fine difference. An escaped colon stays within its tag level, so 10:30 is
// one name. A third level has no list and is called plain tag. A distance edit tells nothing of
// the tag that was set along with it. Two equal tax rates of 0% are told because they are the
// whole edit, whereas an equal amount and an equal merchant together fall back to the general
// sentence.
test.each<[OriginalMessageModifiedExpense, string]>([
    [{}, 'changed the expense'],
    [{oldMerchant: '(none)', merchant: 'Taxi', ...money}, 'changed the amount to $7.00 (previously $6.70)\nset the merchant to "Taxi"'],
    [
        {
            ...money,
            oldCreated: '2026-01-02 00:00:00',
            created: '2026-01-03',
            oldCategory: 'R&amp;D',
            category: 'Food',
            source: 'mccMapping',
        },
        'changed the amount to $7.00 (previously $6.70), the date to 2026-01-03 (previously 2026-01-02), and the category based on workspace rule to "Food" (previously "R&D")',
    ],
    [{oldTag: 'East:Old', tag: String.raw`East:10\:30`}, 'changed the Project to "10:30" (previously "Old")'],
    [{oldTag: 'East:Old:Pine', tag: 'East:Old:Fir'}, 'changed the tag to "Fir" (previously "Pine")'],
    [
        {...money, oldMerchant: '10.00 mi @ $0.67 / mi', merchant: '10.00 mi @ $0.70 / mi', oldTag: '', tag: 'East'},
        'changed the rate to 10.00 mi @ $0.70 / mi (previously 10.00 mi @ $0.67 / mi), which updated the amount to $7.00 (previously $6.70)',
    ],
    // Its stops were not to be found on the map
    [
        {...money, oldAmount: 0, oldMerchant: '0.00 mi @ $0.70 / mi', merchant: '10.00 mi @ $0.70 / mi'},
        'set the distance to 10.00 mi @ $0.70 / mi, which set the amount to $7.00',
    ],
    [{...money, oldAmount: money.amount, oldMerchant: '10.00 mi @ $0.70 / mi', merchant: '10.00 mi @ $0.70 / mi'}, 'changed the expense'],
    [{oldTaxRate: '0%', taxRate: '0%'}, 'changed the tax rate to 0% (previously 0%)'],
    [{oldTaxRate: '', taxRate: ''}, 'changed the expense'],
])('%j', (originalMessage, sentence) => {
    expect(getForReportActionTemp({reportAction: entry(originalMessage), policyTags})).toBe(sentence);
});

// The entry also carries a changed amount, which must not show up: the move wins.
test("a move to the user's own chat is all that is said", () => {
    const movedToReport = {reportID: '1', chatType: 'selfDM' as const};
    expect(getForReportActionTemp({reportAction: entry(money), movedToReport})).toBe('moved expense to personal space');
});

// The thread finds its sentence through the parent action that is passed in. The angle brackets
// must come out as they were typed.
test('a thread on an edit is named by its sentence, in which what was typed is no markup', () => {
    const thread = {reportID: '2', type: 'chat' as const, parentReportID: '1', parentReportActionID: '7'};
    expect(getReportName(thread, undefined, entry({oldMerchant: 'A', merchant: '<b>B</b>'}))).toBe(
        'changed the merchant to "<b>B</b>" (previously "A")',
    );
});

/**
 * One edit that fills all three kinds of line: amount, category and billable have an old and a new
 * value, the description had none before, and the tag has none now.
 */
const edit = {
    ...money,
    oldCategory: 'Old',
    category: 'Food',
    source: 'mccMapping',
    oldComment: '',
    newComment: 'Lunch',
    oldBillable: 'billable',
    billable: 'non-billable',
    oldTag: 'East',
    tag: '',
};
test.each<[Locale, string[]]>([
    [
        'de',
        [
            'hat den Betrag auf 7,00 $ (zuvor 6,70 $), die Kategorie aufgrund einer Arbeitsbereichsregel auf "Food" (zuvor "Old") und die Ausgabe auf "nicht abrechenbar" (zuvor "abrechenbar") geändert',
            'hat die Beschreibung auf "Lunch" festgelegt',
            'hat das Feld Region (zuvor "East") entfernt',
        ],
    ],
    [
        'ja',
        [
            '金額を$7.00（以前は$6.70）、カテゴリ（ワークスペースルールに基づく）を"Food"（以前は"Old"）、経費を"非請求対象"（以前は"請求対象"）に変更しました',
            '説明を"Lunch"に設定しました',
            'Region（以前は"East"）を削除しました',
        ],
    ],
])('an edit is a whole sentence in %s', async (locale, lines) => {
    await IntlStore.load(locale);
    // Number formatting may put a no-break space before the currency sign, as in the German
    // amounts, so it is made a plain space before comparing.
    expect(getForReportActionTemp({reportAction: entry(edit), policyTags}).replaceAll('\u00A0', ' ')).toBe(lines.join('\n'));
});

// A list named Tag is the default one, so its name is translated, whereas names such as Region are
// shown as they are.
test('the tag list that every workspace begins with is called by a word of the reader', async () => {
    await IntlStore.load('es');
    expect(getForReportActionTemp({reportAction: entry({oldTag: '', tag: 'West'}), policyTags: {Tag: list('Tag', 0)}})).toBe(
        'estableció la etiqueta en "West"',
    );
});

// The second value is the general wording put before a label whose article is not known, as in the
// German line on Region above. Finding it here would mean that a built-in field lacks its own
// form.
test.each<[Locale, string]>([
    ['de', 'das Feld'],
    ['es', 'el campo'],
    ['fr', 'le champ'],
    ['it', 'il campo'],
    ['nl', 'het veld'],
    ['pl', 'pole'],
    ['pt-BR', 'o campo'],
])('every field has its article or case in %s', async (locale, unknownField) => {
    await IntlStore.load(locale);
    const distance = {...money, oldMerchant: '10.00 mi @ $0.67 / mi', merchant: '12.00 mi @ $0.67 / mi'};
    // Together these edits touch the built-in labels. The tag keys are present but undefined,
    // which gives no change and so keeps the list name Region, which rightly takes the general
    // wording, out of the text.
    const edits: OriginalMessageModifiedExpense[] = [
        {...edit, oldTag: undefined, tag: undefined, oldCreated: '2026-01-02', created: '2026-01-03', oldMerchant: 'A', merchant: 'B'},
        {oldTaxAmount: 1, taxAmount: 2, oldTaxRate: '5%', taxRate: '10%', oldAttendees: [], newAttendees: [{displayName: 'Ann'}]},
        distance,
        {...distance, merchant: '10.00 mi @ $0.70 / mi'},
    ];
    const text = edits.map((originalMessage) => getForReportActionTemp({reportAction: entry(originalMessage), policyTags})).join('\n');
    // The first two edits give a changed and a set line each, and the two distance edits one line
    // each: 2 + 2 + 1 + 1 = 6.
    expect(text.split('\n')).toHaveLength(6);
    expect(text).not.toContain(`${unknownField} `);
});
