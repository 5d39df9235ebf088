import Lodex from '@lodex';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';

/** Where the card stands that is being issued in a workspace: in this window's own place, or where a window that has gone began it. */
export function getNewCardKey(policyID: string) {
    const own = `${WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD}${policyID}` as const;
    return Lodex.getCached(own)?.goesOnAt ?? own;
}
