/*
 * Asks for a work address, or lets the user skip the question. Submitting and skipping choose no
 * route themselves: the next one is derived on each render from the onboarding values in the store
 * and given to useMoveOn. When merging the accounts is blocked, another view replaces the form and
 * its back button restarts the step.
 */
import {Str} from '@commonkit/str';
import {TextInput} from '@src/components/controls/TextInput';
import {InputWrapper} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {skipMergeAccountStep, restartMergeAccountStep} from '@src/libs/actions/onboarding';
import {AddWorkEmail} from '@src/libs/actions/people/Session/workEmail';
import Log from '@src/libs/diagnostics/Log';
import {translateLocal} from '@src/libs/formats/Localize';
import {isDomainPublic} from '@src/libs/people/LoginUtils';
import {Benefits} from './parts/Benefits';
import {OnboardingFormStep} from './parts/OnboardingFormStep';
import {OnboardingMergingAccountBlockedView} from './parts/OnboardingMergingAccountBlockedView';
import {useMoveOn} from './parts/useMoveOn';
import {useOnboarding} from './parts/useOnboarding';

const FORM_ID = LODEXKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM;

/**
 * Returns undefined for an acceptable address and a translated message otherwise. A malformed
 * address and one at a public mail domain get the same message.
 */
function getAddressError(userEmail: string) {
    // Without an @ there is no second part, and the empty string keeps toLowerCase below from
    // failing. Lower case is used for the lookup only, so capitals in the domain do not hide a
    // public one.
    const domain = userEmail.split('@')[1] ?? '';
    if (Str.isValidEmail(userEmail) && !isDomainPublic(domain.toLowerCase())) {
        return undefined;
    }
    Log.hmmm('User is trying to add an invalid work email', {userEmail, domain});
    return translateLocal('onboarding.workEmailValidationError.publicEmail');
}

/** Asks somebody with a private address for that of their work, where their colleagues may be waiting. */
export default function BaseOnboardingWorkEmail() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {onboarding, workEmail, isVsb, teamRoute} = useOnboarding();
    const [isLoading] = useLodex(FORM_ID, {selector: (form) => form?.isLoading});
    const {shouldValidate, isMergeAccountStepCompleted, isMergeAccountStepSkipped, isMergingAccountBlocked} = onboarding ?? {};

    // Compared with undefined because false is an answer too: shouldValidate set to false still
    // moves the user on.
    const isAnswered = shouldValidate !== undefined || isMergeAccountStepCompleted !== undefined;
    // A team route comes first. Without one, somebody who skipped goes to the purpose, and
    // somebody who gave an address goes to the private domain step.
    const next = teamRoute ?? (isMergeAccountStepSkipped ? ROUTES.ONBOARDING_PURPOSE : ROUTES.ONBOARDING_PRIVATE_DOMAIN).route;
    // Validating the address takes precedence over all of those, the team route included.
    const route = shouldValidate ? ROUTES.ONBOARDING_WORK_EMAIL_VALIDATION.route : next;
    // Gets undefined until there is an answer, so no route is passed on while the form is still
    // open. As a hook it has to stay above the return for the blocked view.
    useMoveOn(isAnswered ? route : undefined, !!shouldValidate);

    if (isMergingAccountBlocked) {
        return <OnboardingMergingAccountBlockedView workEmail={workEmail} isVsb={isVsb} onBack={() => void restartMergeAccountStep()} />;
    }
    // Being offline is checked first, so the address is then neither examined nor logged. The
    // address is lowercased only on submit; the draft keeps what was typed.
    return (
        <OnboardingFormStep
            formID={FORM_ID}
            progress={10}
            greeting={translate('onboarding.explanationModal.title')}
            title={translate('onboarding.workEmail.title')}
            subtitle={translate('onboarding.workEmail.subtitle')}
            continueText={translate('onboarding.workEmail.addWorkEmail')}
            isLoading={isLoading}
            validate={({onboardingWorkEmail}) => ({
                onboardingWorkEmail: isOffline ? 'onboarding.workEmailValidationError.offline' : getAddressError(onboardingWorkEmail),
            })}
            onSubmit={({onboardingWorkEmail}) => AddWorkEmail(onboardingWorkEmail.toLowerCase())}
            onSkip={skipMergeAccountStep}
        >
            <InputWrapper
                formID={FORM_ID}
                InputComponent={TextInput}
                inputID="onboardingWorkEmail"
                label={translate('common.workEmail')}
                inputMode="email"
                spellCheck={false}
                shouldSaveDraft
                autoFocus
            />
            <Benefits
                benefits={[
                    ['EmailAddress', translate('onboarding.workEmail.explanationModal.descriptionOne')],
                    ['Members', translate('onboarding.workEmail.explanationModal.descriptionTwo')],
                    ['Puzzle', translate('onboarding.workEmail.explanationModal.descriptionThree')],
                ]}
            />
        </OnboardingFormStep>
    );
}
