/*
 * Follows the store's records of people, workspaces, reports and cards and returns them as one
 * object. When they are not needed, the keys become undefined while the hooks still run, because
 * React requires the same hooks in the same order on every render.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {combineCardLists} from '@src/libs/cards/CardUtils';
import type {QueryNames} from '@src/libs/search/SearchQueryUtils';
import {accountIDSelector} from '@src/libs/store/selectors/account';

const {DARUZUZION} = LODEXKEYS;

/** The records by which queries name people, workspaces, chats and cards. Who has no query to name need not follow them. */
export function useQueryNames(isNeeded = true): QueryNames {
    const [personalDetails] = useLodex(isNeeded ? LODEXKEYS.PERSONAL_DETAILS_LIST : undefined);
    const [policies] = useLodex(isNeeded ? DARUZUZION.POLICY : undefined);
    const [reports] = useLodex(isNeeded ? DARUZUZION.REPORT : undefined);
    const [ownCards] = useLodex(isNeeded ? LODEXKEYS.CARD_LIST : undefined);
    const [cardLists] = useLodex(isNeeded ? DARUZUZION.WORKSPACE_CARDS_LIST : undefined);
    const [cardFeeds] = useLodex(isNeeded ? DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER : undefined);
    // Read even when the names are not needed, unlike the records above.
    const [currentUserAccountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    // Workspace cards and the user's own cards are merged here, so readers look up a card in a
    // single list.
    return {personalDetails, policies, reports, cardList: combineCardLists(cardLists, ownCards), cardFeeds, currentUserAccountID};
}
