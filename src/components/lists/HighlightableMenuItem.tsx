/*
 * Wraps a menu row so that its outer wrapper carries an animated highlight, driven by one flag
 * that is taken out of the props and does not reach the row itself.
 */
import CONST from '@src/constants/CONST';
import {useAnimatedHighlightStyle} from '@src/hooks/layout/useAnimatedHighlightStyle';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './MenuItem';

/** A row of a menu that can light up for some seconds, as that of a feature that was just switched on. */
export function HighlightableMenuItem({highlighted = false, outerWrapperStyle, ...props}: MenuItemProps & {highlighted?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const highlight = useAnimatedHighlightStyle({
        shouldHighlight: highlighted,
        borderRadius: variables.componentBorderRadius,
        highlightColor: theme.messageHighlightBG,
        backgroundColor: 'transparent',
        highlightEndDelay: CONST.ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DELAY,
        highlightEndDuration: CONST.ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DURATION,
    });
    // The two style props must come after the spread, or the caller's values would replace these
    // arrays. Within each array the caller's style stands last, behind the margins set here.
    return (
        <MenuItem
            {...props}
            outerWrapperStyle={[highlight, styles.mh2, outerWrapperStyle]}
            wrapperStyle={[styles.mh0, props.wrapperStyle]}
        />
    );
}
