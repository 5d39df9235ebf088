import SCREENS from '@src/constants/SCREENS';

/** A workspace's business bank account. */
export const businessAccountPages = {
    [SCREENS.REIMBURSEMENT_ACCOUNT_ROOT]: () => import('./business/ReimbursementAccountPage'),
    [SCREENS.WORKSPACE.WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT]: () => import('./business/ConnectExistingBankAccountPage'),
};
