/*
 * Takes an email address or a phone number in one field and passes it on to the page that confirms
 * it with a code. Nothing is added to the account here. `readLogin` turns what was typed into the
 * form in which logins are compared and handed on, and `getError` uses it to look for duplicates
 * before the form may be submitted. On submit the login is kept as pending and also put into the
 * route of the next page.
 */
import {Str} from '@commonkit/str';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {resetActionCodeSentState, setPendingContactMethod} from '@src/libs/actions/people/UserAccountActions';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {SettingsPane} from '../../SettingsPane';

const FORM_ID = LODEXKEYS.FORMS.NEW_CONTACT_METHOD_FORM;
const {LOGIN_CHARACTER_LIMIT} = CONST;

/** A further address or number for the account. */
export default function NewContactMethodPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    const countryCode = useOwnCountryCode();
    const backTo = route.params?.backTo;
    const label = `${translate('common.email')}/${translate('common.phoneNumber')}`;
    // A number is tried first, with the user's country code to complete it. Whatever isn't a valid
    // number is taken as an address, without outer spaces and in lower case. The duplicate check
    // and the submit share this reading, so a listed login is found even if it is typed with other
    // capitals.
    const readLogin = (text: string) => validateNumber(getPhoneLogin(text, countryCode)) || text.trim().toLowerCase();

    // Expects text that is already trimmed, as `validate` does it, so a field with nothing but
    // spaces counts as empty and outer spaces don't count towards the limit.
    const getError = (text: string): string | undefined => {
        const {length} = text;
        if (!text) {
            return translate('contacts.genericFailureMessages.contactMethodRequired');
        }
        const isLogin = !!validateNumber(getPhoneLogin(text, countryCode)) || Str.isValidEmail(text);
        // The second and third messages exclude each other through `isLogin`, so at most two can
        // appear. A text that is over the limit and is neither number nor address gets both of the
        // first two, one per line.
        const errors = [
            length > LOGIN_CHARACTER_LIMIT && translate('common.error.characterLimitExceedCounter', {length, limit: LOGIN_CHARACTER_LIMIT}),
            !isLogin && translate('contacts.genericFailureMessages.invalidContactMethod'),
            isLogin && !!loginList?.[readLogin(text)] && translate('contacts.genericFailureMessages.enteredMethodIsAlreadySubmitted'),
        ];
        // With no messages left the join gives an empty string, which becomes undefined so that
        // the field counts as free of errors.
        return errors.filter(Boolean).join('\n') || undefined;
    };
    return (
        <SettingsPane
            testID="NewContactMethodPage"
            title={translate('contacts.newContactMethod')}
            explanation={translate('common.pleaseEnterEmailOrPhoneNumber')}
            isForOwnerOnly
            onBackButtonPress={() => Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_CONTACT_METHODS, backTo))}
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.add')}
                shouldHideFixErrorsAlert
                validate={({phoneOrEmail}) => ({phoneOrEmail: getError(phoneOrEmail.trim())})}
                onSubmit={({phoneOrEmail}) => {
                    const login = readLogin(phoneOrEmail);
                    // What is known about an earlier code is reset before the next page opens, so
                    // that page doesn't start out as if a code had already been sent for this
                    // login.
                    resetActionCodeSentState();
                    setPendingContactMethod(login);
                    Navigation.goOn(ROUTES.SETTINGS_NEW_CONTACT_METHOD_CONFIRM_MAGIC_CODE.getRoute(login, backTo));
                }}
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID="phoneOrEmail"
                    label={label}
                    inputMode="email"
                    autoCapitalize="none"
                    enterKeyHint="done"
                    spellCheck={false}
                    autoFocus
                />
            </FormProvider>
        </SettingsPane>
    );
}
