/*
 * Validates the form that names the other account, and returns an error text for each field that
 * fails. The login is judged by getLoginError, the consent separately, so both can be reported at
 * once.
 */
import {Str} from '@commonkit/str';
import type {FormErrorsOf, FormValuesOf} from '@src/components/forms/Form';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import type {useLocalize} from '@src/hooks/useLocalize';
import {getPhoneLogin, isPhoneShaped, validateNumber} from '@src/libs/people/LoginUtils';

type FormID = typeof LODEXKEYS.FORMS.MERGE_ACCOUNT_DETAILS_FORM;

interface Circumstances {
    /** For numbers without a country. */
    countryCode: number;
    /** The one login that the field must not hold. */
    refusedLogin: string;
    translate: ReturnType<typeof useLocalize>['translate'];
}

/**
 * The order of the checks decides the message. The own login is well formed, so it must be refused
 * before the format check accepts it.
 */
function getLoginError(login: string, {countryCode, refusedLogin, translate}: Circumstances): string | undefined {
    if (!login) {
        return translate('common.pleaseEnterEmailOrPhoneNumber');
    }
    // Spaces around the own login do not get it past this check.
    if (login.trim() === refusedLogin) {
        return translate('common.error.email');
    }
    if (Str.isValidEmail(login) || validateNumber(getPhoneLogin(login, countryCode))) {
        return undefined;
    }
    // For example, '+47 12' gets the phone message and 'jonas@' the one about the email format.
    return translate(isPhoneShaped(login) ? 'common.error.phoneNumber' : 'loginForm.error.invalidFormatEmailLogin');
}

/** What is wrong with a form that asks for another account and for a consent. */
export function validatePhoneOrEmail(
    {phoneOrEmail = '', consent}: Partial<FormValuesOf<FormID>>,
    circumstances: Circumstances,
): FormErrorsOf<FormID> {
    const loginError = getLoginError(phoneOrEmail, circumstances);
    // Spreading undefined or false adds no key, so a valid form gives an empty object.
    return {
        ...(loginError && {phoneOrEmail: loginError}),
        ...(!consent && {consent: circumstances.translate('common.error.fieldRequired')}),
    };
}
