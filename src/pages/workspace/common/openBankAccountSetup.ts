import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {listBusinessBankAccountsForCurrency} from '@src/libs/payments/PaymentUtils';
import type {BankAccountList} from '@src/types/lodex/payments/BankAccount';

/** Leads to the bank account that a workspace will pay from: one of the user's own if any fits the currency, else a new one. */
export function openBankAccountSetup(policyID: string, currency: string, accounts: BankAccountList | undefined, forceReplace = false) {
    const route =
        listBusinessBankAccountsForCurrency(accounts, currency).length > 0
            ? ROUTES.WORKSPACE_WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT.getRoute(policyID)
            : ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, '', ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID));
    Navigation.navigate(route, {forceReplace});
}
