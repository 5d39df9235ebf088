import SCREENS from '@src/constants/SCREENS';

/** What is explained once, and the test drive. Each draws a dialog of its own. */
export const trainingPages = {
    [SCREENS.EXPLANATION_MODAL.ROOT]: () => import('./ExplanationModal'),
    [SCREENS.MIGRATED_USER_WELCOME_MODAL.ROOT]: () => import('./MigratedUserWelcomeModal'),
    [SCREENS.FEATURE_TRAINING.TRACK]: () => import('./TrackTrainingPage'),
    [SCREENS.FEATURE_TRAINING.CHANGE_POLICY]: () => import('./ChangePolicyEducationalModal'),
    [SCREENS.FEATURE_TRAINING.AUTO_SUBMIT]: () => import('./AutoSubmitModal'),
    [SCREENS.TEST_DRIVE_MODAL.ROOT]: () => import('./TestDriveModal'),
    [SCREENS.TEST_DRIVE_DEMO.ROOT]: () => import('./TestDriveDemo'),
};
