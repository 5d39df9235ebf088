/*
 * Gathers what a search menu shows: typed sections with their to-do counts, the kept searches as
 * sorted entries, and the key of the active fixed entry. Stored searches are parsed, named and
 * compared with the current search hash, then sorted by the name on display. The counts are worked
 * out first because the sections take them as input.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDefaultCardFeed} from '@src/hooks/cards/useDefaultCardFeed';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useQueryNames} from '@src/hooks/search/useQueryNames';
import {useSearchContext} from '@src/components/search/SearchContext';
import {buildSearchQueryJSON, buildSearchQueryString, buildUserReadableQueryString} from '@src/libs/search/SearchQueryUtils';
import {countToDos, getMenuKey, getTypeMenuSections} from '@src/libs/search/SearchUIUtils/typeMenu';
import {getAllReports} from '@src/libs/reports/ReportUtils/store';
import type {SavedSearches} from '@src/types/lodex/Search';

const {POLICY} = LODEXKEYS.DARUZUZION;

/** Who gives a search no name keeps it under its query. */
const isUnnamed = ({name, query}: SavedSearches[string]) => !name || name === query;

/** The searches at hand: the fixed ones with their counts, and those that the user has kept. */
export function useSearchMenu() {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {currentSearchHash, currentSearchQueryJSON} = useSearchContext();
    const {defaultCardFeed, defaultTallivoCard} = useDefaultCardFeed();
    const [policies] = useLodex(POLICY);
    const counts = consult(() => countToDos(getAllReports(), policies));
    const [savedSearches = {}] = useLodex(LODEXKEYS.SAVED_SEARCHES);
    // The flag is true as soon as one kept search has no name of its own, which is the case where
    // the names are used below.
    const names = useQueryNames(Object.values(savedSearches).some(isUnnamed));
    const saved = consult(() =>
        Object.entries(savedSearches).flatMap(([hash, search]) => {
            const {name, query, pendingAction, errors} = search;
            // A query that yields no JSON gives an empty array, which flatMap drops, so such a
            // search is left out of the menu.
            const queryJSON = buildSearchQueryJSON(query);
            return queryJSON
                ? [
                      {
                          hash,
                          name: isUnnamed(search) ? buildUserReadableQueryString(queryJSON, names) : name,
                          isUnnamed: isUnnamed(search),
                          queryJSON,
                          query: buildSearchQueryString(queryJSON),
                          isActive: queryJSON.hash === currentSearchHash,
                          pendingAction,
                          errors,
                      },
                  ]
                : [];
        }),
    );
    // Sorting waits until the names are worked out, so an unnamed search is placed by its readable
    // text and not by its raw query.
    saved.sort((a, b) => localeCompare(a.name, b.name));
    // A kept search on screen takes the mark from the fixed ones: activeKey is then undefined, and
    // the two are not marked at once.
    const isSavedShown = saved.some(({isActive}) => isActive);
    return {
        sections: consult(() => getTypeMenuSections(policies, login, counts, (defaultCardFeed ?? defaultTallivoCard)?.id)),
        counts,
        saved,
        activeKey: isSavedShown ? undefined : getMenuKey(currentSearchQueryJSON),
    };
}
