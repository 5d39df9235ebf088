/*
 * Builds the report entries that show a step of the user before the service has answered. Most
 * builders prepare a message and some fields and pass them to build, which adds the ID, the acting
 * account, the time and the pending mark; the fields come last there and so can override a
 * default. Names, reports and workspaces are read from shared stores at the time of the call, so
 * the wording depends on what is loaded then. updateReportPreview works differently: it copies an
 * existing entry with new values.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Lodex from '@lodex';
import {escapeText} from '@commonkit/escapeText';
import {convertToDisplayString} from '@src/libs/CurrencyUtils';
import {DateUtils} from '@src/libs/DateUtils';
import {translateLocal} from '@src/libs/Localize';
import {rand64} from '@src/libs/NumberUtils';
import {Parser} from '@src/libs/Parser';
import {personalDetailsForLogin} from '@src/libs/PersonalDetailsUtils';
import {getPolicy} from '@src/libs/PolicyUtils';
import {getOriginalMessage, isActionOfType, isMoneyRequestAction} from '@src/libs/ReportActionsUtils';
import {
    getAmount,
    getCurrency,
    getDescription,
    getFormattedCreated,
    getRecentReceiptTransactionIDs,
    getStoredMerchant,
    hasReceipt,
} from '@src/libs/TransactionUtils';
import type {
    OriginalMessageIOU,
    OriginalMessageModifiedExpense,
    OriginalMessages,
    PaymentMethodType,
} from '@src/types/lodex/OriginalMessage';
import type {Policy} from '@src/types/lodex/Policy';
import type {PolicyReportField} from '@src/types/lodex/PolicyReportField';
import type {Report} from '@src/types/lodex/Report';
import type {OriginalMessage, Person, ReportAction, ReportActionBase, ReportActionName} from '@src/types/lodex/ReportAction';
import type {ReportActionMessage} from '@src/types/lodex/ReportActionMessage';
import type {Attendee, Transaction} from '@src/types/lodex/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getAttachmentHtml, getParsedComment} from './comments';
import type {CommentFile} from './comments';
import {generateReportID} from './generateReportID';
import {isExpenseReport, isInvoiceReport, isOneOnOneChat} from './kinds';
import {getReportURLForCurrentContext} from './links';
import {getMoneyRequestSpendBreakdown} from './money';
import {getMoneyRequestReportName} from './names';
import {getDisplayNameForParticipant} from './participants';
import {getCurrentUserAccountID, getCurrentUserEmail, getDetailsOfAccount, getReport, getReportOrDraftReport} from './store';

/** Entries of a report as they show until the service sends its own. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {COMMENT, TEXT} = CONST.REPORT.MESSAGE.TYPE;
const {PAY, SPLIT, CREATE, TRACK, DELETE} = CONST.IOU.REPORT_ACTION_TYPE;

/**
 * Gives a number even when no account is known, so that an entry has an actor.
 */
const currentAccountID = () => getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;

/** Enough inside an element, and ordinary texts stay as they were typed. */
const escapeContent = (text: string) => text.replace(/[&<>]/g, (character) => escapeText(character));
/**
 * The argument is inserted as HTML, so a plain text with special characters must be escaped by the
 * caller.
 */
const muted = (html: string) => `<muted-text>${html}</muted-text>`;

/**
 * Without a second argument the HTML is the escaped text. A caller that passes its own HTML has to
 * escape the typed parts itself.
 */
const comment = (text: string, html = escapeContent(text)): ReportActionMessage => ({type: COMMENT, text, html});
/**
 * These parts hold plain text and no HTML, so names and values go into them unescaped.
 */
const strong = (text: string): ReportActionMessage => ({type: TEXT, style: 'strong', text});
const normal = (text: string): ReportActionMessage => ({type: TEXT, style: 'normal', text});
const mention = (accountID: number) => `<mention-user accountID="${accountID}"/>`;
/**
 * The address stands in a quoted attribute and gets the full escaping. For the label inside the
 * element the lighter one is enough.
 */
const link = (reportID: string | undefined, text: string) =>
    `<a href='${escapeText(getReportURLForCurrentContext(reportID))}' target='_blank' rel='noreferrer noopener'>${escapeContent(text)}</a>`;

const person = (text: string): Person[] => [{type: TEXT, style: 'strong', text}];
/**
 * An empty display name counts as none here, since || is used and not ??. The same holds in the
 * next helper, which falls back to the account's number instead of the email.
 */
const currentPerson = () => person(getDetailsOfAccount(getCurrentUserAccountID())?.displayName || getCurrentUserEmail());
const currentPersonOrID = () => person(getDetailsOfAccount(getCurrentUserAccountID())?.displayName || String(currentAccountID()));

/** The account that acts for the signed-in user, when somebody does. */
function getDelegateAccountID(): number | undefined {
    const delegate = Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess?.delegate;
    // Undefined has two causes: nobody acts for the user, or the details of the one who does can't
    // be found by login.
    return delegate ? personalDetailsForLogin(delegate)?.accountID : undefined;
}

/**
 * Ties the payload to the name of the action, so that a payload of another kind needs a cast to
 * get through.
 */
type Fields<Name extends ReportActionName> = Partial<ReportActionBase> & {originalMessage?: OriginalMessage<Name>};

/**
 * The defaults describe the signed-in user acting now. Actor, person and avatar are separate
 * fields: overriding one leaves the others with the signed-in user.
 */
function build<Name extends ReportActionName>(
    actionName: Name,
    message: ReportActionMessage[],
    fields: Fields<Name> = {},
): ReportAction<Name> {
    // The fields are spread last, and a key that is present with undefined still overwrites. So
    // 'automatic: undefined' takes the default false away, while leaving the key out keeps it.
    const action = {
        actionName,
        reportActionID: rand64(),
        actorAccountID: currentAccountID(),
        avatar: getDetailsOfAccount(getCurrentUserAccountID())?.avatar,
        person: currentPerson(),
        created: DateUtils.getDBTime(),
        message,
        automatic: false,
        shouldShow: true,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        ...fields,
    };
    // The name and the payload come from the same kind.
    return action as unknown as ReportAction<Name>;
}

// Comments

export interface OptimisticComment {
    /**
     * The parsed text alone. The HTML of an attached file is found just in the action.
     */
    commentText: string;
    reportAction: ReportAction<'ADDCOMMENT'>;
}

/**
 * createdOffset is in milliseconds and is added to the present time. Entries made in one go can be
 * put in order with it, for example with 0 for the first and 1 for the second.
 */
export function buildOptimisticAddCommentReportAction(
    text?: string,
    file?: CommentFile,
    actorAccountID?: number,
    createdOffset = 0,
    _shouldEscapeText?: boolean,
    reportID?: string,
    reportActionID: string = rand64(),
): OptimisticComment {
    const commentText = getParsedComment(text ?? '', {reportID});
    // Empty parts are dropped before joining, so the two line breaks appear just when there is
    // both a text and a file.
    const html = [commentText, file ? getAttachmentHtml(file) : ''].filter(Boolean).join('<br /><br />');
    // An empty text counts as no text. Such an entry gets the fixed attachment text, where others
    // get their HTML turned into plain text.
    const isAttachmentOnly = !!file && !text;
    // The actor is settled once, so that the account number and the avatar belong to the same
    // account.
    const accountID = actorAccountID ?? currentAccountID();
    const actor = getDetailsOfAccount(accountID);
    const message: ReportActionMessage = {
        translationKey: isAttachmentOnly ? 'common.attachment' : '',
        type: COMMENT,
        html,
        text: isAttachmentOnly ? CONST.ATTACHMENT_MESSAGE_TEXT : Parser.htmlToText(html),
    };
    return {
        commentText,
        reportAction: build(TYPE.ADD_COMMENT, [message], {
            reportActionID,
            reportID,
            actorAccountID: accountID,
            person: person(actor?.displayName || getCurrentUserEmail()),
            avatar: actor?.avatar,
            created: DateUtils.getDBTimeWithSkew(Date.now() + createdOffset),
            originalMessage: {html, whisperedTo: []},
            isFirstItem: false,
            isAttachmentOnly,
            isAttachmentWithText: !!file && !!text,
            isOptimisticAction: true,
            delegateAccountID: getDelegateAccountID(),
        }),
    };
}

/** The comment that stands for a new task in the chat where it was made. */
export function buildOptimisticTaskCommentReportAction(
    taskReportID: string,
    taskTitle: string,
    taskAssigneeAccountID: number,
    text: string,
    parentReportID: string | undefined,
    actorAccountID?: number,
    createdOffset = 0,
): OptimisticComment {
    // The comment carries the task's report as its reportID. The chat where the task was made is
    // added below as parentReportID.
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(
        text,
        undefined,
        actorAccountID,
        createdOffset,
        undefined,
        taskReportID,
    );
    // The type allows a message that is no list. The first part is then undefined, and the HTML
    // below becomes an empty text.
    const [message] = Array.isArray(reportAction.message) ? reportAction.message : [];
    // The payload is written anew and not merged, so html and whisperedTo have to be repeated
    // beside the task's ID. A new task starts as open in both its state and its status.
    return {
        commentText,
        reportAction: {
            ...reportAction,
            message: [{...message, taskReportID}],
            originalMessage: {html: message?.html ?? '', taskReportID, whisperedTo: []},
            childReportID: taskReportID,
            parentReportID,
            childType: CONST.REPORT.TYPE.TASK,
            childReportName: taskTitle,
            childManagerAccountID: taskAssigneeAccountID,
            childStatusNum: CONST.REPORT.STATUS_NUM.OPEN,
            childStateNum: CONST.REPORT.STATE_NUM.OPEN,
        },
    };
}

// Money

type IOUMessageType = OriginalMessageIOU['type'] | 'APPROVED' | 'UNAPPROVED' | 'FORWARDED' | 'SUBMITTED';

/**
 * The words mostly depend on the type alone. For a payment they also depend on whether a debt is
 * settled, on the kind of report and on the method. An unknown type gives an empty sentence.
 */
function getIOUSentence(
    report: Report | undefined,
    type: IOUMessageType,
    amount: string,
    description: string,
    paymentType: PaymentMethodType | '',
    isSettlingUp: boolean,
    bankAccountID: number | undefined,
    payAsBusiness: boolean,
): string {
    const {ELSEWHERE, TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;
    // The space belongs to the phrase, so that no double or trailing space is left when there is
    // no description: 'submitted 5 for lunch' against 'submitted 5'.
    const purpose = description ? ` for ${description}` : '';
    // An empty payment type counts as paid elsewhere.
    const method = paymentType === TALLIVO || paymentType === VBBA ? ' with Tallivo' : ' elsewhere';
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
        // A payment leaves the switch, because its sentence is chosen by the conditions that
        // follow.
        case PAY:
            break;
        default:
            return '';
    }
    // Money that settles nothing is 'sent' and keeps its description. A settlement is 'paid' and
    // leaves the description out.
    if (!isSettlingUp) {
        return `sent ${amount}${purpose}${method}`;
    }
    if (!isInvoiceReport(report)) {
        return `paid ${amount}${method}`;
    }
    // The bank account is shown by its last four digits, so 12345678 becomes '5678'. Without an
    // account the digits are an empty text.
    return paymentType === ELSEWHERE
        ? translateLocal('iou.payElsewhere', {formattedAmount: amount})
        : translateLocal(payAsBusiness ? 'iou.settleInvoiceBusiness' : 'iou.settleInvoicePersonal', {
              amount,
              last4Digits: String(bankAccountID ?? '').slice(-4),
          });
}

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
    // A payment shows the total spend of the report as it is known now, not the amount that was
    // passed in. The amount is used when the report isn't found, and for the other types.
    const shown = type === PAY && report ? getMoneyRequestSpendBreakdown(report).totalDisplaySpend : amount;
    const formatted = convertToDisplayString(shown, currency);
    const text = getIOUSentence(report, type, formatted, description, paymentType, isSettlingUp, bankAccountID, payAsBusiness);
    // The description may hold special characters, so the HTML is an escaped copy while text keeps
    // the sentence as it is.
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
    /**
     * When it is empty or missing, the payload gets a generated ID where it needs one.
     */
    iouReportID?: string;
    /**
     * For a payment: the message says 'paid' or speaks of the invoice, instead of 'sent'.
     */
    isSettlingUp?: boolean;
    /**
     * For a payment: the sum moves into IOUDetails and the ID of the transaction is kept.
     */
    isSendMoneyFlow?: boolean;
    /**
     * For a split: the signed-in user alone is listed as a participant.
     */
    isOwnPolicyExpenseChat?: boolean;
    created?: string;
    /**
     * Used just when it is a money request action. Its fields then lie beneath those of the new
     * entry.
     */
    linkedExpenseReportAction?: ReportAction;
    /**
     * Leaves IOUReportID out of the payload.
     */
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
 * The shape depends on the type: a payment returns early without participants and with its sum
 * rearranged, while the other types end with a list of participants.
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
    // An empty ID counts as missing, too. A generated one is found just in this payload, so a
    // caller that needs the same ID elsewhere has to pass it in.
    if (!params.isPersonalTrackingExpense && type !== SPLIT) {
        payload.IOUReportID = iouReportID || generateReportID();
    }
    if (type === PAY) {
        payload.paymentType = paymentType;
        // Sent money keeps its transaction and holds the sum in IOUDetails, so the outer copies
        // go. A settlement keeps the sum outside and drops the transaction's ID.
        if (params.isSendMoneyFlow) {
            payload.IOUDetails = {amount, comment: description, currency};
            delete payload.amount;
            delete payload.currency;
        } else {
            delete payload.IOUTransactionID;
        }
        // Neither kind of payment keeps the outer comment. For sent money it lives on in
        // IOUDetails, which was filled above, so this line must stay after it.
        delete payload.comment;
        return payload;
    }
    const userID = getCurrentUserAccountID();
    // The signed-in user is taken out here and put in front below, and so is listed once. User 1
    // with the participants 2 and 1 gives [1, 2].
    const others = params.participants
        .map(({accountID = CONST.DEFAULT_NUMBER_ID}) => accountID)
        .filter((accountID) => accountID !== userID);
    const isOwnSplit = type === SPLIT && params.isOwnPolicyExpenseChat;
    // In a split of the user's own workspace chat the others are left out, which gives [1] in the
    // same example. Without a signed-in user the list starts with the others.
    payload.participantAccountIDs = [...(userID ? [userID] : []), ...(isOwnSplit ? [] : others)];
    return payload;
}

/**
 * Combines the sentence and the payload into an entry. A linked expense can lend it further
 * fields, and the made-up approver of the test drive can take over as its author.
 */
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
    // What build sets wins over the linked action. That one adds just the fields build doesn't
    // set, such as childReportID if it has one.
    const action: ReportAction<'IOU'> = {
        ...(isMoneyRequestAction(params.linkedExpenseReportAction) ? params.linkedExpenseReportAction : undefined),
        ...build(TYPE.IOU, message, {
            reportActionID: params.reportActionID ?? rand64(),
            created: params.created ?? DateUtils.getDBTime(),
            originalMessage: buildIOUPayload(params),
            isAttachmentOnly: false,
            delegateAccountID: getDelegateAccountID(),
        }),
    };
    // When the approver of the test drive takes part, the entry appears under that account instead
    // of the signed-in user's. Actor, avatar and person are replaced together so that they agree.
    const manager = params.participants.find(({login}) => isSelectedManagerQuillby(login));
    if (!manager) {
        return action;
    }
    // The source of an icon may be something other than a text. The avatar is then left undefined.
    const source = manager.icons?.[0]?.source;
    return {
        ...action,
        actorAccountID: manager.accountID,
        avatar: typeof source === 'string' ? source : undefined,
        person: person(getDisplayNameForParticipant({accountID: manager.accountID})),
    };
}

/**
 * Fixes the kind first and returns the builder for it; the name also picks the sentence. The
 * sentence shows the amount without its sign while the payload keeps it: -500 is shown as 500 and
 * stored as -500. Without an admin the key adminAccountID is absent, not undefined.
 */
const buildMoneyStep =
    <Name extends 'APPROVED' | 'UNAPPROVED' | 'SUBMITTED'>(name: Name) =>
    (amount: number, currency: string, expenseReportID: string, adminAccountID?: number): ReportAction<Name> =>
        build<Name>(name, getIOUReportActionMessage(expenseReportID, name, Math.abs(amount), '', currency), {
            // All three kinds carry the same payload.
            originalMessage: {amount, currency, expenseReportID} as OriginalMessage<Name>,
            isAttachmentOnly: false,
            delegateAccountID: getDelegateAccountID(),
            ...(adminAccountID === undefined ? {} : {adminAccountID}),
        });

export const buildOptimisticApprovedReportAction = buildMoneyStep(TYPE.APPROVED);
export const buildOptimisticUnapprovedReportAction = buildMoneyStep(TYPE.UNAPPROVED);
export const buildOptimisticSubmittedReportAction = buildMoneyStep(TYPE.SUBMITTED);

export function buildOptimisticCancelPaymentReportAction(
    expenseReportID: string,
    amount: number,
    currency: string,
): ReportAction<'REIMBURSEMENTDEQUEUED'> {
    // The same values go into the payload and, next to an empty comment, into the message itself.
    const originalMessage = {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN, expenseReportID, amount, currency};
    // The undefined fields remove two defaults of build, the avatar and the automatic mark.
    return build(TYPE.REIMBURSEMENT_DEQUEUED, [{...comment(''), ...originalMessage}], {
        originalMessage,
        avatar: undefined,
        automatic: undefined,
    });
}

// Moves

export function buildOptimisticMovedReportAction(
    fromPolicyID: string | undefined,
    toPolicyID: string,
    newParentReportID: string,
    movedReportID: string,
    policyName: string,
    shouldLinkMovedReport = false,
): ReportAction<'MOVED'> {
    // Just the HTML can hold links. The plain text given to comment below says the same without
    // them, so the two sentences have to be changed together.
    const report = shouldLinkMovedReport ? link(movedReportID, 'report') : 'report';
    const html = `moved this ${report} to the ${link(newParentReportID, policyName)} workspace`;
    return build(TYPE.MOVED, [comment(`moved this report to the ${policyName} workspace`, html)], {
        originalMessage: {fromPolicyID, toPolicyID, newParentReportID, movedReportID},
        isAttachmentOnly: false,
    });
}

export function getMovedActionMessage(action: ReportAction, report: Report | undefined): string {
    // An entry of another kind has no such payload, and its message is empty.
    const payload = isActionOfType(action, TYPE.MOVED) ? getOriginalMessage(action) : undefined;
    if (!payload) {
        return '';
    }
    // Both addresses are passed in any case. The flag tells the translation to hide that of the
    // moved report, and is false just for a one-on-one chat.
    return translateLocal('iou.movedAction', {
        shouldHideMovedReportUrl: !isOneOnOneChat(report),
        movedReportUrl: getReportURLForCurrentContext(payload.movedReportID),
        newParentReportUrl: getReportURLForCurrentContext(payload.newParentReportID),
        toPolicyName: getPolicy(payload.toPolicyID)?.name ?? '',
    });
}

export function buildOptimisticChangePolicyReportAction(
    fromPolicyID: string | undefined,
    toPolicyID: string,
    automaticAction = false,
): ReportAction<'CHANGEPOLICY'> {
    // The names are looked up by ID at this moment. A workspace that isn't found gives an empty
    // name, and the sentence is still built.
    const message = [{type: TEXT, text: `changed the workspace to ${getPolicy(toPolicyID)?.name ?? ''}`}];
    // The second part begins with its own space, since it continues the first. Without a former
    // workspace the message has one part.
    if (fromPolicyID) {
        message.push({type: TEXT, text: ` (previously ${getPolicy(fromPolicyID)?.name ?? ''})`});
    }
    return build(TYPE.CHANGE_POLICY, message, {
        originalMessage: {fromPolicy: fromPolicyID, toPolicy: toPolicyID, automaticAction},
        automatic: undefined,
    });
}

/** An expense that left its report, or came to another one. */
export function buildOptimisticTransactionAction(
    actionName: 'MOVEDTRANSACTION' | 'UNREPORTEDTRANSACTION',
    reportID: string,
    otherReportID: string,
): ReportAction<'MOVEDTRANSACTION' | 'UNREPORTEDTRANSACTION'> {
    const name = getReport(otherReportID)?.reportName ?? '';
    const message = {type: TEXT, text: `moved this expense to ${name}`, html: `moved this expense to ${link(otherReportID, name)}`};
    // The other report has two roles: for a moved expense it is stored as the target, toReportID,
    // and for one taken off its report as the source, fromReportID.
    return build(actionName, [message], {
        reportID,
        originalMessage: actionName === TYPE.MOVED_TRANSACTION ? {toReportID: otherReportID} : {fromReportID: otherReportID},
        automatic: undefined,
    });
}

// Previews

/** What the preview of a money report says in one line. */
export function getReportPreviewMessage(report: Report | null | undefined, reportAction?: ReportAction): string {
    // A report without an ID counts as missing. The name that the preview already holds is then
    // used, or an empty text when there is no preview.
    return report?.reportID ? getMoneyRequestReportName({report}) : (reportAction?.childReportName ?? '');
}

function isTestTransactionReport(report: Report): boolean {
    // The test drive is known here by the manager's account, whatever receipt the expense has.
    return report.managerID === CONST.ACCOUNT_ID.MANAGER_QUILLBY;
}

export function buildOptimisticReportPreview(
    chatReport: Report | undefined,
    iouReport: Report,
    description = '',
    transaction?: Transaction,
    childReportID?: string,
    reportActionID: string = rand64(),
): ReportAction<'REPORTPREVIEW'> {
    // The clock is read once, so that the entry and its receipt below carry the same time.
    const created = DateUtils.getDBTime();
    const hasOwnReceipt = hasReceipt(transaction);
    const isTest = !!transaction?.receipt?.isTestDriveReceipt || isTestTransactionReport(iouReport);
    // For invoices and expense reports the payee is the owner, for other reports the manager. A
    // report with owner 5 and manager 8 gives 5 if it is an expense report, and 8 if not.
    const isOwnedByPayee = isInvoiceReport(iouReport) || isExpenseReport(iouReport);
    const actorAccountID = (isOwnedByPayee ? iouReport.ownerAccountID : iouReport.managerID) ?? -1;
    // accountID is the manager in either case, but the actor changes: the signed-in user when the
    // expense has a receipt, otherwise the payee found above. The count starts at 1 for the first
    // expense, and updateReportPreview goes on from there. The undefined fields at the end remove
    // defaults of build, and must come after nothing that sets them again.
    return build(TYPE.REPORT_PREVIEW, [comment(getReportPreviewMessage(iouReport))], {
        reportActionID,
        reportID: chatReport?.reportID,
        originalMessage: {linkedReportID: iouReport.reportID},
        created,
        accountID: iouReport.managerID,
        actorAccountID: hasOwnReceipt ? currentAccountID() : actorAccountID,
        childReportID: childReportID ?? iouReport.reportID,
        childMoneyRequestCount: 1,
        isOptimisticAction: true,
        childLastActorAccountID: currentAccountID(),
        childLastMoneyRequestComment: description,
        childOwnerAccountID: iouReport.ownerAccountID,
        childManagerAccountID: iouReport.managerID,
        childRecentReceiptTransactionIDs: hasOwnReceipt && transaction?.transactionID ? {[transaction.transactionID]: created} : undefined,
        delegateAccountID: getDelegateAccountID(),
        // The test drive pays its own report at once.
        ...(isTest && !transaction?.errors
            ? {childStateNum: CONST.REPORT.STATE_NUM.APPROVED, childStatusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}
            : {}),
        person: undefined,
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

/** The preview after an expense came to its report, or after the report was paid. */
export function updateReportPreview(
    iouReport: Report,
    reportPreviewAction: ReportAction<'REPORTPREVIEW'>,
    isPayRequest = false,
    description = '',
    transaction?: Transaction,
): ReportAction<'REPORTPREVIEW'> {
    const hasOwnReceipt = hasReceipt(transaction);
    const receipts = reportPreviewAction.childRecentReceiptTransactionIDs ?? {};
    // Of the receipts kept so far, those named here stay, and the others drop out when a new one
    // is added.
    const recent = new Set(getRecentReceiptTransactionIDs(receipts));
    const {originalMessage, childMoneyRequestCount = 0} = reportPreviewAction;
    // Works on a copy. A payment leaves the count alone, while an expense raises it, from 2 to 3
    // for example. An empty description keeps the last comment. If the transaction is among the
    // kept receipts already, its former time stays, since the old entries are spread last. Without
    // a receipt whisperedTo is emptied, so the entry is no longer a whisper.
    return {
        ...reportPreviewAction,
        message: [{...comment(getReportPreviewMessage(iouReport, reportPreviewAction)), isEdited: false}],
        childLastMoneyRequestComment: description || reportPreviewAction.childLastMoneyRequestComment,
        childMoneyRequestCount: childMoneyRequestCount + (isPayRequest ? 0 : 1),
        childRecentReceiptTransactionIDs:
            hasOwnReceipt && transaction
                ? {
                      [transaction.transactionID]: transaction.created,
                      ...Object.fromEntries(Object.entries(receipts).filter(([transactionID]) => recent.has(transactionID))),
                  }
                : reportPreviewAction.childRecentReceiptTransactionIDs,
        originalMessage: originalMessage && {
            ...originalMessage,
            whisperedTo: hasOwnReceipt ? originalMessage.whisperedTo : [],
        },
    };
}

/** Asks what to do with an expense that the user only tracks. */
export function buildOptimisticActionableTrackExpenseWhisper(
    _iouAction: ReportAction,
    transactionID: string,
): ReportAction<'ACTIONABLETRACKEXPENSEWHISPER'> {
    // The whisper speaks for the assistant's account, not for the signed-in user. If the details
    // of that account aren't loaded, its ID comes from a constant.
    const valetor = personalDetailsForLogin(CONST.EMAIL.VALETOR);
    // One millisecond ahead of the clock, which places the question after an entry stamped in the
    // present millisecond. The same time serves as created and as lastModified.
    const created = DateUtils.getDBTime(Date.now() + 1);
    const text = CONST.ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE;
    return build(TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER, [{...comment(text), whisperedTo: []}], {
        actorAccountID: valetor?.accountID ?? CONST.ACCOUNT_ID.VALETOR,
        avatar: CONST.VALETOR_ICON_URL,
        created,
        lastModified: created,
        originalMessage: {lastModified: created, transactionID},
        person: [{type: TEXT, text: CONST.DISPLAY_NAME.TALLIVO_VALETOR}],
        automatic: undefined,
    });
}

// Expenses

export interface TransactionChanges {
    comment?: string;
    created?: string;
    merchant?: string;
    attendees?: Attendee[];
    amount?: number;
    /**
     * Used as the new amount when a change names no amount, as when just the currency is changed.
     */
    oldAmount?: number;
    currency?: string;
    /**
     * Used as the new currency when a change names none, as when just the amount is changed.
     */
    oldCurrency?: string;
    category?: string;
    tag?: string;
    taxCode?: string;
    taxAmount?: number;
    reimbursable?: boolean;
    billable?: boolean;
    customUnitRateID?: string;
    distance?: number;
}

/**
 * Records old and new values for the changed fields alone. The order matters: changed money
 * suppresses the tax entries, and the last block overwrites sums and merchant that were set before
 * it.
 */
function getModifiedExpensePayload(
    old: Transaction | undefined,
    changes: TransactionChanges,
    isFromExpenseReport: boolean,
    policy: Policy | undefined,
    updated: Transaction | undefined,
    allowNegative: boolean,
): OriginalMessageModifiedExpense {
    const payload: OriginalMessageModifiedExpense = {};
    // The presence of the key counts, not its value: {category: undefined} is a change of the
    // category, while {} is not.
    const has = (field: keyof TransactionChanges) => field in changes;
    // Amount and currency are recorded together even if one of them stays, because a sum can't be
    // read without its currency.
    const hasNewMoney = has('amount') || has('currency');
    if (has('comment')) {
        Object.assign(payload, {oldComment: getDescription(old), newComment: changes.comment});
    }
    if (has('created')) {
        Object.assign(payload, {oldCreated: getFormattedCreated(old), created: changes.created});
    }
    if (has('merchant')) {
        Object.assign(payload, {oldMerchant: getStoredMerchant(old), merchant: changes.merchant});
    }
    if (has('attendees')) {
        Object.assign(payload, {oldAttendees: old?.comment?.attendees, newAttendees: changes.attendees});
    }
    if (hasNewMoney) {
        payload.oldAmount = getAmount(old, isFromExpenseReport, false, allowNegative);
        // With {currency: 'EUR', oldAmount: 500} the new amount is 500: the number stays and the
        // currency alone changes.
        payload.amount = changes.amount ?? changes.oldAmount;
        payload.oldCurrency = getCurrency(old);
        payload.currency = changes.currency ?? changes.oldCurrency;
    }
    if (has('category')) {
        Object.assign(payload, {oldCategory: old?.category ?? '', category: changes.category});
    }
    if (has('tag')) {
        Object.assign(payload, {oldTag: old?.tag ?? '', tag: changes.tag});
    }
    // The payload holds the values of the rates, not the codes, so both are looked up in the
    // workspace's taxes. An empty new code is kept as it is and not looked up. An unknown code
    // gives undefined.
    if (has('taxCode') && !hasNewMoney) {
        const taxes = policy?.taxRates?.taxes;
        payload.oldTaxRate = taxes?.[old?.taxCode ?? '']?.value;
        payload.taxRate = changes.taxCode && taxes?.[changes.taxCode]?.value;
    }
    // Recorded just when the tax amount changed on its own. With a new amount or a new tax code
    // beside it, the entry tells of that instead.
    if (has('taxAmount') && !hasNewMoney && !has('taxCode')) {
        Object.assign(payload, {oldTaxAmount: Math.abs(old?.taxAmount ?? 0), taxAmount: changes.taxAmount, currency: getCurrency(old)});
    }
    if (has('reimbursable')) {
        const word = (isReimbursable: boolean | undefined) =>
            translateLocal(isReimbursable ? 'common.reimbursable' : 'iou.nonReimbursable').toLowerCase();
        // An expense that doesn't say so counts as reimbursable before the change. The payload
        // stores lower-case words in the current language, not flags.
        Object.assign(payload, {oldReimbursable: word(old?.reimbursable ?? true), reimbursable: word(changes.reimbursable)});
    }
    if (has('billable')) {
        const word = (isBillable: boolean | undefined) =>
            translateLocal(isBillable ? 'common.billable' : 'common.nonBillable').toLowerCase();
        // Here a missing old value counts as not billable, unlike the reimbursable flag above.
        Object.assign(payload, {oldBillable: word(old?.billable), billable: word(changes.billable)});
    }
    const customUnit = updated?.comment?.customUnit;
    // A new rate or distance changes the sum and the merchant as well, so these come from the
    // recalculated transaction. Without one, or with a quantity of 0, the block is skipped. It
    // stands last because its values replace those of the blocks above.
    if ((has('customUnitRateID') && customUnit?.customUnitRateID) || (has('distance') && customUnit?.quantity)) {
        payload.oldAmount = getAmount(old, isFromExpenseReport, false, true);
        payload.oldCurrency = getCurrency(old);
        payload.oldMerchant = getStoredMerchant(old);
        // The sum is stored without its sign, and a missing one counts as 0.
        payload.amount = Math.abs(updated?.modifiedAmount || 0);
        payload.currency = updated?.modifiedCurrency ?? CONST.CURRENCY.USD;
        payload.merchant = updated?.modifiedMerchant;
    }
    return payload;
}

export function buildOptimisticModifiedExpenseReportAction(
    transactionThread: Report | undefined,
    oldTransaction: Transaction | undefined,
    transactionChanges: TransactionChanges,
    isFromExpenseReport: boolean,
    policy: Policy | undefined,
    updatedTransaction?: Transaction,
    allowNegative = false,
): ReportAction<'MODIFIEDEXPENSE'> {
    // The message says no more than 'You'. What was changed is found in the payload, which the
    // reader of the entry has to turn into words.
    return build(TYPE.MODIFIED_EXPENSE, [strong('You')], {
        reportID: transactionThread?.reportID,
        person: currentPersonOrID(),
        originalMessage: getModifiedExpensePayload(
            oldTransaction,
            transactionChanges,
            isFromExpenseReport,
            policy,
            updatedTransaction,
            allowNegative,
        ),
        isAttachmentOnly: false,
        delegateAccountID: getDelegateAccountID(),
    });
}

export function buildOptimisticDetachReceipt(
    reportID: string | undefined,
    transactionID: string,
    merchant: string = CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
): ReportAction<'MANAGERDETACHRECEIPT'> {
    // The merchant goes into the plain sentence as it is, and comment escapes it for the HTML.
    return build(TYPE.MANAGER_DETACH_RECEIPT, [{...comment(`detached a receipt from expense '${merchant}'`), whisperedTo: []}], {
        reportID,
        person: currentPersonOrID(),
        originalMessage: {transactionID, merchant},
        isAttachmentOnly: false,
    });
}

// Tasks

type TaskActionName = 'TASKCOMPLETED' | 'TASKREOPENED' | 'TASKCANCELLED';

export function buildOptimisticTaskReportAction(
    taskReportID: string,
    actionName: TaskActionName,
    text = '',
    actorAccountID: number = currentAccountID(),
    createdOffset = 0,
): ReportAction<TaskActionName> {
    // The task's ID is in the message and in the payload, since either may be read alone. Just the
    // payload has HTML, made from the text by escaping, without markdown.
    return build(actionName, [{type: TEXT, text, taskReportID}], {
        actorAccountID,
        person: currentPersonOrID(),
        originalMessage: {taskReportID, type: actionName, text, html: escapeContent(text), whisperedTo: []},
        created: DateUtils.getDBTimeWithSkew(Date.now() + createdOffset),
        isFirstItem: false,
        isAttachmentOnly: false,
        delegateAccountID: getDelegateAccountID(),
    });
}

export function buildOptimisticEditedTaskFieldReportAction({
    title,
    description,
}: {
    title?: string;
    description?: string;
}): ReportAction<'TASKEDITED'> {
    const isTitle = title !== undefined;
    // The title goes first: when both are given, the description is ignored.
    const value = title ?? description;
    const field = isTitle ? 'task title' : 'description';
    let text = 'edited this task';
    // Undefined and empty differ. No value leaves 'edited this task', an empty description gives
    // 'removed the description', and 'Call Ann' as a title gives 'updated the task title to Call
    // Ann'.
    if (value !== undefined) {
        text = value ? `updated the ${field} to ${value}` : `removed the ${field}`;
    }
    // The whole sentence is parsed as a comment, so markdown in the value takes effect. For a
    // title some rules are switched off, for a description none.
    const html = getParsedComment(text, undefined, undefined, isTitle ? CONST.TASK_TITLE_DISABLED_RULES : []);
    return build(TYPE.TASK_EDITED, [comment(text, html)], {shouldShow: false, delegateAccountID: getDelegateAccountID()});
}

export function buildOptimisticChangedTaskAssigneeReportAction(assigneeAccountID: number): ReportAction<'TASKEDITED'> {
    const text = `assigned to ${getDisplayNameForParticipant({accountID: assigneeAccountID})}`;
    // The plain text names the assignee, while the HTML refers to the account by its number.
    return build(TYPE.TASK_EDITED, [comment(text, `assigned to ${mention(assigneeAccountID)}`)], {
        shouldShow: false,
        delegateAccountID: getDelegateAccountID(),
    });
}

// What happened to the report itself

export function buildOptimisticCreatedReportAction(
    creatorName: string,
    created: string = DateUtils.getDBTime(),
    reportActionID: string = rand64(),
): ReportAction<'CREATED'> {
    // The second part begins with a space, since it continues the name before it.
    return build(TYPE.CREATED, [strong(creatorName), normal(' created this report')], {created, reportActionID});
}

export function buildOptimisticRenamedRoomReportAction(newName: string, oldName: string): ReportAction<'RENAMED'> {
    const created = DateUtils.getDBTime();
    const text = ` renamed this report. New title is '${newName}' (previously '${oldName}').`;
    // The message parts are plain text, so the names stand in them as typed. The payload holds
    // HTML, and there the new name is escaped.
    return build(TYPE.RENAMED, [strong('You'), normal(text)], {
        created,
        originalMessage: {oldName, newName, html: `Room renamed to ${escapeContent(newName)}`, lastModified: created},
    });
}

/** The new description is comment HTML already. */
export function buildOptimisticRoomDescriptionUpdatedReportAction(description: string): ReportAction<'UPDATEROOMDESCRIPTION'> {
    const lastModified = DateUtils.getDBTime();
    // An empty description means that it was cleared, and the same words then serve as text and as
    // HTML. Otherwise the plain text is made by taking the markup out, and the HTML keeps it.
    const text = description ? `set the room description to: ${Parser.htmlToText(description)}` : 'cleared the room description';
    const html = description ? `set the room description to: ${description}` : text;
    return build(TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION, [comment(text, muted(html))], {
        created: lastModified,
        originalMessage: {description, lastModified},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

export function buildOptimisticRoomAvatarUpdatedReportAction(avatarURL: string): ReportAction<'UPDATEROOMAVATAR'> {
    const lastModified = DateUtils.getDBTime();
    // An empty address stands for a removed picture. Both sentences are fixed words, so they can
    // go into the HTML below without escaping.
    const text = avatarURL ? 'changed the room avatar' : 'removed the room avatar';
    return build(TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR, [comment(text, muted(text))], {
        created: lastModified,
        originalMessage: {avatarURL, lastModified},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}

export function buildOptimisticClosedReportAction(
    closerName: string,
    policyName: string,
    reason: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON> = CONST.REPORT.ARCHIVE_REASON.DEFAULT,
): ReportAction<'CLOSED'> {
    // The name of the workspace and the reason are in the payload alone. The message just says who
    // closed the report.
    return build(TYPE.CLOSED, [strong(closerName), normal(' closed this report')], {originalMessage: {policyName, reason}});
}

/** Steps that say one translated sentence, or one fixed word. */
const buildSentence =
    <Name extends ReportActionName>(actionName: Name, getMessage: () => ReportActionMessage, fields?: () => Fields<Name>) =>
    (created: string = DateUtils.getDBTime()): ReportAction<Name> =>
        build(actionName, [getMessage()], {created, ...fields?.()});

/**
 * The sentence is passed as a function, so it is translated when an entry is built and not when
 * the module loads. A later change of language thus takes effect.
 */
export const buildOptimisticHoldReportAction = buildSentence(TYPE.HOLD, () => normal(translateLocal('iou.heldExpense')));
/**
 * The name is shown in the normal style here, not the strong one that build would give. It too is
 * read at the time of the call, as the user may change.
 */
export const buildOptimisticUnHoldReportAction = buildSentence(
    TYPE.UNHOLD,
    () => normal(translateLocal('iou.unheldExpense')),
    () => ({person: currentPerson().map((part) => ({...part, style: 'normal'}))}),
);
export const buildOptimisticRetractedReportAction = buildSentence(TYPE.RETRACTED, () => comment('retracted', muted('retracted')));
export const buildOptimisticReopenedReportAction = buildSentence(TYPE.REOPENED, () => comment('reopened', muted('reopened')));
export const buildOptimisticRejectReportAction = buildSentence(TYPE.REJECTEDTRANSACTION_THREAD, () =>
    normal(translateLocal('iou.reject.reportActions.rejectedExpense')),
);
export const buildOptimisticMarkedAsResolvedReportAction = buildSentence(TYPE.REJECTED_TRANSACTION_MARKASRESOLVED, () =>
    normal(translateLocal('iou.reject.reportActions.markedAsResolved')),
);

/** A reason given with a step. It is shown as it was typed, without markdown. */
const buildReason = (text: string, created: string = DateUtils.getDBTime()): ReportAction<'ADDCOMMENT'> =>
    build(TYPE.ADD_COMMENT, [comment(text)], {created});

/**
 * Two names for one builder: a reason for holding and one for rejecting make the same kind of
 * comment.
 */
export const buildOptimisticHoldReportActionComment = buildReason;
export const buildOptimisticRejectReportActionComment = buildReason;

export function buildOptimisticResolvedDuplicatesReportAction(): ReportAction<'RESOLVEDDUPLICATES'> {
    return build(TYPE.RESOLVED_DUPLICATES, [normal(translateLocal('violations.resolvedDuplicates'))], {automatic: undefined});
}

function getDismissedViolationText({reason, violationName}: OriginalMessages['DISMISSEDVIOLATION']): string {
    // Words exist just for violations of two kinds that were dismissed by hand. Another reason or
    // another violation gives an empty text, and the entry is still built.
    if (reason !== 'manual') {
        return '';
    }
    if (violationName === CONST.VIOLATIONS.RTER) {
        return translateLocal('violationDismissal.rter.manual');
    }
    return violationName === CONST.VIOLATIONS.DUPLICATED_TRANSACTION
        ? translateLocal('violationDismissal.duplicatedTransaction.manual')
        : '';
}

export function buildOptimisticDismissedViolationReportAction(
    originalMessage: OriginalMessages['DISMISSEDVIOLATION'],
): ReportAction<'DISMISSEDVIOLATION'> {
    return build(TYPE.DISMISSED_VIOLATION, [normal(getDismissedViolationText(originalMessage))], {originalMessage, automatic: undefined});
}

export function buildOptimisticCardAssignedReportAction(assigneeAccountID: number): ReportAction<'CARDASSIGNED'> {
    // The message is empty. Who was given the card is told by the payload alone.
    return build(TYPE.CARD_ASSIGNED, [comment('')], {originalMessage: {assigneeAccountID, cardID: -1}, automatic: undefined});
}

export function buildOptimisticChangeApproverReportAction(
    newApproverAccountID: number,
    actorAccountID: number,
): ReportAction<'TAKECONTROL' | 'REROUTE'> {
    // One reading of the clock serves as the creation and as the last change of the entry.
    const lastModified = DateUtils.getDBTime();
    const text = `changed the approver to ${getDisplayNameForParticipant({accountID: newApproverAccountID})}`;
    const html = `changed the approver to ${mention(newApproverAccountID)}`;
    // Those who make themselves the approver take control, and naming somebody else is a reroute:
    // actor 7 with approver 7 gives the first, with approver 9 the second. The text names the new
    // approver, while the HTML and the payload refer to the account by number.
    return build(newApproverAccountID === actorAccountID ? TYPE.TAKE_CONTROL : TYPE.REROUTE, [comment(text, html)], {
        actorAccountID,
        created: lastModified,
        originalMessage: {lastModified, mentionedAccountIDs: [newApproverAccountID]},
        isOptimisticAction: true,
        shouldShow: false,
        automatic: undefined,
    });
}

/**
 * Limits the argument to the keys of the table of names, so that the lookup below finds a label.
 */
type ConnectionID = keyof typeof CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export function buildOptimisticExportIntegrationAction(
    connectionName: ConnectionID,
    markedManually = false,
): ReportAction<'EXPORTINTEGRATION'> {
    const lastModified = DateUtils.getDBTime();
    const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName];
    // There is no message at all, so what is shown has to come from the payload. It starts as in
    // progress, also when the export was marked by hand.
    return build(TYPE.EXPORTED_TO_INTEGRATION, [], {
        created: lastModified,
        originalMessage: {label, lastModified, markedManually, inProgress: true},
    });
}

export function buildOptimisticChangeFieldAction(
    newField: PolicyReportField,
    oldField: PolicyReportField | undefined,
): ReportAction<'CHANGEFIELD'> {
    // A value that was not set becomes an empty text, so a field filled for the first time reads
    // "(previously '')".
    const newValue = newField.value ?? '';
    const oldValue = oldField?.value ?? '';
    // The parts form one sentence and bring their own leading spaces, so their order and spacing
    // must be kept.
    const message = [
        strong('You'),
        normal(` modified field '${newField.name}'.`),
        normal(` New value is '${newValue}'`),
        normal(` (previously '${oldValue}').`),
    ];
    // The payload repeats both values with their types. For a field that was not there before,
    // oldType is undefined while oldValue is an empty text.
    return build(TYPE.CHANGE_FIELD, message, {
        originalMessage: {fieldName: newField.name, newType: newField.type, newValue, oldType: oldField?.type, oldValue},
        avatar: undefined,
        automatic: undefined,
        shouldShow: undefined,
    });
}
