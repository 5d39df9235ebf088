/*
 * Gathers six stored records and passes them under their own names to getWalletError, whose answer
 * goes back unchanged. No rule about errors is decided here, so a further source needs both a read
 * here and a field in that call.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getWalletError} from '@src/libs/payments/getWalletError';

/** What the dots on the way to the wallet's page tell of. */
export function useWalletError() {
    const [userWallet] = useLodex(LODEXKEYS.USER_WALLET);
    const [walletTerms] = useLodex(LODEXKEYS.WALLET_TERMS);
    const [bankAccountList] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [fundList] = useLodex(LODEXKEYS.FUND_LIST);
    const [reimbursementAccount] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    const [cardList] = useLodex(LODEXKEYS.CARD_LIST);
    return getWalletError({userWallet, walletTerms, bankAccountList, fundList, reimbursementAccount, cardList});
}
