import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {getCorpayOnboardingFields} from '@src/libs/actions/payments/corpay';

/** The provider's lists to choose from. Asks when the step opens, and whenever the connection comes back. */
export function usePicklists(country: string) {
    const {isOffline} = useNetwork();
    const [fields] = useLodex(LODEXKEYS.CORPAY_ONBOARDING_FIELDS);
    useEffect(() => {
        if (!isOffline) {
            getCorpayOnboardingFields(country);
        }
    }, [country, isOffline]);
    return fields?.picklists;
}
