import {foldText} from '@commonkit/foldText';
import {StringUtils} from '@src/libs/text/StringUtils';

/** How well a text matches what was typed: the greater, the better. */
export const MATCH_RANK = {
    CASE_SENSITIVE_EQUAL: 7,
    EQUAL: 6,
    STARTS_WITH: 5,
    WORD_STARTS_WITH: 4,
    CONTAINS: 3,
    /** The letters occur in order, with others between them: up to one more, the closer they stand. */
    MATCHES: 1,
    NO_MATCH: 0,
} as const;

function getClosenessRanking(candidate: string, term: string): number {
    let end = 0;
    for (const letter of term) {
        const index = candidate.indexOf(letter, end);
        if (index === -1) {
            return MATCH_RANK.NO_MATCH;
        }
        end = index + letter.length;
    }
    const first = candidate.indexOf(Array.from(term)[0] ?? '');
    return MATCH_RANK.MATCHES + 1 / (end - first);
}

export function getMatchRanking(candidate: string, term: string): number {
    const text = foldText(candidate);
    const typed = foldText(term);
    if (typed.length > text.length) {
        return MATCH_RANK.NO_MATCH;
    }
    if (text === typed) {
        const isSameCase = StringUtils.normalizeAccents(candidate) === StringUtils.normalizeAccents(term);
        return isSameCase ? MATCH_RANK.CASE_SENSITIVE_EQUAL : MATCH_RANK.EQUAL;
    }
    if (text.startsWith(typed)) {
        return MATCH_RANK.STARTS_WITH;
    }
    if (text.includes(` ${typed}`)) {
        return MATCH_RANK.WORD_STARTS_WITH;
    }
    if (text.includes(typed)) {
        return MATCH_RANK.CONTAINS;
    }
    return typed.length === 1 ? MATCH_RANK.NO_MATCH : getClosenessRanking(text, typed);
}

/** The items of which a text holds the word, in their order. Letters that are merely strewn over a text would match nearly everybody. */
export function filterArrayByMatch<Item>(items: readonly Item[], word: string, getTerms: (item: Item) => readonly string[]): Item[] {
    const typed = foldText(word);
    return items.filter((item) => getTerms(item).some((term) => foldText(term).includes(typed)));
}

/** Whether a text holds a word, whatever its case and accents. */
export function isSearchStringMatch(word: string, text: string): boolean {
    return foldText(text).includes(foldText(word));
}
