/*
 * Turns the choices of a list field into titled sections of rows. A search replaces the sections
 * by a single one holding the matches.
 */
import {translateLocal} from '@src/libs/formats/Localize';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';

interface ReportFieldChoices {
    current: string;
    offered: readonly string[];
    recent: readonly string[];
    searchText: string;
}

/** The values of a list field: the chosen one, those used lately and all others; while searching, only what is found. */
export function getReportFieldSections(
    {current, offered, recent, searchText}: ReportFieldChoices,
    localeCompare: (one: string, other: string) => number,
) {
    // Empty values are dropped, so an unset current yields no row. The section is part of the key
    // because a value can be both recent and offered: 'recent-Rome' and 'all-Rome' stay distinct.
    const toRows = (section: string, values: readonly string[]) =>
        values
            .filter(Boolean)
            .toSorted(localeCompare)
            .map((text) => ({text, keyForList: `${section}-${text}`, tooltipText: text, isSelected: text === current}));
    // This section is returned even with no matches, whereas empty sections are filtered out
    // below.
    if (searchText.trim()) {
        return [
            {
                data: toRows(
                    'found',
                    tokenizedSearch([...offered], searchText, (value) => [value]),
                ),
            },
        ];
    }
    const others = (values: readonly string[]) => values.filter((value) => value !== current);
    return [
        {data: toRows('chosen', [current])},
        {title: translateLocal('common.recent'), data: toRows('recent', others(recent))},
        {title: translateLocal('common.all'), data: toRows('all', others(offered))},
    ].filter(({data}) => data.length > 0);
}
