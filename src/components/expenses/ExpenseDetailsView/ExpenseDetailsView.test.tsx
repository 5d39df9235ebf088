import {screen} from '@testing-library/react';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Report} from '@src/types/lodex/reports/Report';
import {ExpenseDetailsView} from './ExpenseDetailsView';

test('whoever was called into the talk about an expense, without its report, reads what was spent and no negative amount', async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    const thread: Report = {reportID: '3', type: 'chat', parentReportID: '1', parentReportActionID: '2', hasParentAccess: false};
    await Lodex.multiSet({
        report_3: thread,
        reportActions_1: {2: {reportActionID: '2', actionName: 'IOU', originalMessage: {type: 'create', IOUTransactionID: '4'}}},
        transactions_4: {transactionID: '4', reportID: '1', amount: -12000, currency: 'USD', created: '2026-03-04', merchant: 'Hotel'},
    });
    renderInTheme(
        <LocaleContextProvider>
            <ExpenseDetailsView report={thread} />
        </LocaleContextProvider>,
    );
    expect(await screen.findByText('$120.00')).toBeTruthy();
});
