/*
 * Wraps the shared agreement and signature forms for flows that keep their answers in a draft.
 * Both wrappers turn the draft into default values and rename stepIndex to the prop those forms
 * expect, while the other props pass straight through.
 */
import {mapValues} from 'es-toolkit';
import type {Answers, OpenFormID} from '@src/components/forms/Questions';
import {AgreementsFullStep, DocusignFullStep} from '@src/components/forms/StepForms';
import {TRIAL_PAGES} from '@src/constants/commands';
import {openTrialPage} from '@src/libs/actions/platform/Link';
import {readFiles} from '@src/libs/payments/foreignAccount';
import {IDS} from './step';
import type {StepProps} from './step';

const AGREEMENT_IDS = {
    provideTruthfulInformation: IDS.PROVIDE_TRUTHFUL_INFORMATION,
    agreeToTermsAndConditions: IDS.AGREE_TO_TERMS_AND_CONDITIONS,
    consentToPrivacyNotice: IDS.CONSENT_TO_PRIVACY_NOTICE,
    authorizedToBindClientToAgreement: IDS.AUTHORIZED_TO_BIND_CLIENT_TO_AGREEMENT,
};

/**
 * Compares strictly with true, so an unanswered box gives false and not undefined. The result has
 * all four keys even for an empty draft, which makes it fit for default values as well as for a
 * request.
 */
export const getAgreements = (draft: Answers) => mapValues(AGREEMENT_IDS, (inputID) => draft[inputID] === true);

interface LastStepProps extends Pick<StepProps, 'draft' | 'stepNames' | 'stepIndex' | 'onBackButtonPress' | 'onSubmit'> {
    formID: OpenFormID;
    currency: string;
    isLoading?: boolean;
}

export function AgreementsStep({draft, stepIndex, ...step}: LastStepProps) {
    return <AgreementsFullStep {...step} inputIDs={AGREEMENT_IDS} defaultValues={getAgreements(draft)} startStepIndex={stepIndex} />;
}

/**
 * The currency stays in the rest props, so it reaches the form and also the link that opens the
 * signing page.
 */
export function SignatureStep({draft, stepIndex, ...step}: LastStepProps) {
    return (
        <DocusignFullStep
            {...step}
            inputID={IDS.ACH_AUTHORIZATION_FORM}
            defaultValue={readFiles(draft, IDS.ACH_AUTHORIZATION_FORM)}
            startStepIndex={stepIndex}
            onOpenSigningForm={() => openTrialPage(TRIAL_PAGES.SIGNATURE, {currency: step.currency})}
        />
    );
}
