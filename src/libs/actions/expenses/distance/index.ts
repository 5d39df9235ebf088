/** The stops of a distance expense, the route through them, and the token of the map that shows it. */
export {MapboxToken} from './MapboxToken';
export * from './waypoints';
