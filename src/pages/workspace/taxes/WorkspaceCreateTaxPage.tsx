/*
 * Adds a tax rate from a form with a name and a percentage. The form checks both fields together,
 * and a valid submit creates the rate, leaves the page and announces that it is done. The
 * percentage is typed in a pane of its own and travels through the form as bare text; its sign is
 * added for display and again on saving. The user is never asked for a code, as one is worked out
 * from the name.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {createPolicyTax} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {getNextTaxCode, getTaxValueWithPercentage, validateTaxName, validateTaxValue} from '@src/libs/workspaces/TaxUtils';
import {AmountPicker} from './AmountPicker';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

/**
 * Names the form's draft in the store; the provider and both inputs must be given the same one.
 */
const formID = LODEXKEYS.FORMS.WORKSPACE_NEW_TAX_FORM;

/** Adds a tax rate. */
export default function WorkspaceCreateTaxPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Imported taxes block the pane, so no rate can be added to them by hand.
    const {policyID, policy, taxRates, isImported} = useTaxes();
    return (
        <WorkspacePane
            testID="WorkspaceCreateTaxPage"
            title={translate('workspace.taxes.addRate')}
            featureName={TAXES_FEATURE}
            shouldBeBlocked={isImported}
        >
            <FormProvider
                formID={formID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={(values) => ({...validateTaxName(policy, values), ...validateTaxValue(values)})}
                onSubmit={({name, value}) => {
                    // The existing rates are passed along so that the new code can be chosen with
                    // regard to those already there. The value gets its percent sign here, because
                    // the picker reports a plain number such as 7.5.
                    createPolicyTax(policyID, {name, value: getTaxValueWithPercentage(value), code: getNextTaxCode(name, taxRates?.taxes)});
                    // Does not wait for the action to finish, in keeping with a form that can also
                    // be submitted offline.
                    Navigation.goBack();
                    announceDone();
                }}
            >
                <InputWrapper formID={formID} inputID="name" InputComponent={TextInput} label={translate('common.name')} autoFocus />
                <View style={[styles.mhn5, styles.mt2]}>
                    <InputWrapper
                        formID={formID}
                        inputID="value"
                        InputComponent={AmountPicker}
                        description={translate('workspace.taxes.value')}
                        title={(value) => value && getTaxValueWithPercentage(value)}
                        rightLabel={translate('common.required')}
                    />
                </View>
            </FormProvider>
        </WorkspacePane>
    );
}
