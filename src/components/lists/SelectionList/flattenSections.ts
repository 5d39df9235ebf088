import type {ReactNode} from 'react';
import type {ListItem} from './types';

/** Rows that belong together, with or without a heading. */
export interface Section<Item extends ListItem> {
    title?: string;
    CustomSectionHeader?: ReactNode;
    data?: readonly Item[];
    /** Every row of the section is disabled, selected or not. */
    isDisabled?: boolean;
    /** Whether the section is there at all. */
    shouldShow?: boolean;
    /** The number of rows in the sections before this one; the list counts them itself where it is missing. */
    indexOffset?: number;
}

export interface ItemRow<Item extends ListItem> {
    kind: 'item';
    key: string;
    item: Item;
    /** Its place in its section, and among the rows of all sections. */
    index: number;
    place: number;
    sectionIndex: number;
    isDisabled: boolean;
}

export type SectionedRow<Item extends ListItem> = ItemRow<Item> | {kind: 'header'; key: string; title?: string; content?: ReactNode};

export interface FlattenedSections<Item extends ListItem> {
    /** Everything that is drawn, headings among the items. */
    rows: Array<SectionedRow<Item>>;
    items: Array<ItemRow<Item>>;
    /** Selected items, each key once. */
    selectedOptions: Item[];
    /** Places that the arrow keys pass over. */
    disabledArrowKeyOptionsIndexes: number[];
    /** Places that select-all passes over. */
    disabledOptionsIndexes: number[];
    allSelected: boolean;
    someSelected: boolean;
}

/** Puts all sections into one column. A disabled item that is selected can still hold the focus. */
export function flattenSections<Item extends ListItem>(sections: ReadonlyArray<Section<Item>>): FlattenedSections<Item> {
    const rows: Array<SectionedRow<Item>> = [];
    const items: Array<ItemRow<Item>> = [];
    const selected = new Map<string, Item>();
    const disabledArrowKeyOptionsIndexes: number[] = [];
    const disabledOptionsIndexes: number[] = [];
    const usedKeys = new Set<string>();
    let selectableCount = 0;
    let selectedSelectableCount = 0;

    for (const [position, section] of sections.entries()) {
        if (section.shouldShow === false) {
            continue;
        }
        const sectionIndex = section.indexOffset ?? items.length;
        if ((section.title && section.data?.length) || section.CustomSectionHeader) {
            rows.push({kind: 'header', key: `section ${position}`, title: section.title, content: section.CustomSectionHeader});
        }
        for (const [index, item] of (section.data ?? []).entries()) {
            const place = items.length;
            const keyForList = item.keyForList ?? '';
            const isPassedOver = !!section.isDisabled || (!!item.isDisabled && !item.isSelected);
            if (isPassedOver) {
                disabledArrowKeyOptionsIndexes.push(place);
            }
            if (isPassedOver || item.isDisabledCheckbox) {
                disabledOptionsIndexes.push(place);
            } else {
                selectableCount += 1;
                selectedSelectableCount += item.isSelected ? 1 : 0;
            }
            if (item.isSelected && !selected.has(keyForList)) {
                selected.set(keyForList, item);
            }
            // The same item may stand in two sections, as among the recent ones and among all
            const key = keyForList && !usedKeys.has(keyForList) ? keyForList : `${keyForList} ${position} ${index}`;
            usedKeys.add(key);
            const row: ItemRow<Item> = {
                kind: 'item',
                key,
                item,
                index,
                place,
                sectionIndex,
                isDisabled: !!section.isDisabled || !!item.isDisabled,
            };
            items.push(row);
            rows.push(row);
        }
    }
    const allSelected = selectableCount > 0 && selectedSelectableCount === selectableCount;
    return {
        rows,
        items,
        selectedOptions: [...selected.values()],
        disabledArrowKeyOptionsIndexes,
        disabledOptionsIndexes,
        allSelected,
        someSelected: selected.size > 0 && !allSelected,
    };
}
