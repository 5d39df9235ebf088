/*
 * Binds the write commands for submitting, approving, holding, rejecting, paying and naming
 * reports to the functions that carry them out. Handlers are built with allow, which takes access
 * checks first and the work last; small wrappers hold the combinations that several commands
 * share. Parameters arrive as text, so the readers here turn them into typed values before the
 * neighbouring modules see them. Those modules still decide whether the state of a report permits
 * the step, since the checks here look mostly at the caller.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {Payment as SentPayment} from '@src/types/commands/expenses';
import type {NewWorkspace} from '@src/types/commands/workspaces';
import {allow, noLimitedDelegate, notLocked, seesExpense, seesReport, signedIn, unusedIDs} from '../../../access';
import type {Call, CallOf, Handlers, ParameterName, Work} from '../../../Command';
import {approveReport, changeApprover, unapproveReport} from './approving';
import {holdExpense, rejectExpense, resolveRejection, unholdExpense} from './holding';
import {payInvoice} from './payInvoice';
import {cancelPayment, payReport, readPaymentType, type Payment} from './paying';
import {removeReportField, renameReport, setReportFields} from './reportFields';
import {sendMoney} from './sendMoney';
import {leavePendingBehind, readAsideReport} from './setAside';
import {handIn, reopenReport, retractReport, submitReport} from './submitting';

/** Each of these checks by itself who may take the step and in which state, so that commands for many reports can call them too. */
export {approveReport, payReport, unholdExpense};
/** For the schedule, which may submit every draft. */
export {handIn, leavePendingBehind};

const {ELSEWHERE, TALLIVO} = CONST.IOU.PAYMENT_TYPE;

/**
 * Every step built through withReport reads these two parameters, so a command adds only the names
 * that it needs beyond them.
 */
type Entry = 'reportID' | 'reportActionID';
type Step<Name extends string> = (call: Call<Name | Entry>, id: string, entryID: string) => void;

/**
 * Turns a step into the work that allow expects by reading the report and entry IDs from the call.
 * Functions such as reopenReport can thus be listed without a wrapper of their own.
 */
const withReport =
    <Name extends string>(step: Step<Name>): Work<Name | Entry> =>
    (call) =>
        step(call, call.text('reportID'), call.text('reportActionID'));
const bySubmitter = <Name extends string>(step: Step<Name>) => allow<Name | Entry>(seesReport(), withReport(step));
const byApprover = <Name extends string>(step: Step<Name>) => allow<Name | Entry>(seesReport(), noLimitedDelegate, withReport(step));
/**
 * Takes plain work instead of a step because a payment reads far more than two IDs. A payer's
 * command that needs just those two, like cancelPayment, goes through withReport first.
 */
const byPayer = <Name extends string>(work: Work<Name | 'reportID'>) =>
    allow<Name | 'reportID'>(seesReport(), noLimitedDelegate, notLocked, work);
/**
 * Sending money starts from no existing report, so there is none to see: the sender must be signed
 * in, and the IDs sent for the new expense and report must be unused.
 */
const bySender = (work: Work<ParameterName<'SendMoneyElsewhere'>>) =>
    allow<ParameterName<'SendMoneyElsewhere'>>(
        signedIn,
        noLimitedDelegate,
        notLocked,
        unusedIDs('transactionID', 'moneyRequestReportID'),
        work,
    );

/**
 * Empty text means that the client named no amount, and then payReport compares nothing. A zero
 * survives, because '0' is a non-empty string: it becomes 0 and is compared. Text that is no
 * number becomes NaN, which equals no amount, so payReport declines it.
 */
const readSeenAmount = ({text}: Call<'amount'>) => (text('amount') ? Number(text('amount')) : undefined);

/**
 * Flags differ in what a missing value means: full counts as true unless it is 'false', isApproved
 * counts as false unless it is 'true', and payAsBusiness stays undefined when empty. An unknown
 * payment method is refused while reading, before anything is written.
 */
function readPayment(call: Call<keyof SentPayment>): Payment {
    const {text} = call;
    return {
        paymentType: readPaymentType(text('paymentMethodType')),
        entryID: text('reportActionID'),
        isFull: text('full') !== 'false',
        aside: readAsideReport(call),
        amount: readSeenAmount(call),
        currency: text('amountCurrency'),
        isApproved: text('isApproved') === 'true',
        bankAccountID: text('bankAccountID'),
        fundID: text('fundID'),
        paymentPolicyID: text('paymentPolicyID'),
        payAsBusiness: text('payAsBusiness') ? text('payAsBusiness') === 'true' : undefined,
    };
}

/**
 * Used only when PAY_INVOICE carries a policyID. It copies whatever fields were sent, those of the
 * payment included; the cast narrows the type but filters nothing at run time.
 */
function readNewWorkspace({fields, text}: CallOf<'PayInvoice'>) {
    const names = [...fields.keys()] as Array<keyof NewWorkspace>;
    return Object.fromEntries(names.map((name) => [name, text(name)]));
}

/**
 * One handler serves both commands for paying a report. What tells a wallet payment from another
 * is paymentMethodType, not the name of the command.
 */
const pay = byPayer((call: Call<keyof SentPayment>) => payReport(call, call.text('reportID'), readPayment(call)));

/**
 * The lists run in parallel: the second transaction takes the second ID of both others. A shorter
 * or absent list yields undefined for that position, which is what the search command relies on
 * when it passes no entry IDs. The one comment is the reason for every expense.
 */
function holdExpenses(call: Call<'comment' | 'transactionIDList'>, entryIDs: string[] = [], reasonEntryIDs: string[] = []) {
    const {text, list} = call;
    for (const [position, transactionID] of list('transactionIDList').entries()) {
        holdExpense(call, transactionID, {entryID: entryIDs[position], reason: text('comment'), reasonEntryID: reasonEntryIDs[position]});
    }
}

/**
 * Approval reads full the other way round from a payment: only 'true' includes everything. Both
 * commands that change an approver end in changeApprover and differ in whom they pass, the caller
 * or the account found by email.
 */
export const decidingHandlers: Handlers = {
    [WRITE_COMMANDS.SUBMIT_REPORT]: bySubmitter((call, reportID, entryID) => {
        submitReport(call, reportID, entryID, readAsideReport(call));
    }),
    [WRITE_COMMANDS.REOPEN_REPORT]: bySubmitter(reopenReport),
    [WRITE_COMMANDS.RETRACT_REPORT]: bySubmitter(retractReport),

    [WRITE_COMMANDS.APPROVE_MONEY_REQUEST]: byApprover((call, reportID, entryID) =>
        approveReport(call, reportID, {
            entryID,
            isFull: call.text('full') === 'true',
            aside: readAsideReport(call),
            amount: readSeenAmount(call),
        }),
    ),
    [WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT]: byApprover(unapproveReport),
    [WRITE_COMMANDS.ASSIGN_REPORT_TO_ME]: byApprover((call, reportID, entryID) => changeApprover(call, reportID, call.accountID, entryID)),
    [WRITE_COMMANDS.ADD_REPORT_APPROVER]: byApprover((call, reportID, entryID) =>
        changeApprover(call, reportID, call.service.accounts.find(call.text('newApproverEmail')), entryID),
    ),

    [WRITE_COMMANDS.HOLD_MONEY_REQUEST]: allow(seesExpense('transactionIDList'), noLimitedDelegate, (call) =>
        holdExpenses(call, call.list('reportActionIDList'), call.list('commentReportActionIDList')),
    ),
    [WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH]: allow(seesExpense('transactionIDList'), noLimitedDelegate, (call) => holdExpenses(call)),
    [WRITE_COMMANDS.UNHOLD_MONEY_REQUEST]: allow(seesExpense(), noLimitedDelegate, (call) =>
        unholdExpense(call, call.text('transactionID'), call.text('reportActionID')),
    ),
    [WRITE_COMMANDS.REJECT_MONEY_REQUEST]: allow(seesExpense(), noLimitedDelegate, (call) => {
        const {text} = call;
        // The same shape that holdExpenses builds, for a single expense: one ID for the entry and
        // another for the comment with the reason.
        const told = {entryID: text('reportActionID'), reason: text('comment'), reasonEntryID: text('commentReportActionID')};
        rejectExpense(call, text('transactionID'), told, readAsideReport(call));
    }),
    [WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED]: allow(seesExpense(), (call) =>
        resolveRejection(call, call.text('transactionID'), call.text('markedAsResolvedReportActionID')),
    ),

    [WRITE_COMMANDS.PAY_MONEY_REQUEST]: pay,
    [WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET]: pay,
    [WRITE_COMMANDS.PAY_INVOICE]: byPayer((call: CallOf<'PayInvoice'>) =>
        payInvoice(call, call.text('reportID'), readPayment(call), call.text('policyID') ? readNewWorkspace(call) : undefined),
    ),
    [WRITE_COMMANDS.CANCEL_PAYMENT]: byPayer(withReport(cancelPayment)),
    [WRITE_COMMANDS.SEND_MONEY_ELSEWHERE]: bySender((call) => sendMoney(call, ELSEWHERE)),
    [WRITE_COMMANDS.SEND_MONEY_WITH_WALLET]: bySender((call) => sendMoney(call, TALLIVO)),

    [WRITE_COMMANDS.SET_REPORT_NAME]: allow(seesReport(), renameReport),
    [WRITE_COMMANDS.SET_REPORT_FIELD]: allow(seesReport(), setReportFields),
    [WRITE_COMMANDS.DELETE_REPORT_FIELD]: allow(seesReport(), removeReportField),
};
