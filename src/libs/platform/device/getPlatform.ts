import CONST from '@src/constants/CONST';

/** The kind of client this is, by which the service and the store keep settings apart. */
export function getPlatform() {
    return CONST.PLATFORM.DESKTOP;
}
