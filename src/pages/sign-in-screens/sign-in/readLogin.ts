import {Str} from '@commonkit/str';
import type {TranslationPath} from '@src/languages/types';
import {getOwnCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import {getPhoneLogin, isPhoneShaped, validateNumber} from '@src/libs/people/LoginUtils';

type LoginError = TranslationPath &
    ('common.pleaseEnterEmailOrPhoneNumber' | 'common.error.phoneNumber' | 'loginForm.error.invalidFormatEmailLogin');

/** Takes an e-mail address or phone number as people write them: the login, or what is wrong with it. */
export function readLogin(text: string): {login: string} | {error: LoginError} {
    const typed = text.trim();
    if (!typed) {
        return {error: 'common.pleaseEnterEmailOrPhoneNumber'};
    }
    if (isPhoneShaped(typed)) {
        const login = validateNumber(getPhoneLogin(typed, getOwnCountryCode()));
        return login ? {login: Str.removeSMSDomain(login)} : {error: 'common.error.phoneNumber'};
    }
    return Str.isValidEmail(typed) ? {login: typed} : {error: 'loginForm.error.invalidFormatEmailLogin'};
}
