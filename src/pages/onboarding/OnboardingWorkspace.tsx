/*
 * Presents the benefits of a workspace and lets the user take it or leave it. Continuing opens the
 * confirmation form, and nothing is created until that is submitted. Skipping ends the setup
 * through finish with personal spending as the engagement choice.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {Benefits} from './parts/Benefits';
import {OnboardingStep} from './parts/OnboardingStep';
import {useOnboarding} from './parts/useOnboarding';

/** Offers a workspace to somebody who tracks their own spending. */
export default function OnboardingWorkspace() {
    const {translate} = useLocalize();
    const {isColleague, finish} = useOnboarding();
    // The back target mirrors the way in: a colleague gave their name before the purpose question
    // and so returns to that question, while others came through the personal details.
    return (
        <OnboardingStep
            progress={70}
            title={translate('onboarding.workspace.title')}
            subtitle={translate('onboarding.workspace.subtitle')}
            continueText={translate('onboarding.workspace.createWorkspace')}
            onBack={() => Navigation.goBack((isColleague ? ROUTES.ONBOARDING_PURPOSE : ROUTES.ONBOARDING_PERSONAL_DETAILS).route)}
            onSkip={() => finish({engagementChoice: CONST.ONBOARDING_CHOICES.PERSONAL_SPEND})}
            onContinue={() => Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.getRoute())}
        >
            <Benefits
                benefits={[
                    ['Camera', translate('onboarding.workspace.explanationModal.descriptionOne')],
                    ['Tag', translate('onboarding.workspace.explanationModal.descriptionTwo')],
                    ['RealtimeReport', translate('onboarding.workspace.explanationModal.descriptionThree')],
                ]}
            />
        </OnboardingStep>
    );
}
