import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {onSignOut} from '@src/libs/actions/people/Session';
import {variables} from '@src/styles';
import {PopoverWithMeasuredContent} from '../Popover';
import type {PopoverWithMeasuredContentProps} from '../Popover';
import {View} from '@src/components/controls/View';
import {getKey} from './getKey';
import {MenuLevel} from './MenuLevel';
import type {PopoverMenuItem} from './types';

export interface PopoverMenuProps extends Omit<PopoverWithMeasuredContentProps, 'children' | 'initialFocus'> {
    menuItems: readonly PopoverMenuItem[];
    /** Called with the chosen item. The menu asks to be closed by itself, and sees to it that the item acts once. */
    onItemSelected?: (item: PopoverMenuItem) => void;
    headerText?: string;
    /** For items with second lines. */
    width?: number;
    /** Opened from the sidebar of a window of medium width: the menu is as wide as the sidebar. */
    fromSidebarMediumScreen?: boolean;
    /** Whether the menu comes and goes at once. */
    disableAnimation?: boolean;
}

function runOnce(action: (() => void) | undefined) {
    let isDone = false;
    return () => {
        if (!isDone) {
            isDone = true;
            action?.();
        }
    };
}

/** A menu beside the element that opens it; on a small window it stands at the foot. */
export function PopoverMenu({
    menuItems,
    onItemSelected,
    headerText,
    fromSidebarMediumScreen = false,
    width = fromSidebarMediumScreen ? variables.sideBarWithLHBWidth : variables.popoverWidth,
    disableAnimation = false,
    onModalHide,
    onClose,
    ...popover
}: PopoverMenuProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [openItems, setOpenItems] = useState<readonly PopoverMenuItem[]>([]);
    /** The item whose sub-menu was left last. */
    const [leftItem, setLeftItem] = useState<PopoverMenuItem>();
    const afterHiding = useRef<() => void>(undefined);
    /** As it is by now, with what its items do by now. One that has gone stays as it was, since the menu may be closing. */
    const parent = openItems.reduce<PopoverMenuItem | undefined>(
        (above, opened) =>
            (above?.subMenuItems ?? menuItems).find((item) => item.subMenuItems && getKey(item) === getKey(opened)) ?? opened,
        undefined,
    );

    // A visitor who chooses something is asked to sign in, over which the menu must not stay
    const {isVisible} = popover;
    const closeForSignIn = useEffectEvent(() => onClose());
    useEffect(() => (isVisible ? onSignOut(() => closeForSignIn()) : undefined), [isVisible]);

    const choose = (item: PopoverMenuItem) => {
        if (item.subMenuItems) {
            setOpenItems([...openItems, item]);
            setLeftItem(undefined);
            return;
        }
        const act = runOnce(item.onSelected);
        if (item.shouldCallAfterModalHide) {
            afterHiding.current = act;
            onItemSelected?.({...item, onSelected: undefined});
        } else {
            onItemSelected?.({...item, onSelected: act});
            act();
        }
        onClose();
    };

    return (
        <PopoverWithMeasuredContent
            accessibilityLabel={headerText ?? translate('common.menu')}
            {...popover}
            {...(disableAnimation && {animationInTiming: 0, animationOutTiming: 0})}
            onClose={onClose}
            onModalHide={() => {
                setOpenItems([]);
                setLeftItem(undefined);
                onModalHide?.();
                const act = afterHiding.current;
                afterHiding.current = undefined;
                act?.();
            }}
        >
            <View style={isSmallScreenWidth ? styles.ph2 : {minWidth: width, maxWidth: Math.max(width, variables.popoverMaxWidth)}}>
                <MenuLevel
                    key={openItems.length}
                    items={parent?.subMenuItems ?? menuItems}
                    headerText={parent ? undefined : headerText}
                    parentText={parent?.text}
                    leftItem={leftItem}
                    onBack={() => {
                        setOpenItems(openItems.slice(0, -1));
                        setLeftItem(parent);
                    }}
                    onChoose={choose}
                />
            </View>
        </PopoverWithMeasuredContent>
    );
}
