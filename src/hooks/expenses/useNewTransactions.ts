/*
 * Compares the list by ID with the one remembered from an earlier render and returns what was
 * added, which stays the answer until an unknown ID appears or the length changes.
 */
import {useEffect, useState} from 'react';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const NONE: Transaction[] = [];

/** The expenses that came with the last change of a report's list. Its first filling is no news. */
export function useNewTransactions(hasOnceLoadedReportActions: boolean | undefined, transactions: readonly Transaction[]): Transaction[] {
    const [seen, setSeen] = useState({transactions, added: NONE});
    const [isWatching, setIsWatching] = useState(!!hasOnceLoadedReportActions);
    useEffect(() => {
        // The wait of one frame keeps a list that fills together with the flag from counting as
        // news.
        const frame = requestAnimationFrame(() => setIsWatching(!!hasOnceLoadedReportActions));
        return () => cancelAnimationFrame(frame);
    }, [hasOnceLoadedReportActions]);

    const knownIDs = new Set(seen.transactions.map(({transactionID}) => transactionID));
    const added = transactions.filter(({transactionID}) => !knownIDs.has(transactionID));
    // Setting state while rendering makes React render again at once; by then the remembered list
    // is this one, so it stops there.
    if (added.length > 0 || seen.transactions.length !== transactions.length) {
        // From [a] to [a, b] the result is [b]; from [a] to [b] it is empty, as the length stays
        // 1.
        const hasGrown = isWatching && transactions.length > seen.transactions.length;
        setSeen({transactions, added: hasGrown ? added : NONE});
    }
    return seen.added;
}
