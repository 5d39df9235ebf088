/*
 * Gathers the holder's stored details, the form's draft and the card list into the values and
 * flags that the details flow runs on. The steps use the values, the flow waits on isLoading, and
 * the magic code page closes on isComplete.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {awaitsShippingDetails, getSubstepValues, lacksCardHolderDetails} from '@src/libs/cards/cardHolder';

/** What the flow knows of the holder so far, and whether the service lacks nothing any more. */
export function useCardHolderValues() {
    const [details, reading] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const [draft, draftReading] = useLodex(LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM_DRAFT);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const {isOffline} = useNetwork();
    const [cards] = useLodex(LODEXKEYS.CARD_LIST);
    const countryCode = useOwnCountryCode();
    // Details that are absent count as loading only while the app loads online; offline they might
    // not arrive, so the empty form is shown. Completion is judged by the stored details and not
    // by the draft, and it also needs no stored errors and no card that still awaits shipping
    // details.
    return {
        details,
        values: getSubstepValues(details, draft),
        countryCode,
        isLoading: reading.status === 'loading' || draftReading.status === 'loading' || (!details && !!isLoadingApp && !isOffline),
        isComplete:
            !lacksCardHolderDetails(details) &&
            !hasErrors({errors: details?.errors}) &&
            !Object.values(cards ?? {}).some(awaitsShippingDetails),
    };
}
