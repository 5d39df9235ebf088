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

export function getMatchRanking(candidate: string, term: string, shouldKeepAccents = false): number {
    const clean = (text: string) => (shouldKeepAccents ? text : StringUtils.normalizeAccents(text));
    const text = clean(candidate);
    const typed = clean(term);
    if (typed.length > text.length) {
        return MATCH_RANK.NO_MATCH;
    }
    if (text === typed) {
        return MATCH_RANK.CASE_SENSITIVE_EQUAL;
    }
    const lowerText = text.toLowerCase();
    const lowerTyped = typed.toLowerCase();
    if (lowerText === lowerTyped) {
        return MATCH_RANK.EQUAL;
    }
    if (lowerText.startsWith(lowerTyped)) {
        return MATCH_RANK.STARTS_WITH;
    }
    if (lowerText.includes(` ${lowerTyped}`)) {
        return MATCH_RANK.WORD_STARTS_WITH;
    }
    if (lowerText.includes(lowerTyped)) {
        return MATCH_RANK.CONTAINS;
    }
    return lowerTyped.length === 1 ? MATCH_RANK.NO_MATCH : getClosenessRanking(lowerText, lowerTyped);
}

/** The items of which a text holds the word, in their order. Letters that are merely strewn over a text would match nearly everybody. */
export function filterArrayByMatch<Item>(items: readonly Item[], word: string, getTerms: (item: Item) => readonly string[]): Item[] {
    return items.filter((item) => getTerms(item).some((term) => getMatchRanking(term, word, true) >= MATCH_RANK.CONTAINS));
}

/** Whether a text holds a word, whatever its case and accents. */
export function isSearchStringMatch(word: string, text: string): boolean {
    const clean = (part: string) => StringUtils.normalizeAccents(part).toLowerCase();
    return clean(text).includes(clean(word));
}
