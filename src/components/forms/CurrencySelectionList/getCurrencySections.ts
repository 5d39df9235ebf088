/*
 * Builds an option for each currency that isn't excluded, keyed by its code in a map, then goes
 * one of two ways. With a search, the options are scored and sorted into a single section without
 * a title. Without one, codes are taken out of the map for the chosen and the recent section, and
 * whatever remains forms the last.
 */
import type {Currency} from '@src/types/lodex/people/Profile';
import type {ListItem} from '@src/components/lists/SelectionList';
import type {Section} from '@src/components/lists/SelectionListWithSections';
import {getMatchScore} from './getMatchScore';

export interface CurrencyOption extends ListItem {
    currencyCode: string;
}

interface CurrencyQuery {
    currencies: Record<string, Currency> | undefined;
    /** The currencies chosen so far. */
    selectedCodes: readonly string[];
    recentCodes: readonly string[];
    excludedCodes: readonly string[];
    searchText: string;
    canSelectMultiple: boolean;
    /**
     * Where this returns the code itself, the option gets no second text.
     */
    getName: (currencyCode: string) => string;
    titles: {recent: string; all: string};
}

/** The chosen currencies first, then recent ones, then all others. A search gives one list, the best matches first. */
export function getCurrencySections({
    currencies = {},
    selectedCodes,
    recentCodes,
    excludedCodes,
    searchText,
    canSelectMultiple,
    getName,
    titles,
}: CurrencyQuery): Array<Section<CurrencyOption>> {
    const excluded = new Set(excludedCodes);
    const options = new Map<string, CurrencyOption>();
    for (const [currencyCode, {symbol}] of Object.entries(currencies)) {
        if (!excluded.has(currencyCode)) {
            const name = getName(currencyCode);
            options.set(currencyCode, {
                currencyCode,
                keyForList: currencyCode,
                text: `${currencyCode} - ${symbol}`,
                alternateText: name === currencyCode ? undefined : name,
                isSelected: selectedCodes.includes(currencyCode),
            });
        }
    }

    const query = searchText.trim();
    if (query) {
        // An option counts by its best text: for "usd" the code USD scores 3, and a weaker match
        // in the name can't pull that down.
        const matches = [...options.values()].map((option) => {
            const texts = [
                option.currencyCode,
                currencies[option.currencyCode]?.symbol ?? '',
                option.alternateText ?? '',
                option.text ?? '',
            ];
            return {option, score: Math.max(...texts.map((text) => getMatchScore(text, query)))};
        });
        // The sort is stable, so equal scores keep the order of the currencies. The section is
        // returned even when nothing matches.
        return [
            {
                data: matches
                    .filter(({score}) => score > 0)
                    .toSorted((a, b) => b.score - a.score)
                    .map(({option}) => option),
            },
        ];
    }

    // Taking an option also removes it from the map, so a code that is repeated or in both lists
    // shows once. Unknown and excluded codes yield nothing.
    const take = (codes: readonly string[]) =>
        codes.flatMap((code) => {
            const option = options.get(code);
            options.delete(code);
            return option ? [option] : [];
        });
    // Must run before the recent codes are taken, or a chosen currency would land among those.
    // With a single choice it stays in its usual place, marked by isSelected.
    const chosen = canSelectMultiple ? take(selectedCodes) : [];
    const recent = take(recentCodes);
    // The last section needs a title only when another one stands above it.
    return [
        {data: chosen},
        {title: recent.length ? titles.recent : undefined, data: recent},
        {title: recent.length || chosen.length ? titles.all : undefined, data: [...options.values()]},
    ].filter(({data}) => data.length > 0);
}
