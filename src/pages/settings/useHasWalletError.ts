/*
 * Combines the errors of five stored records into one boolean, with hasErrors for single records
 * and anyHasErrors for lists.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {anyHasErrors, hasErrors} from '@src/libs/basics/hasErrors';

/** Whether the wallet's page shows something that went wrong. */
export function useHasWalletError() {
    const [inWallet] = useLodex(LODEXKEYS.USER_WALLET, {selector: hasErrors});
    const [inTerms] = useLodex(LODEXKEYS.WALLET_TERMS, {selector: hasErrors});
    const [inAccounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST, {selector: anyHasErrors});
    const [inFunds] = useLodex(LODEXKEYS.FUND_LIST, {selector: anyHasErrors});
    const [inCards] = useLodex(LODEXKEYS.CARD_LIST, {selector: anyHasErrors});
    // A record that is not loaded yields undefined, which counts as no error.
    return [inWallet, inTerms, inAccounts, inFunds, inCards].some(Boolean);
}
