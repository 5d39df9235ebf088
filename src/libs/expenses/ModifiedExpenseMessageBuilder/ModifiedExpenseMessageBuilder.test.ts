import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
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
const list = (name: string, orderWeight: number) => ({name, orderWeight, required: false, tags: {}});
const policyTags = {Region: list('Region', 0), Project: list('Project', 1)};
const money = {oldAmount: 670, amount: 700, oldCurrency: 'USD', currency: 'USD'};

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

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
    [
        {...money, oldMerchant: '10.00 mi @ $0.67 / mi', merchant: '10.00 mi @ $0.70 / mi', oldTag: '', tag: 'East'},
        'changed the rate to 10.00 mi @ $0.70 / mi (previously 10.00 mi @ $0.67 / mi), which updated the amount to $7.00 (previously $6.70)',
    ],
])('%j', (originalMessage, sentence) => {
    expect(getForReportActionTemp({reportAction: entry(originalMessage), policyTags})).toBe(sentence);
});

test("a move to the user's own chat is all that is said", () => {
    const movedToReport = {reportID: '1', chatType: 'selfDM' as const};
    expect(getForReportActionTemp({reportAction: entry(money), movedToReport})).toBe('moved expense to personal space');
});

test('a thread on an edit is named by its sentence, in which what was typed is no markup', () => {
    const thread = {reportID: '2', type: 'chat' as const, parentReportID: '1', parentReportActionID: '7'};
    expect(getReportName(thread, undefined, entry({oldMerchant: 'A', merchant: '<b>B</b>'}))).toBe(
        'changed the merchant to "<b>B</b>" (previously "A")',
    );
});
