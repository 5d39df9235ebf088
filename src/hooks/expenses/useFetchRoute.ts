import {useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {getRoute, sanitizeWaypoints} from '@src/libs/actions/expenses/distance';
import {getValidWaypoints, hasRoute, isDistanceRequest, isManualDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import type {Transaction, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {STATE} = CONST.TRANSACTION;

/** Asks for the way through an expense's stops whenever they have changed, one request at a time. */
export function useFetchRoute(
    transaction: Transaction | undefined,
    waypoints: WaypointCollection | undefined,
    transactionState: ValueOf<typeof STATE> = STATE.CURRENT,
) {
    const {isOffline} = useNetwork();
    const validatedWaypoints = getValidWaypoints(waypoints);
    const stops = JSON.stringify(sanitizeWaypoints(validatedWaypoints));
    const transactionID = transaction?.transactionID;
    const hasStops =
        !!transactionID &&
        isDistanceRequest(transaction) &&
        !isManualDistanceRequest(transaction) &&
        Object.keys(validatedWaypoints).length > 1;
    const isMissing = !hasRoute(transaction) && isEmptyObject(transaction?.errorFields?.route);
    const isLoading = !!transaction?.comment?.isLoading;
    /** The stops of the last request. An answer that comes after they have changed is not the way any more. */
    const asked = useRef<string>(undefined);
    /** A request that has failed is not repeated until something changes. */
    const isAnswerDue = useRef(false);

    const check = useEffectEvent(() => {
        const hasChanged = asked.current !== undefined && asked.current !== stops;
        // A mark that no request of this view has set was left by a window that has closed
        const isWaiting = isLoading && asked.current !== undefined;
        if (isOffline || !hasStops || !isMissing) {
            isAnswerDue.current = false;
        }
        if (!isOffline && hasStops && !isWaiting && (hasChanged || isLoading || (isMissing && !isAnswerDue.current))) {
            asked.current = stops;
            isAnswerDue.current = true;
            getRoute(transactionID, validatedWaypoints, transactionState);
        }
    });
    useEffect(() => check(), [stops, hasStops, isMissing, isLoading, isOffline]);

    return {shouldFetchRoute: hasStops && isMissing && !isLoading, validatedWaypoints};
}
