import {useDeferredValue, useState} from 'react';
import CONST from '@src/constants/CONST';

const keepOrder = <Item>(items: Item[]) => items;

/** A list with its search field: [typed text, setter, items to show]. The filter gets the text trimmed and in lower case. */
export function useSearchResults<Item>(
    items: Item[],
    filter: (item: Item, query: string) => boolean,
    sort: (items: Item[]) => Item[] = keepOrder,
) {
    const [inputValue, setInputValue] = useState('');
    const [hadSearchField, setHadSearchField] = useState(items.length > CONST.SEARCH_ITEM_LIMIT);
    const hasSearchField = items.length > CONST.SEARCH_ITEM_LIMIT;
    // A short list has no search field, so what was typed there must not go on filtering it.
    if (hadSearchField !== hasSearchField) {
        setHadSearchField(hasSearchField);
        if (!hasSearchField) {
            setInputValue('');
        }
    }
    const query = useDeferredValue(inputValue).trim().toLowerCase();
    const results = sort(query ? items.filter((item) => filter(item, query)) : [...items]);
    return [inputValue, setInputValue, results] as const;
}
