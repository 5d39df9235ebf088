/*
 * Builds whole report objects for chats, IOUs, invoices, expenses and tasks, without writing them
 * to the store. Group chats go through the general chat builder, while the other kinds assemble
 * their own object from the shared state pairs and participant helper. Expense reports take two
 * passes: the object comes first, then the manager and the name are worked out from it, because
 * those helpers take the report as input. For them the policy decides the starting state and may
 * supply a formula for the name.
 */
import {format} from 'date-fns';
import {mapValues} from 'es-toolkit';
import {Str} from '@commonkit/str';
import type {Extras} from '@commonkit/TallivoMark';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {EXPENSE_REPORT, toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getBase62ReportID} from '@src/libs/basics/NumberUtils';
import {Permissions} from '@src/libs/people/Permissions';
import {
    getManagerAccountID,
    getPolicy,
    getSubmitToAccountID,
    isInstantSubmitEnabled,
    isPaidGroupPolicy,
    isSubmitAndClose,
} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {
    ChatType,
    NotificationPreference,
    Participants,
    Report,
    RoomVisibility,
    WriteCapability,
} from '@src/types/lodex/reports/Report';
import {getParsedComment} from '../comments';
import {generateReportID} from '../generateReportID';
import {isWorkspaceChatType} from '../kinds';
import {getPolicyName} from '../wording/policyName';
import {fillDay, getTitleField} from '../reportFields';
import {STATUS_WORDS} from '../wording/status';
import {getCurrentUserAccountID, getCurrentUserEmail, getDetailsOfAccount, getReport} from '../store';

/** Reports as they show until the service sends its own. */

const {CHAT_TYPE, NOTIFICATION_PREFERENCE, ROLE, STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;
const {HIDDEN, ALWAYS, MUTE} = NOTIFICATION_PREFERENCE;
const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN} as const;
const SUBMITTED = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED} as const;
/**
 * Closed and paid share the approved state, so the status alone tells these two apart.
 */
const CLOSED = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED} as const;
const PAID = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED} as const;

/**
 * Expense and invoice totals pass through here on their way into a report; IOU totals are kept as
 * given. The "owes" names use the amount before this step.
 */
const toStored = (amount: number) => toStoredAmount(amount, EXPENSE_REPORT);

/**
 * Keys are account IDs, so a repeated account leaves one entry: [5, 5] gives a single participant,
 * and an empty list gives an empty object.
 */
const withPreference = (accountIDs: readonly number[], notificationPreference: NotificationPreference): Participants =>
    Object.fromEntries(accountIDs.map((accountID) => [accountID, {notificationPreference}]));

const owes = (payer: string, total: number, currency: string) => `${payer} owes ${convertToDisplayString(total, currency)}`;

interface ChatReportParams {
    participantList: readonly number[];
    reportName?: string;
    chatType?: ChatType;
    policyID?: string;
    ownerAccountID?: number;
    isOwnPolicyExpenseChat?: boolean;
    oldPolicyName?: string;
    visibility?: RoomVisibility;
    writeCapability?: WriteCapability;
    notificationPreference?: NotificationPreference;
    parentReportActionID?: string;
    parentReportID?: string;
    description?: string;
    avatarUrl?: string;
    optimisticReportID?: string;
    isPinned?: boolean;
}

/**
 * Defaults cover undefined arguments. For the owner and the report ID, 0 or an empty string falls
 * back too, to the fake owner and a generated ID, so callers may pass an optional value straight
 * through.
 */
export function buildOptimisticChatReport({
    participantList,
    reportName = CONST.REPORT.DEFAULT_REPORT_NAME,
    chatType,
    policyID = CONST.POLICY.OWNER_EMAIL_FAKE,
    ownerAccountID = CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
    isOwnPolicyExpenseChat = false,
    oldPolicyName = '',
    visibility,
    writeCapability,
    notificationPreference = ALWAYS,
    parentReportActionID = '',
    parentReportID,
    description = '',
    avatarUrl = '',
    optimisticReportID = '',
    isPinned = false,
}: ChatReportParams): Report {
    const currentAccountID = getCurrentUserAccountID();
    const created = DateUtils.getDBTime();
    const participants = Object.fromEntries(
        participantList.map((accountID) => {
            const role = accountID === currentAccountID ? ROLE.ADMIN : ROLE.MEMBER;
            // Chats of a workspace type carry no role per participant; in others the current user
            // is admin and the rest are members.
            return [accountID, {notificationPreference, ...(isWorkspaceChatType(chatType) ? {} : {role})}];
        }),
    );
    // An invoice room also names its receiver, taken from the first participant, so the order of
    // participantList matters for that type; an empty list gives -1.
    return {
        type: TYPE.CHAT,
        chatType,
        isOwnPolicyExpenseChat,
        isPinned,
        lastActorAccountID: 0,
        lastMessageHtml: '',
        lastReadTime: created,
        lastVisibleActionCreated: created,
        oldPolicyName,
        ownerAccountID: ownerAccountID || CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
        parentReportActionID,
        parentReportID,
        participants,
        policyID,
        reportID: optimisticReportID || generateReportID(),
        reportName,
        ...OPEN,
        visibility,
        description,
        writeCapability,
        avatarUrl,
        ...(chatType === CHAT_TYPE.INVOICE
            ? {invoiceReceiver: {type: CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: participantList[0] ?? -1}}
            : {}),
    };
}

/**
 * The current user becomes the owner. A missing notificationPreference is passed on as undefined
 * and so picks up the general builder's default, ALWAYS.
 */
export function buildOptimisticGroupChatReport(
    participantList: readonly number[],
    reportName: string,
    avatarUrl: string,
    optimisticReportID?: string,
    notificationPreference?: NotificationPreference,
): Report {
    return buildOptimisticChatReport({
        participantList,
        reportName,
        chatType: CHAT_TYPE.GROUP,
        notificationPreference,
        avatarUrl,
        optimisticReportID,
        ownerAccountID: getCurrentUserAccountID(),
    });
}

/**
 * The sole participant is also the owner and is muted. The caller's time serves as both the read
 * time and the last action time.
 */
export function buildOptimisticSelfDMReport(created: string): Report {
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    return {
        reportID: generateReportID(),
        participants: withPreference([accountID], MUTE),
        type: TYPE.CHAT,
        chatType: CHAT_TYPE.SELF_DM,
        isOwnPolicyExpenseChat: false,
        lastActorAccountID: 0,
        lastMessageHtml: '',
        lastReadTime: created,
        lastVisibleActionCreated: created,
        ownerAccountID: accountID,
        reportName: '',
        ...OPEN,
        writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ALL,
    };
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticIOUReport(
    payeeAccountID: number,
    payerAccountID: number,
    total: number,
    chatReportID: string | undefined,
    currency: string,
    isSendingMoney = false,
    parentReportActionID?: string,
    reportID: string = generateReportID(),
): Report {
    // The payer is the manager and the payee the owner. Nothing counts as held or non-reimbursable
    // yet, so unheldTotal equals total and the other two are 0. Money being sent starts as paid,
    // other IOUs as submitted. The fields come from the workspace of the chat, if both are found.
    return {
        type: TYPE.IOU,
        chatReportID,
        parentReportID: chatReportID,
        currency,
        managerID: payerAccountID,
        ownerAccountID: payeeAccountID,
        participants: withPreference([payeeAccountID, payerAccountID], HIDDEN),
        reportID,
        ...(isSendingMoney ? PAID : SUBMITTED),
        total,
        unheldTotal: total,
        nonReimbursableTotal: 0,
        unheldNonReimbursableTotal: 0,
        reportName: owes(getDetailsOfAccount(payerAccountID)?.login ?? '', total, currency),
        lastVisibleActionCreated: DateUtils.getDBTime(),
        parentReportActionID,
        fieldList: getPolicy(getReport(chatReportID)?.policyID)?.fieldList,
    };
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticInvoiceReport(
    chatReportID: string,
    policyID: string | undefined,
    receiverAccountID: number,
    receiverName: string,
    total: number,
    currency: string,
): Report {
    const accountID = getCurrentUserAccountID();
    // State and status differ here, submitted but open, so none of the pairs above fits. The
    // current user is the owner, and joins the participants if the account ID is known.
    return {
        reportID: generateReportID(),
        chatReportID,
        parentReportID: chatReportID,
        policyID,
        type: TYPE.INVOICE,
        ownerAccountID: accountID,
        managerID: receiverAccountID,
        currency,
        reportName: owes(receiverName, total, currency),
        stateNum: STATE_NUM.SUBMITTED,
        statusNum: STATUS_NUM.OPEN,
        total: toStored(total),
        participants: withPreference([receiverAccountID, ...(accountID ? [accountID] : [])], HIDDEN),
        lastVisibleActionCreated: DateUtils.getDBTime(),
    };
}

/** Whether the reports of a workspace are no drafts first. */
export function areReportsSubmittedAtOnce(policy: Policy | undefined): boolean {
    // With the ASAP_SUBMIT beta on, the answer is false whatever the policy says; otherwise the
    // policy's instant submit setting decides.
    const betas = Lodex.getCached(LODEXKEYS.BETAS);
    const isLater = Permissions.isBetaEnabled(CONST.BETAS.ASAP_SUBMIT, betas, Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION));
    return !isLater && isInstantSubmitEnabled(policy);
}

/** Where a new expense report starts on its way. */
function getExpenseReportStateAndStatus(policy: Policy | undefined, isEmptyReport = false) {
    if (!areReportsSubmittedAtOnce(policy)) {
        return OPEN;
    }
    // Starting closed takes all three: submit and close, nobody to pay, and a report that is not
    // empty. An empty report under such a policy starts as submitted.
    const isNobodyToPay = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    return isSubmitAndClose(policy) && isNobodyToPay && !isEmptyReport ? CLOSED : SUBMITTED;
}

/** Names a new report by its workspace's formula until the service does. */
export function populateOptimisticReportFormula(
    formula: string,
    report: Report,
    policy: Policy | undefined,
    isNewEmptyReport = false,
): string {
    if (isNewEmptyReport && !report.parentReportActionID) {
        return translateLocal('iou.newReport');
    }
    // Stored times have a space between day and time and carry no zone. The T and Z make the
    // string an ISO time in UTC; without the Z it would be read as local time.
    const created = report.lastVisibleActionCreated ? new Date(`${report.lastVisibleActionCreated.replace(' ', 'T')}Z`) : undefined;
    // date-fns throws on an invalid date, so a missing or unreadable time gives empty text
    // instead.
    const formatted = (pattern: string) => (created && !Number.isNaN(created.getTime()) ? format(created, pattern) : '');
    const day = formatted(CONST.DATE.FNS_FORMAT_STRING);
    const {ownerAccountID = getCurrentUserAccountID()} = report;
    const isOwn = ownerAccountID === getCurrentUserAccountID();
    const email = Str.removeSMSDomain(isOwn ? getCurrentUserEmail() : (getDetailsOfAccount(ownerAccountID)?.login ?? ''));
    const policyName = policy?.name ?? '';
    // A total of 0 still shows as an amount, while a missing one leaves its part empty. The sign
    // is dropped below, so -500 and 500 read the same.
    const hasTotal = typeof report.total === 'number' && !Number.isNaN(report.total);
    // Each part includes its closing brace, so {report:created} cannot match inside
    // {report:created:yyyy-MM-dd}. Start and end date are both the day of the last visible action,
    // as no expense dates are looked at.
    const parts: Array<[part: string, value: string]> = [
        ['{report:type}', 'Expense Report'],
        ['{report:startdate}', day],
        ['{report:enddate}', day],
        ['{report:id}', getBase62ReportID(Number(report.reportID))],
        ['{report:total}', hasTotal ? convertToDisplayString(Math.abs(report.total ?? 0), report.currency) : ''],
        ['{report:currency}', report.currency ?? ''],
        ['{report:policyname}', policyName],
        ['{report:workspacename}', policyName],
        ['{report:created}', formatted(CONST.DATE.FNS_DATE_TIME_FORMAT_STRING)],
        ['{report:created:yyyy-MM-dd}', day],
        ['{report:status}', STATUS_WORDS[report.statusNum ?? -1] ?? ''],
        ['{user:email}', email],
        ['{user:email|frontPart}', email.split('@')[0] ?? ''],
    ];
    // Braces and the bar are escaped because they have meaning in a pattern, and the replacement
    // is a function so that $& or $$ in a policy name is inserted as it stands. Matching ignores
    // case and covers repeats. Report parts not listed above are then cut, whereas an unknown user
    // part stays in the text.
    const name = parts
        .reduce((text, [part, value]) => text.replace(new RegExp(part.replace(/[{}|]/g, '\\$&'), 'gi'), () => value), formula)
        .replace(/\{report:.*\}/i, '');
    // If nothing but spaces is left, the raw formula is returned: {report:startdate} with no time
    // on the report comes back unchanged.
    return name.trim() ? name : formula;
}

/**
 * A stored policy wins over a draft, and without an ID no draft is looked up.
 */
function getPolicyOrDraft(policyID: string | undefined): Policy | undefined {
    return getPolicy(policyID) ?? (policyID ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_DRAFTS}${policyID}`) : undefined);
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticExpenseReport(
    chatReportID: string | undefined,
    policyID: string | undefined,
    payeeAccountID: number,
    total: number,
    currency: string,
    nonReimbursableTotal = 0,
    parentReportActionID?: string,
    reportID: string = generateReportID(),
): Report {
    const policy = getPolicyOrDraft(policyID);
    // Built before the fields, manager and title, because fillDay, getSubmitToAccountID and the
    // formula all take the report as input.
    const report: Report = {
        reportID,
        chatReportID,
        parentReportID: chatReportID,
        policyID,
        type: TYPE.EXPENSE,
        ownerAccountID: payeeAccountID,
        currency,
        reportName: owes(getPolicyName({report: getReport(chatReportID), policy}), total, currency),
        ...getExpenseReportStateAndStatus(policy),
        total: toStored(total),
        unheldTotal: toStored(total),
        nonReimbursableTotal: toStored(nonReimbursableTotal),
        unheldNonReimbursableTotal: toStored(nonReimbursableTotal),
        participants: withPreference([payeeAccountID], HIDDEN),
        lastVisibleActionCreated: DateUtils.getDBTime(),
        parentReportActionID,
    };
    report.fieldList = policy?.fieldList && mapValues(policy.fieldList, (field) => fillDay(field, report));
    const managerID = getSubmitToAccountID(policy, report);
    if (managerID) {
        report.managerID = managerID;
    }
    const titleField = getTitleField(policy);
    // The formula replaces the "owes" name where a paid group policy has a title field; other
    // reports keep it.
    if (titleField && isPaidGroupPolicy(policy)) {
        report.reportName = populateOptimisticReportFormula(titleField.defaultValue ?? '', report, policy);
    }
    return report;
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticEmptyReport(
    reportID: string,
    ownerAccountID: number | undefined,
    parentReport: Report | undefined,
    parentReportActionID: string | undefined,
    policy: Policy | undefined,
    created: string,
): Report {
    // Passing true keeps an empty report from starting closed. With no owner the participants are
    // empty.
    const report: Report = {
        reportID,
        policyID: policy?.id,
        type: TYPE.EXPENSE,
        currency: policy?.outputCurrency,
        ownerAccountID,
        reportName: '',
        ...getExpenseReportStateAndStatus(policy, true),
        total: 0,
        nonReimbursableTotal: 0,
        participants: ownerAccountID ? withPreference([ownerAccountID], HIDDEN) : {},
        lastVisibleActionCreated: created,
        pendingFields: {createReport: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
        parentReportID: parentReport?.reportID,
        parentReportActionID,
        chatReportID: parentReport?.reportID,
        managerID: getManagerAccountID(policy, {ownerAccountID}),
    };
    // An empty default value falls back to the standard pattern just as a missing one does, hence
    // || and not ??.
    const formula = getTitleField(policy)?.defaultValue || CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN;
    return {...report, reportName: populateOptimisticReportFormula(formula, report, policy)};
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticTaskReport(
    ownerAccountID: number,
    parentReportID: string | undefined,
    assigneeAccountID = 0,
    title = '',
    description = '',
    policyID: string = CONST.POLICY.OWNER_EMAIL_FAKE,
    notificationPreference: NotificationPreference = HIDDEN,
    mediaAttributeCache?: Extras['mediaAttributeCache'],
): Report {
    // An assignee of 0 means nobody: managerID stays 0 and the owner is the sole participant. An
    // owner who is also the assignee appears once. The title is parsed with some rules switched
    // off, the description with the policy at hand.
    return {
        reportID: generateReportID(),
        reportName: getParsedComment(title, undefined, undefined, CONST.TASK_TITLE_DISABLED_RULES),
        description: getParsedComment(description, {policyID}, mediaAttributeCache),
        ownerAccountID,
        participants: withPreference([ownerAccountID, ...(assigneeAccountID ? [assigneeAccountID] : [])], notificationPreference),
        managerID: assigneeAccountID,
        type: TYPE.TASK,
        parentReportID,
        policyID,
        ...OPEN,
        lastVisibleActionCreated: DateUtils.getDBTime(),
        hasParentAccess: true,
    };
}
