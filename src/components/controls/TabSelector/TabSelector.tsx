/*
 * Draws a row of tabs whose selection belongs to the parent: a press or an arrow key reports a
 * name through onSelect, and the row looks different only once selectedTab comes back changed. The
 * selected tab is the one stop for the Tab key, and from there the arrow keys step to its
 * neighbours.
 */
import type {KeyboardEvent, Ref} from 'react';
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
    icon?: ImageAsset;
}

interface TabSelectorProps<Name extends string> {
    tabs: ReadonlyArray<TabDefinition<Name>>;
    selectedTab: Name;
    onSelect: (name: Name) => void;
    ref?: Ref<HTMLDivElement>;
}

/**
 * A key that is not listed reads as undefined, which leaves next in moveByKey falsy, so that key
 * keeps its default action.
 */
const STEPS: Partial<Record<string, number>> = {ArrowLeft: -1, ArrowRight: 1};

/** Leads between the parts of a pane. */
export function TabSelector<Name extends string>({tabs, selectedTab, onSelect, ref}: TabSelectorProps<Name>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const moveByKey = (event: KeyboardEvent<HTMLElement>) => {
        const step = STEPS[event.key];
        const place = tabs.findIndex(({name}) => name === selectedTab) + (step ?? 0);
        // The row does not wrap round: with three tabs, ArrowRight on the last gives place 3 and
        // ArrowLeft on the first gives -1, and tabs holds nothing at either.
        const next = step && tabs[place];
        if (next) {
            event.preventDefault();
            // One element is rendered for each entry of tabs, in the same order, so place fits
            // both lists. The new tab still has tabIndex -1 here, which script may focus all the
            // same.
            event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')[place]?.focus();
            onSelect(next.name);
        }
    };
    return (
        <View ref={ref} style={[styles.ph5, styles.pb3]}>
            <View role={CONST.ROLE.TABLIST} style={styles.tabSelector} onKeyDown={moveByKey}>
                {tabs.map(({name, title, icon}) => {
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
                                    {!!icon && <Icon small src={icon} fill={isSelected || hovered ? theme.iconHovered : theme.icon} />}
                                    <Text numberOfLines={1} style={[isSelected ? styles.textStrong : styles.textSupporting]}>
                                        {title}
                                    </Text>
                                </>
                            )}
                        </PressableWithoutFeedback>
                    );
                })}
            </View>
        </View>
    );
}
