/*
 * Keeps the answers to the setup questions in Lodex and makes the user's first workspace.
 * createOnboardingWorkspace stores the IDs of the workspace and its admins room;
 * getOnboardingWorkspace reads them back from the cache, and a later call then switches features
 * on that workspace instead of creating another.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PlainTranslationPath} from '@src/languages/types';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {createWorkspace, FEATURE_SWITCHES} from '@src/libs/actions/workspaces';
import type {CreateWorkspaceOptions} from '@src/libs/actions/workspaces';
import {getReport} from '@src/libs/reports/ReportUtils';
import {getPolicy, isPolicyFeatureEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {OnboardingAccounting, OnboardingCompanySize, OnboardingPurpose} from '@src/types/lodex/Onboarding';

/** What the setup questions note on this device, so that a restart goes on with it. */

const {NVP_ONBOARDING, ONBOARDING_POLICY_ID, ONBOARDING_ADMINS_CHAT_REPORT_ID} = LODEXKEYS;
const {ONBOARDING_PERSONAL_DETAILS_FORM} = LODEXKEYS.FORMS;

export const setOnboardingPurpose = (purpose: OnboardingPurpose | null) => void Lodex.set(LODEXKEYS.ONBOARDING_PURPOSE_SELECTED, purpose);

export const setOnboardingCompanySize = (size: OnboardingCompanySize) => void Lodex.set(LODEXKEYS.ONBOARDING_COMPANY_SIZE, size);

export const setOnboardingIntegration = (software: OnboardingAccounting | 'none') =>
    void Lodex.set(LODEXKEYS.ONBOARDING_USER_REPORTED_INTEGRATION, software);

/**
 * Merged under its ID, so that the answers for other features stay.
 */
export const setOnboardingFeature = (id: string, isWanted: boolean) => void Lodex.merge(LODEXKEYS.ONBOARDING_FEATURES, {[id]: isWanted});

export const setOnboardingErrorMessage = (key: PlainTranslationPath | null) =>
    void Lodex.set(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, key);

export const setOnboardingLastVisitedPath = (path: string) => void Lodex.set(LODEXKEYS.ONBOARDING_LAST_VISITED_PATH, path);

/**
 * Gives the promise back, unlike the setters above, because createOnboardingWorkspace waits for
 * it.
 */
export const setOnboardingPolicyID = (policyID: string) => Lodex.set(ONBOARDING_POLICY_ID, policyID);

export function setOnboardingName(firstName: string, lastName: string) {
    clearDraftValues(ONBOARDING_PERSONAL_DETAILS_FORM);
    void Lodex.merge(ONBOARDING_PERSONAL_DETAILS_FORM, {firstName, lastName});
}

export function skipMergeAccountStep() {
    setOnboardingErrorMessage(null);
    // getOnboardingInitialPath looks at isMergeAccountStepCompleted alone, so a skipped step has
    // to count as completed too.
    void Lodex.merge(NVP_ONBOARDING, {isMergeAccountStepCompleted: true, isMergeAccountStepSkipped: true, shouldValidate: null});
}

/** Lets the user name another work e-mail address. */
export function restartMergeAccountStep(): Promise<void> {
    setOnboardingErrorMessage(null);
    return Lodex.merge(NVP_ONBOARDING, {shouldValidate: null, isMergingAccountBlocked: null});
}

/** The workspace that the questions have made. One that the service refused has lost its admins room, and doesn't count. */
export function getOnboardingWorkspace(): {policyID: string; adminsChatReportID: string} | undefined {
    const policyID = Lodex.getCached(ONBOARDING_POLICY_ID);
    const room = getReport(Lodex.getCached(ONBOARDING_ADMINS_CHAT_REPORT_ID));
    return policyID && room ? {policyID, adminsChatReportID: room.reportID} : undefined;
}

/** Creates the user's first workspace. One that the questions have made already gets the features that were chosen since. */
export async function createOnboardingWorkspace(options: CreateWorkspaceOptions) {
    const existing = getOnboardingWorkspace();
    if (existing) {
        for (const {id, enabled} of options.featuresMap ?? []) {
            // The policy is read anew for each feature, since the switch before may have changed
            // it. Only a difference is acted on: a feature that is wanted and already on is left
            // alone.
            if (enabled !== isPolicyFeatureEnabled(getPolicy(existing.policyID), id)) {
                FEATURE_SWITCHES[id](existing.policyID, enabled);
            }
        }
        return existing;
    }
    // The options come last, so a caller can override both defaults. Where a workspace exists
    // already, only their featuresMap counts.
    const {policyID, adminsChatReportID} = createWorkspace({makeMeAdmin: true, shouldAddOnboardingTasks: false, ...options});
    // Both IDs have to be stored before this returns: with one of them missing,
    // getOnboardingWorkspace finds nothing, and the next call would create a second workspace.
    await Promise.all([setOnboardingPolicyID(policyID), Lodex.set(ONBOARDING_ADMINS_CHAT_REPORT_ID, adminsChatReportID)]);
    return {policyID, adminsChatReportID};
}
