/*
 * Turns settings entries into the rows that MenuItemList draws, translating their titles and
 * marking the one whose screen is open.
 */
import {MenuItemList} from '@src/components/lists/MenuItemList';
import {useLocalize} from '@src/hooks/useLocalize';
import type {StyleProp} from '@src/styles';
import type {SettingsMenuItem} from './types';

interface SettingsMenuProps {
    items: readonly SettingsMenuItem[];
    /** The screen that is shown beside the menu. */
    currentScreen?: string;
    rowStyle?: StyleProp;
    isInSidebar?: boolean;
}

/** The entries of a menu, one below the other. */
export function SettingsMenu({items, currentScreen, rowStyle, isInSidebar}: SettingsMenuProps) {
    const {translate} = useLocalize();
    // Entries without a screenName are never focused: without the !! check, an undefined
    // screenName would equal an undefined currentScreen. The other fields of an entry pass through
    // untouched, but the ones set after the spread win.
    const menuItems = items.map(({translationKey, action, screenName, ...item}) => ({
        ...item,
        isInSidebar,
        key: translationKey,
        title: translate(translationKey),
        focused: !!screenName && screenName === currentScreen,
        onPress: action,
    }));
    return <MenuItemList menuItems={menuItems} wrapperStyle={rowStyle} />;
}
