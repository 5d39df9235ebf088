import {Str} from '@commonkit/str';
import type {Account} from '@src/types/lodex/people/Account';
import type {Session} from '@src/types/lodex/people/Session';

/** A guess from the user's address; the domain of a public mail provider or of a phone number says nothing of the company. */
export function getDefaultCompanyWebsite(
    session: Session | undefined,
    account: Account | undefined,
    shouldIgnorePublicDomain = false,
): string {
    const email = session?.email ?? '';
    const isPublic = !!account?.isFromPublicDomain && !shouldIgnorePublicDomain;
    return isPublic || Str.isSMSLogin(email) ? '' : `https://www.${Str.extractEmailDomain(email)}`;
}

export const getLastFourDigits = (text: string | undefined) => text?.slice(-4) ?? '';
