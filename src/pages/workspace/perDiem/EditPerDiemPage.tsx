/*
 * Edits one value of a per-diem rate, with the route's name choosing which: destination, subrate
 * name, amount or currency. Destination and currency belong to the rate and are saved with its ID
 * alone, while the name and amount of a subrate need the subrate's ID as well. The four panes
 * share one set of props for blocking and for the way back. Each of them compares the new value
 * with the stored one and calls its action only when they differ.
 */
import {AmountWithoutCurrencyInput} from '@src/components/forms/AmountForm';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {InputWrapper} from '@src/components/forms/Form';
import {FIELD, FieldPane} from '@src/components/workspaces/FieldPane';
import {TextPane} from '@src/components/workspaces/TextPane';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import type {perDiemValuePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {
    editPerDiemRateAmount,
    editPerDiemRateCurrency,
    editPerDiemRateDestination,
    editPerDiemRateSubrate,
} from '@src/libs/actions/workspaces';
import {convertToBackendAmount, convertToFrontendAmountAsString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PaneProps} from '../entries/PaneProps';
import {PER_DIEM_FEATURE, usePerDiem} from './usePerDiem';

/**
 * This is a translation key, whereas the length error below comes back already translated with its
 * numbers filled in. The panes get either kind from getNameError.
 */
const REQUIRED = 'common.error.fieldRequired';

/**
 * A NaN that comes out of the conversion becomes 0, so callers can compare plain numbers and treat
 * 0 as no amount.
 */
const toAmount = (text: string) => convertToBackendAmount(Number(text)) || 0;

/**
 * Checks the name of a destination or subrate by its length alone. A text exactly at the limit
 * passes, one character more is refused, and an empty one is reported as required. Nothing is
 * trimmed here, so a single space counts as one character.
 */
function getNameError({length}: string) {
    const limit = CONST.MAX_LENGTH_256;
    if (length > limit) {
        return translateLocal('common.error.characterLimitExceedCounter', {length, limit});
    }
    return length === 0 ? REQUIRED : undefined;
}

/** Changes one value of a subrate, or of the destination that it belongs to. */
export default function EditPerDiemPage({route}: PaneProps<typeof perDiemValuePanes>) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, rateID, rate, subRateID, subRate} = usePerDiem();
    const destination = rate?.name ?? '';
    const backButtonRoute = ROUTES.WORKSPACE_PER_DIEM_DETAILS.getRoute(policyID, rateID, subRateID);
    // When the IDs in the route match no subrate, each pane is blocked, also those for destination
    // and currency, which only change the rate. The way back leads to the details of this same
    // subrate.
    const pane = {testID: 'EditPerDiemPage', featureName: PER_DIEM_FEATURE, shouldBeBlocked: !subRate, backButtonRoute};
    switch (route.name) {
        case 'WORKSPACE_PER_DIEM_EDIT_DESTINATION':
            return (
                <TextPane
                    {...pane}
                    title={translate('common.destination')}
                    description={translate('workspace.perDiem.editDestinationSubtitle', {destination})}
                    value={destination}
                    getError={getNameError}
                    onSave={(text) => text !== destination && editPerDiemRateDestination(policyID, rateID, text)}
                />
            );
        case 'WORKSPACE_PER_DIEM_EDIT_SUBRATE':
            return (
                <TextPane
                    {...pane}
                    title={translate('common.subrate')}
                    value={subRate?.name}
                    getError={getNameError}
                    onSave={(text) => text !== subRate?.name && editPerDiemRateSubrate(policyID, rateID, subRateID, text)}
                />
            );
        // The stored amount is in backend units and the field shows its frontend form. Check and
        // comparison both convert the text first, so "5" and "5.00" count as the same amount and
        // saving one over the other sends nothing. Negative amounts are allowed and only zero is
        // refused. A missing or zero rate starts the field empty.
        case 'WORKSPACE_PER_DIEM_EDIT_AMOUNT':
            return (
                <FieldPane
                    {...pane}
                    title={translate('workspace.perDiem.amount')}
                    getError={(text) => (toAmount(text) === 0 ? REQUIRED : undefined)}
                    onSave={(text) =>
                        toAmount(text) !== Number(subRate?.rate) && editPerDiemRateAmount(policyID, rateID, subRateID, toAmount(text))
                    }
                >
                    <InputWrapper
                        {...FIELD}
                        InputComponent={AmountWithoutCurrencyInput}
                        label={translate('workspace.perDiem.amount')}
                        defaultValue={subRate?.rate ? consult(() => convertToFrontendAmountAsString(Number(subRate.rate))) : ''}
                        shouldAllowNegative
                        autoFocus
                    />
                </FieldPane>
            );
        // Takes the route that no case above matches, which is the currency one. There is no form
        // here: the pick itself is the save, so this branch has to go back on its own, and it does
        // so even when the current currency is picked again.
        default:
            return (
                <WorkspacePane
                    {...pane}
                    title={translate('common.currency')}
                    description={translate('workspace.perDiem.editCurrencySubtitle', {destination})}
                >
                    <CurrencySelectionList
                        searchInputLabel={translate('common.search')}
                        initiallySelectedCurrencyCode={rate?.currency}
                        onSelect={({currencyCode}) => {
                            if (currencyCode !== rate?.currency) {
                                editPerDiemRateCurrency(policyID, rateID, currencyCode);
                            }
                            Navigation.goBack(backButtonRoute);
                        }}
                    />
                </WorkspacePane>
            );
    }
}
