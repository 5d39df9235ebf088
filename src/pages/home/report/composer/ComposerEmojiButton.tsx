import {useRef} from 'react';
import type {RefObject} from 'react';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {EmojiPickerButton} from '@src/components/reports/EmojiPicker';
import {isField} from '@src/libs/focus/focusedElement';
import {replaceText} from '@src/libs/text/pasteText';

interface ComposerEmojiButtonProps {
    input: RefObject<TextInputElement | null>;
    /** The report, or the message that is edited. */
    emojiPickerID: string;
}

/** Picks an emoji for a message field, and puts it where the caret is. */
export function ComposerEmojiButton({input, emojiPickerID}: ComposerEmojiButtonProps) {
    /** It goes into the field once the picker has gone: without the focus there it could not be undone. */
    const pickedEmoji = useRef('');
    const returnToField = (isNavigatingAway = false) => {
        const [field, emoji] = [input.current, pickedEmoji.current];
        pickedEmoji.current = '';
        if (field && emoji) {
            const start = field.selectionStart ?? field.value.length;
            replaceText(field, start, field.selectionEnd ?? start, `${emoji} `);
        } else if (!isNavigatingAway && !isField(document.activeElement)) {
            field?.focus({preventScroll: true});
        }
    };
    return (
        <EmojiPickerButton
            emojiPickerID={emojiPickerID}
            onEmojiSelected={(emoji) => {
                pickedEmoji.current = emoji;
            }}
            // While React is still at work on the page it would put the old text back first
            onModalHide={(isNavigatingAway) => queueMicrotask(() => returnToField(isNavigatingAway))}
        />
    );
}
