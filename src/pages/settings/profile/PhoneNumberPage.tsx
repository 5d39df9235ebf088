/*
 * Edits the private phone number. What is typed goes through one function, read, both when it is
 * checked and when it is saved, so the number that was validated is the number that is stored. An
 * error kept from an earlier change is shown at the field and cleared through
 * clearPhoneNumberError as soon as the input changes.
 */
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearPhoneNumberError, updatePhoneNumber} from '@src/libs/actions/people/PersonalDetailsActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {formatE164PhoneNumber, getPhoneNumberWithoutSpecialChars} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {PrivateDetailsPane} from './PrivateDetailsPane';

const FORM_ID = LODEXKEYS.FORMS.PROFILE_SETTINGS_FORM;

/** The number for travel and payments, which is none of the user's logins. */
export default function PhoneNumberPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const countryCode = useOwnCountryCode();
    // The empty string stands for no number yet. The same value fills the input, decides whether
    // anything changed and goes to the action as the previous number.
    const current = privateDetails?.phoneNumber ?? '';
    // Brings text into E.164 form with the help of the user's own country code. The result can be
    // missing, so both callers supply a fallback.
    const read = (text: string) => formatE164PhoneNumber(getPhoneNumberWithoutSpecialChars(text), countryCode);
    return (
        <PrivateDetailsPane
            testID="PhoneNumberPage"
            title={translate('common.phoneNumber')}
            explanation={translate('privatePersonalDetails.enterPhoneNumber')}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                shouldReturnRefused
                validate={({phoneNumber}) => {
                    // Blank input is caught first, so that it gets the message for a required
                    // field and not the one for an invalid number.
                    if (!phoneNumber.trim()) {
                        return {phoneNumber: 'common.error.fieldRequired'};
                    }
                    // Text that can't be read becomes an empty string for the parser, which lets
                    // one test cover both unreadable and invalid numbers.
                    const isValid = parsePhoneNumber(read(phoneNumber) ?? '').valid;
                    return isValid ? {} : {phoneNumber: translate('privatePersonalDetails.error.invalidPhoneNumber')};
                }}
                onSubmit={({phoneNumber}) => {
                    const number = read(phoneNumber) ?? phoneNumber;
                    // The comparison uses the converted number, not the typed text. If the stored
                    // one is +12025550123 and the input reads to the same, nothing is sent.
                    if (number !== current) {
                        updatePhoneNumber(number, current);
                    }
                    // Runs for an unchanged number too, so saving always closes the page.
                    Navigation.goBack();
                }}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="phoneNumber"
                    label={translate('common.phoneNumber')}
                    inputMode="tel"
                    defaultValue={current}
                    errorText={getLatestErrorMessage(privateDetails?.errorFields?.phoneNumber)}
                    onInputChange={clearPhoneNumberError}
                    autoFocus
                />
            </FormProvider>
        </PrivateDetailsPane>
    );
}
