import {useEffect, useState} from 'react';
import {buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import type {SearchQueryJSON} from '@src/types/lodex/Search';

/** The part of a search that was changed last, with the search that came of it. */
const lastChange = {key: '', query: ''};

/** Lets the control of a filter, or of the order, have the focus on the page of the search that is about to open. */
export function returnToControl(key: string, query: string) {
    Object.assign(lastChange, {key, query});
}

/** A new search is a new page: the control that was used on the page before gets its focus back there. */
export function useReturningControl(queryJSON: SearchQueryJSON) {
    const [key] = useState(() => (lastChange.query === buildSearchQueryString(queryJSON) ? lastChange.key : undefined));
    useEffect(() => {
        lastChange.query = '';
    }, []);
    return key;
}
