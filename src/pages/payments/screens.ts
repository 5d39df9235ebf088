import SCREENS from '@src/constants/SCREENS';

/** A workspace's business bank account. */
export const businessAccountPages = {
    [SCREENS.REIMBURSEMENT_ACCOUNT_ROOT]: () => import('./business/ReimbursementAccountPage'),
    [SCREENS.WORKSPACE.WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT]: () => import('./business/ConnectExistingBankAccountPage'),
};

/** What the payment provider asks outside the set-up of an account. */
export const providerPages = {
    [SCREENS.ENTER_SIGNER_INFO]: () => import('./business/abroad/signer/EnterSignerInfo'),
    [SCREENS.ENABLE_GLOBAL_REIMBURSEMENTS]: () => import('./business/abroad/EnableGlobalReimbursements'),
};
