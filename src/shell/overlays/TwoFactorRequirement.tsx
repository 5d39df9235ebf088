import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useLodex} from '@src/hooks/useLodex';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import {isTwoFactorSetupRoute, mustSetUpTwoFactor} from '@src/libs/Navigation/helpers/twoFactorGate';
import Navigation from '@src/libs/Navigation/Navigation';

/** Leads to the page that asks for two-factor authentication, from wherever else the user is while that is required. */
export function TwoFactorRequirement() {
    const [isRequired = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: mustSetUpTwoFactor});
    const screen = useRootNavigationState((state) => getFocusedRoute(state)?.name);
    useEffect(() => {
        if (isRequired && !isTwoFactorSetupRoute(Navigation.getActiveRoute())) {
            Navigation.navigate(ROUTES.REQUIRE_TWO_FACTOR_AUTH);
        }
    }, [isRequired, screen]);
    return null;
}
