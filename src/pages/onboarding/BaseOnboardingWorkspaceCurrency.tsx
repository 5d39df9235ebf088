/*
 * Lets the user pick the currency of the workspace being set up. The choice is written into the
 * draft of the workspace details form, not to a workspace, so it takes effect when that form is
 * submitted. The screen closes itself after a choice.
 */
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setDraftValues} from '@src/libs/actions/interface/FormActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {OnboardingStep} from './parts/OnboardingStep';
import {useWorkspaceCurrency} from './parts/useWorkspaceCurrency';

export default function BaseOnboardingWorkspaceCurrency({route}: {route: {params?: {backTo?: string}}}) {
    const {translate} = useLocalize();
    const currency = useWorkspaceCurrency();
    // Used by the back button and after a choice alike. Without a backTo parameter it returns to
    // the confirmation form.
    const goBack = () => Navigation.goBack(route.params?.backTo ?? ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.route);
    return (
        <OnboardingStep isList progress={100} title={translate('common.currency')} onBack={goBack}>
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={currency}
                onSelect={({currencyCode}) =>
                    void setDraftValues(LODEXKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM, {currency: currencyCode}).then(goBack)
                }
            />
        </OnboardingStep>
    );
}
