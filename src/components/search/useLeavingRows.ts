import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import type {SearchRow} from '@src/libs/search/SearchUIUtils';

/** More than a screen of rows are not seen to go. */
const MOST = 20;
const NONE: ReadonlyArray<{row: SearchRow; place: number}> = [];

/** Keeps rows that have left the results in their places for as long as they fade out. */
export function useLeavingRows(rows: readonly SearchRow[]) {
    const keys = rows.map(({keyForList}) => keyForList);
    const signature = keys.join();
    const [shown, setShown] = useState({signature, rows, leaving: NONE});
    if (shown.signature !== signature) {
        const staying = new Set(keys);
        const leaving = shown.rows.flatMap((row, place) => (staying.has(row.keyForList) ? [] : [{row, place}]));
        setShown({signature, rows, leaving: leaving.length > 0 && leaving.length <= MOST ? leaving : NONE});
    }
    const {leaving} = shown;
    useEffect(() => {
        if (leaving === NONE) {
            return undefined;
        }
        const timer = setTimeout(() => setShown((before) => ({...before, leaving: NONE})), CONST.SEARCH.EXITING_ANIMATION_DURATION);
        return () => clearTimeout(timer);
    }, [leaving]);
    return {
        shownRows: leaving.reduce((all, {row, place}) => all.toSpliced(place, 0, row), rows),
        leavingRows: new Set(leaving.map(({row}) => row)),
    };
}
