// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getParentReportAction, getReport} from '@src/libs/reports/ReportUtils';
import {getEntryErrors} from '@src/libs/reports/getEntryErrors';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getService, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {createRequestedExpense} from './create';
import {dismissExpenseErrors} from './retryReceiptUpload';

beforeAll(async () => {
    const service = await startSignedInClient();
    return () => service.stop();
});

test('of the expenses that are refused with their report each goes alone, and the last takes the report along', async () => {
    const merchants = ['First', 'Second', 'Third'];
    const find = () =>
        Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).flatMap((expense) =>
            expense && merchants.includes(expense.merchant) ? expense : [],
        );
    await setIsOffline(true);
    getService().faults.fail({jsonCode: 400}, {command: 'RequestMoney', times: merchants.length});
    for (const merchant of merchants) {
        const participant = {accountID: 5119, login: 'ruth@harborandpine.studio'};
        const transactionParams = {amount: 500, currency: 'USD', created: '2026-12-01', merchant};
        createRequestedExpense({participantParams: {participant}, transactionParams});
        await untilShown();
    }
    await setIsOffline(false);
    await untilAnswered();
    const [first, second, third] = find() as [Transaction, Transaction, Transaction];
    const preview = getParentReportAction(getReport(first.reportID));
    expect([preview?.errors, preview && getEntryErrors(preview)]).toEqual([expect.anything(), null]);

    for (const [gone, ...left] of [
        [second, 'First', 'Third'],
        [first, 'Third'],
    ] as const) {
        dismissExpenseErrors(gone);
        await untilShown();
        expect(find().map(({merchant}) => merchant)).toEqual(left);
        expect(getParentReportAction(getReport(first.reportID))).toBeTruthy();
    }
    const chat = getReport(first.reportID)?.parentReportID;
    dismissExpenseErrors(third);
    await untilShown();
    expect([find(), getReport(first.reportID)]).toEqual([[], undefined]);
    expect(Lodex.getCached(`reportActions_${chat}`)?.[preview?.reportActionID ?? '']).toBeUndefined();
});
