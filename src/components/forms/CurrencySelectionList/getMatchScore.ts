import {foldText} from '@commonkit/foldText';

/** How well a text answers a search: 3 as a whole, 2 from its beginning, 1 somewhere, 0 not at all. */
export function getMatchScore(text: string, searchText: string): number {
    const content = foldText(text);
    const query = foldText(searchText);
    if (content === query) {
        return 3;
    }
    if (content.startsWith(query)) {
        return 2;
    }
    return content.includes(query) ? 1 : 0;
}
