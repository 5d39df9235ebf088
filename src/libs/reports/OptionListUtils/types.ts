import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {CustomStatus, PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {NotificationPreference, Report} from '@src/types/lodex/reports/Report';
import type {Icon} from '@src/libs/reports/ReportUtils';

/** One row of a list of people and chats. */
export interface OptionData {
    /** The report that the row opens; empty for a person without one. */
    reportID?: string;
    /** The one person that the row stands for. */
    accountID?: number;
    login?: string;
    policyID?: string;
    ownerAccountID?: number;
    keyForList?: string;
    item?: PersonalDetails | Report;

    /** The first line and the second one. */
    text?: string;
    alternateText?: string;
    subtitle?: string;
    descriptiveText?: string;
    tooltipText?: string | null;
    icons?: Icon[];
    shouldShowSubscript?: boolean;
    participantsList?: PersonalDetails[];
    status?: CustomStatus | null;

    isSelected?: boolean;
    selected?: boolean;
    isDisabled?: boolean;
    isInteractive?: boolean;
    isBold?: boolean;
    /** The dot: something failed, or something waits. */
    brickRoadIndicator?: 'error' | 'info' | '' | null;
    allReportErrors?: Errors;
    pendingAction?: PendingAction | null;

    // What kind of report it is
    isPolicyExpenseChat?: boolean;
    isMoneyRequestReport?: boolean;
    isExpenseReport?: boolean;
    isThread?: boolean;
    isTaskReport?: boolean;
    isSelfDM?: boolean;
    isChatRoom?: boolean;
    isDefaultRoom?: boolean;
    isInvoiceRoom?: boolean;

    private_isArchived?: string | boolean;
    isPinned?: boolean;
    isUnread?: boolean;
    hasDraftComment?: boolean;
    isWaitingOnBankAccount?: boolean;
    isIOUReportOwner?: boolean;
    iouReportAmount?: number;
    notificationPreference?: NotificationPreference;
    lastVisibleActionCreated?: string;
    lastMessageText?: string;
    lastIOUCreationDate?: string;

    // For searching
    searchText?: string;
    firstName?: string;
    lastName?: string;
    displayName?: string;
    phoneNumber?: string;
    /** Invites a login that has no account yet. */
    isOptimisticAccount?: boolean;
}

/** Everybody and everything that lists choose from. */
export interface OptionList {
    reports: OptionData[];
    personalDetails: OptionData[];
}

/** What one list offers. */
export interface OptionSet {
    recentReports: OptionData[];
    personalDetails: OptionData[];
    userToInvite?: OptionData | null;
    currentUserOption?: OptionData | null;
    workspaceChats?: OptionData[];
    selfDMChat?: OptionData;
}
