/*
 * Shows one form for adding, renaming, remapping or removing a user-defined Sage Intacct
 * dimension. A name in the address switches it from adding to changing, and the matching dimension
 * in the policy supplies the current mapping. Saving and removing both end in `save`, which sends
 * the update and goes back without waiting for a result. From then on `isLeaving` relaxes the
 * checks that compare the page with the policy, since the policy can change while the page is
 * still on screen.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {isConnectionUnverified} from '@src/libs/accounting';
import {updateSageIntacctUserDimension} from '@src/libs/actions/accounting/SageIntacctActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {SageIntacctMapping} from '@src/types/lodex/workspaces/PolicyConnection';
import {ConnectionLayout} from '../ConnectionLayout';
import {getSettingsRoute} from './entries';
import {MappingPicker} from './MappingPicker';

const FORM = LODEXKEYS.FORMS.SAGE_INTACCT_DIMENSION_TYPE_FORM;
const {TAG, REPORT_FIELD} = CONST.SAGE_INTACCT_MAPPING_VALUE;

/** Adds a dimension that the company made up itself, or changes the one that the address names. */
export default function SageIntacctDimensionPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {policy, policyID, params} = useWorkspace();
    // Set once on saving or removing and not reset here.
    const [isLeaving, setIsLeaving] = useState(false);
    const {dimensionName} = params;
    const dimensions = policy?.connections?.intacct?.config?.mappings?.dimensions ?? [];
    // Matched by exact name. It is undefined when adding, and also when the address names a
    // dimension that the policy doesn't have.
    const edited = dimensions.find(({dimension}) => dimension === dimensionName);
    const backButtonRoute = getSettingsRoute(policyID, 'intacct', 'import', 'user-dimensions');
    const required = translate('common.error.fieldRequired');

    // Called without a dimension it removes the one named in the address; with one it adds it, or
    // replaces the old one when there is a name in the address.
    const save = (dimension?: {dimension: string; mapping: SageIntacctMapping}) => {
        // Comes before the update. After a rename from "Region" to "Area" the policy may no longer
        // hold "Region", and the page would block itself on its way out; after adding "Area", its
        // own name would count as taken.
        setIsLeaving(true);
        updateSageIntacctUserDimension(policyID, dimension, dimensionName);
        Navigation.goBack(backButtonRoute);
    };
    const remove = async () => {
        // Nothing is sent unless the question is answered with yes.
        if (
            await ask({
                title: translate('workspace.intacct.removeDimension'),
                prompt: translate('workspace.intacct.removeDimensionPrompt'),
                confirmText: translate('common.remove'),
                danger: true,
            })
        ) {
            save();
        }
    };
    // Case doesn't count, and the dimension being edited is left out of the comparison. With
    // "Region" and "Class" stored, editing "Region" allows "region" but refuses "class"; when
    // adding, `edited` is undefined and both are compared.
    const isTaken = (name: string) =>
        !isLeaving && dimensions.some((other) => other !== edited && other.dimension.toLowerCase() === name.toLowerCase());
    // These values are what the form holds as `dimensionType`, and the stored mapping preselects
    // one of them when editing.
    const choices = [
        {value: TAG, text: translate('common.tag'), alternateText: translate('workspace.common.lineItemLevel')},
        {value: REPORT_FIELD, text: translate('workspace.common.reportField'), alternateText: translate('workspace.common.reportLevel')},
    ];
    // An address with an unknown name blocks the page, unless it is already leaving. In validation
    // the duplicate check goes first and an empty name then gets the "required" error. On submit,
    // anything other than the tag value is saved as a report field, which relies on validation
    // having refused an empty choice.
    return (
        <ConnectionLayout
            testID="SageIntacctDimensionPage"
            title={dimensionName ?? translate('workspace.intacct.addUserDefinedDimension')}
            backButtonRoute={backButtonRoute}
            shouldBeBlocked={isConnectionUnverified(policy, 'intacct') || (!!dimensionName && !edited && !isLeaving)}
        >
            <FormProvider
                formID={FORM}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate(dimensionName ? 'common.save' : 'common.confirm')}
                enabledWhenOffline
                shouldReturnRefused
                shouldHideFixErrorsAlert
                validate={({integrationName, dimensionType}) => ({
                    integrationName: isTaken(integrationName)
                        ? translate('workspace.intacct.dimensionExists')
                        : integrationName
                          ? undefined
                          : required,
                    dimensionType: dimensionType ? undefined : required,
                })}
                onSubmit={({integrationName, dimensionType}) =>
                    save({dimension: integrationName, mapping: dimensionType === TAG ? TAG : REPORT_FIELD})
                }
            >
                <InputWrapper
                    formID={FORM}
                    InputComponent={TextInput}
                    inputID="integrationName"
                    label={translate('workspace.intacct.integrationName')}
                    defaultValue={dimensionName}
                    spellCheck={false}
                    autoFocus
                />
                <Text style={[styles.textLabelSupporting, styles.mt5, styles.mb1]}>{translate('workspace.common.displayedAs')}</Text>
                <InputWrapper
                    formID={FORM}
                    InputComponent={MappingPicker}
                    inputID="dimensionType"
                    choices={choices}
                    defaultValue={edited?.mapping}
                />
                {!!dimensionName && (
                    <View style={styles.mhn5}>
                        <MenuItem icon={icons.trashcan} title={translate('common.remove')} onPress={() => void remove()} />
                    </View>
                )}
            </FormProvider>
        </ConnectionLayout>
    );
}
