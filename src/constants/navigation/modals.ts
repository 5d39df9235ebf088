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

export const modalsRoutes = {
    ONBOARDING_ROOT: 'onboarding',
    ONBOARDING_PURPOSE: 'onboarding/purpose',
    ONBOARDING_PERSONAL_DETAILS: 'onboarding/personal-details',
    ONBOARDING_PRIVATE_DOMAIN: 'onboarding/private-domain',
    ONBOARDING_EMPLOYEES: 'onboarding/employees',
    ONBOARDING_ACCOUNTING: 'onboarding/accounting',
    ONBOARDING_INTERESTED_FEATURES: 'onboarding/interested-features',
    ONBOARDING_WORKSPACES: 'onboarding/join-workspaces',
    ONBOARDING_WORK_EMAIL: 'onboarding/work-email',
    ONBOARDING_WORK_EMAIL_VALIDATION: 'onboarding/work-email-validation',
    ONBOARDING_WORKSPACE: 'onboarding/create-workspace',
    ONBOARDING_WORKSPACE_CONFIRMATION: 'onboarding/workspace-confirmation',
    ONBOARDING_WORKSPACE_CURRENCY: 'onboarding/workspace-currency',
    ONBOARDING_WORKSPACE_INVITE: 'onboarding/workspace-invite',
    CHANGE_POLICY_EDUCATIONAL: 'change-workspace-educational',
    TRACK_TRAINING_MODAL: 'track-training',
    EXPLANATION_MODAL_ROOT: 'onboarding/explanation',
    MIGRATED_USER_WELCOME_MODAL: 'onboarding/migrated-user-welcome',
    TEST_DRIVE_MODAL_ROOT: 'onboarding/test-drive',
    TEST_DRIVE_DEMO_ROOT: 'onboarding/test-drive/demo',
    TEST_TOOLS_MODAL: 'test-tools',
} as const;
