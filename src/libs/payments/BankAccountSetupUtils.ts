import {Str} from '@commonkit/str';
import type {Account} from '@src/types/lodex/people/Account';
import type {Session} from '@src/types/lodex/people/Session';

/** A guess from the user's address; a public mail provider's domain says nothing of the company. */
export function getDefaultCompanyWebsite(
    session: Session | undefined,
    account: Account | undefined,
    shouldIgnorePublicDomain = false,
): string {
    return account?.isFromPublicDomain && !shouldIgnorePublicDomain ? '' : `https://www.${Str.extractEmailDomain(session?.email ?? '')}`;
}

export const getLastFourDigits = (text: string | undefined) => text?.slice(-4) ?? '';
