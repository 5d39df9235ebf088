import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLodex} from '@src/hooks/useLodex';

/** The currency that the first workspace will have: the chosen one, else that of the user's country. */
export function useWorkspaceCurrency(): string {
    const {localCurrencyCode} = useCurrentUserPersonalDetails();
    const [chosen] = useLodex(LODEXKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM_DRAFT, {selector: (draft) => draft?.currency});
    return (typeof chosen === 'string' && chosen) || localCurrencyCode || CONST.CURRENCY.USD;
}
