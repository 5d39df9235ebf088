/*
 * Keeps the group chat draft and the loading state of the room form in the local store.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {NewGroupChatDraft} from '@src/types/lodex/people/Profile';

/** What is gathered before a chat exists. */

export function mergeNewGroupChatDraft(draft: NewGroupChatDraft) {
    // Merging lets each step add its part without repeating the rest.
    void Lodex.merge(LODEXKEYS.NEW_GROUP_CHAT_DRAFT, draft);
}

export function clearNewGroupChatDraft() {
    // Replaces the whole draft, where a merge would build on it.
    void Lodex.set(LODEXKEYS.NEW_GROUP_CHAT_DRAFT, null);
}

export function setNewRoomFormLoading(isLoading = true) {
    void Lodex.merge(LODEXKEYS.FORMS.NEW_ROOM_FORM, {isLoading});
}
