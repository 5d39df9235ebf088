/*
 * Selects the unreported expenses from the store and fetches further pages of them on demand. The
 * list comes from the store, not from the fetch result; the paging ref just tracks the next offset
 * and whether a request is running.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {fetchUnreportedExpenses} from '@src/libs/actions/expenses/fetchUnreportedExpenses';
import {getCreated, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import type {Transactions} from '@src/libs/expenses/TransactionUtils';

/**
 * Leaves out expenses that are waiting to be deleted and puts the newest first.
 */
const selectUnreported = (transactions: Transactions | undefined) =>
    Object.values(transactions ?? {})
        .flatMap((expense) =>
            expense?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID && !isTransactionPendingDelete(expense) ? [expense] : [],
        )
        .toSorted((one, other) => getCreated(other).localeCompare(getCreated(one)));

/** The user's expenses that are on no report, fetched page by page. A page that failed is asked for again. */
export function useUnreportedExpenses() {
    const {isOffline} = useNetwork();
    const [expenses = []] = useLodex(LODEXKEYS.DARUZUZION.TRANSACTION, {selector: selectUnreported});
    const [isLoading = false] = useLodex(LODEXKEYS.IS_LOADING_UNREPORTED_TRANSACTIONS);
    const [hasMore] = useLodex(LODEXKEYS.HAS_MORE_UNREPORTED_TRANSACTIONS_RESULTS);
    // A ref, so that a second call sees isBusy at once, without waiting for a render.
    const paging = useRef({offset: 0, isBusy: false});

    const fetchMore = async () => {
        const {offset, isBusy} = paging.current;
        // The first page is asked for whatever hasMore says, since it may not be known yet.
        if (isOffline || isBusy || (offset > 0 && !hasMore)) {
            return;
        }
        paging.current = {offset, isBusy: true};
        const hasCome = await fetchUnreportedExpenses(offset);
        paging.current = {offset: hasCome ? offset + CONST.UNREPORTED_EXPENSES_PAGE_SIZE : offset, isBusy: false};
    };
    // Runs on mount and whenever the connection changes, so a first page that was held back
    // offline is fetched once online.
    const fetchFirst = useEffectEvent(() => paging.current.offset === 0 && void fetchMore());
    useEffect(() => void fetchFirst(), [isOffline]);

    return {expenses, isLoading: isLoading && !isOffline, fetchMore};
}
