import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {getLocationBias} from '@src/libs/expenses/distance/MapUtils';
import type {WaypointCollection} from '@src/types/lodex/expenses/Transaction';

/** The area in which a search for the next stop begins. */
export function useLocationBias(waypoints: WaypointCollection | undefined): string | undefined {
    const [userLocation] = useLodex(LODEXKEYS.USER_LOCATION);
    return getLocationBias(waypoints, userLocation);
}
