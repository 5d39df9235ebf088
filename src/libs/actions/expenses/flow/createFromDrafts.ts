/*
 * Reads the receipts of a flow's drafts, completes the drafts and hands them to the one function
 * that makes this kind of expense. A table indexed by IOU type and by kind picks that function,
 * and the first draft's kind stands for the whole list. Some flows loop over all expenses and pass
 * the report from one call to the next, while others make a single expense from the first.
 * Receipts must all be read before anything is made, so a failed read leaves nothing half done.
 */
import {partition} from 'es-toolkit';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {createDistanceRequest, createInvoice, createPerDiemExpense, createRequestedExpense} from '@src/libs/actions/expenses/create';
import type {ExpenseFields, GpsPoint, ReceiptFile} from '@src/libs/actions/expenses/create';
import {readExpenseFields} from '@src/libs/actions/expenses/create/readExpenseFields';
import {sendMoneyElsewhere, sendMoneyWithWallet} from '@src/libs/actions/expenses/pay';
import {splitBill, splitBillAndOpenReport, startSplitBill} from '@src/libs/actions/expenses/splitBill';
import {trackExpense} from '@src/libs/actions/expenses/tracked';
import {completeTestDriveTask, setSelfTourViewed} from '@src/libs/actions/onboarding/testDrive';
import {rand64} from '@src/libs/basics/NumberUtils';
import Log from '@src/libs/diagnostics/Log';
import {completeDraft} from '@src/libs/expenses/flow';
import {getValidWaypoints, isDistanceRequest, isManualDistanceRequest, isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {
    generateReportID,
    getCurrentUserAccountID,
    getReport,
    isMoneyRequestReport,
    isOpenTaskReport,
    isReportArchived,
} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {IOUAction, IOUType} from '@src/types/ExpenseStep';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction, TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {readDraftReceipt} from './readDraftReceipt';

const {ACTION, TYPE} = CONST.IOU;

/**
 * Everything the flows need besides the drafts' own content. Each flow takes only the parts it
 * uses.
 */
export interface Creation {
    action: IOUAction;
    iouType: IOUType;
    drafts: readonly Transaction[];
    participants: readonly TransactionParticipant[];
    report?: Report;
    /** May be a draft itself. */
    policy?: Policy;
    backToReport?: string;
    gpsPoint?: GpsPoint;
    paymentMethod?: PaymentMethodType;
    /** Of a workspace that sends its first invoice. */
    company?: {name: string; website: string};
}

/**
 * A completed draft paired with the fields that the create functions take. The draft stays at hand
 * for what the fields lack, such as its report ID, split shares and accountant.
 */
interface Expense {
    draft: Transaction;
    fields: ExpenseFields;
    /** It ends the flow. */
    isLast: boolean;
}

/**
 * Later keys win over the spread fields, so a test receipt replaces the entered amount, currency
 * and merchant with its constants. A distance is passed on only when it was typed in by hand; for
 * other expenses it stays undefined.
 */
function getFields(draft: Transaction, receipt: ReceiptFile | undefined): ExpenseFields {
    const fields = readExpenseFields(draft);
    const {comment = {}, actionableWhisperReportActionID, linkedTrackedExpenseReportAction, linkedTrackedExpenseReportID} = draft;
    const {AMOUNT, CURRENCY, MERCHANT} = CONST.TEST_RECEIPT;
    return {
        ...fields,
        receipt,
        ...(receipt?.isTestReceipt && {amount: AMOUNT, currency: CURRENCY, merchant: MERCHANT}),
        comment: fields.comment.trim(),
        distance: isManualDistanceRequest(draft) ? (comment.customUnit?.quantity ?? undefined) : undefined,
        waypoints: comment.waypoints && getValidWaypoints(comment.waypoints, true),
        customUnitRateID: comment.customUnit?.customUnitRateID,
        customUnit: comment.customUnit,
        originalTransactionID: comment.originalTransactionID,
        source: comment.source,
        isTestDrive: receipt?.isTestDriveReceipt,
        actionableWhisperReportActionID,
        linkedTrackedExpenseReportAction,
        linkedTrackedExpenseReportID,
        isLinkedTrackedExpenseReportArchived: isReportArchived(linkedTrackedExpenseReportID),
    };
}

/**
 * A draft's report ID can also name something that is no expense report, such as a chat. Such an
 * ID gives undefined, so that it is not taken for a chosen report.
 */
const getChosenReportID = ({reportID}: Transaction) => (isMoneyRequestReport(getReport(reportID)) ? reportID : undefined);

/**
 * The task is completed only while it is open. With no task, or one that is no longer open, just
 * the tour's viewed mark is set.
 */
function completeTourTask() {
    const task = getReport(Lodex.getCached(LODEXKEYS.NVP_INTRO_SELECTED)?.[CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]);
    if (task && isOpenTaskReport(task)) {
        completeTestDriveTask(task, isReportArchived(task.parentReportID));
    } else {
        setSelfTourViewed();
    }
}

/** All expenses of one flow land in one chat and on one report. */
function requestAll({action, report, policy, backToReport, gpsPoint}: Creation, expenses: Expense[], participant: TransactionParticipant) {
    // Generated once, ahead of the loop. IDs made inside it would give each expense a different
    // optimistic chat.
    const ids = {
        optimisticChatReportID: generateReportID(),
        optimisticCreatedReportActionID: rand64(),
        optimisticReportPreviewActionID: rand64(),
    };
    // Carries the report from one call to the next. With three drafts the first call gets
    // undefined, the second the first's report and the third the second's, and only the third
    // handles navigation.
    let existingIOUReport: Report | undefined;
    for (const {draft, fields, isLast} of expenses) {
        if (fields.isTestDrive) {
            completeTourTask();
        }
        existingIOUReport = createRequestedExpense({
            ...ids,
            action,
            report,
            backToReport,
            gpsPoint,
            existingIOUReport,
            moneyRequestReportID: getChosenReportID(draft),
            participantParams: {participant},
            policyParams: {policy},
            transactionParams: fields,
            shouldHandleNavigation: isLast,
        }).iouReport;
    }
}

/**
 * Chains the report through the calls as requestAll does. A policy that was passed in but that
 * getPolicy does not find by its ID is treated as a draft policy.
 */
function trackAll({action, report, policy, gpsPoint}: Creation, expenses: Expense[], participant: TransactionParticipant) {
    let existingIOUReport: Report | undefined;
    for (const {draft, fields, isLast} of expenses) {
        existingIOUReport = trackExpense({
            action,
            report,
            existingIOUReport,
            isDraftPolicy: !!policy && !getPolicy(policy.id),
            participantParams: {participant},
            policyParams: {policy},
            transactionParams: {...fields, gpsPoint},
            accountantParams: {accountant: draft.accountant},
            shouldHandleNavigation: isLast,
        }).iouReport;
    }
}

/** Who has no share in a bill is no part of it. */
function getSharers({participants}: Creation, {splitShares, amount}: Transaction) {
    // With no shares or a zero amount nobody is left out, and a workspace stays regardless. For an
    // amount of 3000 with shares of 3000 for account 5 and 0 for account 6, account 6 is dropped,
    // as is an account with no share entry.
    return participants.filter(
        ({accountID = 0, isPolicyExpenseChat: isWorkspace}) =>
            !splitShares || !amount || isWorkspace || (splitShares[accountID]?.amount ?? 0) > 0,
    );
}

/**
 * Splits either scanned receipts or one bill with a known amount. The participant argument goes
 * unused, since a split takes the whole list from the creation.
 */
function splitAll(creation: Creation, expenses: Expense[], _participant: TransactionParticipant, {draft, fields}: Expense) {
    const {participants, report} = creation;
    const existingSplitChatReportID = report?.reportID;
    // A scan is a receipt whose amount is still missing or 0. The amount is taken out of the
    // fields here, and each scan starts its own split, with the sound only on the last.
    const scans = expenses.flatMap(({fields: {receipt, amount, ...rest}}) => (receipt && !amount ? [{...rest, receipt}] : []));
    for (const scan of scans) {
        startSplitBill({...scan, participants, existingSplitChatReportID, shouldPlaySound: scan === scans.at(-1)});
    }
    if (scans.length > 0) {
        return;
    }
    const bill = {
        ...fields,
        participants: getSharers(creation, draft),
        splitShares: draft.splitShares,
        iouRequestType: draft.iouRequestType,
    };
    // From the global create button there is no chat to split in, so the existing chat's ID is
    // passed only in the other case.
    if (draft.isFromGlobalCreate) {
        splitBillAndOpenReport(bill);
    } else {
        splitBill({...bill, existingSplitChatReportID});
    }
}

/**
 * One signature for all flows lets the table hold them side by side. The first expense comes
 * separately, already known to exist, for flows that make only one.
 */
type Flow = (creation: Creation, expenses: Expense[], participant: TransactionParticipant, first: Expense) => void;

const getUserID = () => getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;

/**
 * Only the wallet's own payment type goes through the wallet; every other type, and a missing one,
 * counts as paid elsewhere.
 */
const pay: Flow = ({report, paymentMethod}, _expenses, participant, {fields}) => {
    const send = paymentMethod === CONST.IOU.PAYMENT_TYPE.TALLIVO ? sendMoneyWithWallet : sendMoneyElsewhere;
    const {amount, currency, comment = '', created, merchant, receipt} = fields;
    send(report, amount, currency, comment, getUserID(), participant, created, merchant, receipt);
};

const invoice: Flow = ({report, policy, company}, _expenses, _receiver, {draft, fields}) =>
    createInvoice(getUserID(), draft, report, fields.receipt, policy, undefined, undefined, company?.name, company?.website);

/** Coded for a workspace but on none of its reports, it waits in the user's own chat. */
const isHeldBack = ({draft}: Expense) => draft.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;

/**
 * Only a new expense can be held back; under another action the whole list is filed. Either group
 * may be empty, and its loop then does nothing. The held-back ones get no report and an empty
 * participant, which keeps them out of the chosen chat. isLast was set before the division, so one
 * expense across both groups handles navigation.
 */
const request: Flow = (creation, expenses, participant) => {
    const [heldBack, filed] = creation.action === ACTION.CREATE ? partition(expenses, isHeldBack) : [[], expenses];
    requestAll(creation, filed, participant);
    trackAll({...creation, report: undefined}, heldBack, {});
};

const getPlace = ({report, backToReport, policy}: Creation, {draft}: Expense) => ({
    report,
    backToReport,
    policyParams: {policy},
    moneyRequestReportID: getChosenReportID(draft),
});

/**
 * Makes one distance expense from the first draft, with the split shares added because the plain
 * fields do not carry them.
 */
const drive: Flow = (creation, _expenses, _participant, first) => {
    const {draft, fields} = first;
    createDistanceRequest({
        ...getPlace(creation, first),
        iouType: creation.iouType,
        participants: getSharers(creation, draft),
        existingTransaction: draft,
        transactionParams: {...fields, splitShares: draft.splitShares},
    });
};

const perDiem: Flow = (creation, _expenses, participant, first) =>
    createPerDiemExpense({
        ...getPlace(creation, first),
        participantParams: {participant},
        transactionParams: {...first.fields, customUnit: first.draft.comment?.customUnit ?? {}},
    });

/** A typed or scanned expense, and every one that exists already. */
type Kind = 'plain' | 'distance' | 'perDiem';

const REQUESTS: Record<Kind, Flow> = {
    plain: request,
    // One held-back expense is enough to send the whole list through request, which can divide it;
    // drive has no path for held-back expenses.
    distance: (creation, expenses, ...rest) => (expenses.some(isHeldBack) ? request : drive)(creation, expenses, ...rest),
    perDiem,
};

/** How the expenses of a flow are made, by what it is for and what they are. */
const FLOWS: Record<IOUType, Record<Kind, Flow>> = {
    [TYPE.CREATE]: REQUESTS,
    [TYPE.REQUEST]: REQUESTS,
    [TYPE.SUBMIT]: REQUESTS,
    [TYPE.SEND]: REQUESTS,
    [TYPE.SPLIT_EXPENSE]: REQUESTS,
    [TYPE.SPLIT]: {plain: splitAll, distance: drive, perDiem},
    [TYPE.TRACK]: {plain: trackAll, distance: trackAll, perDiem},
    [TYPE.PAY]: {plain: pay, distance: pay, perDiem: pay},
    [TYPE.INVOICE]: {plain: invoice, distance: invoice, perDiem: invoice},
};

/**
 * Categorizing and sharing use the TRACK row whatever the flow's type, and the kind matters only
 * for new expenses. CATEGORIZE with type SUBMIT on a per diem draft therefore gives TRACK and
 * plain, which is trackAll.
 */
function findFlow({action, iouType}: Creation, {draft}: Expense): Flow {
    const isCoded = action === ACTION.CATEGORIZE || action === ACTION.SHARE;
    const kind = (isPerDiemRequest(draft) && 'perDiem') || (isDistanceRequest(draft) && 'distance') || 'plain';
    return FLOWS[isCoded ? TYPE.TRACK : iouType][action === ACTION.CREATE ? kind : 'plain'];
}

/** Turns the drafts of a flow into expenses and closes it. False when nothing was made, as when a receipt's file is gone. */
export async function createFromDrafts(creation: Creation): Promise<boolean> {
    const {drafts, policy, participants} = creation;
    let receipts: Array<ReceiptFile | undefined>;
    try {
        // One rejected read rejects them all, which ends in false before any expense has been
        // made.
        receipts = await Promise.all(drafts.map(readDraftReceipt));
    } catch (error) {
        Log.warn('[IOURequestStepConfirmation] A receipt could not be read', {error: String(error)});
        return false;
    }
    // Receipts are matched to drafts by index, so nothing may filter or reorder the drafts between
    // the reading and this step. The fields are read from the completed draft, not from the raw
    // one.
    const expenses = drafts
        .map((draft) => completeDraft(draft, policy))
        .map((draft, index) => ({draft, fields: getFields(draft, receipts[index]), isLast: index === drafts.length - 1}));
    const [first] = expenses;
    // An invoice's participants include the sending workspace, which must not be taken for the
    // receiver. If the sender is the only entry, nothing is made.
    const participant = participants.find(({isSender}) => !isSender);
    if (!first || !participant) {
        return false;
    }
    // The flow's result is not awaited or checked, so true means that the making was started.
    findFlow(creation, first)(creation, expenses, participant, first);
    return true;
}
