import {useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';

export interface RoomNameInputProps extends Omit<TextInputProps, 'value' | 'defaultValue' | 'selection' | 'prefixCharacter' | 'onBlur'> {
    /** The name with its "#". */
    value?: string;
    onBlur?: TextInputProps['onBlur'];
    /** Whether the screen around the field is the one in use. */
    isFocused?: boolean;
}

const PREFIX = CONST.POLICY.ROOM_PREFIX;

/** The name of a room: the field shows its "#" and keeps blanks out. */
export function RoomNameInput({
    value = '',
    onChangeText,
    onInputChange,
    onSelectionChange,
    onBlur,
    isFocused = true,
    autoFocus = false,
    ...props
}: RoomNameInputProps) {
    const {translate} = useLocalize();
    const shownText = value.slice(PREFIX.length);
    const [selection, setSelection] = useState({start: shownText.length, end: shownText.length});

    const change = (text: string) => {
        const name = PREFIX + text.replaceAll(' ', '-').replaceAll('—', '--');
        onChangeText?.(name);
        onInputChange?.(name);
        if (name !== PREFIX + text) {
            const caret = Math.max(selection.end + name.length - Math.max(value.length, PREFIX.length), 0);
            setSelection({start: caret, end: caret});
        }
    };

    return (
        <TextInput
            {...props}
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
                setSelection(next);
                onSelectionChange?.(next);
            }}
            onChangeText={change}
            onBlur={isFocused ? onBlur : undefined}
        />
    );
}
