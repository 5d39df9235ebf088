/*
 * Lists the user's bank accounts and debit cards in a personal and a business group, with a row
 * for adding another account at the end. The stored accounts and funds are formatted into one list
 * of methods, which feeds the groups, the default mark and the change of default. Each row gets
 * its menu from getBusinessItems, and the wallet's linked ID decides which method is the default.
 */
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {AddBankAccountRow} from '@src/components/payments/AddBankAccountRow';
import {PaymentMethodRow} from '@src/components/payments/PaymentMethodRow';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import {makeDefaultPaymentMethod} from '@src/libs/actions/payments/PaymentMethodActions';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import {canEnableGlobalReimbursements} from '@src/libs/payments/foreignAccount';
import {formatPaymentMethods, listWalletMethods} from '@src/libs/payments/PaymentUtils';
import type {PaymentMethod} from '@src/libs/payments/PaymentUtils';
import {useUnlessRefused} from '@src/components/people/useUnlessRefused';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';

/** The user's accounts and debit cards, personal ones first. */
export function BankAccountsSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const unlessRefused = useUnlessRefused();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useLodex(LODEXKEYS.FUND_LIST);
    // Selecting just the ID spares this section a render when other parts of the wallet, such as
    // the balance, change.
    const [linkedID] = useLodex(LODEXKEYS.USER_WALLET, {selector: (wallet) => wallet?.walletLinkedAccountID});
    const [isUserValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    const [setupErrors] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {selector: (account) => account?.errors});
    const methods = consult(() => formatPaymentMethods(accounts, funds));
    // The IDs of methods that may serve the wallet; a row outside this list is not offered as a
    // default.
    const walletIDs = consult(() => listWalletMethods(accounts, funds)).map(({methodID}) => methodID);
    // Empty groups are dropped here, so groups.length later tells whether both kinds are present.
    const groups = [
        {heading: translate('walletPage.personalBankAccounts'), members: methods.filter(({isBusiness}) => !isBusiness)},
        {heading: translate('walletPage.businessBankAccounts'), members: methods.filter(({isBusiness}) => isBusiness)},
    ].filter(({members}) => members.length > 0);

    // Accounts and cards go in separate arguments, with 0 in the place that doesn't apply: bank
    // account 12 is sent as (12, 0) and debit card 7 as (0, 7).
    const makeDefault = (method: PaymentMethod) => {
        const isCard = method.accountType === CONST.PAYMENT_METHODS.DEBIT_CARD;
        // Looked up from the present link before the change is made; undefined if no listed method
        // is linked.
        const previous = methods.find(({methodID}) => methodID === linkedID);
        makeDefaultPaymentMethod(isCard ? 0 : method.methodID, isCard ? method.methodID : 0, previous, method);
    };
    // Gives at most one menu item, as the first matching case returns. It runs for personal rows
    // too, which can only reach the second case.
    const getBusinessItems = ({methodID, isBusiness, accountData: {state, additionalData}}: PaymentMethod): PopoverMenuItem[] => {
        const policyID = additionalData?.policyID;
        const account = accounts?.[methodID];
        // An unfinished business account can be resumed only with the workspace it belongs to. The
        // typeof test makes policyID a string for the call below; without one, the account goes on
        // to the next check.
        if (isBusiness && state !== CONST.BANK_ACCOUNT.STATE.OPEN && typeof policyID === 'string') {
            const onSelected = unlessRefused(() => openBusinessBankAccountSetup(policyID, ROUTES.SETTINGS_WALLET));
            return [{text: translate('workspace.bankAccount.continueWithSetup'), icon: icons.bank, onSelected}];
        }
        // A method with no entry under its ID in the bank account list has no account here, and so
        // gets no item.
        if (account && canEnableGlobalReimbursements(account)) {
            const onSelected = unlessRefused(() =>
                Navigation.navigate(ROUTES.SETTINGS_WALLET_ENABLE_GLOBAL_REIMBURSEMENTS.getRoute(String(methodID))),
            );
            return [{text: translate('globalReimbursements.enable'), icon: icons.globe, onSelected}];
        }
        // An empty list, not undefined, for rows without an extra action.
        return [];
    };
    // Headings appear only when both groups have members, since a single group needs no telling
    // apart; the second one gets a top margin. In the same way the default mark needs more than
    // one method in all. A row that is already linked, or can't serve the wallet, receives
    // undefined in place of a handler for making it the default.
    return (
        <Section
            hasLine
            title={translate('workspace.invoices.bankAccounts')}
            subtitle={translate('walletPage.addBankAccountToSendAndReceive')}
        >
            {groups.map(({heading, members}, place) => (
                <View key={heading}>
                    {groups.length > 1 && (
                        <Text style={[styles.textLabelSupporting, styles.ph5, styles.pb1, place > 0 && styles.mt3]}>{heading}</Text>
                    )}
                    {members.map((method) => (
                        <PaymentMethodRow
                            key={method.methodID}
                            method={method}
                            isDefault={method.methodID === linkedID && methods.length > 1}
                            onMakeDefault={
                                walletIDs.includes(method.methodID) && method.methodID !== linkedID ? () => makeDefault(method) : undefined
                            }
                            menuItems={getBusinessItems(method)}
                        />
                    ))}
                </View>
            ))}
            <OfflineWithFeedback
                errors={setupErrors}
                errorRowStyles={[styles.ph5, styles.pb2]}
                onClose={() => clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM)}
            >
                <AddBankAccountRow onPress={unlessRefused(() => void openPersonalBankAccountSetupView({isUserValidated}))} />
            </OfflineWithFeedback>
        </Section>
    );
}
