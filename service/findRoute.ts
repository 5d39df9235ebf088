/*
 * Adds up the great-circle distances between stops, in the order of their keys, and gives the sum
 * in metres with the line through them.
 */
import type {Route, WaypointCollection} from '@src/types/lodex/Transaction';

type Point = [longitude: number, latitude: number];

const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

function metersBetween([fromLng, fromLat]: Point, [toLng, toLat]: Point): number {
    const across = Math.cos(radians(fromLat)) * Math.cos(radians(toLat)) * Math.sin(radians(toLng - fromLng) / 2) ** 2;
    // Rounding can lift the root just above 1, where asin gives NaN.
    return 2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(Math.sin(radians(toLat - fromLat) / 2) ** 2 + across)));
}

/**
 * Compared as numbers, waypoint10 comes after waypoint2; as text it would come before.
 */
const positionOf = (key: string) => Number(key.replace(/\D/g, ''));

/** The local service knows no roads: its routes run straight from stop to stop. There is none unless it can place every stop. */
export function findRoute(waypoints: WaypointCollection): Route | undefined {
    const stops = Object.entries(waypoints).sort(([one], [other]) => positionOf(one) - positionOf(other));
    // One missing coordinate turns the whole sum into NaN, which is not above 0, so no route comes
    // out.
    const coordinates = stops.map(([, stop]): Point => [stop?.lng ?? Number.NaN, stop?.lat ?? Number.NaN]);
    // The first stop is measured against itself and adds 0.
    const distance = Math.round(
        coordinates.reduce((sum, point, position) => sum + metersBetween(coordinates[position - 1] ?? point, point), 0),
    );
    return distance > 0 ? {distance, geometry: {type: 'LineString', coordinates}} : undefined;
}
