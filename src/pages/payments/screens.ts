/*
 * Maps screen names to functions that import the page for each, in three groups: business
 * accounts, provider requests and the user's own wallet. Some screens share a page, so a change to
 * such a page shows on more than one screen.
 */
import SCREENS from '@src/constants/SCREENS';

/** A workspace's business bank account. */
export const businessAccountPages = {
    // The import sits inside a function, so the page's module is loaded when the function is
    // called and not when this map is read. A static import here would load it at once.
    [SCREENS.REIMBURSEMENT_ACCOUNT_ROOT]: () => import('./business/ReimbursementAccountPage'),
    [SCREENS.WORKSPACE.WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT]: () => import('./business/ConnectExistingBankAccountPage'),
};

/** What the payment provider asks outside the set-up of an account. */
export const providerPages = {
    [SCREENS.ENTER_SIGNER_INFO]: () => import('./business/abroad/signer/EnterSignerInfo'),
    [SCREENS.ENABLE_GLOBAL_REIMBURSEMENTS]: () => import('./business/abroad/EnableGlobalReimbursements'),
};

/** The user's own wallet and accounts. */
export const walletPages = {
    [SCREENS.SETTINGS.WALLET.ROOT]: () => import('./wallet/WalletPage'),
    [SCREENS.SETTINGS.WALLET.VERIFY_ACCOUNT]: () => import('./wallet/WalletVerifyAccountPage'),
    // Same page as for the wallet's own verification screen above.
    [SCREENS.SETTINGS.ADD_BANK_ACCOUNT_SELECT_COUNTRY_VERIFY_ACCOUNT]: () => import('./wallet/WalletVerifyAccountPage'),
    [SCREENS.SETTINGS.WALLET.TRANSFER_BALANCE]: () => import('./wallet/TransferBalancePage'),
    [SCREENS.SETTINGS.WALLET.CHOOSE_TRANSFER_ACCOUNT]: () => import('./wallet/ChooseTransferAccountPage'),
    [SCREENS.WALLET_STATEMENT_ROOT]: () => import('./wallet/WalletStatementPage'),
    [SCREENS.SETTINGS.ADD_BANK_ACCOUNT]: () => import('./personal/InternationalDepositAccountPage'),
    // This screen and the next two open one page, reached by different routes.
    [SCREENS.SETTINGS.ADD_US_BANK_ACCOUNT]: () => import('./personal/AddPersonalBankAccountPage'),
    [SCREENS.ADD_PERSONAL_BANK_ACCOUNT_ROOT]: () => import('./personal/AddPersonalBankAccountPage'),
    [SCREENS.IOU_SEND.ADD_BANK_ACCOUNT]: () => import('./personal/AddPersonalBankAccountPage'),
    [SCREENS.SETTINGS.ADD_DEBIT_CARD]: () => import('./personal/DebitCardPage'),
    [SCREENS.SETTINGS.WALLET.ENABLE_PAYMENTS]: () => import('./enable/EnableWalletPage'),
    // Shared with the send flow's screen below; the wallet's own enabling screen has a separate
    // page.
    [SCREENS.ENABLE_PAYMENTS_ROOT]: () => import('./enable/EnablePaymentsPage'),
    [SCREENS.IOU_SEND.ENABLE_PAYMENTS]: () => import('./enable/EnablePaymentsPage'),
};
