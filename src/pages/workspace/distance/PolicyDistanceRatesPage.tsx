/*
 * Lists the rates of a workspace in a searchable table and leads to adding, opening and
 * configuring them. Opening the page requests its data, while the rows are built from whatever
 * useDistanceRates holds at the time. The key of a rate in the unit's map serves as the row key,
 * and opening a row or dismissing its error finds the rate again through it.
 */
import {useEffect} from 'react';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearDistanceRateError, clearPolicyDistanceRateErrorFields, openPolicyDistanceRatesPage} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {EntryTable} from '../entries/EntryTable';
import {getRowMarks} from '../entries/getRowMarks';
import {useListMenu} from '../entries/useListMenu';
import {DISTANCE_FEATURE, useDistanceRates} from './useDistanceRates';

/**
 * Applies to the price column, which is there in the wide layout only; the narrow one carries the
 * price in the row's second line.
 */
const PRICE_WIDTH = 128;

/** What a workspace pays for a mile or a kilometre. */
export default function PolicyDistanceRatesPage() {
    const {translate, localeCompare} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {policyID, unit, rates, actions, getPriceText} = useDistanceRates();
    // Runs again if the page stays mounted while the workspace changes.
    useEffect(() => openPolicyDistanceRatesPage(policyID), [policyID]);
    // The price is formatted once per row and kept as text, so searching matches what the reader
    // sees, such as "0.70". Sorting goes by name under the rules of the user's language; a rate
    // without a name sorts as an empty text.
    const rows = Object.entries(rates)
        .map(([rateID, rate]) => ({
            keyForList: rateID,
            text: rate.name ?? '',
            alternateText: shouldUseNarrowLayout ? getPriceText(rate) : undefined,
            price: getPriceText(rate),
            isEnabled: !!rate.enabled,
            ...getRowMarks(rate),
        }))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    const moreItems = useListMenu({settingsRoute: ROUTES.WORKSPACE_DISTANCE_RATES_SETTINGS.getRoute(policyID)});
    const unitID = unit?.customUnitID ?? '';
    // A row can carry errors of the whole rate or errors of single fields, and the two are cleared
    // by different actions. The fallback covers a rate that has left the map by the time its error
    // is dismissed.
    const dismissError = (rateID: string) => {
        const {errors, errorFields} = rates[rateID] ?? {};
        if (isEmptyObject(errors)) {
            // Reached when the rate as a whole has no errors. The names of the failed fields are
            // passed so that the action knows which to clear; with errors under name and rate, the
            // list is ['name', 'rate'].
            clearPolicyDistanceRateErrorFields(policyID, unitID, rateID, Object.keys(errorFields ?? {}));
        } else {
            // Errors of the whole rate take precedence over those of its fields.
            clearDistanceRateError(policyID, unitID, rateID);
        }
    };
    return (
        <EntryTable
            testID="PolicyDistanceRatesPage"
            title={translate('workspace.common.distanceRates')}
            featureName={DISTANCE_FEATURE}
            description={translate('workspace.distanceRates.centrallyManage')}
            rows={rows}
            columns={[{title: translate('workspace.distanceRates.rate'), render: ({price}) => price, width: PRICE_WIDTH, isWideOnly: true}]}
            findLabel={translate('workspace.distanceRates.findRate')}
            getSearchTexts={({text, price}) => [text, price]}
            actions={actions}
            mainButton={{
                text: translate('workspace.distanceRates.addRate'),
                onPress: () => Navigation.navigate(ROUTES.WORKSPACE_CREATE_DISTANCE_RATE.getRoute(policyID)),
            }}
            moreItems={moreItems}
            onOpen={({keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_DISTANCE_RATE_DETAILS.getRoute(policyID, keyForList))}
            onDismissError={({keyForList}) => dismissError(keyForList)}
        />
    );
}
