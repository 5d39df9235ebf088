/*
 * Sends a user to one of two welcome pages as soon as the account is ready for it. Several store
 * values are boiled down to one route or something falsy, and a single effect navigates when a
 * route first appears.
 */
import {useEffect, useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLodex} from '@src/hooks/useLodex';
import {mustSetUpTwoFactor} from '@src/libs/Navigation/helpers/twoFactorGate';
import Navigation from '@src/libs/Navigation/Navigation';
import {isProductTrainingDismissed} from '@src/libs/onboarding/isProductTrainingDismissed';
import {hasCompletedGuidedSetupFlowSelector, isActingAsDelegateSelector, tryNewDeckLodexSelector} from '@src/libs/store/selectors/account';

/** Welcomes, once, somebody who comes from the older product: moved over for good, or sent here to try this one. */
export function WelcomeGate() {
    const [origin] = useLodex(LODEXKEYS.NVP_TRY_NEW_DECK, {selector: tryNewDeckLodexSelector});
    // The status tells "nothing dismissed" from "not loaded yet". Without it, somebody who
    // dismissed the welcome long ago could be sent there again during loading.
    const [dismissed, {status}] = useLodex(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    const [isSetUp] = useLodex(LODEXKEYS.NVP_ONBOARDING, {selector: hasCompletedGuidedSetupFlowSelector});
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const hasWelcomed = useRef(false);

    const isFree =
        isLoadingApp === false && status === 'loaded' && isSetUp && !isActingAsDelegateSelector(account) && !mustSetUpTwoFactor(account);
    const isMoved = origin?.hasBeenAddedToNudgeMigration && !isProductTrainingDismissed(CONST.MIGRATED_USER_WELCOME_MODAL, dismissed);
    // A missing origin or field gives undefined, which doesn't count as trying.
    const isTrying = origin?.isHybridAppOnboardingCompleted === false;
    // If both hold, the welcome for moved users wins.
    const route = isFree && ((isMoved && ROUTES.MIGRATED_USER_WELCOME_MODAL) || (isTrying && ROUTES.EXPLANATION_MODAL_ROOT));
    useEffect(() => {
        if (route && !hasWelcomed.current) {
            // The ref outlasts changes of the route. When a moved user who is also trying
            // dismisses the first welcome, the route changes to the explanation page, and this
            // keeps that from opening as a second one.
            hasWelcomed.current = true;
            Navigation.navigate(route);
        }
    }, [route]);
    return null;
}
