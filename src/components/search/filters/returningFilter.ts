import {useEffect, useState} from 'react';
import {buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import type {SearchQueryJSON} from '@src/types/lodex/Search';

/** The filter that was changed last, with the search that came of it. */
const lastChange = {key: '', query: ''};

/** Lets the button of a filter have the focus on the page of the search that is about to open; the first one if it has gone. */
export function returnToFilter(key: string, query: string) {
    Object.assign(lastChange, {key, query});
}

/** A new search is a new page: the button that was used on the page before gets its focus back there. */
export function useReturningFilter(queryJSON: SearchQueryJSON) {
    const [key] = useState(() => (lastChange.query === buildSearchQueryString(queryJSON) ? lastChange.key : undefined));
    useEffect(() => {
        lastChange.query = '';
    }, []);
    return key;
}
