/*
 * Maps screen names to functions that import their pages, and passes on the map of own-card pages
 * from its sibling module. Since each value is a function, this map starts no import until a
 * loader is called.
 */
import SCREENS from '@src/constants/SCREENS';

export {ownCardPages} from './ownCardScreens';

/** Cards that a bank's feed brings into a workspace. */
export const companyCardPages = {
    // The keys are computed from constants, some nested under WORKSPACE and others flat on
    // SCREENS. Two constants with an equal value would collapse into one entry, and the later
    // loader would win.
    [SCREENS.WORKSPACE.COMPANY_CARDS]: () => import('./company/overview/WorkspaceCompanyCardsPage'),
    [SCREENS.WORKSPACE.COMPANY_CARDS_SELECT_FEED]: () => import('./company/overview/WorkspaceCompanyCardFeedSelectorPage'),
    [SCREENS.WORKSPACE_COMPANY_CARDS_ADD_NEW]: () => import('./company/add/AddNewCardPage'),
    [SCREENS.WORKSPACE.COMPANY_CARDS_ASSIGN_CARD]: () => import('./company/assign/AssignCardFeedPage'),
    [SCREENS.WORKSPACE_COMPANY_CARDS_BANK_CONNECTION]: () => import('./company/connect/ReconnectFeedPage'),
    [SCREENS.WORKSPACE.COMPANY_CARDS_SETTINGS]: () => import('./company/settings/WorkspaceCompanyCardsSettingsPage'),
    [SCREENS.WORKSPACE_COMPANY_CARDS_SETTINGS_FEED_NAME]: () => import('./company/settings/WorkspaceCompanyCardFeedNamePage'),
    [SCREENS.WORKSPACE_COMPANY_CARDS_SETTINGS_STATEMENT_CLOSE_DATE]: () =>
        import('./company/settings/WorkspaceCompanyCardStatementCloseDatePage'),
    [SCREENS.WORKSPACE.COMPANY_CARD_DETAILS]: () => import('./company/settings/WorkspaceCompanyCardDetailsPage'),
    [SCREENS.WORKSPACE_COMPANY_CARD_NAME]: () => import('./company/settings/WorkspaceCompanyCardNamePage'),
    [SCREENS.WORKSPACE_COMPANY_CARD_EXPORT]: () => import('./company/settings/WorkspaceCompanyCardAccountSelectCardPage'),
};
