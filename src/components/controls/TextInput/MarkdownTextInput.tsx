import {useLayoutEffect, useRef} from 'react';
import {useMarkdownStyle} from '@src/hooks/theme/useMarkdownStyle';
import {useTheme} from '@src/hooks/theme/useTheme';
import {toCSS} from '@src/styles';
import type {Style} from '@src/styles';
import {mergeRefs} from '../mergeRefs';
import {View} from '../View';
import {findMarkup} from './findMarkup';
import {RNTextInputWithRef} from './RNTextInputWithRef';
import type {InnerTextInputProps, TextInputElement} from './types';

interface MarkdownTextInputProps extends InnerTextInputProps {
    excludedMarkdownStyles?: readonly string[];
}

/** Only what leaves every letter in its place: the coloured copy must lie exactly under the caret. */
const pickInk = ({color, backgroundColor, borderRadius}: Style): Style => ({color, backgroundColor, borderRadius});

/** A text field that colours its markup while it is written. A coloured copy lies behind the field, whose own letters can't be seen. */
export function MarkdownTextInput({excludedMarkdownStyles = [], value = '', composedText, style, ref, ...props}: MarkdownTextInputProps) {
    const theme = useTheme();
    const markdownStyle = useMarkdownStyle(false, excludedMarkdownStyles);
    const field = useRef<TextInputElement>(null);
    const copy = useRef<HTMLDivElement>(null);
    const shownText = composedText ?? value;

    useLayoutEffect(() => {
        const element = field.current;
        const follow = () => {
            if (element && copy.current) {
                copy.current.scrollTop = element.scrollTop;
                copy.current.scrollLeft = element.scrollLeft;
            }
        };
        follow();
        element?.addEventListener('scroll', follow);
        return () => element?.removeEventListener('scroll', follow);
    }, [shownText]);

    const whiteSpace = props.multiline ? 'pre-wrap' : 'pre';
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
                {findMarkup(shownText).map(({kind, text}, index) => (
                    <span key={index} style={kind === 'text' ? undefined : toCSS(pickInk(markdownStyle[kind] ?? {}))}>
                        {text}
                    </span>
                ))}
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
