import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read} from '@src/libs/server/API';
import {isOffline} from '@src/libs/server/Network/NetworkStore';
import {cancelPendingRequests} from '@src/libs/server/Network/transport';

const {IS_SEARCHING_FOR_REPORTS} = LODEXKEYS;

/** Asks the service for chats by their name; with a workspace, for its rooms. What is found arrives in the store. */
export function searchInServer(searchInput: string, policyID?: string) {
    const isSearching = !isOffline() && !!searchInput.trim();
    void Lodex.set(IS_SEARCHING_FOR_REPORTS, isSearching);
    if (!isSearching) {
        return;
    }
    const done = [mergeUpdate(IS_SEARCHING_FOR_REPORTS, false)];
    const updates = {successData: done, failureData: done};
    if (policyID) {
        read(READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION, {query: searchInput.toLowerCase(), policyID}, updates);
        return;
    }
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    read(READ_COMMANDS.SEARCH_FOR_REPORTS, {searchInput: searchInput.toLowerCase(), canCancel: true}, updates);
}

/** In milliseconds. Until then a room that was not there may have been created. */
const TIME_TO_ASK_AGAIN = 60_000;
const askedAt = new Map<string, number>();

/** Fetches a room that a message mentions, for a colleague who isn't in it. It comes only if it is open to them. */
export function findMentionedRoom(name: string, policyID: string) {
    const request = `${Lodex.getCached(LODEXKEYS.SESSION)?.accountID} ${policyID} ${name}`;
    const isMember = !!Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`);
    if (isMember && Date.now() - (askedAt.get(request) ?? 0) > TIME_TO_ASK_AGAIN) {
        askedAt.set(request, Date.now());
        read(READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION, {query: `#${name}`, policyID});
    }
}
