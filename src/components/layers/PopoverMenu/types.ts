import type {MenuItemProps} from '@src/components/lists/MenuItem';

export interface PopoverMenuItem extends Omit<MenuItemProps, 'title' | 'onPress' | 'ref'> {
    text: string;
    /** What the item does. */
    onSelected?: () => void;
    /** Items that this one opens in place of doing something. */
    subMenuItems?: readonly PopoverMenuItem[];
    /** Whether the menu must be gone before the item acts, as where it opens something else. */
    shouldCallAfterModalHide?: boolean;
    /** Begins a group of its own, under a line. */
    groupTitle?: string;
    /** Tells the items apart; the text unless given. */
    key?: string;
}
