/*
 * Maps the current step of the set-up to its screen and gives each screen the same props. The
 * draft is read here once and passed down, so the screens start from the same answers. Going back
 * asks getPreviousStep for the target and stores it as the new step, which brings this component
 * round to another screen. The requestor step has two screens, chosen by the Onfido token.
 */
import type {ComponentType} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {goToReimbursementAccountStep} from '@src/libs/actions/payments/businessBankAccount';
import {getPreviousStep} from '@src/libs/payments/usdSteps';
import type {BankAccountStep} from '@src/types/lodex/payments/BankAccount';
import {CountryFullStep} from '../CountryFullStep';
import {BankInfo} from './BankInfo';
import {BeneficialOwners} from './BeneficialOwners';
import {BusinessInfo} from './BusinessInfo';
import {CompleteVerification} from './CompleteVerification';
import {ConnectBankAccount} from './ConnectBankAccount';
import {PersonalInfo} from './PersonalInfo';
import type {StepProps} from './types';
import {VerifyIdentity} from './VerifyIdentity';

const {STEP, STEP_NAMES} = CONST.BANK_ACCOUNT;

/**
 * Fits the shared country screen to the step props. Submitting leads on to the bank account step.
 */
function Country({policyID, onBackButtonPress}: StepProps) {
    return (
        <CountryFullStep
            policyID={policyID}
            stepNames={STEP_NAMES}
            onBackButtonPress={onBackButtonPress}
            onSubmit={() => void goToReimbursementAccountStep(STEP.BANK_ACCOUNT)}
        />
    );
}

/**
 * The token alone decides: while there is one the identity check shows, and once it is cleared the
 * personal questions return without a change of step.
 */
function RequestorStep(props: StepProps) {
    const [token] = useLodex(LODEXKEYS.ONFIDO_TOKEN);
    return token ? <VerifyIdentity {...props} token={token} /> : <PersonalInfo {...props} />;
}

/**
 * The map is partial, so a step can lack a screen. The flow below then renders null instead of
 * failing.
 */
const SCREEN_OF_STEP: Partial<Record<BankAccountStep, ComponentType<StepProps>>> = {
    [STEP.COUNTRY]: Country,
    [STEP.BANK_ACCOUNT]: BankInfo,
    [STEP.REQUESTOR]: RequestorStep,
    [STEP.COMPANY]: BusinessInfo,
    [STEP.BENEFICIAL_OWNERS]: BeneficialOwners,
    [STEP.ACH_CONTRACT]: CompleteVerification,
    [STEP.VALIDATION]: ConnectBankAccount,
};

interface FlowProps extends Pick<StepProps, 'policyID' | 'account'> {
    USDBankAccountStep: BankAccountStep;
}

/** Shows one step of the account in US dollars. An accepted final save moves on by itself. */
export function USDVerifiedBankAccountFlow({USDBankAccountStep: step, policyID, account}: FlowProps) {
    // The default covers a draft that does not exist yet, and status tells that case apart from
    // one still being loaded.
    const [draft = {}, {status}] = useLodex(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const Screen = SCREEN_OF_STEP[step];
    // A step begins at its first open question, which only the draft can tell
    if (!Screen || status === 'loading') {
        return null;
    }
    // An account without an ID is passed on with the default number, so the screens get a number
    // in each case.
    return (
        <Screen
            policyID={policyID}
            bankAccountID={account.achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID}
            account={account}
            draft={draft}
            onBackButtonPress={() => void goToReimbursementAccountStep(getPreviousStep(step, account.achData))}
        />
    );
}
