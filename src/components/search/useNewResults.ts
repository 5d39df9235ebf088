import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import type {ReportActions} from '@src/types/lodex/ReportAction';
import type {SearchDataType} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/Transaction';

const {TRANSACTION, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
type Family<Record> = {[key: string]: Record | undefined} | undefined;

const getTransactionIDs = (transactions: Family<Transaction>) =>
    Object.values(transactions ?? {}).flatMap((transaction) => transaction?.transactionID ?? []);
const getActionIDs = (reportActions: Family<ReportActions>) =>
    Object.values(reportActions ?? {}).flatMap((actions) => Object.keys(actions ?? {}));

interface NewResultsParams {
    type: SearchDataType;
    /** The rows that are shown, or nothing while there are no results yet. */
    resultIDs: readonly string[] | undefined;
    /** Asks for the results again. */
    onNewRecords: () => void;
    /** Called with the rows that have come in that way. */
    onNewResults: (resultIDs: string[]) => void;
}

/** Searches again as soon as the store has expenses or messages that the results lack, and tells which results are new. */
export function useNewResults({type, resultIDs, onNewRecords, onNewResults}: NewResultsParams) {
    const isChat = type === CONST.SEARCH.DATA_TYPES.CHAT;
    const [transactionIDs] = useLodex(isChat ? undefined : TRANSACTION, {selector: getTransactionIDs});
    const [actionIDs] = useLodex(isChat ? REPORT_ACTIONS : undefined, {selector: getActionIDs});
    const ids = isChat ? actionIDs : transactionIDs;

    const isFocused = useIsScreenFocused();
    const {isOffline} = useNetwork();
    const isWaiting = useRef(false);
    const known = useRef<ReadonlySet<string>>(undefined);
    const seenResults = useRef<ReadonlySet<string>>(undefined);
    const isSearchedForNew = useRef(false);

    const compareRecords = useEffectEvent((current: readonly string[]) => {
        const before = known.current;
        known.current = new Set(current);
        const results = new Set(resultIDs);
        isWaiting.current ||= !!before && current.some((id) => !before.has(id) && !results.has(id));
        // New records wait until somebody can see their results
        if (isWaiting.current && isFocused && !isOffline) {
            isWaiting.current = false;
            isSearchedForNew.current = true;
            onNewRecords();
        }
    });
    useEffect(() => {
        if (ids) {
            compareRecords(ids);
        }
    }, [ids, isFocused, isOffline]);

    const compareResults = useEffectEvent((current: readonly string[]) => {
        const seen = seenResults.current;
        const added = seen ? current.filter((id) => !seen.has(id)) : [];
        seenResults.current = new Set([...(seen ?? []), ...current]);
        if (added.length > 0 && isSearchedForNew.current) {
            isSearchedForNew.current = false;
            onNewResults(added);
        }
    });
    const shownIDs = resultIDs?.join();
    useEffect(() => {
        if (shownIDs !== undefined) {
            compareResults(shownIDs ? shownIDs.split(',') : []);
        }
    }, [shownIDs]);
}
