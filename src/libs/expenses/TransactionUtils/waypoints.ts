import {areSameCoordinate} from '../distance/MapUtils';
import type {Waypoint, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import type {MaybeTransaction} from './kinds';

export const MAX_WAYPOINTS = 25;

function getWaypointIndex(key: string): number {
    return Number(/\d+$/.exec(key)?.[0] ?? -1);
}

export function waypointHasValidAddress(waypoint: Waypoint | null | undefined): boolean {
    return !!waypoint?.address?.trim();
}

/** Addresses typed while offline have no coordinates, and are told apart by their text alone. */
function isSamePlace(one: Waypoint, other: Waypoint): boolean {
    const isLocated = [one.lat, one.lng, other.lat, other.lng].some(Boolean);
    return (
        one.address === other.address || (isLocated && areSameCoordinate([one.lng ?? 0, one.lat ?? 0], [other.lng ?? 0, other.lat ?? 0]))
    );
}

/** The waypoints in the order of the route: "waypoint10" follows "waypoint9". */
export function getSortedWaypoints(waypoints: WaypointCollection | undefined): Waypoint[] {
    return Object.entries(waypoints ?? {})
        .toSorted(([one], [other]) => getWaypointIndex(one) - getWaypointIndex(other))
        .map(([, waypoint]) => waypoint);
}

/** The waypoints that make a route: each has an address, and none repeats the one before it. */
export function getValidWaypoints(waypoints: WaypointCollection | undefined, reIndexes = false): WaypointCollection {
    const sorted = getSortedWaypoints(waypoints);
    if (sorted.length < 2 || sorted.length > MAX_WAYPOINTS) {
        return {};
    }
    const valid: WaypointCollection = {};
    const kept: Waypoint[] = [];
    for (const [position, waypoint] of sorted.entries()) {
        const previous = kept.at(-1);
        if (waypointHasValidAddress(waypoint) && !(previous && isSamePlace(previous, waypoint))) {
            valid[`waypoint${reIndexes ? kept.length : position}`] = waypoint;
            kept.push(waypoint);
        }
    }
    return valid;
}

/** Whether the length of the way is known; a saved expense keeps it as its quantity after the route itself is dropped. */
export function hasRoute(transaction: MaybeTransaction, isDistanceRequestType = false): boolean {
    return !!transaction?.routes?.route0?.geometry?.coordinates || (isDistanceRequestType && !!transaction?.comment?.customUnit?.quantity);
}
