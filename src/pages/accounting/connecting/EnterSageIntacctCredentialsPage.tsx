/*
 * Asks for the three Sage Intacct credentials and hands them over to connect the workspace. One
 * list of input names drives the fields, their labels and the check for missing values, so these
 * stay in step. Submitting starts the connection and closes the modal at once.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {connectToSageIntacct} from '@src/libs/actions/accounting/SageIntacctActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {ConnectionLayout} from '../ConnectionLayout';

const FORM = LODEXKEYS.FORMS.SAGE_INTACCT_CREDENTIALS_FORM;
/**
 * The order here is the order on screen, and the first entry gets the focus. Each name is also a
 * key of the form's values and the end of a `common.` translation key, so a new entry needs a
 * label there and a place in onSubmit.
 */
const INPUTS = ['companyID', 'userID', 'password'] as const;

/** Nothing that is typed here is kept as a draft, and a password may look like anything, markup included. */
export default function EnterSageIntacctCredentialsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID} = useWorkspace();
    return (
        <ConnectionLayout testID="EnterSageIntacctCredentialsPage" title={translate('workspace.intacct.sageIntacctSetup')}>
            <FormProvider
                formID={FORM}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.confirm')}
                enabledWhenOffline
                shouldTrimValues={false}
                allowHTML
                validate={(values) =>
                    Object.fromEntries(
                        INPUTS.flatMap((inputID) => (values[inputID] ? [] : [[inputID, translate('common.error.fieldRequired')]])),
                    )
                }
                onSubmit={({companyID, userID, password}) => {
                    // Values arrive untrimmed, and validate refuses just falsy ones: a password of
                    // a single space passes and is sent as typed.
                    connectToSageIntacct(policyID, {companyID, userID, password});
                    // The modal closes without waiting for the connection, so a failure can't be
                    // shown on this form.
                    Navigation.dismissModal();
                }}
            >
                <StepHeading>{translate('workspace.intacct.enterCredentials')}</StepHeading>
                {INPUTS.map((inputID, index) => (
                    <View key={inputID} style={styles.mb4}>
                        <InputWrapper
                            formID={FORM}
                            InputComponent={TextInput}
                            inputID={inputID}
                            label={translate(`common.${inputID}`)}
                            spellCheck={false}
                            autoFocus={index === 0}
                            secureTextEntry={inputID === 'password'}
                        />
                    </View>
                ))}
            </FormProvider>
        </ConnectionLayout>
    );
}
