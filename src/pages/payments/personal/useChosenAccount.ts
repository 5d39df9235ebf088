/*
 * Joins the stored bank login with the ID kept in the draft, and adds what the account record
 * alone lacks: the bank's name, a token and whether the user already has this account.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import {listTransferMethods} from '@src/libs/payments/PaymentUtils';
import {useRule} from '@src/hooks/useRule';

/** The account that was chosen after the bank login. Its number and token never leave the memory; the draft holds only its ID. */
export function useChosenAccount() {
    const [login] = useLodex(LODEXKEYS.PLAID_DATA);
    const [chosenID] = useLodex(LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT, {selector: (draft) => draft?.plaidAccountID});
    const [known] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // With no login, or an ID that this login doesn't contain, nothing is found and the hook
    // returns undefined, so callers must allow for that.
    const account = login?.bankAccounts?.find(({plaidAccountID}) => plaidAccountID === chosenID);
    const consult = useRule();
    // Equal routing numbers and equal last four digits count as the same account: with one routing
    // number, 11112222 and 99992222 match. The account's own token goes before the login's.
    return (
        account && {
            ...account,
            isAdded: consult(() => listTransferMethods(known)).some(
                ({accountData}) =>
                    accountData.routingNumber === account.routingNumber &&
                    getLastFourDigits(accountData.accountNumber) === getLastFourDigits(account.accountNumber),
            ),
            bankName: login?.bankName ?? '',
            plaidAccessToken: account.plaidAccessToken ?? login?.plaidAccessToken ?? '',
        }
    );
}
