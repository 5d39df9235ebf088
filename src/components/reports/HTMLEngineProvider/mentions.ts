import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {areEmailsFromSamePrivateDomain} from '@src/libs/people/LoginUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';

export function removeLeadingLTRAndHash(text: string): string {
    return text.replace(CONST.UNICODE.LTR, '').replace(/^#/, '');
}

/** How a mention names somebody: by name if the client knows it, else by login, which among colleagues needs no domain. */
export function resolveShortMention(
    details: PersonalDetails | null | undefined,
    writtenLogin: string,
    currentUser: {login?: string},
): string {
    const login = details?.login ?? writtenLogin;
    const name = details?.displayName;
    if (name && name !== login) {
        return Str.removeSMSDomain(name);
    }
    const isColleague = !!currentUser.login && login.includes('@') && areEmailsFromSamePrivateDomain(login, currentUser.login);
    return isColleague ? (login.split('@')[0] ?? login) : formatPhoneNumber(login);
}
