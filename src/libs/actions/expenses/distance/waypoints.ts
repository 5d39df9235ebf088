import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getRateID, getSortedWaypoints, waypointHasValidAddress} from '@src/libs/expenses/TransactionUtils';
import {read} from '@src/libs/server/API';
import type {Transaction, Waypoint, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getTransactionKey} from '../TransactionDraftActions';

const {TRANSACTION, TRANSACTION_BACKUP, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
const {STATE} = CONST.TRANSACTION;

const NO_ROUTE = {route0: {distance: null, geometry: {coordinates: null}}};

const toCollection = (waypoints: readonly Waypoint[]): WaypointCollection =>
    Object.fromEntries(waypoints.map((waypoint, position) => [`waypoint${position}`, waypoint]));

/** The waypoints without what only the lists on this device need. */
export function sanitizeWaypoints(waypoints: WaypointCollection): WaypointCollection {
    return Object.fromEntries(
        Object.entries(waypoints).map(([key, {keyForList: _keyForList, pendingAction: _pendingAction, ...waypoint}]) => [key, waypoint]),
    );
}

function rememberWaypoint(waypoint: Waypoint, recentWaypoints: readonly Waypoint[]) {
    const isPlace = waypoint.lat !== undefined && waypoint.lng !== undefined && waypoint.address !== CONST.YOUR_LOCATION_TEXT;
    if (isPlace && !recentWaypoints.some(({address}) => address === waypoint.address)) {
        const newest = {...waypoint, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
        void Lodex.set(LODEXKEYS.NVP_RECENT_WAYPOINTS, [newest, ...recentWaypoints].slice(0, CONST.RECENT_WAYPOINTS_NUMBER));
    }
}

interface SaveWaypointParams {
    transactionID: string;
    index: string | number;
    waypoint: Waypoint | null;
    isDraft?: boolean;
    recentWaypointsList?: readonly Waypoint[];
}

/** Stores one stop of a route. The route that was found before, and a draft's amount and tax, no longer hold. */
export function saveWaypoint({transactionID, index, waypoint, isDraft = false, recentWaypointsList = []}: SaveWaypointParams) {
    const key = getTransactionKey(transactionID, isDraft);
    const {keyForList: _keyForList, ...oldPlace} = Lodex.getCached(key)?.comment?.waypoints?.[`waypoint${index}`] ?? {};
    // An address typed over a found one must not keep the coordinates of that one.
    const forgotten = Object.fromEntries(Object.keys(oldPlace).map((field) => [field, null]));
    const given = Object.fromEntries(Object.entries(waypoint ?? {}).filter(([, value]) => value !== undefined));
    void Lodex.merge(key, {
        comment: {waypoints: {[`waypoint${index}`]: waypoint && {...forgotten, ...given}}, customUnit: {quantity: null}},
        ...(isDraft && {amount: CONST.IOU.DEFAULT_AMOUNT, taxAmount: null}),
        errorFields: {route: null},
        routes: NO_ROUTE,
    });
    if (waypoint) {
        rememberWaypoint(waypoint, recentWaypointsList);
    }
}

/** Writes the whole record, so that stops that are gone leave no key behind. */
function replaceWaypoints(transaction: Transaction, waypoints: readonly Waypoint[], isDraft: boolean, isSameWay: boolean): Promise<void> {
    const {comment, errorFields} = transaction;
    return Lodex.set(getTransactionKey(transaction.transactionID, isDraft), {
        ...transaction,
        comment: {...comment, waypoints: toCollection(waypoints), customUnit: {...comment?.customUnit, quantity: null}},
        ...(isDraft && {amount: CONST.IOU.DEFAULT_AMOUNT, taxAmount: undefined}),
        ...(!isSameWay && {errorFields: {...errorFields, route: null}, routes: NO_ROUTE}),
    });
}

/** Takes a stop out of a route, which always keeps a start and an end, if only empty ones. */
export async function removeWaypoint(transaction: Transaction | undefined, currentIndex: string, isDraft = false): Promise<void> {
    const waypoints = getSortedWaypoints(transaction?.comment?.waypoints);
    const position = Number(currentIndex);
    const removed = waypoints[position];
    if (transaction && removed) {
        const remaining = waypoints.length === 2 ? waypoints.with(position, {}) : waypoints.toSpliced(position, 1);
        await replaceWaypoints(transaction, remaining, isDraft, !waypointHasValidAddress(removed));
    }
}

/** Stores the stops after they were put in another order. */
export async function updateWaypoints(transactionID: string, waypoints: WaypointCollection, isDraft = false): Promise<void> {
    const transaction = Lodex.getCached(getTransactionKey(transactionID, isDraft));
    if (transaction) {
        await replaceWaypoints(transaction, getSortedWaypoints(waypoints), isDraft, false);
    }
}

const ROUTE_REQUESTS = {
    [STATE.CURRENT]: {command: READ_COMMANDS.GET_ROUTE, family: TRANSACTION},
    [STATE.DRAFT]: {command: READ_COMMANDS.GET_ROUTE_FOR_DRAFT, family: TRANSACTION_DRAFT},
    [STATE.BACKUP]: {command: READ_COMMANDS.GET_ROUTE_FOR_BACKUP, family: TRANSACTION_BACKUP},
};

/** Asks the service for the way through the stops, for an expense, its draft or its backup. */
export function getRoute(transactionID: string, waypoints: WaypointCollection, state: ValueOf<typeof STATE> = STATE.CURRENT) {
    if (!Object.hasOwn(ROUTE_REQUESTS, state)) {
        throw new Error('Invalid route type');
    }
    const {command, family} = ROUTE_REQUESTS[state];
    const key = `${family}${transactionID}` as const;
    // The service does not have a draft, and prices its route by these.
    const draft = state === STATE.DRAFT ? Lodex.getCached(key) : undefined;
    const done = {comment: {isLoading: false}};
    read(
        command,
        {
            transactionID,
            waypoints: JSON.stringify(sanitizeWaypoints(waypoints)),
            customUnitRateID: getRateID(draft),
            currency: draft?.currency,
        },
        {
            optimisticData: [mergeUpdate(key, {comment: {isLoading: true}, errorFields: {route: null}})],
            successData: [
                mergeUpdate(key, {...done, ...(state === STATE.BACKUP && {pendingFields: {waypoints: null}, pendingAction: null})}),
            ],
            failureData: [mergeUpdate(key, done)],
        },
    );
}
