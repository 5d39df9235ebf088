import type {Errors} from '../OfflineFeedback';

/** Somebody who is being added to a chat or removed from it. */
export interface PendingChatMember {
    accountID: string;
    pendingAction: 'add' | 'delete';
    errors?: Errors | null;
}

/** What only this client knows of a report. */
export interface ReportMetadata {
    /** Made here, and not confirmed by the server yet. */
    isOptimisticReport?: boolean;
    /** The last entry of an account counts. */
    pendingChatMembers?: PendingChatMember[] | null;
    lastVisitTime?: string;
    hasOnceLoadedReportActions?: boolean;
    isLoadingInitialReportActions?: boolean;
    isLoadingOlderReportActions?: boolean;
    hasLoadingOlderReportActionsError?: boolean;
    isLoadingNewerReportActions?: boolean;
    hasLoadingNewerReportActionsError?: boolean;
    isLoadingPrivateNotes?: boolean;
    isActionLoading?: boolean;
    /** Why a step taken from a search has failed. Here it outlasts the report being sent anew. */
    actionErrors?: Errors | null;
}
