import {foldText} from '@commonkit/foldText';
import CONST from '@src/constants/CONST';

function splitIntoWords(text: string) {
    return foldText(text).split(CONST.REGEX.WHITESPACE).filter(Boolean);
}

/** The items in whose words each word of the query occurs, in their order. Neither case nor accents count. */
export function tokenizedSearch<Item>(items: Item[], query: string, getTexts: (item: Item) => string[]): Item[] {
    const queryWords = splitIntoWords(query);
    if (queryWords.length === 0) {
        return items;
    }
    return items.filter((item) => {
        const words = getTexts(item).flatMap(splitIntoWords);
        return queryWords.every((queryWord) => words.some((word) => word.includes(queryWord)));
    });
}
