import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {listTransferMethods} from '@src/libs/payments/PaymentUtils';
import {useRule} from '@src/hooks/useRule';

/** Where the balance can go, and where it will: to the chosen method, or else to the default one. */
export function useTransferAccount() {
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useLodex(LODEXKEYS.FUND_LIST);
    const [chosenID] = useLodex(LODEXKEYS.WALLET_TRANSFER, {selector: (transfer) => transfer?.selectedAccountID});
    const consult = useRule();
    const methods = consult(() => listTransferMethods(accounts, funds));
    return {methods, chosen: methods.find(({methodID}) => methodID === chosenID) ?? methods.find(({isDefault}) => isDefault) ?? methods[0]};
}
