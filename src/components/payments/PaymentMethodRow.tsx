/*
 * Shows one payment method with its picture, its default badge and a menu, inside a wrapper that
 * displays pending changes and errors. Whether it is a card or a bank account decides which record
 * is deleted and which list an error is cleared from. Deleting goes from the menu through a
 * confirmation to the matching action, while making it the default is left to the caller.
 */
import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {MenuRow} from '@src/components/lists/MenuRow';
import {useUnlessRefused} from '@src/components/people/useUnlessRefused';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    clearAddPaymentMethodError,
    clearDeletePaymentMethodError,
    deletePaymentCard,
} from '@src/libs/actions/payments/PaymentMethodActions';
import {deletePaymentBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import {formatList} from '@src/libs/formats/Localize';
import {getWorkspacesPaidFrom} from '@src/libs/payments/getWorkspacesPaidFrom';
import type {PaymentMethod} from '@src/libs/payments/PaymentUtils';
import {BankPicture} from './BankPicture';

interface PaymentMethodRowProps {
    method: PaymentMethod;
    isDefault: boolean;
    /** Without it the method is not offered as the default. */
    onMakeDefault?: () => void;
    /** Stand first in its menu. */
    menuItems?: readonly PopoverMenuItem[];
}

/** A bank account or a debit card of the user's, which can be made the default or deleted. */
export function PaymentMethodRow({method, isDefault, onMakeDefault, menuItems = []}: PaymentMethodRowProps) {
    const {methodID, accountType, title, description, bankName, pendingAction, errors} = method;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const unlessRefused = useUnlessRefused();
    // Selects only this method's entry, so the row need not follow the rest of the list. The
    // dependency makes the selector run anew when methodID changes. The result is needed only for
    // deleting a bank account.
    const [account] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST, {selector: (list) => list?.[methodID]}, [methodID]);
    const [lastPaymentMethods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const isCard = accountType === CONST.PAYMENT_METHODS.DEBIT_CARD;
    const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

    // Workspaces are looked up for bank accounts only. If some are paid from this one, the prompt
    // names them, so the user learns what the deletion affects before agreeing. Declining leaves
    // everything as it is.
    const remove = async () => {
        const workspaces = isCard ? [] : getWorkspacesPaidFrom(methodID);
        const isSure = await ask({
            title: translate('walletPage.deleteAccount'),
            prompt:
                workspaces.length > 0
                    ? translate('walletPage.deletePayingAccountConfirmation', {workspaces: formatList(workspaces)})
                    : translate('walletPage.deleteConfirmation'),
            confirmText: translate('common.delete'),
            danger: true,
        });
        if (isSure && isCard) {
            deletePaymentCard(methodID);
        } else if (isSure) {
            deletePaymentBankAccount(methodID, lastPaymentMethods, account);
        }
    };
    // A failed addition and a failed deletion are cleared by different actions. Anything other
    // than a pending ADD, including no pending action, takes the deletion's way. Cards are kept
    // under FUND_LIST and bank accounts under BANK_ACCOUNT_LIST.
    const dismissError = () =>
        (pendingAction === ADD ? clearAddPaymentMethodError : clearDeletePaymentMethodError)(
            isCard ? LODEXKEYS.FUND_LIST : LODEXKEYS.BANK_ACCOUNT_LIST,
            methodID,
        );
    // The default option is left out when the method already is the default or the caller gave no
    // handler. Deleting waits until the menu is hidden, because it opens a confirmation modal of
    // its own. Both actions pass through unlessRefused, whereas the caller's own items are used as
    // they come.
    const items: PopoverMenuItem[] = [
        ...menuItems,
        ...(onMakeDefault && !isDefault
            ? [{text: translate('walletPage.setDefaultConfirmation'), icon: icons.star, onSelected: unlessRefused(onMakeDefault)}]
            : []),
        {
            text: translate('common.delete'),
            icon: icons.trashcan,
            shouldCallAfterModalHide: true,
            onSelected: unlessRefused(() => void remove()),
        },
    ];
    // While a deletion is pending the row stays visible but loses its menu, so it cannot be
    // deleted a second time or made the default.
    return (
        <OfflineWithFeedback {...{pendingAction, errors}} errorRowStyles={[styles.ph5, styles.pb2]} onClose={dismissError}>
            <MenuRow
                name={bankName || title}
                picture={<BankPicture bankName={bankName} holder={title} isCard={isCard} />}
                title={title}
                description={description}
                badge={isDefault ? translate('paymentMethodList.defaultPaymentMethod') : undefined}
                menuItems={pendingAction === DELETE ? undefined : items}
            />
        </OfflineWithFeedback>
    );
}
