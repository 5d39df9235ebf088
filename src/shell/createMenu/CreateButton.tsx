/*
 * Renders the button for new things together with the popover menu it opens. One flag, isOpen,
 * drives the menu, the turned plus icon, the hover colour and the expanded state told to assistive
 * technology. The entries come from useCreateItems, along with a confirmation modal that is
 * rendered beside the menu. The flag goes back to false when the button is pressed again, when the
 * menu asks to close, or when something is dragged over the document.
 */
import {useEffect, useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {useCreateItems} from './useCreateItems';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/** The menu opens beside the tab bar, level with the button. */
const MENU_POSITION = {horizontal: variables.navigationTabBarSize + 8, vertical: variables.headerGap};
/**
 * Names the corner of the menu that is placed at MENU_POSITION: its left edge starts 8 past the
 * tab bar and it extends downwards from its top.
 */
const MENU_ALIGNMENT = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};

/** The green button that begins everything new, and its menu. */
export function CreateButton() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // The menu receives this ref as its anchor, so it has to stay on the pressable itself and not
    // on the wrapper around it.
    const button = useRef<HTMLDivElement>(null);
    const [isOpen, setIsOpen] = useState(false);
    // Called on each render, even with the menu closed. The modal is a sibling of PopoverMenu, so
    // its place in the tree does not depend on the menu being open.
    const {items, CreateReportConfirmationModal} = useCreateItems();

    // Somebody who drags a file over the window wants to drop it on what lies under the menu.
    useEffect(() => {
        // The listener exists only while the menu is open, since dragover fires over and over
        // during a drag.
        if (!isOpen) {
            return undefined;
        }
        const hide = () => setIsOpen(false);
        // On the way down: drop zones keep the event for themselves
        document.addEventListener('dragover', hide, true);
        // Removal needs the same function and the same capture flag as the registration; without
        // the true the browser would find no match and the listener would stay.
        return () => document.removeEventListener('dragover', hide, true);
    }, [isOpen]);

    // An open menu keeps the button in its hover colour after the pointer has left. The pressed
    // colour comes later in the style list and so still wins during a press.
    const background = (isHovered: boolean) => isHovered || isOpen;
    // In a small window the button does without the tab bar wrapper style and is set to 44 by 44,
    // which overrides the size in floatingActionButton because it comes after it.
    return (
        <View style={isSmallScreenWidth ? undefined : styles.navigationTabBarFABItem}>
            <Tooltip text={translate('common.new')}>
                <PressableWithoutFeedback
                    ref={button}
                    accessibilityLabel={translate('common.new')}
                    aria-haspopup="menu"
                    aria-expanded={isOpen}
                    onPress={() => setIsOpen(!isOpen)}
                    style={({hovered, pressed}) => [
                        styles.floatingActionButton,
                        isSmallScreenWidth && {width: 44, height: 44},
                        background(hovered) && {backgroundColor: theme.successHover},
                        pressed && {backgroundColor: theme.successPressed},
                    ]}
                >
                    <View style={{transform: isOpen ? 'rotate(45deg)' : undefined, transition: 'transform 200ms'}}>
                        <Icon src={icons.plus} width={variables.iconBottomBar} height={variables.iconBottomBar} fill={theme.textLight} />
                    </View>
                </PressableWithoutFeedback>
            </Tooltip>
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                anchorRef={button}
                anchorPosition={MENU_POSITION}
                anchorAlignment={MENU_ALIGNMENT}
                menuItems={items}
            />
            {CreateReportConfirmationModal}
        </View>
    );
}
