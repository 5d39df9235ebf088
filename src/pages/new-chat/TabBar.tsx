/*
 * Draws a row of tabs and reports which one the user asks for, by press or by arrow key. It holds
 * no selection of its own: the parent passes selectedTab and has to change it in onSelect, or
 * nothing moves. The name type parameter ties the tabs, the selection and the callback to the same
 * set of names.
 */
import type {KeyboardEvent, Ref} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export interface TabDefinition<Name extends string> {
    name: Name;
    title: string;
    icon: ImageAsset;
}

interface TabBarProps<Name extends string> {
    tabs: ReadonlyArray<TabDefinition<Name>>;
    selectedTab: Name;
    onSelect: (name: Name) => void;
    ref?: Ref<HTMLDivElement>;
}

/**
 * Partial, so that any other key reads as undefined and is left to the browser.
 */
const STEPS: Partial<Record<string, number>> = {ArrowLeft: -1, ArrowRight: 1};

/** Leads between the parts of a pane. */
export function TabBar<Name extends string>({tabs, selectedTab, onSelect, ref}: TabBarProps<Name>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const moveByKey = (event: KeyboardEvent<HTMLElement>) => {
        const step = STEPS[event.key];
        // Movement stops at the ends instead of wrapping. With two tabs and the first selected,
        // ArrowLeft looks up index -1 and finds undefined, while ArrowRight looks up index 1 and
        // selects the second. A key without a step short-circuits to undefined before the lookup.
        const next = step && tabs[tabs.findIndex(({name}) => name === selectedTab) + step];
        if (next) {
            // The browser's own handling of the arrow is stopped only when there is a tab to move
            // to.
            event.preventDefault();
            onSelect(next.name);
        }
    };
    return (
        <View ref={ref} style={[styles.ph5, styles.pb3]}>
            <View role={CONST.ROLE.TABLIST} style={styles.tabSelector} onKeyDown={moveByKey}>
                {tabs.map(({name, title, icon}) => {
                    // Also decides the tab order of the page: the selected tab has tabIndex 0 and
                    // the others -1, so the Tab key stops once at the row and the arrows do the
                    // rest.
                    const isSelected = name === selectedTab;
                    return (
                        <PressableWithoutFeedback
                            key={name}
                            role={CONST.ROLE.TAB}
                            accessibilityLabel={title}
                            aria-selected={isSelected}
                            tabIndex={isSelected ? 0 : -1}
                            onPress={() => onSelect(name)}
                            style={[styles.tabSelectorButton, isSelected && styles.tabSelected]}
                        >
                            {({hovered}) => (
                                <>
                                    <Icon small src={icon} fill={isSelected || hovered ? theme.iconHovered : theme.icon} />
                                    <Text style={[isSelected ? styles.textStrong : styles.textSupporting]}>{title}</Text>
                                </>
                            )}
                        </PressableWithoutFeedback>
                    );
                })}
            </View>
        </View>
    );
}

export const TAB_ICONS = {chat: icons['chat-bubble'], room: icons['chat-bubbles']};
