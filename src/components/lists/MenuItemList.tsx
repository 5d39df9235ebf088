import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import CONST from '@src/constants/CONST';
import {useSingleExecution} from '@src/hooks/timing/useSingleExecution';
import type {StyleProp} from '@src/styles';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './MenuItem';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from '@src/components/feedback/OfflineWithFeedback';

/** A row as data. */
export interface MenuItemRecord extends Omit<MenuItemProps, 'onPress'> {
    /** Tells the rows apart; the title unless given. */
    key?: string;
    onPress?: () => unknown;
    /** Errors of the record behind the row. */
    error?: OfflineWithFeedbackProps['errors'];
    /** Called when the user dismisses them. */
    onPendingActionDismiss?: () => void;
    shouldForceOpacity?: boolean;
    /** The address behind the row, which its own menu offers to copy. */
    link?: string | (() => Promise<string>);
}

export interface MenuItemListProps extends Pick<MenuItemProps, 'icon' | 'iconWidth' | 'iconHeight'> {
    menuItems?: readonly MenuItemRecord[];
    shouldUseSingleExecution?: boolean;
    wrapperStyle?: StyleProp;
}

async function showLinkMenu(
    link: NonNullable<MenuItemRecord['link']>,
    event: Parameters<NonNullable<MenuItemProps['onSecondaryInteraction']>>[0],
) {
    const selection = typeof link === 'string' ? link : await link();
    contextMenuRef.showContextMenu({type: CONST.CONTEXT_MENU_TYPES.LINK, event, selection});
}

/** Rows drawn from records. What a record says of its icon goes before what the list says. */
export function MenuItemList({menuItems = [], shouldUseSingleExecution = false, ...shared}: MenuItemListProps) {
    const {isExecuting, singleExecution} = useSingleExecution();
    return menuItems.map(({key, pendingAction, error, onPendingActionDismiss, shouldForceOpacity, disabled, onPress, link, ...item}) => (
        <OfflineWithFeedback
            key={key ?? item.title}
            pendingAction={pendingAction}
            errors={error}
            onClose={onPendingActionDismiss}
            shouldForceOpacity={shouldForceOpacity}
        >
            <MenuItem
                shouldBlockSelection={!!link}
                onSecondaryInteraction={link ? (event) => void showLinkMenu(link, event) : undefined}
                {...shared}
                {...item}
                disabled={disabled || isExecuting}
                onPress={shouldUseSingleExecution ? singleExecution(onPress) : onPress}
            />
        </OfflineWithFeedback>
    ));
}
