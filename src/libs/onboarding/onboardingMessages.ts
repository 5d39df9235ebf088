/*
 * Maps each onboarding purpose to a message key and an ordered list of tasks, holding keys into
 * the translations and no text. Most task constants are built once and shared between purposes, so
 * changing one in place would change it in every list that holds it. A task's optional
 * `hasWorkspace` narrows it to one situation, and without the flag it suits both. A list can
 * therefore hold two variants of one task, of which one fits a given newcomer.
 */
import CONST from '@src/constants/CONST';
import type {OnboardingPurpose, OnboardingTaskType} from '@src/types/lodex/Onboarding';
import type {onboarding} from '@src/languages/en/onboarding/onboarding';

const CHOICES = CONST.ONBOARDING_CHOICES;

/** The texts of a task, by their name under "onboarding.tasks". */
export type TaskTexts = keyof typeof onboarding.tasks;

export interface OnboardingTask {
    /**
     * Not unique within a list: two variants with opposite `hasWorkspace` can share a type, as
     * `createWorkspace` does for MANAGE_TEAM.
     */
    type: OnboardingTaskType;
    texts: TaskTexts;
    /** Whether it is set only for somebody who has a workspace, or only for somebody who has none. */
    hasWorkspace?: boolean;
}

/** What a newcomer is told and asked to do. */
export interface OnboardingMessage {
    message: keyof typeof onboarding.messages;
    tasks: readonly OnboardingTask[];
}

const inWorkspace = (type: OnboardingTaskType, texts: TaskTexts): OnboardingTask => ({type, texts, hasWorkspace: true});

const createdWorkspace = inWorkspace('createWorkspace', 'createWorkspaceTask');
/**
 * The counterpart of `createdWorkspace`, with the same type and the opposite flag. MANAGE_TEAM
 * lists both, so one applies either way; TEST_DRIVE_RECEIVER lists this one alone, which leaves
 * somebody with a workspace just the tour.
 */
const createWorkspace: OnboardingTask = {type: 'createWorkspace', texts: 'createTestDriveAdminWorkspaceTask', hasWorkspace: false};
const setupCategories = inWorkspace('setupCategories', 'setupCategoriesTask');
/** Only without a workspace, which is an expense's recipient otherwise: a boss named in its place would owe the money in person. */
const submitToBoss: OnboardingTask = {type: 'submitExpense', texts: 'combinedTrackSubmitExpenseTask', hasWorkspace: false};
/**
 * Carries no flag, since ADMIN lists it for both situations; `employee` spreads it into a copy
 * with the flag set, which leaves this object untouched.
 */
const submitExpense: OnboardingTask = {type: 'submitExpense', texts: 'adminSubmitExpenseTask'};
const trackExpense: OnboardingTask = {type: 'trackExpense', texts: 'trackExpenseTask'};
const tourAsAdmin: OnboardingTask = {type: 'viewTour', texts: 'testDriveAdminTask'};
const tourAsEmployee: OnboardingTask = {type: 'viewTour', texts: 'testDriveEmployeeTask'};
const startChat: OnboardingTask = {type: 'startChat', texts: 'startChatTask'};

/**
 * With a workspace this comes to the tour and `submitExpense`, without one to the tour and
 * `submitToBoss`: two tasks in both cases.
 */
const employee: OnboardingMessage = {
    message: 'onboardingEmployerOrSubmitMessage',
    tasks: [tourAsEmployee, submitToBoss, {...submitExpense, hasWorkspace: true}],
};

/**
 * The Record type makes a purpose without an entry fail to compile.
 */
export const ONBOARDING_MESSAGES: Record<OnboardingPurpose, OnboardingMessage> = {
    [CHOICES.EMPLOYER]: employee,
    [CHOICES.SUBMIT]: employee,
    [CHOICES.MANAGE_TEAM]: {
        message: 'onboardingManageTeamMessage',
        tasks: [
            createdWorkspace,
            createWorkspace,
            tourAsAdmin,
            inWorkspace('addAccountingIntegration', 'addAccountingIntegrationTask'),
            inWorkspace('connectCorporateCard', 'connectCorporateCardTask'),
            inWorkspace('inviteTeam', 'inviteTeamTask'),
            setupCategories,
            inWorkspace('setupTags', 'setupTagsTask'),
        ],
    },
    [CHOICES.TRACK_WORKSPACE]: {
        message: 'onboardingTrackWorkspaceMessage',
        tasks: [
            createdWorkspace,
            tourAsAdmin,
            inWorkspace('createReport', 'createReportTask'),
            setupCategories,
            inWorkspace('inviteAccountant', 'inviteAccountantTask'),
        ],
    },
    [CHOICES.PERSONAL_SPEND]: {message: 'onboardingPersonalSpendMessage', tasks: [trackExpense]},
    [CHOICES.CHAT_SPLIT]: {message: 'onboardingChatSplitMessage', tasks: [startChat, {type: 'splitExpense', texts: 'splitExpenseTask'}]},
    [CHOICES.LOOKING_AROUND]: {message: 'onboardingLookingAroundMessage', tasks: [trackExpense, startChat]},
    [CHOICES.ADMIN]: {
        message: 'onboardingAdminMessage',
        tasks: [inWorkspace('reviewWorkspaceSettings', 'reviewWorkspaceSettingsTask'), submitExpense],
    },
    [CHOICES.TEST_DRIVE_RECEIVER]: {message: 'onboardingTestDriveReceiverMessage', tasks: [tourAsAdmin, createWorkspace]},
};
