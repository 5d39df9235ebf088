/*
 * Arranges a workspace's per-diem destinations into the sections of a selection list. The rates
 * become rows sorted by name, and those rows are then either kept in one untitled section, for a
 * search or a short list, or divided into the chosen, the recent and the others.
 */
import CONST from '@src/constants/CONST';
import type {translateLocal} from '@src/libs/formats/Localize';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {CustomUnitRate} from '@src/types/lodex/workspaces/Policy';

interface DestinationListOptions {
    /** The rates of a workspace's per-diem unit. */
    destinations: readonly CustomUnitRate[];
    translate: typeof translateLocal;
    searchValue?: string;
    selectedOptions?: ReadonlyArray<{rateID: string}>;
    /** Rate IDs, the latest first. */
    recentlyUsedDestinations?: readonly string[];
}

/** The places that a per diem can be claimed for: the chosen one first, and in a long list those of the last trips. */
export function getDestinationListSections({
    destinations,
    translate,
    searchValue = '',
    selectedOptions = [],
    recentlyUsedDestinations = [],
}: DestinationListOptions) {
    // A disabled or deleted destination stays only while it is the chosen one, so that the user
    // still sees the choice; its row is marked as disabled.
    const rows = destinations
        .map(({customUnitRateID, name = '', currency, enabled, pendingAction}) => ({
            keyForList: customUnitRateID,
            text: name,
            currency,
            isSelected: selectedOptions.some(({rateID}) => rateID === customUnitRateID),
            isDisabled: enabled === false || pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
        }))
        .filter(({isSelected, isDisabled}) => isSelected || !isDisabled)
        .sort((one, other) => one.text.localeCompare(other.text));
    const [selected, rest] = [rows.filter(({isSelected}) => isSelected), rows.filter(({isSelected}) => !isSelected)];
    // The limit counts the rows that are left after the filter. This one section is returned even
    // when a search finds nothing, whereas the long list drops empty sections.
    if (searchValue || rows.length < CONST.STANDARD_LIST_ITEM_LIMIT) {
        const all = [...selected, ...rest];
        return [{title: '', data: searchValue ? tokenizedSearch(all, searchValue, ({text}) => [text]) : all}];
    }
    // IDs that are chosen already or no longer offered find no row and vanish before the cut, so
    // they take no place from older ones.
    const recent = recentlyUsedDestinations
        .flatMap((rateID) => rest.find(({keyForList}) => keyForList === rateID) ?? [])
        .slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW);
    // `recent` holds the very objects of `rest`, so `includes` can keep a row from appearing under
    // both titles.
    return [
        {title: '', data: selected},
        {title: translate('common.recent'), data: recent},
        {title: translate('common.all'), data: rest.filter((row) => !recent.includes(row))},
    ].filter(({data}) => data.length > 0);
}
