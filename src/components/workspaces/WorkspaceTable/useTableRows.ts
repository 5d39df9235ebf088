import {useDeferredValue, useState} from 'react';
import {foldText} from '@commonkit/foldText';
import CONST from '@src/constants/CONST';
import type {WorkspaceTableRow} from './types';

const isLeaving = (row: WorkspaceTableRow) => row.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
const isSelectable = (row: WorkspaceTableRow) => !row.isDisabled && !row.isDisabledCheckbox && !isLeaving(row);

/** The rows in which every typed word occurs. Their texts are prepared once, not for each key that is typed. */
function useFoundRows<Row>(rows: readonly Row[], searchText: string, getTexts: (row: Row) => readonly string[]) {
    const query = useDeferredValue(searchText).trim();
    const isSearching = query !== '';
    const texts = isSearching ? rows.map((row) => foldText(getTexts(row).join(' '))) : undefined;
    const words = foldText(query).split(/\s+/);
    return texts ? rows.filter((_, index) => words.every((word) => texts[index]?.includes(word))) : rows;
}

/** What a table shows of its rows, and which of them are selected. A row that goes, or can't be selected any more, leaves the selection. */
export function useTableRows<Row extends WorkspaceTableRow>(
    rows: readonly Row[],
    searchText: string,
    getTexts: (row: Row) => readonly string[],
) {
    const [keys, setKeys] = useState<ReadonlySet<string>>(new Set());
    const [lastKey, setLastKey] = useState<string>();
    const found = useFoundRows(rows, searchText, getTexts);
    const selected = keys.size > 0 ? rows.filter((row) => keys.has(row.keyForList) && isSelectable(row)) : [];
    if (selected.length < keys.size) {
        setKeys(new Set(selected.map(({keyForList}) => keyForList)));
    }
    const mark = (row: Row): Row => {
        if (isLeaving(row)) {
            return {...row, isDisabled: true};
        }
        return keys.has(row.keyForList) ? {...row, isSelected: true} : row;
    };
    return {
        shown: found.map(mark),
        selected,
        hasSelectable: rows.some(isSelectable),
        clear: () => setKeys(new Set()),
        toggle: ({keyForList}: Row) => {
            const next = new Set(keys);
            setKeys(next.delete(keyForList) ? next : next.add(keyForList));
            setLastKey(keyForList);
        },
        /** Brings all rows from the one that was toggled last to this one into the state of that one. */
        toggleRange: ({keyForList}: Row) => {
            const places = [lastKey ?? keyForList, keyForList].map((key) => found.findIndex((row) => row.keyForList === key));
            const range = found.slice(Math.max(0, Math.min(...places)), Math.max(...places) + 1).filter(isSelectable);
            const next = new Set(keys);
            const isSelecting = lastKey === undefined || keys.has(lastKey);
            range.forEach((row) => (isSelecting ? next.add(row.keyForList) : next.delete(row.keyForList)));
            setKeys(next);
            setLastKey(keyForList);
        },
        toggleAll: () => {
            const all = found.filter(isSelectable).map(({keyForList}) => keyForList);
            setKeys(new Set(all.every((key) => keys.has(key)) ? [] : all));
        },
    };
}
