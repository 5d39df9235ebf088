/*
 * Wraps its contents in a span with the error label style, which two attributes of the element can
 * cut short or shrink.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import type {TagProps} from '../types';

/** Words about something that needs the reader. */
export function RBRRenderer({node, children}: TagProps) {
    const styles = useThemeStyles();
    // Presence alone counts: an attribute with the value "false" still turns this on.
    const isCut = 'shouldshowellipsis' in node.attribs;
    const size = 'issmall' in node.attribs && styles.textMicro;
    return (
        <span className={isCut ? 'text-cut' : undefined} style={toCSS([styles.textLabelError, size])}>
            {children}
        </span>
    );
}
