import {useLayoutEffect, useRef, useState} from 'react';
import type {Ref} from 'react';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {MarkdownTextInput} from '@src/components/controls/TextInput/MarkdownTextInput';
import type {InnerTextInputProps, TextInputElement, TextSelection} from '@src/components/controls/TextInput/types';
import CONST from '@src/constants/CONST';
import {useHtmlPaste} from '@src/hooks/focus/useHtmlPaste';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {scrollToBottom} from '@src/libs/focus/textFields';
import {canSkipTriggerHotkeys} from '@src/libs/text/ComposerUtils';
import {variables} from '@src/styles';
import {useEmojiCodes} from './useEmojiCodes';

interface ComposerFieldProps extends Omit<InnerTextInputProps, 'value' | 'onChangeText' | 'selection' | 'multiline' | 'ref'> {
    value: string;
    /** Where the caret goes; a new object sets it again. */
    selection?: TextSelection;
    /** The new text, and where the caret has to go if not where it is. */
    onChangeComment: (text: string, selection?: TextSelection) => void;
    /** Takes pasted files for itself. */
    onPasteFiles?: (files: File[]) => void;
    ref?: Ref<TextInputElement>;
}

const {MAX_LINES, MAX_LINES_SMALL_SCREEN} = CONST.COMPOSER;
const PADDING = 9;

/** Office programs add a picture of the words or cells that were copied; those are pasted as text. */
function getCopiedFiles(data: DataTransfer | null): File[] {
    const isFormattedText = !!data?.getData('text/html') && !!data.getData('text/plain').trim();
    return isFormattedText ? [] : [...(data?.files ?? [])];
}

/** A text field for messages: it grows with its lines, colours markdown and turns codes into emoji. Enter submits, with Shift it begins a new line. */
export function ComposerField({value, onChangeComment, onPasteFiles, style, ref, ...props}: ComposerFieldProps) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const field = useRef<TextInputElement>(null);
    /** Where the space behind a new emoji ends. */
    const spaceEnd = useRef<{place: number; isOwn: boolean}>(undefined);
    const [composedText, setComposedText] = useState<string>();
    const replaceCodes = useEmojiCodes((typed) => {
        if (field.current?.value === typed && !field.current.isComposing()) {
            takeText(typed);
        }
    });
    /** Takes a text with emoji in place of their codes. */
    function takeText(typed: string) {
        const caret = field.current?.selectionStart ?? typed.length;
        const {text, cursorPosition} = replaceCodes(typed, caret);
        const isBehindSpace = cursorPosition !== undefined && text[cursorPosition - 1] === ' ';
        spaceEnd.current = isBehindSpace ? {place: cursorPosition, isOwn: typed[caret] !== ' '} : undefined;
        onChangeComment(text, cursorPosition === undefined ? undefined : {start: cursorPosition});
    }
    // A long text that was there before is written on at its end
    useLayoutEffect(() => {
        if (field.current) {
            scrollToBottom(field.current);
        }
    }, []);
    const {handlePaste} = useHtmlPaste(field, (event) => {
        const files = getCopiedFiles(event.clipboardData);
        if (!onPasteFiles || files.length === 0) {
            return false;
        }
        event.preventDefault();
        onPasteFiles(files);
        return true;
    });
    const maxLines = isSmallScreenWidth ? MAX_LINES_SMALL_SCREEN : MAX_LINES;
    return (
        <MarkdownTextInput
            {...props}
            ref={mergeRefs(field, ref)}
            multiline
            submitBehavior={canSkipTriggerHotkeys(isSmallScreenWidth, false) ? 'newline' : 'submit'}
            value={value}
            composedText={composedText}
            onComposedTextChange={setComposedText}
            onChangeText={(typed) => {
                if (field.current?.isComposing()) {
                    onChangeComment(typed);
                    return;
                }
                const {place, isOwn} = spaceEnd.current ?? {};
                spaceEnd.current = undefined;
                const [before, after] = [value.slice(0, place), value.slice(place)];
                const added = typed.slice(before.length, typed.length - after.length);
                if (place !== undefined && added && typed === before + added + after && (added === ' ' || !isOwn)) {
                    // Whoever types the space that came with the emoji wants no second; the one before the next word stays that word's
                    const word = added.trimEnd();
                    onChangeComment(isOwn ? value : `${before}${word} ${after}`, {start: place + word.length});
                    return;
                }
                takeText(typed);
            }}
            onPaste={({nativeEvent}) => handlePaste(nativeEvent)}
            style={[
                styles.w100,
                {
                    display: 'block',
                    margin: 0,
                    paddingHorizontal: 4,
                    paddingVertical: PADDING,
                    border: 0,
                    resize: 'none',
                    background: 'none',
                    fieldSizing: 'content',
                    fontSize: variables.fontSizeNormal,
                    lineHeight: variables.lineHeightNormal,
                    maxHeight: maxLines * variables.lineHeightNormal + 2 * PADDING,
                },
                style,
            ]}
        />
    );
}
