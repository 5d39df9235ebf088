/*
 * Finds the step at which the setup questions open and adds it to the navigation state. The first
 * matching check decides: test drive, work e-mail, a domain with workspaces, the signup qualifier,
 * then the path where the user stopped. On the way the qualifier's answers are written to Lodex,
 * so asking for the path also changes stored data.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import {findNavigationStateFromPath} from '@src/libs/Navigation/helpers/getNavigationStateFromPath';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import type {Onboarding, OnboardingCompanySize, OnboardingPurpose} from '@src/types/lodex/Onboarding';

const {MANAGE_TEAM, PERSONAL_SPEND, EMPLOYER, CHAT_SPLIT} = CONST.ONBOARDING_CHOICES;
const {VSB, SMB, INDIVIDUAL} = CONST.ONBOARDING_SIGNUP_QUALIFIERS;

export interface OnboardingEntry {
    isUserFromPublicDomain: boolean;
    hasAccessiblePolicies: boolean;
    onboardingValuesParam?: Onboarding;
    /** The stored record, for a caller that hands none in. */
    onboardingValues?: Onboarding;
    currentOnboardingPurposeSelected: OnboardingPurpose | null;
    currentOnboardingCompanySize: OnboardingCompanySize | null;
    /** Where the questions were left. */
    onboardingInitialPath?: string;
}

/** How somebody signed up answers some of the questions for them. */
function answerByQualifier(qualifier: Onboarding['signupQualifier']) {
    if (qualifier === VSB || qualifier === SMB) {
        void Lodex.set(LODEXKEYS.ONBOARDING_PURPOSE_SELECTED, MANAGE_TEAM);
    }
    if (qualifier === VSB) {
        void Lodex.set(LODEXKEYS.ONBOARDING_COMPANY_SIZE, CONST.ONBOARDING_COMPANY_SIZE.MICRO);
    }
    if (qualifier === INDIVIDUAL) {
        void Lodex.set(LODEXKEYS.ONBOARDING_CUSTOM_CHOICES, [PERSONAL_SPEND, EMPLOYER, CHAT_SPLIT]);
    }
}

/** Where the setup questions begin, or go on. */
export function getOnboardingInitialPath({
    isUserFromPublicDomain,
    hasAccessiblePolicies,
    onboardingValuesParam,
    onboardingValues,
    currentOnboardingPurposeSelected: purpose,
    currentOnboardingCompanySize: companySize,
    onboardingInitialPath: path = '',
}: OnboardingEntry): string {
    const isAt = ({route}: {route: string}) => path.includes(route);
    if (isAt(ROUTES.TEST_DRIVE_MODAL_ROOT)) {
        return `/${ROUTES.TEST_DRIVE_MODAL_ROOT.route}`;
    }
    const qualifier = (onboardingValuesParam ?? onboardingValues)?.signupQualifier;
    // Comes before the returns below, so that the answers are stored even when the work e-mail
    // step is shown first.
    answerByQualifier(qualifier);

    // Only the record that the caller hands in can skip this step; the stored one is used for the
    // qualifier alone.
    if (isUserFromPublicDomain && !onboardingValuesParam?.isMergeAccountStepCompleted) {
        return `/${ROUTES.ONBOARDING_WORK_EMAIL.route}`;
    }
    if (!isUserFromPublicDomain && hasAccessiblePolicies) {
        const isOnItsWay = isAt(ROUTES.ONBOARDING_PRIVATE_DOMAIN) || isAt(ROUTES.ONBOARDING_PERSONAL_DETAILS);
        return isOnItsWay ? path : `/${ROUTES.ONBOARDING_PERSONAL_DETAILS.route}`;
    }
    if (qualifier === VSB) {
        return `/${ROUTES.ONBOARDING_ACCOUNTING.route}`;
    }
    if (qualifier === SMB) {
        return `/${ROUTES.ONBOARDING_EMPLOYEES.route}`;
    }
    if (findNavigationStateFromPath(path)?.routes.at(-1)?.name !== NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR) {
        return `/${ROUTES.ONBOARDING_ROOT.route}`;
    }
    // The employees step needs the purpose MANAGE_TEAM, and accounting needs a company size as
    // well. Where these are lacking, a purpose that is set leads back to the purpose step; with
    // none set the path stays.
    const isAheadOfAnswers =
        (isAt(ROUTES.ONBOARDING_EMPLOYEES) && purpose !== MANAGE_TEAM) ||
        (isAt(ROUTES.ONBOARDING_ACCOUNTING) && (purpose !== MANAGE_TEAM || companySize === null));
    return purpose !== null && isAheadOfAnswers ? `/${ROUTES.ONBOARDING_PURPOSE.route}` : path;
}

/** Lays the setup questions over whatever is shown. */
export function startOnboardingFlow(entry: OnboardingEntry) {
    const root = navigationRef.getRootState();
    const target = findNavigationStateFromPath(getOnboardingInitialPath(entry));
    // The path is worked out first, so the qualifier's answers are stored even if nothing opens
    // here.
    if (!root || !target || getFocusedRoute(target)?.name === getFocusedRoute(root)?.name) {
        return;
    }
    // Routes that the root already has are left out by name, so no navigator is added twice.
    const added = target.routes.filter(({name}) => !root.routes.some((route) => route.name === name));
    // Marked stale because the joined routes are only a partial state, which React Navigation
    // completes before using it.
    navigationRef.resetRoot({...root, ...target, stale: true, routes: [...root.routes, ...added] as typeof target.routes});
}
