/*
 * Edits the first and last name of the current user, starting from the values that
 * useCurrentUserPersonalDetails gives. The form checks both names, then submits them trimmed to
 * updateDisplayName and leaves the page.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateDisplayName} from '@src/libs/actions/people/PersonalDetailsActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../SettingsPane';
import {getDisplayNameError} from '@src/libs/validation/nameErrors';

/**
 * The provider and both inputs have to name the same form. The inputIDs, firstName and lastName,
 * are in turn the keys under which validate and onSubmit find the values.
 */
const FORM_ID = LODEXKEYS.FORMS.DISPLAY_NAME_FORM;

/** What others call the user. */
export default function DisplayNamePage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {accountID, email, firstName, lastName} = useCurrentUserPersonalDetails();
    // Only the first name is required here. It is trimmed for that test, so three spaces count as
    // missing, and a name that passes goes on to getDisplayNameError as it was typed. The last
    // name goes straight to getDisplayNameError, without a check of its own for being empty.
    return (
        <SettingsPane
            testID="DisplayNamePage"
            title={translate('displayNamePage.headerTitle')}
            explanation={translate('displayNamePage.isShownOnProfile')}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused
                validate={(values) => ({
                    firstName: values.firstName.trim() ? getDisplayNameError(values.firstName) : 'personalDetails.error.requiredFirstName',
                    lastName: getDisplayNameError(values.lastName),
                })}
                onSubmit={(values) => {
                    // Trimming happens at this point because validation leaves the values
                    // untouched: " Ann " is saved as "Ann". The account's ID and email go along
                    // with the names.
                    updateDisplayName(values.firstName.trim(), values.lastName.trim(), formatPhoneNumber, accountID, email);
                    // Leaves at once, without waiting for an answer. A refusal shows up later, as
                    // the displayName error on the row of the profile page.
                    Navigation.goBack();
                }}
            >
                <View style={styles.gap4}>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="firstName"
                        label={translate('common.firstName')}
                        defaultValue={firstName}
                        autoFocus
                        spellCheck={false}
                    />
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="lastName"
                        label={translate('common.lastName')}
                        defaultValue={lastName}
                        spellCheck={false}
                    />
                </View>
            </FormProvider>
        </SettingsPane>
    );
}
