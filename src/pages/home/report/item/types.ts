import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionReactions} from '@src/types/lodex/reports/ReportActionReactions';

/** What the list knows about an entry. Everything that is left out is read from the store or counts as "no". */
export interface ReportActionItemProps {
    action: ReportAction;
    /** The report that holds the entry. */
    report: Report | undefined;
    /** Drawn as a continuation of the entry above it. */
    displayAsGroup: boolean;
    shouldDisplayNewMarker?: boolean;
    /** Whether the hover menu and the context menu may open. */
    shouldDisplayContextMenu?: boolean;
    /** The unsent text of an edit; present while the entry is being edited. */
    draftMessage?: string;
    emojiReactions?: ReportActionReactions;
    linkedTransactionRouteError?: Errors;
    /** A link has just led here. */
    shouldHighlight?: boolean;
    shouldHideThreadDividerLine?: boolean;
    shouldDisplayReplyDivider?: boolean;
    isReportArchived?: boolean;
}
