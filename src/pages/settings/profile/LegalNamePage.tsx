/*
 * Edits the legal first and last name, which are kept with the private details and not with the
 * public profile. PrivateDetailsPane guards the form and shows a loading indicator in its place
 * until the details can be read. Both names pass through getLegalNameError, and the trimmed values
 * go to updateLegalName.
 */
import {useLodex} from '@src/hooks/useLodex';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateLegalName} from '@src/libs/actions/people/PersonalDetailsActions';
import {PrivateDetailsPane} from './PrivateDetailsPane';
import {getLegalNameError} from '@src/libs/validation/nameErrors';

/**
 * Ties the provider to its two inputs. The inputIDs match the field names of the private details,
 * and validate must return its errors under these same names.
 */
const FORM_ID = LODEXKEYS.FORMS.LEGAL_NAME_FORM;

/** The name that stands in the user's documents. */
export default function LegalNamePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // The whole user object is needed only for saving: updateLegalName gets it beside the names.
    // The form is filled from privateDetails instead.
    const user = useCurrentUserPersonalDetails();
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    // Neither name has a required check here, so getLegalNameError alone decides on an empty one.
    // The form's elements are made on each render, but they mount only when the pane shows its
    // children, so the inputs don't start out with defaults from details that are still loading.
    return (
        <PrivateDetailsPane testID="LegalNamePage" title={translate('privatePersonalDetails.legalName')}>
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused
                validate={({legalFirstName, legalLastName}) => ({
                    legalFirstName: getLegalNameError(legalFirstName),
                    legalLastName: getLegalNameError(legalLastName),
                })}
                onSubmit={({legalFirstName, legalLastName}) =>
                    updateLegalName(legalFirstName.trim(), legalLastName.trim(), formatPhoneNumber, user)
                }
            >
                <View style={styles.gap4}>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="legalFirstName"
                        label={translate('privatePersonalDetails.legalFirstName')}
                        defaultValue={privateDetails?.legalFirstName}
                        autoFocus
                        spellCheck={false}
                    />
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="legalLastName"
                        label={translate('privatePersonalDetails.legalLastName')}
                        defaultValue={privateDetails?.legalLastName}
                        spellCheck={false}
                    />
                </View>
            </FormProvider>
        </PrivateDetailsPane>
    );
}
