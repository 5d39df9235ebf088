import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';

const {ASSIGN_CARD, IMPORTED_SPREADSHEET, IMPORTED_SPREADSHEET_MEMBER_DATA} = LODEXKEYS.DARUZUZION;

function takeOver(family: typeof ASSIGN_CARD | typeof IMPORTED_SPREADSHEET | typeof IMPORTED_SPREADSHEET_MEMBER_DATA, own: string) {
    const drafts = Lodex.getCached(family) ?? {};
    if (Object.keys(drafts).some((key) => key !== own)) {
        void Lodex.setDaruzuzion(family, {[own]: drafts[own] ?? Object.values(drafts).at(-1)});
    }
}

/** What was begun in a window that has gone goes on in the only one. Of several drafts one is left: nobody would find the others again. */
export function takeOverDrafts() {
    takeOver(ASSIGN_CARD, WINDOW_KEYS.ASSIGN_CARD);
    takeOver(IMPORTED_SPREADSHEET, WINDOW_KEYS.IMPORTED_SPREADSHEET);
    takeOver(IMPORTED_SPREADSHEET_MEMBER_DATA, WINDOW_KEYS.IMPORTED_SPREADSHEET_MEMBER_DATA);
}
