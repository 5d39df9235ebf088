/*
 * Maps the screens for issued cards, on the admin's side and the holder's, to functions that
 * import their pages. Each page is loaded when its function is called, not when this map is read.
 * Several screens share a page, and such a page can tell from the route's name how it was reached.
 */
import SCREENS from '@src/constants/SCREENS';

const {WORKSPACE, DOMAIN_CARD} = SCREENS;
const {WALLET} = SCREENS.SETTINGS;

/**
 * Loaders used by two screens are named once, so both entries keep pointing to the same page.
 */
const details = () => import('./tallivo/WorkspaceTallivoCardDetailsPage');
const card = () => import('./holder/TallivoCardPage');
/**
 * Reached from the wallet and from a domain. The page learns which from the screen's name and
 * returns to the matching card page, so both keys are needed although the loader is the same.
 */
const reveal = () => import('./holder/TallivoCardVerifyAccountPage');
const fraud = () => import('./holder/ReportVirtualCardFraudPage');

/** The maker's own cards, for the admin who issues them and for their holder. */
export const ownCardPages = {
    // The import stays inside a function on purpose: a static import would load the page together
    // with this map.
    [WORKSPACE.TALLIVO_CARD]: () => import('./tallivo/WorkspaceTallivoCardPage'),
    [WORKSPACE.TALLIVO_CARD_ISSUE_NEW]: () => import('./tallivo/issue/IssueNewCardPage'),
    [WORKSPACE.TALLIVO_CARD_DETAILS]: details,
    [SCREENS.TALLIVO_CARD_DETAILS]: details,
    [SCREENS.WORKSPACE_TALLIVO_CARD_NAME]: () => import('./tallivo/WorkspaceEditCardNamePage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_LIMIT]: () => import('./tallivo/WorkspaceEditCardLimitPage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_LIMIT_TYPE]: () => import('./tallivo/WorkspaceEditCardLimitTypePage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_BANK_ACCOUNT]: () => import('./tallivo/WorkspaceTallivoCardBankAccountsPage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_SELECT_FEED]: () => import('./tallivo/WorkspaceTallivoCardSelectorPage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_SETTINGS]: () => import('./tallivo/WorkspaceCardSettingsPage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_SETTINGS_ACCOUNT]: () => import('./tallivo/WorkspaceSettlementAccountPage'),
    [SCREENS.WORKSPACE_TALLIVO_CARD_SETTINGS_FREQUENCY]: () => import('./tallivo/WorkspaceSettlementFrequencyPage'),

    [WALLET.DOMAIN_CARD]: card,
    [DOMAIN_CARD.DOMAIN_CARD_DETAIL]: card,
    [WALLET.DOMAIN_CARD_CONFIRM_MAGIC_CODE]: reveal,
    [DOMAIN_CARD.DOMAIN_CARD_CONFIRM_MAGIC_CODE]: reveal,
    [WALLET.CARD_ACTIVATE]: () => import('./holder/ActivatePhysicalCardPage'),
    [WALLET.REPORT_CARD_LOST_OR_DAMAGED]: () => import('./holder/ReportCardLostPage'),
    [WALLET.REPORT_VIRTUAL_CARD_FRAUD]: fraud,
    [DOMAIN_CARD.DOMAIN_CARD_REPORT_FRAUD]: fraud,
    [WALLET.REPORT_VIRTUAL_CARD_FRAUD_VERIFY_ACCOUNT]: () => import('./holder/ReportVirtualCardFraudVerifyAccountPage'),
    [WALLET.REPORT_VIRTUAL_CARD_FRAUD_CONFIRMATION]: () => import('./holder/ReportVirtualCardFraudConfirmationPage'),
    // This page and the next one show the same steps but end differently: here the code is asked
    // for in a modal and the card is revealed, while the next hands over to a separate code page
    // and concerns cards to be shipped.
    [WALLET.CARD_MISSING_DETAILS]: () => import('./holder/details/TallivoCardMissingDetailsPage'),
    [SCREENS.MISSING_PERSONAL_DETAILS_ROOT]: () => import('./holder/details/MissingPersonalDetails'),
    // A screen of its own, opened after the steps are confirmed. It takes its values from the
    // stored details and the draft, not from route parameters.
    [SCREENS.MISSING_PERSONAL_DETAILS_CONFIRM_MAGIC_CODE]: () => import('./holder/details/MissingPersonalDetailsMagicCodePage'),
};
