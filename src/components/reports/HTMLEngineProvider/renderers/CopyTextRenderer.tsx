/*
 * Passes on the text attribute for copying or, if that is missing or empty, the words inside the
 * element.
 */
import {CopyTextToClipboard} from '@src/components/controls/CopyTextToClipboard';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';

/** A text that a press copies. */
export function CopyTextRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    return <CopyTextToClipboard text={node.attribs.text || getNodeText(node)} textStyles={styles.textStrong} />;
}
