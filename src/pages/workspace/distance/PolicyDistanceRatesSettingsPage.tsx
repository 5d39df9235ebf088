/*
 * Edits what the rates have in common: the unit of distance, the default category and whether tax
 * is tracked. These belong to the custom unit, not to a single rate, so each control saves to the
 * unit and shows its own pending state or error. Tax depends on two switches, one for the
 * workspace and one for this unit, and the second can be used only while the first is on.
 */
import {Str} from '@commonkit/str';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ChoiceInput} from '@src/components/forms/ChoiceInput';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {enableDistanceRequestTax, setPolicyDistanceRatesUnit} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getUnitTranslationKey} from '@src/libs/workspaces/PolicyUtils';
import {DefaultCategoryRow} from '../entries/DefaultCategoryRow';
import {useFieldMarks} from '../entries/useFieldMarks';
import {useHasCategories} from '../entries/useHasCategories';
import {DISTANCE_FEATURE, useDistanceRates} from './useDistanceRates';

/**
 * The order here is the order of the choices on the page.
 */
const UNITS = [CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS, CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES];

/** What holds for all distance rates of a workspace. */
export default function PolicyDistanceRatesSettingsPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    // hasTax is true when both the workspace and the unit track tax, so it is what the switch
    // shows, not the unit's stored flag alone.
    const {policyID, policy, unit, hasTax} = useDistanceRates();
    const hasCategories = useHasCategories();
    // The path ends at the unit, without a rate, because the fields marked below, attributes and
    // taxEnabled, are the unit's.
    const marksOf = useFieldMarks(unit, 'customUnits', unit?.customUnitID ?? '');
    // Looks at the workspace's switch alone. If that is off while the unit still has taxEnabled
    // set, hasTax is false as well: the switch below shows off, is locked, and explains itself
    // with a link to the workspace's features.
    const isTaxOff = !policy?.tax?.trackingEnabled;
    // Called by the link inside the translated explanation. Going back with a target route returns
    // to the features page, where tax can be turned on.
    const openFeatures = () => Navigation.goBack(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID));
    // The check on unit repeats shouldBeBlocked for a reason: it lets the handlers inside use the
    // unit without guarding against undefined. Choosing the unit that is already set sends
    // nothing. The tax switch passes the present attributes along with the new flag, so the unit
    // of distance is not lost when tax is toggled.
    return (
        <WorkspacePane
            testID="PolicyDistanceRatesSettingsPage"
            title={translate('common.settings')}
            featureName={DISTANCE_FEATURE}
            shouldBeBlocked={!unit}
            shouldUseScrollView
        >
            {!!unit && (
                <>
                    <OfflineWithFeedback {...marksOf('attributes')} errorRowStyles={styles.ph5}>
                        <ChoiceInput
                            label={translate('workspace.distanceRates.unit')}
                            choices={UNITS.map((value) => ({
                                value,
                                text: Str.recapitalize(translate(getUnitTranslationKey(value) ?? 'common.miles')),
                            }))}
                            value={unit.attributes?.unit}
                            onInputChange={(chosen) =>
                                chosen !== unit.attributes?.unit && setPolicyDistanceRatesUnit(policyID, unit, chosen)
                            }
                        />
                    </OfflineWithFeedback>
                    {hasCategories && <DefaultCategoryRow policyID={policyID} unit={unit} />}
                    <SwitchRow
                        {...marksOf('taxEnabled')}
                        label={translate('workspace.distanceRates.trackTax')}
                        explanation={
                            isTaxOff && (
                                <RenderHTML
                                    html={translateHTML('workspace.distanceRates.taxFeatureNotEnabledMessage')}
                                    onLinkPress={openFeatures}
                                />
                            )
                        }
                        isOn={hasTax}
                        disabled={isTaxOff}
                        onToggle={(taxEnabled) =>
                            enableDistanceRequestTax(policyID, unit.name, unit.customUnitID, {...unit.attributes, taxEnabled})
                        }
                    />
                </>
            )}
        </WorkspacePane>
    );
}
