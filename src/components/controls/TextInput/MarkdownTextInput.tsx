/*
 * Keeps two layers of one text in step: an input that takes the typing and shows the caret, and a
 * copy that shows the colours. Both get the same style and wrapping, and the copy follows the
 * input's scroll position, so each coloured letter stays where the input has its own.
 */
import {useLayoutEffect, useRef} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {onDemand} from '@src/libs/platform/onDemand';
import {toCSS} from '@src/styles';
import {mergeRefs} from '../mergeRefs';
import {View} from '../View';
import {RNTextInputWithRef} from './RNTextInputWithRef';
import type {InnerTextInputProps, TextInputElement} from './types';

interface MarkdownTextInputProps extends InnerTextInputProps {
    excludedMarkdownStyles?: readonly string[];
}

/** What finds the markup is large, and nobody writes any before they sign in. */
const MarkedText = onDemand(
    async () => ({default: (await import('./MarkedText')).MarkedText}),
    ({text}) => text,
);

/** A text field that colours its markup while it is written. A coloured copy lies behind the field, whose own letters can't be seen. */
export function MarkdownTextInput({excludedMarkdownStyles, value = '', composedText, style, ref, ...props}: MarkdownTextInputProps) {
    const theme = useTheme();
    const field = useRef<TextInputElement>(null);
    const copy = useRef<HTMLDivElement>(null);
    // The input's letters are transparent, so text still being composed would be invisible if the
    // copy drew value alone.
    const shownText = composedText ?? value;

    // Has no dependency list because any render can change the text, and with it the scroll
    // position or the scrollbar. As a layout effect it aligns the copy before the browser paints.
    useLayoutEffect(() => {
        const element = field.current;
        const follow = () => {
            if (element && copy.current) {
                copy.current.scrollTop = element.scrollTop;
                copy.current.scrollLeft = element.scrollLeft;
            }
        };
        // The field's scrollbar leaves its lines less room
        if (element && copy.current) {
            // With an offsetWidth of 300 and a scrollbar of 15, clientWidth is 285, so the copy
            // reserves a gutter too and breaks its lines at the same words.
            copy.current.style.scrollbarGutter = element.clientWidth < element.offsetWidth ? 'stable' : 'auto';
        }
        follow();
        element?.addEventListener('scroll', follow);
        return () => element?.removeEventListener('scroll', follow);
    });

    const whiteSpace = props.multiline ? 'pre-wrap' : 'pre';
    // A final line break alone would give the copy no last line, so a zero-width space holds it
    // open.
    return (
        <View style={{flex: 1, minWidth: 0}}>
            <div
                ref={copy}
                aria-hidden
                dir="auto"
                style={toCSS([
                    {textAlign: '-webkit-match-parent', unicodeBidi: 'plaintext'},
                    style,
                    {position: 'absolute', inset: 0, height: '100%', overflow: 'hidden', pointerEvents: 'none', color: theme.text},
                    {whiteSpace, overflowWrap: 'break-word'},
                ])}
            >
                <MarkedText text={shownText} neutralParts={excludedMarkdownStyles} />
                {shownText.endsWith('\n') && '\u200B'}
            </div>
            <RNTextInputWithRef
                {...props}
                ref={mergeRefs(field, ref)}
                value={value}
                composedText={composedText}
                style={[style, {flex: 'none', color: 'transparent', caretColor: theme.text}]}
            />
        </View>
    );
}
