import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export interface ModerationDecision {
    decision: 'pending' | 'pendingHide' | 'pendingRemove' | 'approved' | 'hidden';
}

/** A piece of what an entry of a report says. */
export interface ReportActionMessage {
    type?: ValueOf<typeof CONST.REPORT.MESSAGE.TYPE> | (string & {});
    text?: string;
    /** Comment HTML. */
    html?: string;
    style?: 'strong' | 'normal' | (string & {});
    isEdited?: boolean;
    /** "common.attachment" for an attachment without text. */
    translationKey?: string;
    /** The only people who see the entry; empty for everyone. */
    whisperedTo?: number[];
    taskReportID?: string;
    /** When the comment was deleted. */
    deleted?: string | boolean | null;
    /** The comment was deleted, but its thread stays. */
    isDeletedParentAction?: boolean;
    isReversedTransaction?: boolean;
    moderationDecision?: ModerationDecision | null;

    // On a cancelled payment
    cancellationReason?: string;
    expenseReportID?: string;
    amount?: number;
    currency?: string;
}
