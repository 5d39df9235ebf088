import type {Emoji} from './EmojiUtils/reactions';

export interface ShowEmojiPickerOptions {
    /** Gets the emoji as it was chosen, with its skin tone, and what is known of it. */
    onEmojiSelected: (emojiCode: string, emoji: Emoji) => void;
    /** What the picker opens beside. */
    emojiPopoverAnchor: HTMLElement | null;
    anchorOrigin?: {horizontal: 'left' | 'center' | 'right'; vertical: 'top' | 'center' | 'bottom'; shiftVertical?: number};
    onWillShow?: () => void;
    onModalHide?: (isNavigating: boolean) => void;
    /** Whose picker it is, such as a message's. */
    id?: string;
    /** Marked among the others. */
    activeEmoji?: string;
    withoutOverlay?: boolean;
    composerToRefocusOnClose?: 'main' | 'edit';
}

export interface EmojiPickerInstance {
    isEmojiPickerVisible: boolean;
    showEmojiPicker: (options: ShowEmojiPickerOptions) => void;
    hideEmojiPicker: (isNavigating?: boolean) => void;
    isActive: (id: string) => boolean;
    clearActive: () => void;
    resetEmojiPopoverAnchor: () => void;
}

/** What others may ask of the one emoji picker of the client. The picker puts itself here while it is mounted. */
export const emojiPickerHandle: {current: EmojiPickerInstance | null} = {current: null};

const followers = new Set<() => void>();

export const isEmojiPickerVisible = () => emojiPickerHandle.current?.isEmojiPickerVisible ?? false;

/** Calls back whenever the picker opens or closes. */
export function followVisibility(onChange: () => void) {
    followers.add(onChange);
    return () => void followers.delete(onChange);
}

/** For the picker itself. */
export function noteVisibility(isVisible: boolean) {
    if (emojiPickerHandle.current) {
        emojiPickerHandle.current.isEmojiPickerVisible = isVisible;
    }
    followers.forEach((onChange) => onChange());
}

export const showEmojiPicker = (options: ShowEmojiPickerOptions) => emojiPickerHandle.current?.showEmojiPicker(options);
export const hideEmojiPicker = (isNavigating = false) => emojiPickerHandle.current?.hideEmojiPicker(isNavigating);
export const isActive = (id: string | undefined) => !!id && (emojiPickerHandle.current?.isActive(id) ?? false);
/** @public */
export const clearActive = () => emojiPickerHandle.current?.clearActive();
export const resetEmojiPopoverAnchor = () => emojiPickerHandle.current?.resetEmojiPopoverAnchor();
