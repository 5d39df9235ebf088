import type {PendingAction} from '../OfflineFeedback';

export interface ReportActionReaction {
    createdAt: string;
    pendingAction?: PendingAction | null;
    /** By account ID; a person may react once with each skin tone, -1 being none. */
    users: Record<string, {skinTones: Record<string, string>} | null>;
}

/** What people answered an entry with, by the emoji's name. */
export type ReportActionReactions = Record<string, ReportActionReaction>;
