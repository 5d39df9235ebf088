/*
 * Collects the agreements and, for some currencies, a signature, and sends them to finish the
 * onboarding. Both steps share useLastStep, which holds the command, its loading state and the
 * move onward.
 */
import {finishCorpayBankAccountOnboarding} from '@src/libs/actions/payments/corpay';
import {getFirstFiles, requiresDocusignStep} from '@src/libs/payments/foreignAccount';
import {AgreementsStep, getAgreements, SignatureStep} from './agreementSteps';
import {FORM_ID, IDS} from './step';
import type {StepProps} from './step';
import {useAccepted} from './useAccepted';

/** Whichever of the two steps comes last hands everything in.  */
function useLastStep({
    policyID,
    policyCurrency,
    bankAccountID,
    account,
    draft,
    stepNames,
    stepIndex,
    onBackButtonPress,
    onSubmit,
}: StepProps) {
    // The same flag shows the loading state and tells useAccepted which command to follow.
    const isLoading = !!account?.isFinishingCorpayBankAccountOnboarding;
    useAccepted(account, isLoading, onSubmit);
    // The agreements travel as one JSON string, while the authorisation form is spread in beside
    // it as a file.
    const finish = () =>
        void finishCorpayBankAccountOnboarding(
            {inputs: JSON.stringify(getAgreements(draft)), ...getFirstFiles(draft, [IDS.ACH_AUTHORIZATION_FORM]), bankAccountID},
            policyID,
        );
    return {formID: FORM_ID, currency: policyCurrency, draft, stepNames, stepIndex, isLoading, onBackButtonPress, onSubmit: finish};
}

/**
 * If the currency requires the Docusign step, submitting here only moves on, and that step sends
 * everything. Otherwise this step sends it.
 */
export function Agreements(step: StepProps) {
    const last = useLastStep(step);
    return <AgreementsStep {...last} onSubmit={requiresDocusignStep(step.policyCurrency) ? step.onSubmit : last.onSubmit} />;
}

export function Docusign(step: StepProps) {
    const last = useLastStep(step);
    return <SignatureStep {...last} />;
}
