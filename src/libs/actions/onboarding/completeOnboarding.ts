import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {buildGuidedSetup, getEnabledFeatures} from '@src/libs/onboarding/guidedSetup';
import {ONBOARDING_MESSAGES} from '@src/libs/onboarding/onboardingMessages';
import type {OnboardingMessage} from '@src/libs/onboarding/onboardingMessages';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticSelfDMReport,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getDetailsOfAccount,
    getReport,
    getSelfDMReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getActivePolicies, getPolicy, isPaidGroupPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {IntroSelected, OnboardingAccounting, OnboardingCompanySize, OnboardingPurpose} from '@src/types/lodex/Onboarding';
import type {LodexData} from '@src/types/lodex/Request';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {NVP_ONBOARDING, NVP_INTRO_SELECTED} = LODEXKEYS;
const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {MANAGE_TEAM, CHAT_SPLIT, ADMIN, SUBMIT} = CONST.ONBOARDING_CHOICES;
const {IOU, INVOICE, WORKSPACE} = CONST.ONBOARDING_INVITE_TYPES;

type PaymentSelected = ValueOf<typeof CONST.PAYMENT_SELECTED>;

export interface OnboardingAnswers {
    engagementChoice: OnboardingPurpose;
    /** That of the choice, unless it is given. */
    onboardingMessage?: OnboardingMessage;
    firstName?: string;
    lastName?: string;
    adminsChatReportID?: string;
    onboardingPolicyID?: string;
    paymentSelected?: PaymentSelected;
    companySize?: OnboardingCompanySize;
    userReportedIntegration?: OnboardingAccounting;
    /** The user met no setup questions, so a refusal has none to lead back to. */
    wasInvited?: boolean;
    selectedInterestedFeatures?: readonly string[];
    shouldSkipTestDriveModal?: boolean;
    /** The user has invited somebody into the workspace on the way. */
    isInvitedAccountant?: boolean;
}

/** The chat with oneself, for an account that has none yet. */
function beginSelfDM(): {parameters?: {selfDMReportID: string; selfDMCreatedReportActionID: string}; updates: LodexData} {
    if (getSelfDMReport()) {
        return {updates: {}};
    }
    const chat = buildOptimisticSelfDMReport(DateUtils.getDBTime());
    const created = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    const [chatKey, actionsKey] = [`${REPORT}${chat.reportID}`, `${REPORT_ACTIONS}${chat.reportID}`] as const;
    return {
        parameters: {selfDMReportID: chat.reportID, selfDMCreatedReportActionID: created.reportActionID},
        updates: {
            optimisticData: [setUpdate(chatKey, chat), setUpdate(actionsKey, {[created.reportActionID]: created})],
            successData: [mergeUpdate(actionsKey, {[created.reportActionID]: {pendingAction: null}})],
            failureData: [setUpdate(chatKey, null), setUpdate(actionsKey, null)],
        },
    };
}

/** What the questions have noted stays until the service agrees: after a refusal they go on where they ended, with the same workspace. */
const END_OF_QUESTIONS: LodexData = {
    optimisticData: [setUpdate(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, null)],
    successData: [
        setUpdate(LODEXKEYS.ONBOARDING_LAST_VISITED_PATH, null),
        setUpdate(LODEXKEYS.ONBOARDING_POLICY_ID, null),
        setUpdate(LODEXKEYS.ONBOARDING_ADMINS_CHAT_REPORT_ID, null),
    ],
    failureData: [setUpdate(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, 'common.genericErrorMessage')],
};

/**
 * Ends the setup with a welcome and the first tasks: in the admins room of the user's new workspace, or else in the chat with the
 * support agent. Gives that chat's ID once they show; without such a chat nothing happens.
 */
export async function completeOnboarding({
    engagementChoice,
    onboardingMessage = ONBOARDING_MESSAGES[engagementChoice],
    firstName = '',
    lastName = '',
    adminsChatReportID,
    onboardingPolicyID,
    paymentSelected,
    companySize,
    userReportedIntegration,
    wasInvited = false,
    selectedInterestedFeatures = [],
    shouldSkipTestDriveModal = false,
    isInvitedAccountant = false,
}: OnboardingAnswers): Promise<string | undefined> {
    const chat = getReport(adminsChatReportID) ?? getReport(Lodex.getCached(LODEXKEYS.VALETOR_REPORT_ID));
    if (!chat) {
        return undefined;
    }
    const {guidedSetupData, ...setup} = buildGuidedSetup({
        engagementChoice,
        onboardingMessage,
        chat,
        policyID: onboardingPolicyID,
        features: selectedInterestedFeatures.length > 0 ? selectedInterestedFeatures : getEnabledFeatures(getPolicy(onboardingPolicyID)),
        userReportedIntegration,
        hasInvited: isInvitedAccountant,
    });
    const selfDM = beginSelfDM();
    // Who has joined a workspace is shown round like somebody who was invited into it.
    const membership = engagementChoice === SUBMIT && onboardingPolicyID ? {inviteType: WORKSPACE} : {};
    const offersTestDrive = !shouldSkipTestDriveModal && Lodex.getCached(NVP_ONBOARDING)?.testDriveModalDismissed !== true;
    const offer = [mergeUpdate(NVP_ONBOARDING, {testDriveModalDismissed: false})];
    await write(
        WRITE_COMMANDS.COMPLETE_GUIDED_SETUP,
        {
            engagementChoice,
            firstName,
            lastName,
            actorAccountID: CONST.ACCOUNT_ID.VALETOR,
            guidedSetupData: JSON.stringify(guidedSetupData),
            paymentSelected,
            companySize,
            userReportedIntegration,
            policyID: onboardingPolicyID,
            ...selfDM.parameters,
        },
        joinUpdates(
            setup,
            selfDM.updates,
            optimisticMerge(NVP_INTRO_SELECTED, {choice: engagementChoice, isInviteOnboardingComplete: true, ...membership}),
            optimisticMerge(NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true, chatReportID: chat.reportID}),
            wasInvited ? {} : END_OF_QUESTIONS,
            offersTestDrive
                ? {optimisticData: offer, successData: offer, failureData: [mergeUpdate(NVP_ONBOARDING, {testDriveModalDismissed: null})]}
                : {},
        ),
    );
    return chat.reportID;
}

/** Somebody who was invited meets no questions: the invitation tells what they are here for. Who was asked for money is left to pay first. */
export function completeInvitedOnboarding() {
    const {choice, inviteType, isInviteOnboardingComplete} = Lodex.getCached(NVP_INTRO_SELECTED) ?? {};
    if (isInviteOnboardingComplete !== false || !choice || inviteType === IOU || inviteType === INVOICE) {
        return;
    }
    const email = getCurrentUserEmail();
    const workspace = getActivePolicies(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), email).find(
        (policy) => isPaidGroupPolicy(policy) && (choice !== ADMIN || isPolicyAdmin(policy, email)),
    );
    void completeOnboarding({
        engagementChoice: choice,
        onboardingPolicyID: workspace?.id,
        wasInvited: true,
        shouldSkipTestDriveModal: true,
    });
}

/** Somebody who came to pay meets no questions: how they first pay tells what they are here for. */
export function completePaymentOnboarding(
    paymentSelected: PaymentSelected,
    introSelected: IntroSelected | undefined,
    adminsChatReportID?: string,
    onboardingPolicyID?: string,
) {
    const {choice, inviteType, isInviteOnboardingComplete} = introSelected ?? {};
    if (isInviteOnboardingComplete || !choice || !inviteType) {
        return;
    }
    const isBusiness = paymentSelected === CONST.PAYMENT_SELECTED.BBA;
    const {firstName, lastName} = getDetailsOfAccount(getCurrentUserAccountID()) ?? {};
    void completeOnboarding({
        engagementChoice:
            (inviteType === IOU && isBusiness && MANAGE_TEAM) || (inviteType === INVOICE && !isBusiness && CHAT_SPLIT) || choice,
        firstName,
        lastName,
        adminsChatReportID,
        onboardingPolicyID,
        paymentSelected,
        wasInvited: true,
        shouldSkipTestDriveModal: true,
    });
}
