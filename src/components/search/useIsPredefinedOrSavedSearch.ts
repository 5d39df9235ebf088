import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';

const {EXPENSES, REPORTS, CHATS} = CONST.SEARCH.SEARCH_KEYS;
/** These only say what is searched for; everything else in the menu is a search with a purpose. */
const PLAIN_KEYS = new Set<SearchKey>([EXPENSES, REPORTS, CHATS]);

/** Whether a search comes from the menu's list of things to do, or looks for the same as one that the user has kept. */
export function useIsPredefinedOrSavedSearch(searchKey: SearchKey | undefined, similarSearchHash: number, isEnabled = true): boolean {
    const [savedSearches] = useLodex(LODEXKEYS.SAVED_SEARCHES);
    if (!isEnabled) {
        return false;
    }
    return (
        (!!searchKey && !PLAIN_KEYS.has(searchKey)) ||
        Object.values(savedSearches ?? {}).some(({query}) => buildSearchQueryJSON(query)?.similarSearchHash === similarSearchHash)
    );
}
