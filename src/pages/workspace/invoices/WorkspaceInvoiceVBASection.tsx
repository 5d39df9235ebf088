import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {MenuItem} from '@src/components/lists/MenuItem';
import {Section} from '@src/components/screen/Section';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspaceBankAccount} from '@src/hooks/workspaces/useWorkspaceBankAccount';
import {clearDeletePaymentMethodError, setInvoicingTransferBankAccount} from '@src/libs/actions/payments/PaymentMethodActions';
import {deletePaymentBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import {formatPaymentMethods} from '@src/libs/payments/PaymentUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {MenuRow} from '../common/MenuRow';
import {useUnlessLocked} from '../common/useUnlessLocked';

/** The user's bank accounts, of which one receives the workspace's invoice balance. */
export function WorkspaceInvoiceVBASection({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const unlessLocked = useUnlessLocked();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [lastPaymentMethods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const [isValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.validated});
    const receivingID = policy.invoice?.bankAccount?.transferBankAccountID;
    useWorkspaceBankAccount(policy);

    const add = () =>
        Navigation.navigate(
            isValidated
                ? getUrlWithBackToParam(ROUTES.SETTINGS_ADD_BANK_ACCOUNT, ROUTES.WORKSPACE_INVOICES.getRoute(policy.id))
                : ROUTES.WORKSPACE_INVOICES_VERIFY_ACCOUNT.getRoute(policy.id),
        );

    const remove = async (methodID: number) => {
        if (
            await ask({
                title: translate('walletPage.deleteAccount'),
                prompt: translate('walletPage.deleteConfirmation'),
                confirmText: translate('common.delete'),
                danger: true,
            })
        ) {
            deletePaymentBankAccount(methodID, lastPaymentMethods, accounts?.[methodID]);
        }
    };

    const getMenuItems = (methodID: number): PopoverMenuItem[] => [
        ...(methodID === receivingID
            ? []
            : [
                  {
                      text: translate('walletPage.setDefaultConfirmation'),
                      icon: icons.star,
                      onSelected: unlessLocked(() => setInvoicingTransferBankAccount(methodID, policy.id, receivingID)),
                  },
              ]),
        {
            text: translate('common.delete'),
            icon: icons.trashcan,
            shouldCallAfterModalHide: true,
            onSelected: unlessLocked(() => void remove(methodID)),
        },
    ];

    return (
        <Section
            hasLine
            title={translate('workspace.invoices.bankAccounts')}
            subtitle={translate('workspace.invoices.bankAccountsSubtitle')}
        >
            {formatPaymentMethods(accounts).map(({methodID, title, description, bankName, pendingAction, errors}) => (
                <OfflineWithFeedback
                    key={methodID}
                    {...{pendingAction, errors}}
                    errorRowStyles={[styles.ph5, styles.pb2]}
                    onClose={() => clearDeletePaymentMethodError(LODEXKEYS.BANK_ACCOUNT_LIST, methodID)}
                >
                    <MenuRow
                        name={bankName || title}
                        title={title}
                        description={description}
                        badge={methodID === receivingID ? translate('common.default') : undefined}
                        menuItems={getMenuItems(methodID)}
                    />
                </OfflineWithFeedback>
            ))}
            <MenuItem icon={icons.plus} title={translate('bankAccount.addBankAccount')} onPress={unlessLocked(add)} />
        </Section>
    );
}
