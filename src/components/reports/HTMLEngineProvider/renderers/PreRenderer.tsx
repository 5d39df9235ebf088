/*
 * Draws a preformatted element as a focusable block that scrolls sideways, or hands back its bare
 * contents when it sits inside a task title.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toCSS} from '@src/styles';
import {isChildOfNode} from '../parse';
import type {TagProps} from '../types';

/** A block of code. Long lines scroll by themselves. */
export function PreRenderer({node, children}: TagProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    if (isChildOfNode(node, 'task-title')) {
        return children;
    }
    // Compares by identity with the parent's last child, so the bottom margin is left out only
    // when nothing follows the block. Without a parent the left side is undefined, which counts as
    // not last, and the margin stays.
    const isLast = node.parent?.children.at(-1) === node;
    const look = [
        styles.m0,
        styles.codeText,
        styles.codeBackground,
        styles.borderRadiusNormal,
        styles.pv2,
        styles.ph3,
        styles.mt1,
        !isLast && styles.mb1,
        {display: 'block', maxWidth: '100%', overflowX: 'auto', whiteSpace: 'pre'} as const,
    ];
    return (
        <pre
            // oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- whoever has no mouse scrolls long lines with the arrow keys
            tabIndex={0}
            role="group"
            aria-label={translate('accessibilityHints.preStyledText')}
            data-testid="pre"
            className="focus-inside"
            style={toCSS(look)}
        >
            {children}
        </pre>
    );
}
