/*
 * Lets a price be typed in the shared price pane and turns it into a new, enabled rate of the
 * workspace's distance unit. The pane does the checking and the conversion, so what arrives here
 * is ready to be stored.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyDistanceRate} from '@src/libs/actions/workspaces';
import {getOptimisticRateName} from '@src/libs/workspaces/DistanceRateUtils';
import {generateCustomUnitID} from '@src/libs/workspaces/PolicyUtils';
import {PricePane} from './PricePane';
import {DISTANCE_FEATURE, useDistanceRates} from './useDistanceRates';

/** Adds a distance rate, under the first name that is free. */
export default function CreateDistanceRatePage() {
    const {translate} = useLocalize();
    const {policyID, policy, unit, rates} = useDistanceRates();
    // The price comes in hundredths of the currency: 0.70 in the field arrives as 70.
    const create = (rate: number) => {
        // The ID and the name are made at saving time, so the name is proposed against the rates
        // as last rendered, not as they were when the page opened.
        const entry = {
            customUnitRateID: generateCustomUnitID(),
            name: getOptimisticRateName(rates),
            rate,
            currency: policy?.outputCurrency,
            enabled: true,
        };
        createPolicyDistanceRate(policyID, unit?.customUnitID ?? '', entry);
    };
    return (
        <PricePane
            testID="CreateDistanceRatePage"
            title={translate('workspace.distanceRates.addRate')}
            label={translate('workspace.distanceRates.rate')}
            featureName={DISTANCE_FEATURE}
            isCreating
            shouldBeBlocked={!unit}
            onSave={create}
        />
    );
}
