import type CONST from '@src/constants/CONST';
import type {DeepValueOf} from '@src/types/utils/DeepValueOf';
import type {OfflineFeedback} from '../OfflineFeedback';
import type {OriginalMessagePolicyChangeLog, OriginalMessages} from './OriginalMessage';
import type {NotificationPreference, ReportType, StateNum, StatusNum} from './Report';
import type {ReportActionMessage} from './ReportActionMessage';

/** Every kind of entry that a report may have. */
export type ReportActionName = DeepValueOf<typeof CONST.REPORT.ACTIONS.TYPE>;

/** One piece of how the actor is named. */
export interface Person {
    type?: string;
    style?: string;
    text?: string;
}

/** The preview of a link in a message. */
export interface LinkMetadata {
    url?: string;
    title?: string;
    description?: string;
    publisher?: string;
    image?: {url?: string; width?: number; height?: number; type?: string};
    logo?: {url?: string; width?: number; height?: number; type?: string};
}

/** What all entries have, whatever their kind. */
export interface ReportActionBase extends OfflineFeedback {
    reportActionID: string;
    /** Only some entries carry it: the key under which they are stored counts. */
    reportID?: string;
    /** Old numbering. An entry that is stored under it is thrown away. */
    sequenceNumber?: number;
    created: string;
    lastModified?: string;

    // Who did it
    actorAccountID?: number | null;
    person?: Person[];
    avatar?: string;
    /** Done by the system, not by a person. */
    automatic?: boolean;
    /** The delegate who acted for the actor. */
    delegateAccountID?: number;
    /** The admin who submitted for the owner. */
    adminAccountID?: number;

    // What it says
    message?: ReportActionMessage[] | ReportActionMessage;
    /** The message before a deletion that the server has not confirmed. */
    previousMessage?: ReportActionMessage[] | ReportActionMessage | null;
    linkMetadata?: LinkMetadata[];
    isAttachmentOnly?: boolean;
    isAttachmentWithText?: boolean;
    /** Whether it shows at all. */
    shouldShow?: boolean;
    isFirstItem?: boolean;
    /** Made here: such an entry never counts as received while offline. */
    isOptimisticAction?: boolean;

    // The thread or report that grows out of it
    childReportID?: string;
    childType?: ReportType;
    childReportName?: string;
    childOwnerAccountID?: number;
    childManagerAccountID?: number;
    childStateNum?: StateNum;
    childStatusNum?: StatusNum;
    childMoneyRequestCount?: number;
    childLastMoneyRequestComment?: string;
    childLastActorAccountID?: number;
    /** Creation time of the expenses whose receipts the preview shows, by transaction ID. */
    childRecentReceiptTransactionIDs?: Record<string, string>;
    childVisibleActionCount?: number;
    childCommenterCount?: number;
    /** Account IDs, joined by commas. */
    childOldestFourAccountIDs?: string;
    childLastVisibleActionCreated?: string;
    /** The signed-in user's own. */
    childReportNotificationPreference?: NotificationPreference;

    /** On the preview of a report: that report's manager. */
    accountID?: number;
    /** On the comment that stands for a task: the report it was made in. */
    parentReportID?: string;
}

type PolicyChangeLogName = Extract<ReportActionName, `POLICYCHANGELOG_${string}`>;
type NameWithPayload = Extract<ReportActionName, keyof OriginalMessages>;
type NameWithoutPayload = Exclude<ReportActionName, NameWithPayload | PolicyChangeLogName>;

/** The payload of an entry of the given kind. */
export type OriginalMessage<Name extends ReportActionName> = Name extends keyof OriginalMessages
    ? OriginalMessages[Name]
    : Name extends PolicyChangeLogName
      ? OriginalMessagePolicyChangeLog
      : undefined;

interface Entry<Name, Payload> extends ReportActionBase {
    actionName: Name;
    originalMessage?: Payload;
}

type AnyReportAction =
    | {[Name in NameWithPayload]: Entry<Name, OriginalMessages[Name]>}[NameWithPayload]
    | Entry<PolicyChangeLogName, OriginalMessagePolicyChangeLog>
    | Entry<NameWithoutPayload, undefined>;

/**
 * One entry of a report. Its `actionName` tells which payload it has:
 *
 *     if (action.actionName === CONST.REPORT.ACTIONS.TYPE.IOU) {
 *         action.originalMessage?.IOUTransactionID;
 *     }
 *
 * `ReportAction<'IOU'>` is an entry that is known to be an expense.
 */
export type ReportAction<Name extends ReportActionName = ReportActionName> = [ReportActionName] extends [Name]
    ? AnyReportAction
    : Entry<Name, OriginalMessage<Name>>;

/** The entries of one report, by their ID. */
export type ReportActions = Record<string, ReportAction>;

/** Edits that have not been sent, by the ID of the entry. */
export type ReportActionsDrafts = Record<string, {message?: string}>;

/** Lists of entry IDs without a gap between them, newest first. */
export type Pages = string[][];
