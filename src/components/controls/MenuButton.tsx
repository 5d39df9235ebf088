/*
 * Turns a list of menu items into the options of a ButtonWithDropdownMenu that shows a fixed text.
 */
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ButtonWithDropdownMenu} from './ButtonWithDropdownMenu';
import type {ButtonWithDropdownMenuProps} from './ButtonWithDropdownMenu';

interface MenuButtonProps extends Pick<ButtonWithDropdownMenuProps<number>, 'success' | 'small' | 'large' | 'isDisabled' | 'style'> {
    text: string;
    menuItems: readonly PopoverMenuItem[];
}

/** A button that only opens a menu under itself. */
export function MenuButton({text, menuItems, ...look}: MenuButtonProps) {
    // The index becomes the option's value and, standing after the spread, replaces any value the
    // item had: three items get 0, 1 and 2.
    const options = menuItems.map((item, value) => ({...item, value}));
    return <ButtonWithDropdownMenu {...look} customText={text} options={options} shouldAlwaysShowDropdownMenu />;
}
