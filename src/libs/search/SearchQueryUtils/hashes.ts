import {hashText} from '@commonkit/hashText';
import CONST from '@src/constants/CONST';
import type {SearchFilterEntry, SearchQueryJSON} from '@src/types/lodex/Search';
import {buildFilterValuesString} from './values';

const {ACTION, GROUP_CURRENCY} = CONST.SEARCH.SYNTAX_FILTER_KEYS;

/** The same on every machine, unlike the order of a language, and blind to case as the hashes are. */
function compare(one: string, other: string) {
    const [a, b] = [one.toLowerCase(), other.toLowerCase()];
    return a < b ? -1 : Number(a > b);
}

const inOrder = ({key, filters}: SearchFilterEntry) => ({
    key,
    text: buildFilterValuesString(
        key,
        filters.toSorted((a, b) => compare(String(a.value), String(b.value))),
    ),
});

/** Three numbers that tell searches apart: exactly, without order and workspaces, and by what they search for alone. */
export function getQueryHashes(
    query: Omit<SearchQueryJSON, 'hash' | 'recentSearchHash' | 'similarSearchHash' | 'inputQuery'>,
): Pick<SearchQueryJSON, 'hash' | 'recentSearchHash' | 'similarSearchHash'> {
    const {type, status, groupBy, sortBy, sortOrder, policyID, flatFilters} = query;
    const start = `type:${type} status:${[status].flat().join(',')} groupBy:${groupBy}`;
    const shape = new Set<string>(start);
    const filters = flatFilters.map(inOrder).sort((a, b) => compare(a.text, b.text));
    for (const {key, text} of filters) {
        if (key !== GROUP_CURRENCY) {
            shape.add(key);
        }
        if (key === ACTION) {
            shape.add(text.trim());
        }
    }
    const recent = start + filters.map(({text}) => ` ${text}`).join('');
    const workspaces = policyID ? ` policyID:${policyID.join(',')} ` : '';
    return {
        hash: hashText(`${recent} sortBy:${sortBy} sortOrder:${sortOrder}${workspaces}`),
        recentSearchHash: hashText(recent),
        similarSearchHash: hashText([...shape].join('')),
    };
}
