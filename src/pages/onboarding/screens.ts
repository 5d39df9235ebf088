/*
 * Maps each onboarding screen to a function that loads its page. The function imports the steps
 * module and returns the wanted export as the default one, which is the shape that lazily loaded
 * components need. The export names are checked by type, so a step renamed in the module no longer
 * compiles here.
 */
import SCREENS from '@src/constants/SCREENS';

const {ONBOARDING} = SCREENS;

/**
 * Nothing is fetched until a page is asked for. Later calls get the module that is already loaded.
 */
const loadSteps = () => import('./steps');

/** All steps load as one, so that a lost connection strands nobody between two of them. */
const step = (name: keyof Awaited<ReturnType<typeof loadSteps>>) => async () => ({default: (await loadSteps())[name]});

/** The setup questions of a new user. */
export const onboardingPages = {
    [ONBOARDING.WORK_EMAIL]: step('BaseOnboardingWorkEmail'),
    [ONBOARDING.WORK_EMAIL_VALIDATION]: step('BaseOnboardingWorkEmailValidation'),
    [ONBOARDING.PRIVATE_DOMAIN]: step('OnboardingPrivateDomain'),
    [ONBOARDING.WORKSPACES]: step('OnboardingWorkspaces'),
    [ONBOARDING.PURPOSE]: step('OnboardingPurpose'),
    [ONBOARDING.PERSONAL_DETAILS]: step('BaseOnboardingPersonalDetails'),
    [ONBOARDING.EMPLOYEES]: step('OnboardingEmployees'),
    [ONBOARDING.ACCOUNTING]: step('OnboardingAccounting'),
    [ONBOARDING.INTERESTED_FEATURES]: step('BaseOnboardingInterestedFeatures'),
    [ONBOARDING.WORKSPACE]: step('OnboardingWorkspace'),
    [ONBOARDING.WORKSPACE_CONFIRMATION]: step('OnboardingWorkspaceConfirmation'),
    [ONBOARDING.WORKSPACE_CURRENCY]: step('BaseOnboardingWorkspaceCurrency'),
    [ONBOARDING.WORKSPACE_INVITE]: step('OnboardingWorkspaceInvite'),
};
