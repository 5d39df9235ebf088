/*
 * Offers one button under a payment that is held up because the user has nowhere to receive it.
 * The store supplies the waiting flag, wallet tier, bank accounts and validation state, and a
 * shared rule names what is missing. That answer picks between enabling the wallet and adding a
 * bank account; without one, nothing is rendered.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import {setKYCWallSource} from '@src/libs/actions/payments/WalletActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getIndicatedMissingPaymentMethod} from '@src/libs/reports/ReportUtils';
import {isUserValidatedSelector, tierNameSelector} from '@src/libs/store/selectors/account';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {useRule} from '@src/hooks/useRule';
import {ActionableItemButtons} from './ActionableItemButtons';
import type {ActionableItem} from './ActionableItemButtons';

function enableWallet() {
    // Set before navigating, so the source is already in place when the payments page opens.
    setKYCWallSource(CONST.KYC_WALL_SOURCE.ENABLE_WALLET);
    Navigation.navigate(ROUTES.ENABLE_PAYMENTS);
}

/** Under a payment that waits for the user: the way to set up where the money is to go. */
export function MissingPaymentMethod({action, reportID}: {action: ReportAction; reportID: string | undefined}) {
    const [tierName] = useLodex(LODEXKEYS.USER_WALLET, {selector: tierNameSelector});
    const [bankAccounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [isUserValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    const [isWaiting] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined, {
        selector: (report) => report?.isWaitingOnBankAccount,
    });
    const consult = useRule();
    // The rule is consulted only while the report waits for a bank account.
    const missing = isWaiting && consult(() => getIndicatedMissingPaymentMethod(tierName, reportID, action, bankAccounts));
    if (!missing) {
        return null;
    }
    // Any answer other than 'wallet' leads to the bank account setup.
    const item: ActionableItem =
        missing === 'wallet'
            ? {text: 'iou.enableWallet', onPress: enableWallet}
            : {
                  text: 'bankAccount.addBankAccount',
                  // The void drops the call's result, as onPress expects none.
                  onPress: () => void openPersonalBankAccountSetupView({exitReportID: reportID, isUserValidated}),
              };
    // Marked primary here once, whichever of the two was chosen.
    return <ActionableItemButtons items={[{...item, isPrimary: true}]} />;
}
