import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** What the list of a chat's members is searched for. It survives a look at one of them. */

export function updateUserSearchPhrase(text: string) {
    void Lodex.merge(LODEXKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE, text);
}

export function clearUserSearchPhrase() {
    updateUserSearchPhrase('');
}
