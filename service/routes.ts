import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Route, Waypoint, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import {refuse} from './access';
import type {Call} from './Command';
import {errorNow} from './commands/errors';
import {locate} from './commands/places';
import {fieldsAt, listOf, mergeUpdate, textOf} from './store/records';

/** Plays the map service. It knows no roads, so a route runs straight from stop to stop. */

const EARTH_RADIUS = 6_371_000;
const MOST_STOPS = 25;
/** No road crosses this longitude. */
const MID_ATLANTIC = -30;

type Point = [longitude: number, latitude: number];

const radians = (degrees: number) => (degrees * Math.PI) / 180;

function metersBetween([fromLng, fromLat]: Point, [toLng, toLat]: Point): number {
    const half = (angle: number) => Math.sin(radians(angle) / 2) ** 2;
    return (
        2 *
        EARTH_RADIUS *
        Math.asin(Math.sqrt(half(toLat - fromLat) + Math.cos(radians(fromLat)) * Math.cos(radians(toLat)) * half(toLng - fromLng)))
    );
}

const isWithin = (value: unknown, limit: number): value is number => typeof value === 'number' && Math.abs(value) <= limit;

/** The stops that a command names, numbered from 0 in their order. One that was only typed gets the coordinates of a place that is known. */
export function readWaypoints({json}: Call<'waypoints'>): WaypointCollection {
    const numberOf = (key: string) => Number(/\d+$/.exec(key)?.[0]);
    const stops = Object.entries(fieldsAt(json('waypoints')))
        .sort(([one], [other]) => numberOf(one) - numberOf(other))
        .map(([, stop]) => fieldsAt(stop))
        .filter(({address}) => textOf(address))
        .map(({keyForList: _keyForList, pendingAction: _pendingAction, lat, lng, ...stop}): Waypoint => ({
            ...stop,
            ...(isWithin(lat, 90) && isWithin(lng, 180) ? {lat, lng} : locate(textOf(stop.address))),
        }));
    return stops.length > MOST_STOPS
        ? refuse('Too many stops')
        : Object.fromEntries(stops.map((stop, position) => [`waypoint${position}`, stop]));
}

export const NO_ROUTE = 'No route was found between these stops. Check the addresses and try again.';

/** Nothing when a stop is unknown, or no road leads there. */
export function findRoute(waypoints: WaypointCollection): (Route & {distance: number}) | undefined {
    const stops = Object.values(waypoints);
    const points = stops.flatMap(({lat, lng}): Point[] => (lat === undefined || lng === undefined ? [] : [[lng, lat]]));
    const distance = Math.round(points.reduce((sum, point, position) => sum + metersBetween(points[position - 1] ?? point, point), 0));
    const isOneContinent = new Set(points.map(([lng]) => lng < MID_ATLANTIC)).size === 1;
    return points.length === stops.length && isOneContinent && distance > 0
        ? {distance, geometry: {type: 'LineString', coordinates: points}}
        : undefined;
}

/** The way of a drive that is changed. Whoever typed its stops without a connection hears only now that there is none. */
export const routeOf = (transactionID: string, waypoints: WaypointCollection) =>
    findRoute(waypoints) ??
    refuse({
        message: NO_ROUTE,
        lodexData: [mergeUpdate(`${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`, {errorFields: {waypoints: errorNow(NO_ROUTE)}})],
    });

/** Puts the stops of a drive first among those that the sender is offered next time. */
export function rememberWaypoints({service, change, accountID}: Call, waypoints: WaypointCollection) {
    const known = listOf(service.world.view(accountID, LODEXKEYS.NVP_RECENT_WAYPOINTS)) as Waypoint[];
    const stops = [...Object.values(waypoints).reverse(), ...known].filter(
        ({address, lat}) => lat !== undefined && address !== CONST.YOUR_LOCATION_TEXT,
    );
    const recent = stops.filter((stop, position) => stops.findIndex(({address}) => address === stop.address) === position);
    change.setOwn(accountID, LODEXKEYS.NVP_RECENT_WAYPOINTS, recent.slice(0, CONST.RECENT_WAYPOINTS_NUMBER));
}

/** Squared paper for every place and zoom: the service has no map, and draws no streets that are not there. */
export const PLAIN_TILE = {
    name: 'tile.svg',
    type: 'image/svg+xml',
    bytes: Buffer.from(
        '<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><path d="M32 0v256M96 0v256M160 0v256M224 0v256M0 32h256M0 96h256M0 160h256M0 224h256" stroke="gray" stroke-opacity=".2"/></svg>',
    ),
};
