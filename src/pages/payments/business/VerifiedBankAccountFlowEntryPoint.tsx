/*
 * Offers the ways to connect a bank account, or a way to continue or start over when a set-up has
 * already begun. A tap on a connect row does not start anything directly: it stores the choice,
 * and an effect starts the set-up once the login is validated. This lets the same path serve an
 * admin who is validated already and one who has to visit the validation page first. The stored
 * choice is therefore shared state that must be cleared on every start.
 */
import {useEffect, useEffectEvent} from 'react';
import {Str} from '@commonkit/str';
import {icons} from '@src/assets/icons';
import {MarkedText} from '@src/components/controls/MarkedText';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SecureNote} from '@src/components/forms/Questions';
import {MenuItem} from '@src/components/lists/MenuItem';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useIsReimbursableCurrency} from '@src/hooks/workspaces/useIsReimbursableCurrency';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setBankAccountSetupSubStep, setReimbursementAccountOptionPressed} from '@src/libs/actions/payments/businessBankAccount';
import {clearPlaid} from '@src/libs/actions/payments/PlaidActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {listBusinessBankAccountsForCurrency} from '@src/libs/payments/PaymentUtils';
import {AccountError} from './AccountError';
import {NoticeSection} from './NoticeSection';
import {StartOverRow} from './StartOverRow';

const {MANUAL, PLAID, NONE} = CONST.BANK_ACCOUNT.SETUP_TYPE;

interface EntryPointProps {
    /**
     * Decides whether reimbursement is possible, which existing accounts are offered, and whether
     * the bank login row appears, which is for USD alone.
     */
    currency: string;
    /** Given when a set-up has begun. */
    onContinue?: () => void;
    /** The admin has chosen how to connect, and may. */
    onStart: () => void;
    onBackButtonPress: () => void;
}

/** Where a business account begins: by bank login or by hand, or from where it was left. */
export function VerifiedBankAccountFlowEntryPoint({currency, onContinue, onStart, onBackButtonPress}: EntryPointProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {isOffline} = useNetwork();
    const isReimbursable = useIsReimbursableCurrency();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // This flag closes only the bank login row, which then shows an error text. Connecting by hand
    // stays open.
    const [isPlaidDisabled] = useLodex(LODEXKEYS.IS_PLAID_DISABLED);
    const [choice] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT_OPTION_PRESSED);
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const {policyID, params} = useWorkspace();
    // An account that has not been loaded counts as not validated, so a stored choice waits rather
    // than starting too early.
    const isValidated = !!account?.validated;

    // The choice is kept while the admin proves the login on another page
    const start = useEffectEvent(async (setupType: string) => {
        // The writes run side by side, and onStart waits for them all, so the next screen finds
        // the set-up type in place. For a manual set-up the first entry is simply false, which
        // Promise.all accepts as done. If one of the writes rejects, onStart is not called.
        await Promise.all([
            setupType === PLAID && clearPlaid(),
            setBankAccountSetupSubStep(setupType),
            setReimbursementAccountOptionPressed(NONE),
        ]);
        // By now the stored option is back at NONE, so coming back to this screen does not start
        // the same set-up again.
        onStart();
    });
    // Runs when either value changes. Say PLAID is chosen before validation: the first run does
    // nothing, isValidated turning true starts PLAID, and the write of NONE causes one more run
    // that does nothing. As start is an effect event, it sees the current onStart without being a
    // dependency.
    useEffect(() => {
        if (isValidated && (choice === MANUAL || choice === PLAID)) {
            void start(choice);
        }
    }, [isValidated, choice]);
    // Stores the choice first and leaves the start to the effect above. If the login is not
    // validated, the admin is sent to validate it, with the current route as the way back to this
    // screen.
    const choose = (setupType: string) => {
        void setReimbursementAccountOptionPressed(setupType);
        if (!isValidated) {
            Navigation.navigate(withQuery(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT, {backTo: Navigation.getActiveRoute()}));
        }
    };
    // Skips the stored choice and the validation check, and passes the original backTo along so
    // that the way out is not lost.
    const chooseExisting = () =>
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT.getRoute(policyID, params.backTo), {
            forceReplace: true,
        });

    // Holds the possible reasons in order of rank, and find takes the first that applies. If the
    // currency is not reimbursable and the login is a phone number too, only the currency message
    // is shown.
    const obstacle = [
        !isReimbursable(currency) && translateHTML('workspace.bankAccount.yourWorkspace'),
        Str.isSMSLogin(account?.primaryLogin ?? '') &&
            translateHTML('bankAccount.hasPhoneLoginError', {contactMethodRoute: `/${ROUTES.SETTINGS_CONTACT_METHODS}`}),
    ].find(Boolean);
    // Being offline blocks the two ways of connecting a new account but shows no message here. The
    // row for an existing account looks at the obstacle alone, so it stays usable offline.
    const isBlocked = !!obstacle || isOffline;

    // The presence of onContinue picks the layout. With it, neither the obstacle nor the
    // connection is checked, and the rows are to continue or to start over. Account errors and the
    // security note appear in both layouts.
    return (
        <WorkspacePane
            testID="VerifiedBankAccountFlowEntryPoint"
            title={translate('bankAccount.addBankAccount')}
            onBackButtonPress={onBackButtonPress}
            shouldUseScrollView
        >
            {onContinue ? (
                <NoticeSection
                    illustration="Stopwatch"
                    title={translate('workspace.bankAccount.almostDone')}
                    text={translate('workspace.bankAccount.youAreAlmostDone')}
                >
                    <MenuItem
                        icon={icons.bank}
                        title={translate('workspace.bankAccount.continueWithSetup')}
                        shouldShowRightIcon
                        onPress={onContinue}
                    />
                    <StartOverRow />
                </NoticeSection>
            ) : (
                <NoticeSection
                    illustration="MoneyWings"
                    title={translate('workspace.bankAccount.streamlinePayments')}
                    text={translate('bankAccount.toGetStarted')}
                >
                    {!!obstacle && (
                        <View style={[styles.ph5, styles.pb3]}>
                            <MarkedText html={obstacle} />
                        </View>
                    )}
                    {listBusinessBankAccountsForCurrency(accounts, currency).length > 0 && (
                        <MenuItem
                            icon={icons.wallet}
                            title={translate('bankAccount.chooseAnAccount')}
                            disabled={!!obstacle}
                            shouldShowRightIcon
                            onPress={chooseExisting}
                        />
                    )}
                    {currency === CONST.CURRENCY.USD && (
                        <MenuItem
                            icon={icons.bank}
                            title={translate('bankAccount.connectOnlineWithPlaid')}
                            errorText={isPlaidDisabled ? translate('bankAccount.error.tooManyAttempts') : undefined}
                            disabled={isBlocked || isPlaidDisabled}
                            shouldShowRightIcon
                            onPress={() => choose(PLAID)}
                        />
                    )}
                    <MenuItem
                        icon={icons.pencil}
                        title={translate('bankAccount.connectManually')}
                        disabled={isBlocked}
                        shouldShowRightIcon
                        onPress={() => choose(MANUAL)}
                    />
                    <Text style={[styles.textLabelSupporting, styles.ph5, styles.mt3]}>
                        {translate('workspace.bankAccount.connectBankAccountNote')}
                    </Text>
                </NoticeSection>
            )}
            <AccountError />
            <View style={[styles.flexGrow1, styles.justifyContentEnd]}>
                <SecureNote />
            </View>
        </WorkspacePane>
    );
}
