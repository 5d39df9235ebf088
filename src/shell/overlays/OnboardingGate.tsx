/*
 * Decides, once the stored values are known, whether the setup questions are due, and moves the
 * navigation to match. While they are due, a screen inside the flow has its path saved and a
 * screen outside it starts the flow again from that path. When they are not due, an open flow is
 * dismissed. It draws nothing itself.
 */
import {useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingLastVisitedPath, startOnboardingFlow} from '@src/libs/actions/onboarding';
import {GoogleTagManager} from '@src/libs/diagnostics/Telemetry/GoogleTagManager';
import {isOnboardingFlowName} from '@src/libs/Navigation/helpers/routeNames';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {mustSetUpTwoFactor} from '@src/libs/Navigation/helpers/twoFactorGate';
import Navigation from '@src/libs/Navigation/Navigation';
import {isEmailPublicDomain} from '@src/libs/people/LoginUtils';
import {getSession} from '@src/libs/people/SessionUtils';
import {emailSelector, hasCompletedGuidedSetupFlowSelector, isActingAsDelegateSelector} from '@src/libs/store/selectors/account';

/** Keeps a new user at the setup questions until they are answered, and everybody else away from them. */
export function OnboardingGate() {
    const [onboarding, onboardingReading] = useLodex(LODEXKEYS.NVP_ONBOARDING);
    const [savedPath = '', pathReading] = useLodex(LODEXKEYS.ONBOARDING_LAST_VISITED_PATH);
    const [account, accountReading] = useLodex(LODEXKEYS.ACCOUNT);
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    const [purpose = null] = useLodex(LODEXKEYS.ONBOARDING_PURPOSE_SELECTED);
    const [companySize = null] = useLodex(LODEXKEYS.ONBOARDING_COMPANY_SIZE);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const screen = useRootNavigationState((state) => getFocusedRoute(state)?.name);

    // Loading must be exactly false, as undefined means that this value has not been read yet.
    // Deciding earlier would rest on missing values and could open or dismiss the flow wrongly.
    const isKnown = isLoadingApp === false && [onboardingReading, pathReading, accountReading].every(({status}) => status === 'loaded');
    // Somebody acting as a delegate, or who still has to set up two-factor authentication, is not
    // held at the questions even if they are unanswered.
    const isDue = !hasCompletedGuidedSetupFlowSelector(onboarding) && !isActingAsDelegateSelector(account) && !mustSetUpTwoFactor(account);

    // An effect event sees the latest values without making them dependencies. The effect below
    // saves the path itself, so with savedPath as a dependency each save would run it again.
    const start = useEffectEvent(() => {
        // A link from outside has laid its page over them.
        Navigation.removeScreenFromNavigationState(NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR);
        // A refused setup takes back the offer that followed it.
        Navigation.removeScreenFromNavigationState(NAVIGATORS.TEST_DRIVE_MODAL_NAVIGATOR);
        // A saved path shows that the flow was entered before, so the sign-up is not published
        // again when it resumes.
        if (!savedPath) {
            GoogleTagManager.publishEvent(CONST.ANALYTICS.EVENT.SIGN_UP, getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID);
        }
        // The opening questions are not put again to somebody who has come further.
        const isAtWorkEmail = !savedPath || savedPath.includes(ROUTES.ONBOARDING_WORK_EMAIL.route);
        // Without a saved path both flags follow the email and the account. With a path at a later
        // step both are false, and at the work email step the public domain still counts while the
        // accessible policies do not.
        startOnboardingFlow({
            isUserFromPublicDomain: isAtWorkEmail && isEmailPublicDomain(email),
            hasAccessiblePolicies: !savedPath && !!account?.hasAccessibleDomainPolicies,
            onboardingValuesParam: onboarding,
            currentOnboardingPurposeSelected: purpose,
            currentOnboardingCompanySize: companySize,
            onboardingInitialPath: savedPath,
        });
    });
    // The screen is a dependency so that each move is judged anew: a step within the flow updates
    // the saved path, and leaving the flow brings the user back.
    useEffect(() => {
        if (!isKnown) {
            return;
        }
        if (isDue && isOnboardingFlowName(screen)) {
            setOnboardingLastVisitedPath(Navigation.getActiveRoute());
        } else if (isDue) {
            start();
        } else if (Navigation.isOnboardingFlow()) {
            Navigation.dismissModal();
        }
    }, [isKnown, isDue, screen]);
    return null;
}
