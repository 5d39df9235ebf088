import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {PersonalDetailsList} from '@src/types/lodex/PersonalDetails';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {ReportActionReactions} from '@src/types/lodex/ReportActionReactions';
import type {Transaction} from '@src/types/lodex/Transaction';

/** What the list knows about an entry. Everything that is left out is read from the store or counts as "no". */
export interface ReportActionItemProps {
    action: ReportAction;
    /** The report that holds the entry. */
    report: Report | undefined;
    /** The place in the list; the field in which the entry is edited scrolls to it. */
    index: number;
    /** Drawn as a continuation of the entry above it. */
    displayAsGroup: boolean;
    reportActions?: ReportAction[];
    /** The entry that the report is a thread of. */
    parentReportAction?: ReportAction;
    allReports?: Record<string, Report | undefined>;
    policies?: Record<string, Policy | undefined>;
    shouldDisplayNewMarker?: boolean;
    isMostRecentIOUReportAction?: boolean;
    isFirstVisibleReportAction?: boolean;
    /** Whether the hover menu and the context menu may open. */
    shouldDisplayContextMenu?: boolean;
    /** The unsent text of an edit; present while the entry is being edited. */
    draftMessage?: string;
    emojiReactions?: ReportActionReactions;
    linkedTransactionRouteError?: Errors;
    userWalletTierName?: string;
    isUserValidated?: boolean;
    personalDetails?: PersonalDetailsList;
    isTryNewDeckNVPDismissed?: boolean;
    /** The thread of an expense report's only expense. */
    transactionThreadReport?: Report;
    parentReportActionForTransactionThread?: ReportAction;
    /** The entry that a link points to. */
    linkedReportActionID?: string;
    mostRecentIOUReportActionID?: string | null;
    shouldHideThreadDividerLine?: boolean;
    shouldDisplayReplyDivider?: boolean;
    shouldUseThreadDividerLine?: boolean;
    transactions?: Transaction[];
    allDraftMessages?: Record<string, Record<string, {message?: string}> | undefined>;
    allEmojiReactions?: Record<string, ReportActionReactions | undefined>;
    isReportArchived?: boolean;
}
