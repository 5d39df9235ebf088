import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type OnboardingPurpose = ValueOf<typeof CONST.ONBOARDING_CHOICES>;
export type OnboardingCompanySize = ValueOf<typeof CONST.ONBOARDING_COMPANY_SIZE>;

export type OnboardingTaskType = ValueOf<typeof CONST.ONBOARDING_TASK_TYPE>;
export type OnboardingAccounting = keyof typeof CONST.ONBOARDING_ACCOUNTING_MAPPING;

/** What the service is to post into a newcomer's chat, with the IDs under which the client shows it already. */
export type GuidedSetupEntry =
    | {type: 'message'; reportID: string; reportActionID: string; reportComment: string}
    | {
          type: 'task';
          task: OnboardingTaskType;
          taskReportID: string;
          parentReportID: string;
          parentReportActionID: string;
          createdTaskReportActionID: string;
          /** Of a task that was done on the way here. */
          completedTaskReportActionID?: string;
          title: string;
          description: string;
      };

export interface Onboarding {
    /** How the account came to be; absent for ordinary sign-ups. */
    signupQualifier?: ValueOf<typeof CONST.ONBOARDING_SIGNUP_QUALIFIERS>;
    hasCompletedGuidedSetupFlow?: boolean;
    chatReportID?: string;
    selfTourViewed?: boolean;
    /** False while the test drive still has to be offered. */
    testDriveModalDismissed?: boolean | null;

    // The work e-mail, and the account that may be behind it
    shouldValidate?: boolean;
    isMergeAccountStepCompleted?: boolean;
    isMergeAccountStepSkipped?: boolean;
    isMergingAccountBlocked?: boolean;
    shouldRedirectToClassicAfterMerge?: boolean;
}

/** What the user came for, and with the ID of its report each task that was set for it. */
export type IntroSelected = {
    choice?: OnboardingPurpose;
    inviteType?: ValueOf<typeof CONST.ONBOARDING_INVITE_TYPES>;
    isInviteOnboardingComplete?: boolean;
} & {[Task in OnboardingTaskType]?: string};

/** When each hint was closed, and how. */
export type DismissedProductTraining = Record<string, string | {timestamp: string; dismissedMethod: string}>;

/** What the account's older product knows of its move to this one. */
export interface TryNewDeck {
    classicRedirect?: {completedHybridAppOnboarding?: boolean | 'true' | 'false'; dismissed?: boolean | 'true' | 'false'};
    nudgeMigration?: {timestamp?: string};
}

export interface HybridApp {
    isSingleNewDeckEntry?: boolean;
    closingReactNativeApp?: boolean;
    closingClientApp?: boolean;
    useNewDeckSignInPage?: boolean;
    readyToShowAuthScreens?: boolean;
    loggedOutFromOldDeck?: boolean;
    signingInWithSAML?: boolean;
}
