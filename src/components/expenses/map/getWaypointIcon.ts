import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';

/** A ring for the start, a pin for the end, a dot for the stops between. */
export function getWaypointIcon(index: number, count: number): ImageAsset {
    if (index === 0) {
        return icons['dot-indicator-unfilled'];
    }
    return index === count - 1 ? icons['location-pin'] : icons['dot-indicator'];
}
