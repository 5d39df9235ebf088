import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';

/** The account that was chosen after the bank login. Its number and token never leave the memory; the draft holds only its ID. */
export function useChosenAccount() {
    const [login] = useLodex(LODEXKEYS.PLAID_DATA);
    const [chosenID] = useLodex(LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT, {selector: (draft) => draft?.plaidAccountID});
    const account = login?.bankAccounts?.find(({plaidAccountID}) => plaidAccountID === chosenID);
    return (
        account && {
            ...account,
            bankName: login?.bankName ?? '',
            plaidAccessToken: account.plaidAccessToken ?? login?.plaidAccessToken ?? '',
        }
    );
}
