/*
 * Builds entries for money events: creating, splitting, tracking, deleting or paying an expense,
 * approving or submitting a report, and cancelling a payment. Most of them get their wording from
 * one function, which formats the amount and picks a sentence by type, while the machine-readable
 * payload is built separately. For an expense entry the two are joined, laid over a linked action
 * if there is one, and the author is swapped if the test-drive manager takes part. Payments depend
 * on the stored report, whose total can replace the amount passed in.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {rand64} from '@src/libs/basics/NumberUtils';
import {isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {OriginalMessageIOU, PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import type {OriginalMessage, ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';
import {generateReportID} from '../generateReportID';
import {isInvoiceReport} from '../kinds';
import {getMoneyRequestSpendBreakdown} from '../money/totals';
import {getDisplayNameForParticipant} from '../wording/participants';
import {getCurrentUserAccountID, getReportOrDraftReport} from '../store';
import {build, person} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {COMMENT} = CONST.REPORT.MESSAGE.TYPE;
const {PAY, SPLIT, CREATE, TRACK, DELETE} = CONST.IOU.REPORT_ACTION_TYPE;

type IOUMessageType = OriginalMessageIOU['type'] | 'APPROVED' | 'UNAPPROVED' | 'FORWARDED' | 'SUBMITTED';

/**
 * Any other type, the empty string included, reads as paid elsewhere.
 */
function getPaymentMethod(type: PaymentMethodType | ''): string {
    const {TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;
    return type === TALLIVO || type === VBBA ? ' with Tallivo' : ' elsewhere';
}

/**
 * An empty paymentType means that the caller named no method.
 */
interface Payment {
    paymentType: PaymentMethodType | '';
    bankAccountID: number | undefined;
    payAsBusiness: boolean;
}

/**
 * Invoices have translated wording that names the bank account, unless they were paid elsewhere;
 * other reports get the plain sentence. Account 123456 shows as 3456, and a missing account gives
 * empty digits.
 */
function getSettlementSentence(report: Report | undefined, amount: string, {paymentType, bankAccountID, payAsBusiness}: Payment): string {
    if (!isInvoiceReport(report) || paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE) {
        return `paid ${amount}${getPaymentMethod(paymentType)}`;
    }
    return translateLocal(payAsBusiness ? 'iou.settleInvoiceBusiness' : 'iou.settleInvoicePersonal', {
        amount,
        last4Digits: String(bankAccountID ?? '').slice(-4),
    });
}

/**
 * Approval, submission and their reversal ignore the description; the other kinds add it as " for
 * ..." when it isn't empty. Just PAY uses paymentType. An unlisted type yields an empty sentence.
 */
function getIOUSentence(type: IOUMessageType, amount: string, description: string, paymentType: PaymentMethodType | ''): string {
    const purpose = description ? ` for ${description}` : '';
    switch (type) {
        case 'APPROVED':
        case 'FORWARDED':
            return `approved ${amount}`;
        case 'UNAPPROVED':
            return `unapproved ${amount}`;
        case 'SUBMITTED':
            return translateLocal('iou.expenseAmount', {formattedAmount: amount});
        case CREATE:
            return `submitted ${amount}${purpose}`;
        case TRACK:
            return `tracking ${amount}${purpose}`;
        case SPLIT:
            return `split ${amount}${purpose}`;
        case DELETE:
            return `deleted the ${amount} expense${purpose}`;
        case PAY:
            return `sent ${amount}${purpose}${getPaymentMethod(paymentType)}`;
        default:
            return '';
    }
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getIOUReportActionMessage(
    iouReportID: string,
    type: IOUMessageType,
    amount: number,
    description: string,
    currency: string,
    paymentType: PaymentMethodType | '' = '',
    isSettlingUp = false,
    bankAccountID?: number,
    payAsBusiness = false,
): ReportActionMessage[] {
    const report = getReportOrDraftReport(iouReportID);
    // A payment shows the report's own display total, not the amount given. If the report can't be
    // found, the passed amount is used, so the sentence still has a figure.
    const shown = type === PAY && report ? getMoneyRequestSpendBreakdown(report).totalDisplaySpend : amount;
    const formatted = convertToDisplayString(shown, currency);
    // isSettlingUp has an effect for PAY alone. A payment without it is worded as money sent, as
    // in "sent $5.00 for lunch elsewhere".
    const text =
        type === PAY && isSettlingUp
            ? getSettlementSentence(report, formatted, {paymentType, bankAccountID, payAsBusiness})
            : getIOUSentence(type, formatted, description, paymentType);
    // The description is free text, so it is escaped for html; text keeps the raw sentence.
    return [{html: escapeText(text), text, isEdited: false, type: COMMENT}];
}

interface ExpenseParticipant {
    accountID?: number;
    login?: string;
    icons?: Array<{source?: unknown}>;
}

export interface IOUReportActionParams {
    type: OriginalMessageIOU['type'];
    amount: number;
    currency: string;
    comment: string;
    participants: readonly ExpenseParticipant[];
    transactionID: string;
    paymentType?: PaymentMethodType;
    iouReportID?: string;
    isSettlingUp?: boolean;
    isSendMoneyFlow?: boolean;
    isOwnPolicyExpenseChat?: boolean;
    created?: string;
    linkedExpenseReportAction?: ReportAction;
    isPersonalTrackingExpense?: boolean;
    payAsBusiness?: boolean;
    bankAccountID?: number;
    reportActionID?: string;
}

/** Whether somebody is the made-up approver of the test drive. */
export function isSelectedManagerQuillby(login: string | undefined): boolean {
    return login === CONST.EMAIL.MANAGER_QUILLBY;
}

/**
 * Lays out the payload by type. It starts with the fields common to all types, then PAY moves or
 * removes some and returns early, while the remaining types get a list of participants.
 */
function buildIOUPayload(params: IOUReportActionParams): OriginalMessageIOU {
    const {type, amount, comment: description, currency, iouReportID, payAsBusiness, bankAccountID, paymentType, transactionID} = params;
    const payload: OriginalMessageIOU = {
        type,
        amount,
        comment: description,
        currency,
        payAsBusiness,
        bankAccountID,
        IOUTransactionID: transactionID,
    };
    // An empty string counts as missing here, so a new report ID is generated for it. Splits and
    // personal tracking carry no report ID at all.
    if (!params.isPersonalTrackingExpense && type !== SPLIT) {
        payload.IOUReportID = iouReportID || generateReportID();
    }
    // Sending money moves amount, comment and currency into IOUDetails and keeps the transaction
    // ID. Paying a report is the reverse: amount and currency stay on top and the transaction ID
    // goes. Either way the top-level comment is dropped and no participants are listed.
    if (type === PAY) {
        payload.paymentType = paymentType;
        if (params.isSendMoneyFlow) {
            payload.IOUDetails = {amount, comment: description, currency};
            delete payload.amount;
            delete payload.currency;
        } else {
            delete payload.IOUTransactionID;
        }
        delete payload.comment;
        return payload;
    }
    const userID = getCurrentUserAccountID();
    // A participant without an account ID is kept under the default ID. The current user is
    // filtered out here because the list below puts them first, which avoids a duplicate.
    const others = params.participants
        .map(({accountID = CONST.DEFAULT_NUMBER_ID}) => accountID)
        .filter((accountID) => accountID !== userID);
    // For user 7 with participants 7 and 9 the list is [7, 9]; a split in the user's own policy
    // expense chat lists just [7].
    const isOwnSplit = type === SPLIT && params.isOwnPolicyExpenseChat;
    payload.participantAccountIDs = [...(userID ? [userID] : []), ...(isOwnSplit ? [] : others)];
    return payload;
}

export function buildOptimisticIOUReportAction(params: IOUReportActionParams): ReportAction<'IOU'> {
    const {
        type,
        amount,
        comment: description,
        currency,
        iouReportID = '',
        paymentType,
        isSettlingUp,
        bankAccountID,
        payAsBusiness,
    } = params;
    const message = getIOUReportActionMessage(
        iouReportID,
        type,
        amount,
        description,
        currency,
        paymentType,
        isSettlingUp,
        bankAccountID,
        payAsBusiness,
    );
    // The linked action goes first, so freshly built fields win and it only supplies those that
    // build leaves out. If it is no money request action, nothing is spread.
    const action: ReportAction<'IOU'> = {
        ...(isMoneyRequestAction(params.linkedExpenseReportAction) ? params.linkedExpenseReportAction : undefined),
        ...build(TYPE.IOU, message, {
            reportActionID: params.reportActionID ?? rand64(),
            created: params.created ?? DateUtils.getDBTime(),
            originalMessage: buildIOUPayload(params),
            isAttachmentOnly: false,
        }),
    };
    // With the test-drive manager among the participants, the entry is shown as that manager's:
    // actor, avatar and name are replaced, and the delegate is cleared.
    const manager = params.participants.find(({login}) => isSelectedManagerQuillby(login));
    if (!manager) {
        return action;
    }
    // Icon sources have an unknown type, so a value that isn't a string leaves the avatar
    // undefined.
    const source = manager.icons?.[0]?.source;
    return {
        ...action,
        actorAccountID: manager.accountID,
        delegateAccountID: undefined,
        avatar: typeof source === 'string' ? source : undefined,
        person: person(getDisplayNameForParticipant({accountID: manager.accountID})),
    };
}

/** The amount is as people see it. */
const buildMoneyStep =
    <Name extends 'APPROVED' | 'UNAPPROVED' | 'SUBMITTED'>(name: Name) =>
    (amount: number, currency: string, expenseReportID: string, adminAccountID?: number): ReportAction<Name> =>
        build<Name>(name, getIOUReportActionMessage(expenseReportID, name, amount, '', currency), {
            // All three kinds carry the same payload.
            originalMessage: {amount, currency, expenseReportID} as OriginalMessage<Name>,
            isAttachmentOnly: false,
            ...(adminAccountID === undefined ? {} : {adminAccountID}),
        });

/**
 * The name passed here serves twice: as the kind of the entry and as the key that picks its
 * sentence, so APPROVED reads "approved ...". The resulting builders share one signature, and
 * adminAccountID becomes a key of the entry just when it is given.
 */
export const buildOptimisticApprovedReportAction = buildMoneyStep(TYPE.APPROVED);
export const buildOptimisticUnapprovedReportAction = buildMoneyStep(TYPE.UNAPPROVED);
export const buildOptimisticSubmittedReportAction = buildMoneyStep(TYPE.SUBMITTED);

export function buildOptimisticCancelPaymentReportAction(
    expenseReportID: string,
    amount: number,
    currency: string,
): ReportAction<'REIMBURSEMENTDEQUEUED'> {
    // One object feeds both the message and the payload, so reason, report, amount and currency
    // can't differ between them. The message text itself stays empty.
    const originalMessage = {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN, expenseReportID, amount, currency};
    return build(TYPE.REIMBURSEMENT_DEQUEUED, [{type: COMMENT, text: '', ...originalMessage}], {
        originalMessage,
        avatar: undefined,
        automatic: undefined,
    });
}
