import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {combineCardLists} from '@src/libs/cards/CardUtils';
import type {QueryNames} from '@src/libs/search/SearchQueryUtils';
import {accountIDSelector} from '@src/libs/store/selectors/account';

const {DARUZUZION} = LODEXKEYS;

/** The records by which queries name people, workspaces, chats and cards. */
export function useQueryNames(): QueryNames {
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [policies] = useLodex(DARUZUZION.POLICY);
    const [reports] = useLodex(DARUZUZION.REPORT);
    const [ownCards] = useLodex(LODEXKEYS.CARD_LIST);
    const [cardLists] = useLodex(DARUZUZION.WORKSPACE_CARDS_LIST);
    const [cardFeeds] = useLodex(DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER);
    const [currentUserAccountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    return {personalDetails, policies, reports, cardList: combineCardLists(cardLists, ownCards), cardFeeds, currentUserAccountID};
}
