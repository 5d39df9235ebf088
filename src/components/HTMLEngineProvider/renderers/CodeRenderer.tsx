/*
 * Renders inline code, with its font size chosen by whether it stands in a heading or a task
 * title.
 */
import {useStyleUtils, useThemeStyles} from '@src/hooks/useThemeStyles';
import {toCSS} from '@src/styles';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/** Code within a line. */
export function CodeRenderer({node, children}: TagProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const fontSize = StyleUtils.getCodeFontSize(isChildOfNode(node, 'h1'), isChildOfNode(node, 'task-title'));
    // Cloning the decoration gives each piece its own padding and background when the code wraps;
    // otherwise only the outer ends would be padded.
    const box = [styles.codeBackground, {padding: '1px 5px', boxDecorationBreak: 'clone', WebkitBoxDecorationBreak: 'clone'} as const];
    return <code style={toCSS([styles.codeText, box, styles.breakWord, {fontSize}])}>{children}</code>;
}
