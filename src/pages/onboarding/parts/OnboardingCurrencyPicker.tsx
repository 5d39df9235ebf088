import {CurrencySelector} from '@src/components/forms/CurrencySelector';
import type {CurrencySelectorProps} from '@src/components/forms/CurrencySelector';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspaceCurrency} from './useWorkspaceCurrency';

/** The form input for the first workspace's currency. That is chosen on a page of its own, which leaves it in the draft. */
export function OnboardingCurrencyPicker(props: CurrencySelectorProps) {
    return (
        <CurrencySelector
            {...props}
            value={useWorkspaceCurrency()}
            shouldShowCurrencySymbol
            currencySelectorRoute={ROUTES.ONBOARDING_WORKSPACE_CURRENCY.getRoute(ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.route)}
        />
    );
}
