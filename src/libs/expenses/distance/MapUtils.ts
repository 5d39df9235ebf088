/*
 * Does the geometry behind distance expenses: how far apart two coordinates lie, which box holds a
 * set of them, where a route comes nearest to a point, and which area an address search prefers.
 * Distances follow the curve of the earth, whereas boxes, centres and projections onto segments
 * treat degrees as flat. Nothing here keeps state, so calls may come in any order.
 */
import {clamp, minBy} from 'es-toolkit';
import type {Waypoint, WaypointCollection} from '@src/types/lodex/expenses/Transaction';

/** Longitude and latitude, in this order. */
export type Coordinate = readonly [number, number];

export interface Bounds {
    southWest: Coordinate;
    northEast: Coordinate;
}

interface Point {
    lng: number;
    lat: number;
}

const EARTH_RADIUS_METERS = 6_371_000;
const SAME_PLACE_METERS = 20;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

function getMetersBetween([oneLng, oneLat]: Coordinate, [otherLng, otherLat]: Coordinate): number {
    const haversine =
        Math.sin(toRadians(otherLat - oneLat) / 2) ** 2 +
        Math.cos(toRadians(oneLat)) * Math.cos(toRadians(otherLat)) * Math.sin(toRadians(otherLng - oneLng) / 2) ** 2;
    // Rounding can lift the root slightly above 1 for opposite points, and asin would then give
    // NaN.
    return 2 * EARTH_RADIUS_METERS * Math.asin(Math.min(1, Math.sqrt(haversine)));
}

export function areSameCoordinate(one: Coordinate, other: Coordinate): boolean {
    return getMetersBetween(one, other) < SAME_PLACE_METERS;
}

export function getBounds(coordinates: readonly Coordinate[], extra: readonly Coordinate[] = []): Bounds {
    const longitudes = [...coordinates, ...extra].map(([lng]) => lng);
    const latitudes = [...coordinates, ...extra].map(([, lat]) => lat);
    // Without a single coordinate this yields Infinity and -Infinity, so callers must pass at
    // least one.
    return {southWest: [Math.min(...longitudes), Math.min(...latitudes)], northEast: [Math.max(...longitudes), Math.max(...latitudes)]};
}

export function getBoundsCenter({southWest: [west, south], northEast: [east, north]}: Bounds): Point {
    return {lng: (east + west) / 2, lat: (north + south) / 2};
}

function getClosestOnSegment({lng, lat}: Point, [fromLng, fromLat]: Coordinate, [toLng, toLat]: Coordinate): Coordinate {
    const [dx, dy] = [toLng - fromLng, toLat - fromLat];
    // The share is held to 0..1 so that the result stays on the segment. From [0, 0] to [10, 0], a
    // point at lng 4, lat 3 gives 40 / 100 = 0.4, hence [4, 0]. A segment without length would
    // divide 0 by 0.
    const along = dx || dy ? clamp(((lng - fromLng) * dx + (lat - fromLat) * dy) / (dx ** 2 + dy ** 2), 0, 1) : 0;
    return [fromLng + along * dx, fromLat + along * dy];
}

export function findClosestCoordinateOnLineFromCenter(center: Point, line: readonly Coordinate[] | undefined = []): Coordinate | undefined {
    // A line of fewer than two coordinates has no segment, so minBy gets an empty list and gives
    // undefined.
    const candidates = line.slice(1).map((to, index) => getClosestOnSegment(center, line[index] ?? to, to));
    return minBy(candidates, (point) => getMetersBetween([center.lng, center.lat], point));
}

export function getWaypointCoordinate({lng, lat}: Waypoint): Coordinate | undefined {
    return lng && lat ? [lng, lat] : undefined;
}

const BIAS_DEGREES = 0.5;

/** The area that an address search prefers: around the stops so far, or else around the user. */
export function getLocationBias(
    waypoints: WaypointCollection | undefined,
    user?: {longitude?: number; latitude?: number},
): string | undefined {
    const stops = Object.values(waypoints ?? {})
        .map(getWaypointCoordinate)
        .filter((point) => !!point);
    if (stops.length === 0 && !user) {
        return undefined;
    }
    const {
        southWest: [west, south],
        northEast: [east, north],
    } = getBounds(stops.length > 0 ? stops : [[user?.longitude ?? 0, user?.latitude ?? 0]]);
    // A single stop at latitude 52 and longitude 13 becomes rectangle:51.5,12.5|52.5,13.5, and the
    // limits cut the margin at the edges of the map.
    const low = (degrees: number, limit: number) => Math.max(degrees - BIAS_DEGREES, -limit);
    const high = (degrees: number, limit: number) => Math.min(degrees + BIAS_DEGREES, limit);
    return `rectangle:${low(south, 90)},${low(west, 180)}|${high(north, 90)},${high(east, 180)}`;
}
