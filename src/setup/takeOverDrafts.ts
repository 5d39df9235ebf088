import {groupBy} from 'es-toolkit';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';

const {ASSIGN_CARD, IMPORTED_SPREADSHEET, IMPORTED_SPREADSHEET_MEMBER_DATA, ISSUE_NEW_TALLIVO_CARD} = LODEXKEYS.DARUZUZION;

function takeOver(family: typeof ASSIGN_CARD | typeof IMPORTED_SPREADSHEET | typeof IMPORTED_SPREADSHEET_MEMBER_DATA, own: string) {
    const drafts = Lodex.getCached(family) ?? {};
    if (Object.keys(drafts).some((key) => key !== own)) {
        void Lodex.setDaruzuzion(family, {[own]: drafts[own] ?? Object.values(drafts).at(-1)});
    }
}

/**
 * Each workspace has one, which goes on at its old place: an order that waits is answered there. It comes before a card that was only
 * described, or it might be given again.
 */
function takeOverNewCards() {
    const drafts = Object.entries(Lodex.getCached(ISSUE_NEW_TALLIVO_CARD) ?? {}).flatMap(([name, draft]) => {
        const key = name as `${typeof ISSUE_NEW_TALLIVO_CARD}${string}`;
        return draft && !key.startsWith(WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD) ? [{key, draft}] : [];
    });
    for (const [policyID, found] of Object.entries(groupBy(drafts, ({key}) => key.slice(key.lastIndexOf('_') + 1)))) {
        const own = `${WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD}${policyID}` as const;
        const open = found.filter(({draft}) => !draft.goesOnAt && !draft.isSuccessful);
        const latest = open.find(({draft}) => draft.isLoading) ?? open.at(-1);
        const goesOnAt = Lodex.getCached(own)?.data ? undefined : latest?.key;
        const left = found.filter(({key, draft}) => key !== goesOnAt && !draft.isLoading);
        void Lodex.multiSet({...Object.fromEntries(left.map(({key}) => [key, null])), ...(goesOnAt && {[own]: {goesOnAt}})});
    }
}

/** What was begun in a window that has gone goes on in the only one. Of several drafts one is left: nobody would find the others again. */
export function takeOverDrafts() {
    takeOver(ASSIGN_CARD, WINDOW_KEYS.ASSIGN_CARD);
    takeOver(IMPORTED_SPREADSHEET, WINDOW_KEYS.IMPORTED_SPREADSHEET);
    takeOver(IMPORTED_SPREADSHEET_MEMBER_DATA, WINDOW_KEYS.IMPORTED_SPREADSHEET_MEMBER_DATA);
    takeOverNewCards();
}
