import {useRef} from 'react';
import type {RefObject} from 'react';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {EmojiPickerButton} from '@src/components/reports/EmojiPicker';
import {replaceText} from '@src/libs/text/pasteText';

interface ComposerEmojiButtonProps {
    input: RefObject<TextInputElement | null>;
    /** The report, or the message that is edited. */
    emojiPickerID: string;
    composer: 'main' | 'edit';
}

/** Picks an emoji for a message field, and puts it where the caret is. */
export function ComposerEmojiButton({input, emojiPickerID, composer}: ComposerEmojiButtonProps) {
    /** It goes into the field once the picker has given the focus back: without that it could not be undone. */
    const pickedEmoji = useRef('');
    const insertPickedEmoji = () => {
        const [field, emoji] = [input.current, pickedEmoji.current];
        pickedEmoji.current = '';
        if (field && emoji) {
            const start = field.selectionStart ?? field.value.length;
            replaceText(field, start, field.selectionEnd ?? start, `${emoji} `);
        }
    };
    return (
        <EmojiPickerButton
            emojiPickerID={emojiPickerID}
            composerToRefocusOnClose={composer}
            onEmojiSelected={(emoji) => {
                pickedEmoji.current = emoji;
            }}
            // While React is still at work on the page it would put the old text back first
            onModalHide={() => queueMicrotask(insertPickedEmoji)}
        />
    );
}
