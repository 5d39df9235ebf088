import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/** Code within a line. */
export function CodeRenderer({node, children}: TagProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const fontSize = StyleUtils.getCodeFontSize(isChildOfNode(node, 'h1'), isChildOfNode(node, 'task-title'));
    // It moves to the next line whole before it breaks
    const box = [styles.codeBackground, {display: 'inline-block', maxWidth: '100%', paddingHorizontal: 5} as const];
    // The line through the words around it doesn't reach into a box
    const line = isChildOfNode(node, 'del') && styles.lineThrough;
    return (
        <code data-testid="code" style={toCSS([styles.codeText, box, styles.breakWord, {fontSize}, line])}>
            {children}
        </code>
    );
}
