/*
 * Checks the button together with its question about held expenses, drawn with real texts in
 * English and fed from a store filled by hand. The setup runs once and its data is shared, so
 * order matters: the last test releases the hold that the cases before it rely on.
 */
import {screen, waitFor, within} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Report} from '@src/types/lodex/reports/Report';
import {ReportStepButton} from './ReportStepButton';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;
/**
 * Totals are negative here and shown as positive amounts. The 300 is made up of the 100 that is
 * free and the 200 on hold; the deleted 400 is no part of it.
 */
const report: Report = {reportID: '1', type: 'expense', currency: 'USD', total: -300, unheldTotal: -100};
const expense = {reportID: '1', currency: 'USD', created: '2026-03-04', merchant: 'Tent'};

beforeAll(async () => {
    // The store needs its keys before anything is set, and the texts must be loaded before a
    // button can be found by its English name.
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    const transactions = {
        [`${TRANSACTION}1`]: {...expense, transactionID: '1', amount: -100},
        [`${TRANSACTION}2`]: {...expense, transactionID: '2', amount: -200, comment: {hold: '3'}},
        [`${TRANSACTION}3`]: {...expense, transactionID: '3', amount: -400, pendingAction: 'delete'},
    } as const;
    // Offline, what is deleted is still listed.
    await Lodex.set(LODEXKEYS.NETWORK, {isOffline: true, networkStatus: 'offline'});
    // The same expenses go in twice, under their own keys and in the derived entry of report 1, so
    // both have to agree.
    await Lodex.multiSet({...transactions, [LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS]: {1: {transactions, violations: {}}}});
});

// Each row gives the fields laid over the report, then the name of the button, then the choices of
// the dialog. In the last row total equals unheldTotal, both -100, so the two choices could not be
// told apart by amount and are counted instead: 1 expense free, 2 in all, the deleted one left
// out.
test.each([
    ['names what is paid', {}, ['Mark $1.00 as paid', 'Pay only $1.00', 'Pay $3.00']],
    [
        'names no amount that the service has yet to convert',
        {pendingFields: {total: 'update'}},
        ['Mark as paid', 'Pay only 1 expense', 'Pay 2 expenses'],
    ],
    ['leaves behind what is held without an amount', {total: -100}, ['Mark $1.00 as paid', 'Pay only 1 expense', 'Pay 2 expenses']],
] as const)('each button %s', async (_name, fields, [button, ...choices]) => {
    renderInTheme(
        <LocaleContextProvider>
            <ReportStepButton report={{...report, ...fields}} action={CONST.REPORT.PRIMARY_ACTIONS.PAY} />
        </LocaleContextProvider>,
    );
    await userEvent.click(screen.getByRole('button', {name: button}));
    const dialog = within(await screen.findByRole('dialog'));
    // Compares the whole list, so an extra button or another order fails as well.
    expect(dialog.getAllByRole('button').map(({textContent}) => textContent)).toEqual(choices);
});

test('the question about held expenses goes once somebody else has decided', async () => {
    renderInTheme(
        <LocaleContextProvider>
            <ReportStepButton report={report} action={CONST.REPORT.PRIMARY_ACTIONS.APPROVE} />
        </LocaleContextProvider>,
    );
    await userEvent.click(screen.getByRole('button', {name: 'Approve'}));
    await screen.findByRole('dialog');
    const released = {comment: {hold: null}};
    await Lodex.merge(`${TRANSACTION}2`, released);
    // The derived entry is changed by hand too, to match the expense itself.
    await Lodex.merge(LODEXKEYS.DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS, {1: {transactions: {[`${TRANSACTION}2`]: released}}});
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
