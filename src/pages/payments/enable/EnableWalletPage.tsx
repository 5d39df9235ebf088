/*
 * Picks the screen for the current wallet step, with the stored bank accounts and funds as a
 * second condition. The screens move the flow on by changing the stored wallet, which renders this
 * page again. The order of the tests matters, as each one outranks those below it.
 */
import {withAccountGuard} from '@src/components/people/AccountGuard';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {hasPersonalPaymentMethod} from '@src/libs/payments/PaymentUtils';
import {withValidatedAccount} from '../withValidatedAccount';
import {AddBankAccount} from './AddBankAccount';
import {ActivateStep, FailedKYC, WalletLoading} from './endings';
import {FeesAndTerms} from './FeesAndTerms';
import {IdentityStep} from './IdentityStep';
import {PersonalInfoPage} from './PersonalInfoPage';
import {useFreshWallet} from './useFreshWallet';

const {STEP, STEP_NAMES, ERROR} = CONST.WALLET;

/** Enables the wallet from its own page, in four steps. The first is not left before there is an account to draw on. */
function EnableWalletPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const wallet = useFreshWallet();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [funds] = useLodex(LODEXKEYS.FUND_LIST);
    // The early returns start only after the last hook, since React needs the same hooks in the
    // same order on each render.
    if (!wallet) {
        return <WalletLoading />;
    }
    if (wallet.errorCode === ERROR.KYC) {
        return <FailedKYC title={translate('personalInfoStep.personalInfo')} />;
    }
    // The second half overrides the stored step: a wallet at TERMS whose payment method has
    // disappeared is sent back to AddBankAccount.
    if (wallet.currentStep === STEP.ADD_BANK_ACCOUNT || !consult(() => hasPersonalPaymentMethod(accounts, funds))) {
        return <AddBankAccount />;
    }
    if (wallet.currentStep === STEP.ONFIDO) {
        return <IdentityStep stepNames={STEP_NAMES} />;
    }
    if (wallet.currentStep === STEP.TERMS) {
        return <FeesAndTerms />;
    }
    // Steps not matched above, an unset one included, open the personal details.
    return wallet.currentStep === STEP.ACTIVATE ? <ActivateStep userWallet={wallet} /> : <PersonalInfoPage />;
}

export default withAccountGuard(withValidatedAccount(EnableWalletPage));
