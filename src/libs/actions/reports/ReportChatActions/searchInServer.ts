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
