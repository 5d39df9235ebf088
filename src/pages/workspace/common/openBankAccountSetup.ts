import ROUTES from '@src/constants/ROUTES';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import {listBusinessBankAccountsForCurrency} from '@src/libs/payments/PaymentUtils';
import {hasInProgressUSDVBBA} from '@src/libs/payments/ReimbursementAccountStepUtils';
import type {BankAccountList} from '@src/types/lodex/payments/BankAccount';

/** Leads to the bank account that a workspace will pay from: one of the user's own if any fits the currency, else a new one. */
export function openBankAccountSetup(policyID: string, currency: string, accounts: BankAccountList | undefined, forceReplace = false) {
    const hasBegun = Object.values(accounts ?? {}).some(
        ({accountData}) => accountData?.additionalData?.policyID === policyID && hasInProgressUSDVBBA({...accountData}),
    );
    if (!hasBegun && listBusinessBankAccountsForCurrency(accounts, currency).length > 0) {
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT.getRoute(policyID), {forceReplace});
    } else {
        openBusinessBankAccountSetup(policyID, ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID), {forceReplace});
    }
}
