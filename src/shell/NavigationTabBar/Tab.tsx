/*
 * Renders a pressable item with an icon, an optional dot and a label below. The caller supplies
 * the icon as a function, because only the pressable knows whether it is hovered. Selection and
 * hover together decide the icon's highlight, while the label's weight and colour follow selection
 * alone. What a press does is left to the caller, also when the tab is already selected.
 */
import type {ReactNode} from 'react';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface TabProps {
    /**
     * Shown under the icon, and part of the accessible name as well.
     */
    label: string;
    /**
     * If it starts with the label, it stands in for it, so the word isn't spoken twice; otherwise
     * it follows it. With the label "Account", "Account settings" stays as it is, while "My
     * settings" becomes "Account, My settings".
     */
    accessibilityLabel?: string;
    isSelected: boolean;
    numberOfLines?: number;
    /** Colour of the dot that says: something here needs you. */
    statusColor?: string;
    /** What the dot means, for those who do not see it. */
    statusText?: string;
    /**
     * Called on each render of the pressable's content, with `isHighlighted` true when the tab is
     * selected or hovered.
     */
    children: (state: {isHighlighted: boolean}) => ReactNode;
    onPress: () => void;
}

/** One area of the client in the tab bar. */
export function Tab({label, accessibilityLabel, isSelected, numberOfLines, statusColor, statusText, children, onPress}: TabProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Hover changes the background only in a wide window. There the dot's border takes the hover
    // colour too, so that it still blends with what lies behind it; in a narrow window the border
    // has the colour of the app's background.
    return (
        <PressableWithoutFeedback
            className="focus-inside"
            accessibilityLabel={[accessibilityLabel?.startsWith(label) ? undefined : label, accessibilityLabel, statusText]
                .filter(Boolean)
                .join(', ')}
            aria-current={isSelected ? 'page' : undefined}
            onPress={onPress}
            style={({hovered}) => [
                styles.navigationTabBarItem,
                // At twice the size, a narrow window has less room than all tabs ask for
                isSmallScreenWidth ? styles.flexShrink1 : hovered && styles.navigationTabBarItemHovered,
            ]}
        >
            {({hovered}) => (
                <>
                    <View>
                        {children({isHighlighted: isSelected || hovered})}
                        {!!statusColor && (
                            <View
                                testID="tab-status"
                                style={[
                                    styles.navigationTabBarStatusIndicator,
                                    styles.statusIndicatorColor(statusColor),
                                    isSmallScreenWidth ? {borderColor: theme.appBG} : hovered && {borderColor: theme.sidebarHover},
                                ]}
                            />
                        )}
                    </View>
                    <Text
                        numberOfLines={numberOfLines}
                        style={[
                            styles.textAlignCenter,
                            styles.mw100,
                            styles.navigationTabBarLabel,
                            isSelected ? styles.textBold : {color: theme.textSupporting},
                        ]}
                    >
                        {label}
                    </Text>
                </>
            )}
        </PressableWithoutFeedback>
    );
}
