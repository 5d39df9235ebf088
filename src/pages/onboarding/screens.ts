import SCREENS from '@src/constants/SCREENS';

const {ONBOARDING} = SCREENS;

/** The setup questions of a new user. */
export const onboardingPages = {
    [ONBOARDING.WORK_EMAIL]: () => import('./BaseOnboardingWorkEmail'),
    [ONBOARDING.WORK_EMAIL_VALIDATION]: () => import('./BaseOnboardingWorkEmailValidation'),
    [ONBOARDING.PRIVATE_DOMAIN]: () => import('./OnboardingPrivateDomain'),
    [ONBOARDING.WORKSPACES]: () => import('./OnboardingWorkspaces'),
    [ONBOARDING.PURPOSE]: () => import('./OnboardingPurpose'),
    [ONBOARDING.PERSONAL_DETAILS]: () => import('./BaseOnboardingPersonalDetails'),
    [ONBOARDING.EMPLOYEES]: () => import('./OnboardingEmployees'),
    [ONBOARDING.ACCOUNTING]: () => import('./OnboardingAccounting'),
    [ONBOARDING.INTERESTED_FEATURES]: () => import('./BaseOnboardingInterestedFeatures'),
    [ONBOARDING.WORKSPACE]: () => import('./OnboardingWorkspace'),
    [ONBOARDING.WORKSPACE_CONFIRMATION]: () => import('./OnboardingWorkspaceConfirmation'),
    [ONBOARDING.WORKSPACE_CURRENCY]: () => import('./BaseOnboardingWorkspaceCurrency'),
    [ONBOARDING.WORKSPACE_INVITE]: () => import('./OnboardingWorkspaceInvite'),
};
