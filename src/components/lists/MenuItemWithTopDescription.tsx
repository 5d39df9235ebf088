import {useAnimatedHighlightStyle} from '@src/hooks/layout/useAnimatedHighlightStyle';
import {useTheme} from '@src/hooks/theme/useTheme';
import {variables} from '@src/styles';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './MenuItem';

export interface MenuItemWithTopDescriptionProps extends MenuItemProps {
    /** Whether the row lights up, as after a change from elsewhere. */
    highlighted?: boolean;
}

/** A value with its name above it, as in a form. */
export function MenuItemWithTopDescription({highlighted = false, outerWrapperStyle, ...props}: MenuItemWithTopDescriptionProps) {
    const theme = useTheme();
    const highlight = useAnimatedHighlightStyle({
        shouldHighlight: highlighted,
        borderRadius: variables.componentBorderRadius,
        highlightColor: theme.messageHighlightBG,
        itemEnterDelay: 0,
    });
    return (
        <MenuItem
            {...props}
            shouldShowBasicTitle
            shouldShowDescriptionOnTop
            outerWrapperStyle={highlighted ? highlight : outerWrapperStyle}
        />
    );
}
