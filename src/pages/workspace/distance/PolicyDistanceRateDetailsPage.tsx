/*
 * Shows one rate with its switch, its actions and a row for each setting that can be edited.
 * Values and actions come from useDistanceRates, and the rows lead to the addresses that
 * DistanceRateValuePage serves. Errors are shown on two levels: feedback for the rate as a whole,
 * and marks for its single fields.
 */
import type {distanceValuePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {clearDistanceRateError} from '@src/libs/actions/workspaces';
import {convertAmountToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {findTaxRate} from '@src/libs/workspaces/TaxUtils';
import {EntryPane} from '../entries/EntryPane';
import {getEntryFeedback} from '../entries/getEntryFeedback';
import {useFieldMarks} from '../entries/useFieldMarks';
import {DISTANCE_FEATURE, useDistanceRates} from './useDistanceRates';

/** One distance rate of a workspace. */
export default function PolicyDistanceRateDetailsPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, unit, rateID, rate, actions, hasTax, getPriceText} = useDistanceRates();
    // The arguments after the rate are the path to it within the policy: custom units, this unit,
    // its rates, this rate. It has to match where the rate is stored, as the marks of the single
    // fields below are looked up through it.
    const marksOf = useFieldMarks(rate, 'customUnits', unit?.customUnitID ?? '', 'rates', rateID);
    // The key type limits this to the value panes, so a row cannot be pointed at a route that
    // DistanceRateValuePage is not registered for in that list.
    const routeOf = (pane: keyof typeof distanceValuePanes) => ROUTES[pane].getRoute(policyID, rateID);
    // A rate without attributes gets no tax ID and a share of 0, so the lookup and the
    // multiplication below need no checks of their own.
    const {taxRateExternalID = '', taxClaimablePercentage = 0} = rate?.attributes ?? {};
    // Decides two things below: without a match the tax row has no value, and the reclaimable row
    // is left out, because there is no tax to reclaim.
    const tax = findTaxRate(policy, taxRateExternalID);
    // Both tax rows depend on hasTax, which needs tax tracking on the workspace and on the unit.
    // The reclaimable amount is worked out for display from the share: a rate of 70 with a share
    // of 0.5 gives 35, shown as 0.35 in the rate's currency. While tax is off, the list holds
    // false in place of those rows.
    return (
        <EntryPane
            testID="PolicyDistanceRateDetailsPage"
            title={rate?.name ?? ''}
            featureName={DISTANCE_FEATURE}
            shouldBeBlocked={!rate}
            backButtonRoute={ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(policyID)}
            entryKey={rateID}
            actions={actions}
            feedback={getEntryFeedback(rate, () => clearDistanceRateError(policyID, unit?.customUnitID ?? '', rateID))}
            status={{isOn: !!rate?.enabled, ...marksOf('enabled')}}
            settings={[
                {
                    label: translate('common.name'),
                    value: rate?.name,
                    route: routeOf('WORKSPACE_DISTANCE_RATE_NAME_EDIT'),
                    ...marksOf('name'),
                },
                {
                    label: translate('workspace.distanceRates.rate'),
                    value: getPriceText(rate ?? {}),
                    route: routeOf('WORKSPACE_DISTANCE_RATE_EDIT'),
                    ...marksOf('rate'),
                },
                hasTax && {
                    label: translate('workspace.taxes.taxRate'),
                    value: tax && `${tax.name} (${tax.value})`,
                    route: routeOf('WORKSPACE_DISTANCE_RATE_TAX_RATE_EDIT'),
                    ...marksOf('taxRateExternalID'),
                },
                hasTax &&
                    !!tax && {
                        label: translate('workspace.taxes.taxReclaimableOn'),
                        value: consult(() => convertAmountToDisplayString(taxClaimablePercentage * (rate?.rate ?? 0), rate?.currency)),
                        route: routeOf('WORKSPACE_DISTANCE_RATE_TAX_RECLAIMABLE_ON_EDIT'),
                        ...marksOf('taxClaimablePercentage'),
                    },
            ]}
        />
    );
}
