/*
 * Takes the code that was sent to the work address and passes it to MergeIntoAccountAndLogin with
 * that address and the user's account ID. Nothing here waits for the outcome: the component reads
 * it from the onboarding record, whose fields decide between the code form, the blocked view and
 * moving on through useMoveOn. Skipping likewise only calls skipMergeAccountStep, without
 * navigating here. Going back restarts the step first and navigates once that promise has
 * resolved.
 */
import {useEffect} from 'react';
import {MagicCodeEntryForm} from '@src/components/people/ValidateCodeAction';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingErrorMessage, skipMergeAccountStep, restartMergeAccountStep} from '@src/libs/actions/onboarding';
import {isValidateCodeFormSubmitting, resendValidateCode} from '@src/libs/actions/people/Session';
import {MergeIntoAccountAndLogin} from '@src/libs/actions/people/Session/workEmail';
import {openOldDeckLink} from '@src/libs/actions/platform/Link';
import Navigation from '@src/libs/Navigation/Navigation';
import {OnboardingMergingAccountBlockedView} from './parts/OnboardingMergingAccountBlockedView';
import {OnboardingStep} from './parts/OnboardingStep';
import {useMoveOn} from './parts/useMoveOn';
import {useOnboarding} from './parts/useOnboarding';

/** The work address has an account already. Its code joins the two. */
export default function BaseOnboardingWorkEmailValidation() {
    const {translate} = useLocalize();
    const {onboarding, account, person, workEmail, isVsb, teamRoute} = useOnboarding();
    const [errorKey] = useLodex(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    const {isMergeAccountStepCompleted, isMergeAccountStepSkipped, isMergingAccountBlocked, shouldRedirectToClassicAfterMerge} =
        onboarding ?? {};

    // Both true and false count as an outcome; undefined alone means that the step is still open.
    // Testing for truthiness would hold the user here after a false.
    const isOver = isMergeAccountStepCompleted !== undefined;
    const leavesForClassic = isOver && !!shouldRedirectToClassicAfterMerge;
    // A teamRoute wins over the rest. Without one, a skipped merge leads to the purpose question
    // and any other outcome to the workspaces.
    const next = teamRoute ?? (isMergeAccountStepSkipped ? ROUTES.ONBOARDING_PURPOSE : ROUTES.ONBOARDING_WORKSPACES).route;
    // The older product opens in the browser, so this window must not be left at a question that is answered.
    useMoveOn(isOver ? next : undefined);
    // The dependency is a boolean, so later renders in which it stays true do not open the link
    // again.
    useEffect(() => {
        if (leavesForClassic) {
            openOldDeckLink(CONST.OLDDECK_URLS.INBOX);
        }
    }, [leavesForClassic]);

    // This return has to stay below the hooks, because React needs the same hooks in the same
    // order on each render.
    if (isMergingAccountBlocked) {
        return <OnboardingMergingAccountBlockedView workEmail={workEmail} isVsb={isVsb} />;
    }
    return (
        <OnboardingStep
            progress={15}
            title={translate('onboarding.workEmailValidation.title')}
            subtitle={translate('onboarding.workEmailValidation.magicCodeSent', {workEmail})}
            error=""
            onBack={() => void restartMergeAccountStep().then(() => Navigation.goBack(ROUTES.ONBOARDING_WORK_EMAIL.route))}
            onSkip={skipMergeAccountStep}
        >
            <MagicCodeEntryForm
                validateCodeActionErrorField="mergeIntoAccountAndLogIn"
                validateError={errorKey ? {invalidCodeError: errorKey} : undefined}
                isLoading={isValidateCodeFormSubmitting(account)}
                handleSubmitForm={(code) => void MergeIntoAccountAndLogin(workEmail, code, person.accountID)}
                sendValidateCode={() => resendValidateCode(workEmail)}
                clearError={() => setOnboardingErrorMessage(null)}
            />
        </OnboardingStep>
    );
}
