import {useMarkdownStyle} from '@src/hooks/theme/useMarkdownStyle';
import {toCSS} from '@src/styles';
import type {Style} from '@src/styles';
import {findMarkup} from './findMarkup';

interface MarkedTextProps {
    text: string;
    neutralParts?: readonly string[];
}

/** Only what leaves every letter in its place: the coloured copy must lie exactly under the caret. */
const pickInk = ({color, backgroundColor, borderRadius}: Style): Style => ({color, backgroundColor, borderRadius});

/** A text as it was typed, with its markup in colour. */
export function MarkedText({text, neutralParts}: MarkedTextProps) {
    const markdownStyle = useMarkdownStyle(false, neutralParts);
    return findMarkup(text).map((part, index) => (
        <span key={index} style={part.kind === 'text' ? undefined : toCSS(pickInk(markdownStyle[part.kind] ?? {}))}>
            {part.text}
        </span>
    ));
}
