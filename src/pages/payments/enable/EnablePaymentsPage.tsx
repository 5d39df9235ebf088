/*
 * Chooses one screen of the wallet setup from the stored wallet, without keeping a step of its
 * own. The actions called by the screens change the stored wallet, and the page then renders the
 * matching screen. A missing wallet and a failed check are dealt with before the step is looked
 * at.
 */
import {ScrollView} from '@src/components/controls/ScrollView';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {withValidatedAccount} from '../withValidatedAccount';
import {AdditionalDetailsStep} from './AdditionalDetailsStep';
import {Agreements} from './Agreements';
import {ActivateStep, FailedKYC, WalletLoading} from './endings';
import {Fees} from './Fees';
import {IdentityStep} from './IdentityStep';
import {useFreshWallet} from './useFreshWallet';

const {STEP, ERROR} = CONST.WALLET;

/**
 * Puts fees and agreements on a single scrolling page. Agreements gets no onSent, so this page
 * stays until the stored wallet moves on.
 */
function TermsStep() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <InteractiveStepWrapper
            wrapperID="TermsStep"
            headerTitle={translate('termsStep.headerTitle')}
            handleBackButtonPress={() => Navigation.goBack()}
            shouldShowOfflineIndicatorInWideScreen
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.ph5, styles.pb5]}>
                <Fees />
                <Agreements />
            </ScrollView>
        </InteractiveStepWrapper>
    );
}

/** Enables the wallet on the way to a payment. The service says which step comes next. */
function EnablePaymentsPage() {
    const {translate} = useLocalize();
    const wallet = useFreshWallet();
    if (!wallet) {
        return <WalletLoading />;
    }
    // Tested before currentStep, so a failed check wins whatever step the wallet still names.
    if (wallet.errorCode === ERROR.KYC) {
        return <FailedKYC title={translate('additionalDetailsStep.headerTitle')} />;
    }
    // Without stepNames no step names reach the header, and ending the check goes back in
    // navigation instead of to the details step, which is the default.
    if (wallet.currentStep === STEP.ONFIDO) {
        return <IdentityStep onUserExit={() => Navigation.goBack()} />;
    }
    if (wallet.currentStep === STEP.TERMS) {
        return <TermsStep />;
    }
    // An unset or unhandled step also lands on the details form.
    return wallet.currentStep === STEP.ACTIVATE ? <ActivateStep userWallet={wallet} /> : <AdditionalDetailsStep />;
}

export default withAccountGuard(withValidatedAccount(EnablePaymentsPage));
