import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {Errors, PendingAction} from '../OfflineFeedback';

export interface FrequentlyUsedEmoji {
    code?: string;
    name?: string;
    /** How often it was used. */
    count: number;
    lastUpdatedAt: number;
}

/** Whether the inbox lists everything or only what needs attention. */
export type PriorityMode = ValueOf<typeof CONST.PRIORITY_MODE>;

/** Who answers for the user while away. */
export interface VacationDelegate {
    /** Login of whoever chose the delegate. */
    creator?: string;
    delegate?: string;
    /** Until the change is confirmed. */
    previousDelegate?: string;
    errors?: Errors | null;
    pendingAction?: PendingAction | null;
}

/** What the user last began from the button that creates anything. */
export interface QuickAction {
    action?: ValueOf<typeof CONST.QUICK_ACTIONS>;
    chatReportID?: string;
}

export interface NewGroupChatDraft {
    participants?: Array<{login?: string; accountID: number}>;
    reportName?: string | null;
    avatarUri?: string | null;
    avatarFileName?: string | null;
    avatarFileType?: string | null;
}

export interface ScheduleCallDraft {
    date?: string;
    timeSlot?: string;
    guide?: {accountID: number; email: string; scheduleURL: string};
    reportID?: string;
}

export interface TravelSettings {
    hasAcceptedTerms?: boolean;
    /** In milliseconds since 1970. */
    lastTravelSignupRequestTime?: number;
}

export interface TravelProvisioning {
    isLoading?: boolean;
    errors?: Errors | null;
    /** Where to go on once the account is validated. */
    nextStepRoute?: string;
}

export interface Currency {
    symbol: string;
    /** Digits after the point; 2 when absent. */
    decimals?: number;
    /** Where it is used, as two-letter codes. */
    countries?: string[];
}
