import CONST from '@src/constants/CONST';
import type {ChatType, Report} from '@src/types/lodex/reports/Report';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import {getCurrentUserAccountID, getReportOrDraftReport} from './store';

/** What a report is, as far as its own record tells. Each test takes the record or its ID. */

const {CHAT_TYPE, STATE_NUM, STATUS_NUM, TYPE, VISIBILITY} = CONST.REPORT;

export type ReportOrID = Report | string | null | undefined;

export function toReport(report: ReportOrID): Report | undefined {
    return typeof report === 'string' ? getReportOrDraftReport(report) : (report ?? undefined);
}

const isOfType = (type: Report['type']) => (report: ReportOrID) => toReport(report)?.type === type;
const isOfChatType =
    (...chatTypes: ChatType[]) =>
    (report: ReportOrID) => {
        const chatType = getChatType(report);
        return !!chatType && chatTypes.includes(chatType);
    };

function getChatType(report: ReportOrID): ChatType | undefined {
    return toReport(report)?.chatType || undefined;
}

export const isChatReport = isOfType(TYPE.CHAT);
export const isExpenseReport = isOfType(TYPE.EXPENSE);
export const isIOUReport = isOfType(TYPE.IOU);
export const isInvoiceReport = isOfType(TYPE.INVOICE);
export const isTaskReport = isOfType(TYPE.TASK);

export const isSelfDM = isOfChatType(CHAT_TYPE.SELF_DM);
export const isGroupChat = isOfChatType(CHAT_TYPE.GROUP);
export const isSystemChat = isOfChatType(CHAT_TYPE.SYSTEM);
export const isPolicyExpenseChat = isOfChatType(CHAT_TYPE.POLICY_EXPENSE_CHAT);
export const isInvoiceRoom = isOfChatType(CHAT_TYPE.INVOICE);
export const isTripRoom = isOfChatType(CHAT_TYPE.TRIP_ROOM);
export const isAnnounceRoom = isOfChatType(CHAT_TYPE.POLICY_ANNOUNCE);
export const isAdminRoom = isOfChatType(CHAT_TYPE.POLICY_ADMINS);
export const isDomainRoom = isOfChatType(CHAT_TYPE.DOMAIN_ALL);
export const isUserCreatedPolicyRoom = isOfChatType(CHAT_TYPE.POLICY_ROOM);
/** A room that the service makes by itself. */
export const isDefaultRoom = isOfChatType(CHAT_TYPE.POLICY_ANNOUNCE, CHAT_TYPE.POLICY_ADMINS, CHAT_TYPE.DOMAIN_ALL);
export const isChatRoom = isOfChatType(
    CHAT_TYPE.POLICY_ANNOUNCE,
    CHAT_TYPE.POLICY_ADMINS,
    CHAT_TYPE.DOMAIN_ALL,
    CHAT_TYPE.POLICY_ROOM,
    CHAT_TYPE.INVOICE,
    CHAT_TYPE.TRIP_ROOM,
);

/** Whether chats of a type belong to a workspace or domain, whose own roles then hold in them. */
export function isWorkspaceChatType(chatType: ChatType | undefined): boolean {
    return !!chatType && chatType !== CHAT_TYPE.GROUP && chatType !== CHAT_TYPE.SELF_DM && chatType !== CHAT_TYPE.SYSTEM;
}

/** An invoice room whose invoices go to a workspace rather than to a person. */
export function isBusinessInvoiceRoom(report: ReportOrID): boolean {
    const record = toReport(report);
    return isInvoiceRoom(record) && record?.invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS;
}

export function isPublicAnnounceRoom(report: ReportOrID): boolean {
    return toReport(report)?.visibility === VISIBILITY.PUBLIC_ANNOUNCE;
}

export function isPublicRoom(report: ReportOrID): boolean {
    return toReport(report)?.visibility === VISIBILITY.PUBLIC || isPublicAnnounceRoom(report);
}

export function isMoneyRequestReport(report: ReportOrID): boolean {
    const type = toReport(report)?.type;
    return type === TYPE.EXPENSE || type === TYPE.IOU;
}

/** Whether a report grows out of an entry of another one. */
export function isThread(report: ReportOrID): boolean {
    const record = toReport(report);
    return !!record?.parentReportID && !!record.parentReportActionID;
}

export function isChatThread(report: ReportOrID): boolean {
    const record = toReport(report);
    return isThread(record) && isChatReport(record);
}

/** A group chat that is no thread of another one. */
export function isRootGroupChat(report: ReportOrID): boolean {
    const record = toReport(report);
    return isGroupChat(record) && !isThread(record);
}

/** A thread of a chat that belongs to a workspace. */
export function isWorkspaceThread(report: ReportOrID): boolean {
    const record = toReport(report);
    return isChatThread(record) && isWorkspaceChatType(getChatType(record));
}

/** A chat of people outside any room, group or thread. */
export function isDM(report: ReportOrID): boolean {
    const record = toReport(report);
    return isChatReport(record) && !getChatType(record) && !isThread(record);
}

/** The account IDs of all participants. */
export function getParticipantAccountIDs(report: Report | undefined): number[] {
    return Object.keys(report?.participants ?? {}).map(Number);
}

export function isOneOnOneChat(report: ReportOrID): boolean {
    const record = toReport(report);
    const currentAccountID = getCurrentUserAccountID();
    return isDM(record) && getParticipantAccountIDs(record).filter((accountID) => accountID !== currentAccountID).length === 1;
}

/** How the marks for state and status go together: open 0/0, submitted 1/1, done 2/2, approved 2/3, paid 2, 3 or 6 with 4. */
const isInState = (stateNum: number, statusNum: number) => (report: ReportOrID) => {
    const record = toReport(report);
    return (record?.stateNum ?? 0) === stateNum && (record?.statusNum ?? 0) === statusNum && !!record;
};
const isOpen = isInState(STATE_NUM.OPEN, STATUS_NUM.OPEN);

export function isOpenExpenseReport(report: ReportOrID): boolean {
    return isExpenseReport(report) && isOpen(report);
}

/** A new invoice is submitted already, but nobody has looked at it. */
export function isOpenInvoiceReport(report: ReportOrID): boolean {
    const record = toReport(report);
    return isInvoiceReport(record) && record?.statusNum === STATUS_NUM.OPEN;
}

export function isOpenReport(report: ReportOrID): boolean {
    return isOpen(report) || isOpenInvoiceReport(report);
}

/** Submitted, and waiting to be approved or paid. */
export const isProcessingReport = isInState(STATE_NUM.SUBMITTED, STATUS_NUM.SUBMITTED);
export const isReportApproved = isInState(STATE_NUM.APPROVED, STATUS_NUM.APPROVED);

export function isClosedReport(report: ReportOrID): boolean {
    return toReport(report)?.statusNum === STATUS_NUM.CLOSED;
}

/** Paid. */
export function isSettled(report: ReportOrID): boolean {
    const record = toReport(report);
    return !!record && record.statusNum === STATUS_NUM.REIMBURSED && !record.isWaitingOnBankAccount;
}

export function isOpenTaskReport(report: ReportOrID): boolean {
    return isTaskReport(report) && isOpen(report);
}

export function isCompletedTaskReport(report: ReportOrID): boolean {
    const record = toReport(report);
    return isTaskReport(record) && record?.stateNum === STATE_NUM.APPROVED && record.statusNum === STATUS_NUM.APPROVED;
}

export function isArchivedReport(reportNameValuePairs: ReportNameValuePairs | null | undefined): boolean {
    return !!reportNameValuePairs?.private_isArchived;
}

export function isArchivedNonExpenseReport(report: ReportOrID, isReportArchived = false): boolean {
    return isReportArchived && !isExpenseReport(report);
}

export function isReportOwner(report: ReportOrID): boolean {
    const ownerAccountID = toReport(report)?.ownerAccountID;
    return !!ownerAccountID && ownerAccountID === getCurrentUserAccountID();
}

export function isReportManager(report: ReportOrID): boolean {
    const managerID = toReport(report)?.managerID;
    return !!managerID && managerID === getCurrentUserAccountID();
}

/** Whether a report is approved, paid or closed. */
export function isFinishedReport(report: ReportOrID): boolean {
    return isSettled(report) || isReportApproved(report) || isClosedReport(report);
}
