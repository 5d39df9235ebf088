/*
 * Turns the business bank accounts that fit the workspace's card currency into entries for a
 * picker, each with a value, a label, the last four digits and the bank's picture.
 */
import {BankPicture} from '@src/components/payments/BankPicture';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrencyForTallivoCard} from '@src/hooks/cards/useTallivoCardFund';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import {listBusinessBankAccountsForCurrency} from '@src/libs/payments/PaymentUtils';

/** The user's business accounts that could pay a workspace's card balance, as choices. */
export function useSettlementAccounts(policyID: string) {
    const {translate} = useLocalize();
    const currency = useCurrencyForTallivoCard({policyID});
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // The defaults let an account with missing parts still become an entry, with empty text if it
    // has no address name.
    return listBusinessBankAccountsForCurrency(accounts, currency).map(({methodID = 0, accountData = {}}) => {
        const lastFour = getLastFourDigits(accountData.accountNumber);
        const text = accountData.addressName ?? '';
        // The bank account's own ID is preferred. An entry with `methodID` 7 and no
        // `bankAccountID` gets 7, and one with neither gets 0.
        return {
            value: accountData.bankAccountID ?? methodID,
            text,
            lastFour,
            alternateText: `${translate('workspace.tallivoCard.accountEndingIn')} ${lastFour}`,
            leftElement: <BankPicture bankName={accountData.additionalData?.bankName} holder={text} />,
        };
    });
}
