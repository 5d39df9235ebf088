/*
 * Holds two separate tables, one of screen names and one of addresses, and nothing here ties a
 * screen to its path. Unlike the areas that feed `RIGHT_MODAL_STACKS`, this one has no stacks
 * object, so the pairing is left to the code that imports both tables. A new modal therefore needs
 * an entry in each of them. Addresses that can carry a return target go through `route`; the
 * others are bare strings used as they stand.
 */
import {route} from './route';

/** Onboarding, training and test tools: what opens over everything else. */
export const modalsScreens = {
    ONBOARDING: {
        PURPOSE: 'Onboarding_Purpose',
        PERSONAL_DETAILS: 'Onboarding_Personal_Details',
        PRIVATE_DOMAIN: 'Onboarding_Private_Domain',
        EMPLOYEES: 'Onboarding_Employees',
        ACCOUNTING: 'Onboarding_Accounting',
        INTERESTED_FEATURES: 'Onboarding_Interested_Features',
        WORKSPACES: 'Onboarding_Workspaces',
        WORK_EMAIL: 'Onboarding_Work_Email',
        WORK_EMAIL_VALIDATION: 'Onboarding_Work_Email_Validation',
        WORKSPACE: 'Onboarding_Workspace',
        WORKSPACE_CONFIRMATION: 'Onboarding_Workspace_Confirmation',
        WORKSPACE_CURRENCY: 'Onboarding_Workspace_Currency',
        WORKSPACE_INVITE: 'Onboarding_Workspace_Invite',
    },
    FEATURE_TRAINING: {
        TRACK: 'Feature_Training_Track',
        CHANGE_POLICY: 'Feature_Training_Change_Policy',
        AUTO_SUBMIT: 'Feature_Training_Auto_Submit',
    },
    EXPLANATION_MODAL: {
        ROOT: 'Explanation_Modal_Root',
    },
    MIGRATED_USER_WELCOME_MODAL: {
        ROOT: 'Migrated_User_Welcome_Modal_Root',
    },
    TEST_DRIVE_MODAL: {
        ROOT: 'TestDrive_Modal_Root',
    },
    TEST_DRIVE_DEMO: {
        ROOT: 'TestDrive_Demo_Root',
    },
    TEST_TOOLS_MODAL: {
        ROOT: 'TestTools_Modal_Root',
    },
} as const;

/**
 * The templates given to `route` here have no parameters, so the first argument of `getRoute` is
 * already the return target: `ONBOARDING_PURPOSE.getRoute('/home')` gives
 * 'onboarding/purpose?backTo=%2Fhome', and `getRoute()` gives the bare path. Compare whole paths
 * when telling steps apart, since 'onboarding/work-email' is also the beginning of
 * 'onboarding/work-email-validation'. Keys and paths differ in places: `ONBOARDING_WORKSPACES` is
 * 'join-workspaces', `ONBOARDING_WORKSPACE` is 'create-workspace'.
 */
export const modalsRoutes = {
    ONBOARDING_ROOT: route('onboarding'),
    ONBOARDING_PURPOSE: route('onboarding/purpose'),
    ONBOARDING_PERSONAL_DETAILS: route('onboarding/personal-details'),
    ONBOARDING_PRIVATE_DOMAIN: route('onboarding/private-domain'),
    ONBOARDING_EMPLOYEES: route('onboarding/employees'),
    ONBOARDING_ACCOUNTING: route('onboarding/accounting'),
    ONBOARDING_INTERESTED_FEATURES: route('onboarding/interested-features'),
    ONBOARDING_WORKSPACES: route('onboarding/join-workspaces'),
    ONBOARDING_WORK_EMAIL: route('onboarding/work-email'),
    ONBOARDING_WORK_EMAIL_VALIDATION: route('onboarding/work-email-validation'),
    ONBOARDING_WORKSPACE: route('onboarding/create-workspace'),
    ONBOARDING_WORKSPACE_CONFIRMATION: route('onboarding/workspace-confirmation'),
    ONBOARDING_WORKSPACE_CURRENCY: route('onboarding/workspace-currency'),
    ONBOARDING_WORKSPACE_INVITE: route('onboarding/workspace-invite'),
    CHANGE_POLICY_EDUCATIONAL: 'change-workspace-educational',
    AUTO_SUBMIT_MODAL_ROOT: 'auto-submit',
    TRACK_TRAINING_MODAL: 'track-training',
    EXPLANATION_MODAL_ROOT: 'onboarding/explanation',
    MIGRATED_USER_WELCOME_MODAL: 'onboarding/migrated-user-welcome',
    TEST_DRIVE_MODAL_ROOT: route('onboarding/test-drive'),
    // A saved path is searched for the invitation's route, so the tour's must not hold it.
    TEST_DRIVE_DEMO_ROOT: 'onboarding/product-tour',
    TEST_TOOLS_MODAL: 'test-tools',
} as const;
