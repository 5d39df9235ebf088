import {useSyncExternalStore} from 'react';
import {followVisibility, isEmojiPickerVisible} from '@src/libs/text/emojiPickerHandle';

/** Whether a list of messages must stay where it is: the emoji picker stands beside one of them, and doesn't move along. */
export const useIsScrollHeld = () => useSyncExternalStore(followVisibility, isEmojiPickerVisible);
