import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from './Button';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {View} from './View';

interface MenuButtonProps {
    text: string;
    success?: boolean;
    menuItems: readonly PopoverMenuItem[];
}

/** A button that opens a menu under itself. */
export function MenuButton({text, success, menuItems}: MenuButtonProps) {
    const anchor = useRef<HTMLDivElement>(null);
    const [position, setPosition] = useState({horizontal: 0, vertical: 0});
    const [isOpen, setIsOpen] = useState(false);
    const open = () => {
        const {right = 0, bottom = 0} = anchor.current?.getBoundingClientRect() ?? {};
        setPosition({horizontal: right, vertical: bottom + 8});
        setIsOpen(true);
    };
    return (
        <View ref={anchor}>
            <Button
                success={success}
                text={text}
                shouldShowRightIcon
                iconRight={isOpen ? icons['chevron-up'] : icons['chevron-down']}
                isDisabled={menuItems.length === 0}
                onPress={open}
            />
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                anchorRef={anchor}
                anchorPosition={position}
                menuItems={menuItems}
            />
        </View>
    );
}
