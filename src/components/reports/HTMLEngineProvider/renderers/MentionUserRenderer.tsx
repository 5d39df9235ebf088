/*
 * Draws a user mention as a link to the profile, with a tooltip about the person. An account id in
 * the attributes leads; without one, the written text is made into a login and looked up in the
 * personal details. A person who is not found is still drawn from the login, and nothing is drawn
 * only if both details and login are missing.
 */
import type {MouseEvent} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {UserDetailsTooltip} from '@src/components/people/UserDetailsTooltip';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useReportRHPActiveRoute} from '@src/hooks/reports/useReportRHPActiveRoute';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getEmailDomain, isPhoneShaped} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getMentionedName} from '@src/libs/reports/ReportUtils';
import {toCSS} from '@src/styles';
import {useRule} from '@src/hooks/useRule';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';
import {useMentionStyle} from '../useMentionStyle';

/**
 * Used when neither the details nor the attribute give an id; the profile route then has the login
 * to go by.
 */
const UNKNOWN_ACCOUNT_ID = -1;

/** Somebody's name in a message. It leads to the profile. */
export function MentionUserRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const currentUser = useCurrentUserPersonalDetails();
    const {getReportRHPActiveRoute} = useReportRHPActiveRoute();

    const written = getNodeText(node).replace(CONST.UNICODE.LTR, '').slice(1);
    const isShort = !!written && !written.includes('@') && !isPhoneShaped(written);
    // A short mention is completed with the domain of the current user, since colleagues are
    // written without one. Full logins and phone numbers stay as written.
    const login = isShort ? `${written}@${getEmailDomain(currentUser.login ?? currentUser.email ?? '')}` : written;
    // A missing or unreadable id and 0 all become undefined, so the tests below can treat them
    // alike.
    const namedAccountID = Number.parseInt(node.attribs.accountid ?? '', 10) || undefined;
    // The selector reads namedAccountID from the render around it, which is why the id is in the
    // dependency list.
    const [namedDetails] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (list) => (namedAccountID ? list?.[namedAccountID] : undefined)},
        [namedAccountID],
    );
    const consult = useRule();
    // The login is looked up only if the mention carries no id. With an id, missing details stay
    // missing and are not replaced by those of whoever the text names.
    const details = namedAccountID || !login ? namedDetails : consult(() => personalDetailsForLogin(login));
    const accountID = details?.accountID ?? namedAccountID ?? UNKNOWN_ACCOUNT_ID;
    const isOurMention = accountID === currentUser.accountID;
    const mentionStyle = useMentionStyle(isOurMention);
    if (!details && !login) {
        return null;
    }

    const name = consult(() => getMentionedName(details, login));
    // Worked out at the press, not while drawing, so that the active route is the one open at that
    // moment. Without a named id the login goes along, because accountID may be -1.
    const getTarget = () =>
        namedAccountID
            ? ROUTES.PROFILE.getRoute(namedAccountID, getReportRHPActiveRoute())
            : ROUTES.PROFILE.getRoute(accountID, getReportRHPActiveRoute(), Str.removeSMSDomain(login));
    const open = (event: MouseEvent<HTMLElement>) => {
        event.preventDefault();
        event.stopPropagation();
        Navigation.navigate(getTarget());
    };
    // The href holds the plain profile path for the browser to show, while a click goes through
    // open with the fuller target.
    return (
        <UserDetailsTooltip accountID={accountID} fallbackDisplayName={name}>
            <a
                data-testid="mention-user"
                href={`/${ROUTES.PROFILE.getRoute(accountID)}`}
                style={toCSS([styles.link, styles.breakWord, mentionStyle])}
                onClick={open}
            >
                {`@${name}`}
            </a>
        </UserDetailsTooltip>
    );
}
