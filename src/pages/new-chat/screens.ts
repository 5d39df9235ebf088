/*
 * Maps each screen of the new chat flow to a lazy import; three of them share one loader, and the
 * selector picks its tab from the route.
 */
import SCREENS from '@src/constants/SCREENS';

const loadSelector = () => import('./NewChatSelectorPage');

/** Beginning a chat, a group or a room. */
export const newChatPages = {
    [SCREENS.NEW_CHAT.ROOT]: loadSelector,
    [SCREENS.NEW_CHAT.NEW_CHAT]: loadSelector,
    [SCREENS.NEW_CHAT.NEW_ROOM]: loadSelector,
    [SCREENS.NEW_CHAT.NEW_CHAT_CONFIRM]: () => import('./NewChatConfirmPage'),
    [SCREENS.NEW_CHAT.NEW_CHAT_EDIT_NAME]: () => import('./GroupNamePage'),
};
