/*
 * Edits a room name whose value carries a prefix that the text field shows separately. The prefix
 * is cut off on the way in and put back on the way out, so callers deal with the full name only.
 * Since cleaning the text can change its length, the component controls the selection and works
 * out a new caret whenever it has altered what was typed.
 */
import {useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput/types';

export interface RoomNameInputProps extends Omit<TextInputProps, 'value' | 'defaultValue' | 'selection' | 'prefixCharacter' | 'onBlur'> {
    /** The name with its "#". */
    value?: string;
    /**
     * Held back while `isFocused` is false.
     */
    onBlur?: TextInputProps['onBlur'];
    /** Whether the screen around the field is the one in use. */
    isFocused?: boolean;
}

const PREFIX = CONST.POLICY.ROOM_PREFIX;

/**
 * A blank is replaced one for one, but a long dash grows into two hyphens.
 */
const withoutBlanks = (text: string) => text.replaceAll(' ', '-').replaceAll('—', '--');

/** The name of a room: the field shows its "#" and keeps blanks out. */
export function RoomNameInput({
    value = '',
    onChangeText,
    onInputChange,
    onSelectionChange,
    onBlur,
    isFocused = true,
    autoFocus = false,
    ref,
    ...props
}: RoomNameInputProps) {
    const {translate} = useLocalize();
    const field = useRef<TextInputElement>(null);
    // Cuts by length without looking at the characters, so a value must already begin with the
    // prefix.
    const shownText = value.slice(PREFIX.length);
    const [selection, setSelection] = useState({start: shownText.length, end: shownText.length});

    const change = (text: string) => {
        const name = PREFIX + withoutBlanks(text);
        onChangeText?.(name);
        onInputChange?.(name);
        if (name !== PREFIX + text) {
            // Cleaning just the part before the caret gives its new place: "my big—" has 7
            // characters, "my-big--" has 8. A null position becomes undefined so that `slice`
            // takes the whole text; null would give an empty one.
            const caret = withoutBlanks(text.slice(0, field.current?.selectionStart ?? undefined)).length;
            setSelection({start: caret, end: caret});
        }
    };

    return (
        <TextInput
            {...props}
            ref={mergeRefs(field, ref)}
            label={translate('newRoomPage.roomName')}
            accessibilityLabel={translate('newRoomPage.roomName')}
            placeholder={translate('newRoomPage.social')}
            prefixCharacter={PREFIX}
            autoCapitalize="none"
            spellCheck={false}
            shouldInterceptSwipe
            autoFocus={isFocused && autoFocus}
            value={shownText}
            selection={selection}
            onSelectionChange={(next) => {
                // The selection is controlled, so the user's own moves have to be stored too.
                setSelection(next);
                onSelectionChange?.(next);
            }}
            onChangeText={change}
            onBlur={isFocused ? onBlur : undefined}
        />
    );
}
