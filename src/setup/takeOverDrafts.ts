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

/** Each workspace has one. Where a card has been ordered, the answer is waited for, since it comes to the old place; a refused one goes on. */
function takeOverNewCards() {
    const keys = Object.keys(Lodex.getCached(ISSUE_NEW_TALLIVO_CARD) ?? {}) as Array<`${typeof ISSUE_NEW_TALLIVO_CARD}${string}`>;
    for (const key of keys.filter((name) => !name.startsWith(WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD))) {
        const own = `${WINDOW_KEYS.ISSUE_NEW_TALLIVO_CARD}${key.slice(key.lastIndexOf('_') + 1)}` as const;
        const connection = Lodex.connectWithoutView({
            key,
            callback: (draft) => {
                if (draft && !draft.isLoading) {
                    queueMicrotask(() => Lodex.disconnect(connection));
                    void Lodex.multiSet({[key]: null, [own]: Lodex.getCached(own) ?? (draft.isSuccessful ? null : draft)});
                }
            },
        });
    }
}

/** What was begun in a window that has gone goes on in the only one. Of several drafts one is left: nobody would find the others again. */
export function takeOverDrafts() {
    takeOver(ASSIGN_CARD, WINDOW_KEYS.ASSIGN_CARD);
    takeOver(IMPORTED_SPREADSHEET, WINDOW_KEYS.IMPORTED_SPREADSHEET);
    takeOver(IMPORTED_SPREADSHEET_MEMBER_DATA, WINDOW_KEYS.IMPORTED_SPREADSHEET_MEMBER_DATA);
    takeOverNewCards();
}
