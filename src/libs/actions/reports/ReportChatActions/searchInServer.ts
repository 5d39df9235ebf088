import {READ_COMMANDS} from '@src/constants/commands';
import {read} from '@src/libs/server/API';
import {isOffline} from '@src/libs/server/Network/NetworkStore';
import {cancelPendingRequests} from '@src/libs/server/Network/transport';

/** Asks the service for chats by their name; with a workspace, for its rooms. What is found arrives in the store. */
export function searchInServer(searchInput: string, policyID?: string) {
    if (isOffline() || !searchInput.trim()) {
        return;
    }
    if (policyID) {
        read(READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION, {query: searchInput.toLowerCase(), policyID});
        return;
    }
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    read(READ_COMMANDS.SEARCH_FOR_REPORTS, {searchInput: searchInput.toLowerCase(), canCancel: true});
}
