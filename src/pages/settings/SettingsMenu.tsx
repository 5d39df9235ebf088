import {MenuItem} from '@src/components/lists/MenuItem';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import type {StyleProp} from '@src/styles';
import type {SettingsMenuItem} from './types';

interface SettingsMenuProps {
    items: readonly SettingsMenuItem[];
    /** The screen that is shown beside the menu. */
    currentScreen?: string;
    rowStyle?: StyleProp;
}

/** The entries of a menu, one below the other. */
export function SettingsMenu({items, currentScreen, rowStyle}: SettingsMenuProps) {
    const {translate} = useLocalize();
    return items.map(({translationKey, action, screenName, link, ...item}) => (
        <MenuItem
            {...item}
            key={translationKey}
            title={translate(translationKey)}
            focused={!!screenName && screenName === currentScreen}
            shouldBlockSelection={!!link}
            wrapperStyle={rowStyle}
            onPress={action}
            onSecondaryInteraction={
                link ? (event) => contextMenuRef.showContextMenu({type: CONST.CONTEXT_MENU_TYPES.LINK, event, selection: link}) : undefined
            }
        />
    ));
}
