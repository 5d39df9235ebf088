/*
 * Binds the search commands to their work, each behind the access checks that stand before it.
 * Searching and exporting are handed on to other modules, while saved searches are written here.
 * Approving, paying, releasing and deleting go through a list of reports or expenses and apply to
 * each the same step that it would get outside a search. Approval differs from the rest in that it
 * collects refusals and goes on.
 */
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, noLimitedDelegate, notLocked, Refusal, refuse, seesExpense, seesReport, signedIn} from '../../access';
import {owedOn} from '../../books';
import type {Answer, Call, Handlers, Work} from '../../Command';
import {fieldsAt, listOf, mergeUpdate, textOf} from '../../store/records';
import {errorNow} from '../errors';
import {deleteExpense} from '../expenses/changing/removing';
import {approveReport, payReport, unholdExpense} from '../expenses/deciding';
import {payInvoice} from '../expenses/deciding/payInvoice';
import {readPaymentType} from '../expenses/deciding/paying';
import {moneyReportOf} from '../expenses/deciding/shared';
import {nameOf} from '../workspaces/values';
import {downloadExport, sendExport} from './exporting';
import {search} from './results';

const {REPORT, REPORT_METADATA, SNAPSHOT} = LODEXKEYS.DARUZUZION;

/** One step for each ID of a list. When one is refused, none is taken. */
const forEach =
    <Name extends string>(field: Name, step: (call: Call, id: string) => void): Work<Name> =>
    (call) =>
        new Set(call.list(field)).forEach((id) => step(call, id));

/** Approves each report by itself. The reply marks those that were declined, and says how they stand. */
function approveReports(call: Call<'amounts' | 'hash' | 'reportIDList'>): Answer {
    const {service, accountID, list, json, text} = call;
    const amounts = fieldsAt(json('amounts'));
    // Repeated IDs are dropped, so that a report isn't approved twice and the count of refusals
    // can be compared with the count of reports below.
    const reportIDs = [...new Set(list('reportIDList'))];
    const refusals = new Map<string, Answer>();
    for (const reportID of reportIDs) {
        // An amount that is not a number is passed on as undefined, not refused here.
        const amount = amounts[reportID];
        try {
            approveReport(call, reportID, {amount: typeof amount === 'number' ? amount : undefined});
        } catch (error) {
            // A report is declined before anything is written to it, so the others can go on.
            if (!(error instanceof Refusal)) {
                // Only a refusal counts as a declined report. Any other error is a real failure
                // and must end the whole command.
                throw error;
            }
            refusals.set(reportID, error.answer);
        }
    }
    const corrections = [...refusals.values()].flatMap((answer) => answer.corrections ?? []);
    // With three reports and two refusals the reply goes on to mark those two; with three refusals
    // the command itself is refused. An empty list is refused as well, since 0 equals 0.
    if (refusals.size === reportIDs.length) {
        return refuse({message: 'None of these reports could be approved', corrections});
    }
    // Each declined report gets two updates: an error on its metadata, and its present state put
    // back into the snapshot of the search it was sent from.
    const marks = [...refusals.keys()].flatMap((reportID) => {
        const key = `${REPORT}${reportID}`;
        return [
            mergeUpdate(`${REPORT_METADATA}${reportID}`, {actionErrors: errorNow('common.genericErrorMessage')}),
            // A list of things to do lets go of all reports that were sent.
            mergeUpdate(`${SNAPSHOT}${text('hash')}`, {data: {[key]: service.world.view(accountID, key)}}),
        ];
    });
    return {corrections: [...corrections, ...marks]};
}

/**
 * Both the access check and payReports read the payments through this, so the reports that are
 * checked are the ones that are paid.
 */
const paymentsOf = ({json}: Call<'paymentData'>) => listOf(json('paymentData'));

function payReports(call: Call<'paymentData'>) {
    for (const {reportID, amount, currency, paymentType, bankAccountID, payAsBusiness, paymentPolicyID} of paymentsOf(call)) {
        const report = moneyReportOf(call, textOf(reportID));
        // The report decides between the two ways to pay, not the client. Both take the same
        // arguments.
        const pay = report.type === CONST.REPORT.TYPE.INVOICE ? payInvoice : payReport;
        // The amount takes its sign from what is owed: 5000 sent for a report that owes -5000
        // becomes -5000. When nothing is owed the sign is 0, and so is the amount. An amount that
        // is not a number is refused before the payment is called.
        pay(call, report.reportID, {
            paymentType: readPaymentType(textOf(paymentType)),
            // Reports with a hold that the payer sees are not paid from a search.
            isFull: false,
            // Amounts come without their sign, also for a credit.
            amount: typeof amount === 'number' ? Math.sign(owedOn(report)) * amount : refuse('No amount'),
            currency: textOf(currency),
            bankAccountID: textOf(bankAccountID),
            paymentPolicyID: textOf(paymentPolicyID) || undefined,
            payAsBusiness: typeof payAsBusiness === 'boolean' ? payAsBusiness : undefined,
        });
    }
}

/**
 * An empty templateName is turned into undefined so that the default template of sendExport
 * applies. As an empty text it would be looked up as a name, and end in the message that there is
 * no such template.
 */
export const searchHandlers: Handlers = {
    [READ_COMMANDS.SEARCH]: allow(signedIn, search),
    [WRITE_COMMANDS.SAVE_SEARCH]: allow(signedIn, ({change, accountID, json, text}) => {
        const {hash, inputQuery} = fieldsAt(json('jsonQuery'));
        change.mergeOwn(accountID, LODEXKEYS.SAVED_SEARCHES, {[nameOf(hash)]: {name: text('newName'), query: inputQuery}});
    }),
    [WRITE_COMMANDS.DELETE_SAVED_SEARCH]: allow(signedIn, ({change, accountID, text}) => {
        change.mergeOwn(accountID, LODEXKEYS.SAVED_SEARCHES, {[text('hash')]: null});
    }),

    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST_ON_SEARCH]: allow(seesReport('reportIDList'), noLimitedDelegate, approveReports),
    [WRITE_COMMANDS.UNHOLD_MONEY_REQUEST_ON_SEARCH]: allow(
        seesExpense('transactionIDList'),
        noLimitedDelegate,
        forEach('transactionIDList', unholdExpense),
    ),
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH]: allow(seesExpense('transactionIDList'), forEach('transactionIDList', deleteExpense)),
    [SIDE_EFFECT_REQUEST_COMMANDS.PAY_MONEY_REQUEST_ON_SEARCH]: allow(
        seesReport((call) => paymentsOf(call).map(({reportID}) => textOf(reportID))),
        noLimitedDelegate,
        notLocked,
        payReports,
    ),

    [WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV]: allow(signedIn, downloadExport),
    [WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_ITEMS_TO_CSV]: allow(signedIn, (call) => sendExport(call)),
    [WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE]: allow(signedIn, (call) => sendExport(call, call.text('templateName') || undefined)),
};
