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
}

export interface MenuItemListProps extends Pick<MenuItemProps, 'icon' | 'iconWidth' | 'iconHeight'> {
    menuItems?: readonly MenuItemRecord[];
    shouldUseSingleExecution?: boolean;
    wrapperStyle?: StyleProp;
}

/** Rows drawn from records. What a record says of its icon goes before what the list says. */
export function MenuItemList({menuItems = [], shouldUseSingleExecution = false, ...shared}: MenuItemListProps) {
    const {isExecuting, singleExecution} = useSingleExecution();
    return menuItems.map(({key, pendingAction, error, onPendingActionDismiss, shouldForceOpacity, disabled, onPress, ...item}) => (
        <OfflineWithFeedback
            key={key ?? item.title}
            pendingAction={pendingAction}
            errors={error}
            onClose={onPendingActionDismiss}
            shouldForceOpacity={shouldForceOpacity}
        >
            <MenuItem
                {...shared}
                {...item}
                disabled={disabled || isExecuting}
                onPress={shouldUseSingleExecution ? singleExecution(onPress) : onPress}
            />
        </OfflineWithFeedback>
    ));
}
