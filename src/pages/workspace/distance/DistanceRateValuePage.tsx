/*
 * Serves four addresses with one component: the route name decides whether the name, the price,
 * the tax rate or the reclaimable part of a distance rate is edited. The addressed rate comes from
 * useDistanceRates, and the four panes share their frame properties and one save helper. That
 * helper sends the complete rate with the change laid over it, so a pane supplies nothing but the
 * fields it alters.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import type {distanceValuePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    updateDistanceTaxClaimableValue,
    updateDistanceTaxRate,
    updatePolicyDistanceRateName,
    updatePolicyDistanceRateValue,
} from '@src/libs/actions/workspaces';
import {validateTaxClaimableValue} from '@src/libs/workspaces/DistanceRateUtils';
import {getNameLengthError} from '@src/libs/workspaces/PolicyUtils';
import type {CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import type {PaneProps} from '../entries/PaneProps';
import {TaxChoicePane} from '../entries/TaxChoicePane';
import {PricePane} from './PricePane';
import {DISTANCE_FEATURE, useDistanceRates} from './useDistanceRates';

/** Changes the name, the price or the tax of a distance rate. */
export default function DistanceRateValuePage({route}: PaneProps<typeof distanceValuePanes>) {
    const {translate} = useLocalize();
    const {policyID, unit, rates, rateID, rate} = useDistanceRates();
    // Spread first into the panes below, so that a property given afterwards would win. An address
    // whose rate does not exist, or no longer does, blocks the pane, and going back leads to the
    // details of the same rate.
    const pane = {
        testID: 'DistanceRateValuePage',
        featureName: DISTANCE_FEATURE,
        shouldBeBlocked: !rate,
        backButtonRoute: ROUTES.WORKSPACE_DISTANCE_RATE_DETAILS.getRoute(policyID, rateID),
    };
    // The merge is shallow: a change that contains attributes replaces the old attributes
    // altogether, which is why callers spread the present ones into it. Without a unit or a rate
    // nothing is sent.
    const save = (action: typeof updateDistanceTaxRate, change: Partial<CustomUnitRate>) =>
        unit && rate && action(policyID, unit, [{...rate, ...change}]);
    // Returns a translation key, or whatever the length check gives. The rate itself is left out
    // of the comparison, since otherwise its unchanged name would count as taken. The comparison
    // is exact, so "Car" and "car" are different names.
    const getNameError = (name: string) => {
        if (Object.values(rates).some((other) => other.customUnitRateID !== rateID && other.name === name)) {
            return 'workspace.distanceRates.errors.existingRateName';
        }
        return name ? getNameLengthError(name, CONST.MAX_LENGTH_256) : 'workspace.distanceRates.errors.rateNameRequired';
    };
    // The stored field called rate is a number in hundredths; it is renamed so as not to clash
    // with the rate object. While the object is missing, the price is 0.
    const {rate: price = 0, currency, attributes} = rate ?? {};
    switch (route.name) {
        case 'WORKSPACE_DISTANCE_RATE_NAME_EDIT':
            return (
                <TextPane
                    {...pane}
                    title={translate('common.name')}
                    value={rate?.name}
                    getError={getNameError}
                    onSave={(name) => name !== rate?.name && save(updatePolicyDistanceRateName, {name})}
                />
            );
        // No comparison with the old price is needed here, because PricePane does not call onSave
        // when the number is unchanged.
        case 'WORKSPACE_DISTANCE_RATE_EDIT':
            return (
                <PricePane
                    {...pane}
                    {...{price, currency}}
                    title={translate('workspace.distanceRates.rate')}
                    onSave={(next) => save(updatePolicyDistanceRateValue, {rate: next})}
                />
            );
        // The current attributes are kept alongside the new tax rate, so the reclaimable share
        // survives the change.
        case 'WORKSPACE_DISTANCE_RATE_TAX_RATE_EDIT':
            return (
                <TaxChoicePane
                    {...pane}
                    title={translate('workspace.taxes.taxRate')}
                    value={attributes?.taxRateExternalID}
                    onSelect={(taxRateExternalID) => save(updateDistanceTaxRate, {attributes: {...attributes, taxRateExternalID}})}
                />
            );
        // The share is stored as a fraction but edited as an amount. A price of 70 with a share of
        // 0.5 is shown as 35 hundredths, that is 0.35; entering 0.14 comes back as 14 and is saved
        // as 14 / 70 = 0.2. Because of this, a later change of the price moves the amount and
        // leaves the share as it was.
        default:
            return (
                <PricePane
                    {...pane}
                    title={translate('workspace.taxes.taxReclaimableOn')}
                    price={price * (attributes?.taxClaimablePercentage ?? 0)}
                    currency={currency}
                    getError={(taxClaimableValue) => validateTaxClaimableValue({taxClaimableValue}, rate, translate).taxClaimableValue}
                    onSave={(part) =>
                        save(updateDistanceTaxClaimableValue, {attributes: {...attributes, taxClaimablePercentage: part / price || 0}})
                    }
                />
            );
    }
}
