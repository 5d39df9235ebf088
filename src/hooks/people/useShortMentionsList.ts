/*
 * Reduces the known people to the local parts of logins at the user's own domain, and lists the
 * forms that mention the user: the local part and the whole login.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getEmailDomain, isDomainPublic} from '@src/libs/people/LoginUtils';
import {useCurrentUserPersonalDetails} from './useCurrentUserPersonalDetails';

const getLocalPart = (login: string) => login.split('@')[0] ?? '';

/** Whom "@name" can mean: colleagues at the user's own domain. At a public mail service nobody is a colleague. */
export function useShortMentionsList() {
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {login, email} = useCurrentUserPersonalDetails();
    const ownLogin = login ?? email ?? '';
    const domain = getEmailDomain(ownLogin);
    const hasColleagues = !!domain && !isDomainPublic(domain);
    // An empty array adds nothing in flatMap, so people without a login, at another domain or with
    // an empty local part drop out.
    return {
        availableLoginsList: hasColleagues
            ? Object.values(people ?? {}).flatMap((details) =>
                  details?.login && getEmailDomain(details.login) === domain ? getLocalPart(details.login) || [] : [],
              )
            : [],
        currentUserMentions: ownLogin ? [getLocalPart(ownLogin), ownLogin] : [],
    };
}
