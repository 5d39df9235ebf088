import {Str} from '@commonkit/str';
import LODEXKEYS from '@src/constants/LODEXKEYS';

const {ASSIGN_CARD, IMPORTED_SPREADSHEET, IMPORTED_SPREADSHEET_MEMBER_DATA, ISSUE_NEW_TALLIVO_CARD} = LODEXKEYS.DARUZUZION;
const KEPT = 'windowID';

const windowID = (typeof sessionStorage === 'undefined' ? undefined : sessionStorage.getItem(KEPT)) ?? Str.guid();

/**
 * Drafts of which each window has its own, under its own ID. They are on disk for a reload, since they are too large or too secret for where
 * those of `OWN_KEYS` lie meanwhile, and what the service answers reaches them whichever window sends.
 */
export const WINDOW_KEYS = {
    ASSIGN_CARD: `${ASSIGN_CARD}${windowID}`,
    IMPORTED_SPREADSHEET: `${IMPORTED_SPREADSHEET}${windowID}`,
    IMPORTED_SPREADSHEET_MEMBER_DATA: `${IMPORTED_SPREADSHEET_MEMBER_DATA}${windowID}`,
    /** With the ID of a workspace behind it. */
    ISSUE_NEW_TALLIVO_CARD: `${ISSUE_NEW_TALLIVO_CARD}${windowID}_`,
} as const;

/** After a reload the window goes on under its ID. Those that it opens begin with a copy of what the session holds, and must not find it. */
export function keepWindowID() {
    sessionStorage.removeItem(KEPT);
    window.addEventListener('pagehide', () => sessionStorage.setItem(KEPT, windowID));
}
