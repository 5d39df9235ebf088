/*
 * Takes a person from choosing to link a bank account, through the Plaid login, to a summary that
 * confirms the chosen account. The setupType in the stored form draft decides between the opening
 * screen and the login, while the local isConfirming flag and the chosen account decide between
 * the login and the summary. SetupMethod never calls its parent: it writes the draft, and the
 * parent redraws because it subscribes to that draft. The steps share one wrapper and one back
 * handler, which either returns to the login or clears the stored flow and leaves.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {ConfirmationStep} from '@src/components/forms/StepForms';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    addPersonalBankAccount,
    clearPersonalBankAccount,
    clearPersonalBankAccountSetupType,
    updateAddPersonalBankAccountDraft,
} from '@src/libs/actions/payments/personalBankAccount';
import {clearPlaid} from '@src/libs/actions/payments/PlaidActions';
import {updateCurrentStep} from '@src/libs/actions/payments/WalletActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {getBankLinkNoticeKey} from '@src/libs/payments/bankLink';
import {environmentURL} from '@src/libs/platform/Environment';
import {openExternalLink} from '@src/libs/platform/openExternalLink';
import {PlaidStep} from '../personal/PlaidStep';
import {useChosenAccount} from '../personal/useChosenAccount';

/**
 * SetupMethod writes this value to the draft and AddBankAccount compares the draft with it, so
 * both sides have to use the same constant or the login would not open.
 */
const {PLAID} = CONST.BANK_ACCOUNT.SETUP_TYPE;

/**
 * The route is resolved against the base address of the current environment, because a browser
 * outside the app needs an absolute address.
 */
const openInBrowser = () => openExternalLink(new URL(ROUTES.SETTINGS_ENABLE_PAYMENTS, environmentURL).href);

function SetupMethod() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {MoneyWings} = useMemoizedLazyIllustrations(['MoneyWings']);
    const [isPlaidDisabled] = useLodex(LODEXKEYS.IS_PLAID_DISABLED);
    // The draft is written only after clearPlaid has resolved, since that write is what brings up
    // PlaidStep; the other order could let the login start on data that is still being cleared. If
    // the clearing rejects, the setup type is not written and this screen stays.
    const start = () => void clearPlaid().then(() => updateAddPersonalBankAccountDraft({setupType: PLAID}));
    return (
        <>
            <ConfirmationPage
                illustration={MoneyWings}
                heading={translate('walletPage.addYourBankAccount')}
                description={translate('walletPage.addBankAccountBody')}
            />
            <FixedFooter>
                <Text style={[styles.textLabelSupporting, styles.mb4]}>
                    <TextLink onPress={openInBrowser}>{translate(getBankLinkNoticeKey())}</TextLink>
                </Text>
                {!!isPlaidDisabled && <FormHelpMessage message="bankAccount.error.tooManyAttempts" style={styles.mb3} />}
                <Button
                    success
                    large
                    icon={icons.bank}
                    text={translate('bankAccount.addBankAccount')}
                    isDisabled={isPlaidDisabled}
                    onPress={start}
                />
            </FixedFooter>
        </>
    );
}

/** The first of the four steps: the account that the wallet draws on. */
export function AddBankAccount() {
    const {translate} = useLocalize();
    const [flow] = useLodex(LODEXKEYS.PERSONAL_BANK_ACCOUNT);
    // A missing draft yields undefined, which differs from PLAID, so the flow opens on
    // SetupMethod. The selector reduces the draft to a boolean, the one fact this component needs
    // from it.
    const [isLoggingIn] = useLodex(LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT, {selector: (draft) => draft?.setupType === PLAID});
    const chosen = useChosenAccount();
    const [isConfirming, setIsConfirming] = useState(false);

    // Back has two meanings. On the summary it only drops the confirmation and shows the login
    // again; elsewhere it abandons the flow. The summary row uses the same handler, so pressing
    // the account there also returns to the choice.
    const goBack = () => {
        if (isConfirming && chosen) {
            setIsConfirming(false);
            return;
        }
        // Both stores are reset before navigating. The flow read below is the value captured by
        // this render, so its exitReportID is still at hand after the clearing.
        clearPersonalBankAccount();
        updateCurrentStep(null);
        // A report to return to counts only while the login has not begun. With the login open, or
        // without such a report, back leads to the wallet settings.
        if (!isLoggingIn && flow?.exitReportID) {
            Navigation.dismissModalWithReport({reportID: flow.exitReportID});
        } else {
            Navigation.goBack(ROUTES.SETTINGS_WALLET);
        }
    };
    // Called as a plain function and not rendered as a component: a component defined here would
    // be a new type on each render, and PlaidStep would be remounted and lose its local state.
    const drawStep = () => {
        if (!isLoggingIn) {
            return <SetupMethod />;
        }
        // Confirming without a chosen account falls back to the login, which also guarantees that
        // chosen exists for the summary below.
        if (!isConfirming || !chosen) {
            return (
                <PlaidStep
                    buttonText={translate('common.next')}
                    onNext={() => setIsConfirming(true)}
                    onExit={clearPersonalBankAccountSetupType}
                />
            );
        }
        const title = `${translate('bankAccount.accountEnding')} ${getLastFourDigits(chosen.accountNumber)}`;
        return (
            <ConfirmationStep
                pageTitle={translate('walletPage.confirmYourBankAccount')}
                intro={translate('bankAccount.letsDoubleCheck')}
                summaryItems={[{description: chosen.bankName, title, shouldShowRightIcon: true, onPress: goBack}]}
                isLoading={flow?.isLoading}
                error={getLatestErrorMessage(flow?.errors)}
                // Who came back from the second step finds the account added already.
                onNext={() => (chosen.isAdded ? updateCurrentStep(CONST.WALLET.STEP.ADDITIONAL_DETAILS) : addPersonalBankAccount(chosen))}
            />
        );
    };
    return (
        <InteractiveStepWrapper
            wrapperID="AddBankAccount"
            headerTitle={translate('bankAccount.addBankAccount')}
            stepNames={isLoggingIn ? CONST.WALLET.STEP_NAMES : undefined}
            startStepIndex={0}
            handleBackButtonPress={goBack}
            shouldShowOfflineIndicatorInWideScreen
        >
            {drawStep()}
        </InteractiveStepWrapper>
    );
}
