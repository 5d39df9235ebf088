/*
 * Pairs a header button with a popover menu. A press measures the button, stores where it is,
 * tells the caller and then opens the menu; the menu closes itself through onClose. The open state
 * lives here, so the caller supplies only the items.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {HeaderButton} from './HeaderButton';

interface ThreeDotsMenuProps {
    menuItems: readonly PopoverMenuItem[];
    /** Called when the button is pressed, before the menu opens. */
    onIconPress?: () => void;
    /**
     * Blocks the button only; a menu that is already open stays open.
     */
    disabled?: boolean;
}

/** What else can be done with a page, behind three dots. */
export function ThreeDotsMenu({menuItems, onIconPress, disabled = false}: ThreeDotsMenuProps) {
    const {translate} = useLocalize();
    // Reaches the pressable through HeaderButton's remaining props, so the measured box includes
    // its padding of 8.
    const button = useRef<HTMLDivElement>(null);
    // Holds position and size together, as the menu takes both from this one object. The zeros
    // last until the first press.
    const [anchor, setAnchor] = useState({horizontal: 0, vertical: 0, width: 0, height: 0});
    const [isOpen, setIsOpen] = useState(false);
    const open = () => {
        // Measured on each press, since the button moves with the window. A button from 900 to 920
        // across and 20 to 40 down gives horizontal 920, vertical 40, width 20 and height 20.
        const {right = 0, bottom = 0, width = 0, height = 0} = button.current?.getBoundingClientRect() ?? {};
        setAnchor({horizontal: right, vertical: bottom, width, height});
        onIconPress?.();
        setIsOpen(true);
    };
    return (
        <>
            <HeaderButton
                ref={button}
                icon={icons['three-dots-vertical']}
                label={translate('common.more')}
                aria-haspopup="menu"
                aria-expanded={isOpen}
                disabled={disabled}
                onPress={open}
            />
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                anchorRef={button}
                anchorPosition={anchor}
                anchorDimensions={anchor}
                shouldSwitchPositionIfOverflow
                menuItems={menuItems}
            />
        </>
    );
}
