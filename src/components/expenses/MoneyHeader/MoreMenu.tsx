/*
 * Turns a list of action names into the options of a dropdown button labelled "more", taking text
 * and handler for each from a table that the header supplies.
 */
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import type {ButtonWithDropdownMenuProps} from '@src/components/controls/ButtonWithDropdownMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {useLocalize} from '@src/hooks/useLocalize';

export type MenuEntries = Partial<Record<string, PopoverMenuItem>>;

interface MoreMenuProps extends Pick<ButtonWithDropdownMenuProps<string>, 'buttonRef' | 'style'> {
    /** What is offered, in order. */
    actions: readonly string[];
    entries: MenuEntries;
}

/** All that can be done besides the main action. */
export function MoreMenu({actions, entries, ...button}: MoreMenuProps) {
    const {translate} = useLocalize();
    // Keeps the order of the actions and drops names without an entry: for a, b and c with entries
    // for a and c, the menu shows a, then c. A missing entry thus hides an action silently.
    const options = actions.flatMap((value) => {
        const entry = entries[value];
        return entry ? [{...entry, value, shouldCallAfterModalHide: true}] : [];
    });
    return <ButtonWithDropdownMenu {...button} shouldAlwaysShowDropdownMenu customText={translate('common.more')} options={options} />;
}
