/*
 * Draws one pressable row inside an offline feedback wrapper. Errors, a pending change and their
 * dismissal go to the wrapper, while press, focus, roles and colours go to the pressable within
 * it. The item supplies defaults for its key, errors and pending action, and is handed back
 * unchanged when the row is pressed. The row keeps no state of its own: selection and focus come
 * in as props, and one ref ties the element to the hook that focuses it.
 */
import {uniq} from 'es-toolkit';
import {useRef} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {useAnimatedHighlightStyle} from '@src/hooks/layout/useAnimatedHighlightStyle';
import {useFocusAfterScreenTransition} from '@src/hooks/focus/useFocusAfterScreenTransition';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from '@src/components/feedback/OfflineWithFeedback';
import {BasePressable} from '@src/components/controls/Pressable';
import type {InteractionState} from '@src/styles/utils/layout';
import type {ListItem, ListItemProps, RowRole} from './types';

/**
 * Only the item and its press handler are required, so a row can also be drawn without a list that
 * counts positions or tracks focus. Picking from ListItemProps keeps these types in step with what
 * lists pass to their rows.
 */
type SharedProps<Item extends ListItem> = Pick<ListItemProps<Item>, 'item' | 'onSelectRow'> &
    Partial<
        Pick<
            ListItemProps<Item>,
            | 'keyForList'
            | 'rowID'
            | 'position'
            | 'rowCount'
            | 'rowRole'
            | 'isFocused'
            | 'isTabStop'
            | 'isDisabled'
            | 'showTooltip'
            | 'canSelectMultiple'
            | 'onDismissError'
            | 'onFocus'
            | 'onLongPressRow'
            | 'shouldSyncFocus'
            | 'shouldPreventDefaultFocusOnSelectRow'
            | 'shouldHighlightSelectedItem'
            | 'isPreviousSelected'
            | 'isNextSelected'
            | 'wrapperStyle'
        >
    >;

/**
 * Some defaults in the component read props destructured before them: keyForList, errors and
 * pendingAction need item, and isTabStop needs isFocused. Keep that order, since a default cannot
 * read a parameter bound after it.
 */
export interface SelectionRowBaseProps<Item extends ListItem> extends SharedProps<Item> {
    /**
     * Left undefined, this falls back to the item's own errors; null counts as given and does not
     * fall back. The same holds for pendingAction.
     */
    errors?: OfflineWithFeedbackProps['errors'];
    pendingAction?: OfflineWithFeedbackProps['pendingAction'];
    /**
     * A function goes to the pressable as it is, to draw the content from the interaction state.
     */
    children: ReactNode | ((state: InteractionState) => ReactNode);
    /** The element that says more of the row than its name. */
    descriptionID?: string;
    /**
     * Styles the outer feedback wrapper, around the error text too, whereas wrapperStyle reaches
     * only the pressable.
     */
    containerStyle?: StyleProp;
}

/**
 * Picks the ARIA attributes that suit the role, as a selected state is not valid on each of them.
 * The result is spread onto the pressable.
 */
function getState(role: RowRole, {isSelected = false, isIndeterminate = false}: ListItem) {
    if (role === 'group') {
        // A group has no selected or pressed state in ARIA, so the chosen one is marked as
        // current; otherwise the attribute stays undefined.
        return {'aria-current': isSelected || undefined};
    }
    // Indeterminate wins over selected: with both flags set, a button gets aria-pressed "mixed".
    const state = isIndeterminate ? ('mixed' as const) : isSelected;
    // aria-selected cannot be "mixed", so an option that is partly selected says so through
    // aria-checked. With isSelected false and isIndeterminate true it gets aria-selected false and
    // aria-checked "mixed".
    return role === 'button' ? {'aria-pressed': state} : {'aria-selected': isSelected, 'aria-checked': isIndeterminate ? state : undefined};
}

/** The frame of every row that can be chosen: its ground in each state, the press, the focus, and what became of its last change. */
export function SelectionRowBase<Item extends ListItem>({
    item,
    keyForList = item.keyForList,
    rowID,
    position,
    rowCount,
    rowRole = 'group',
    isFocused = false,
    isTabStop = isFocused,
    isDisabled = false,
    canSelectMultiple = false,
    onSelectRow,
    onLongPressRow,
    onDismissError,
    onFocus,
    shouldSyncFocus = true,
    shouldPreventDefaultFocusOnSelectRow = false,
    shouldHighlightSelectedItem = true,
    isPreviousSelected = false,
    isNextSelected = false,
    errors = item.errors,
    pendingAction = item.pendingAction,
    wrapperStyle,
    descriptionID,
    containerStyle,
    children,
}: SelectionRowBaseProps<Item>) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const element = useRef<HTMLDivElement>(null);
    // The hook gets the same ref as the pressable below, so the focus lands on the element that
    // handles the keys and presses.
    useFocusAfterScreenTransition(element, isFocused, shouldSyncFocus);

    // What is being deleted, or could not be created, must stay readable
    const isPaleAlready = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE || wasNeverCreated({pendingAction, errors});
    // A selected row counts as highlighted only if the caller wants that; otherwise it keeps the
    // hover ground and looks like its neighbours.
    const isHighlighted = !!item.isSelected && shouldHighlightSelectedItem;
    const radius = variables.componentBorderRadius;
    // Squares the corners that touch a selected neighbour, so that adjoining grounds read as one
    // block. With only the next row selected, the bottom corners become 0 and the top ones stay
    // round. It is applied only to highlighted rows of multiple selection.
    const joinedCorners = {
        ...(isPreviousSelected && {borderTopLeftRadius: 0, borderTopRightRadius: 0}),
        ...(isNextSelected && {borderBottomLeftRadius: 0, borderBottomRightRadius: 0}),
    };
    // Called on every render because hooks may not be conditional; the style list below decides
    // whether its result is used.
    const glow = useAnimatedHighlightStyle({
        shouldHighlight: !!item.shouldAnimateInHighlight,
        borderRadius: radius,
        highlightColor: theme.messageHighlightBG,
        backgroundColor: 'transparent',
    });

    // The spoken label drops repeated and empty parts: text "Ann", alternate text "Ann" and badge
    // "Admin" give "Ann, Admin". Position and count are given for options only.
    return (
        <OfflineWithFeedback
            errors={errors}
            pendingAction={pendingAction}
            onClose={onDismissError}
            errorRowStyles={[styles.ph5, styles.pb2]}
            style={containerStyle}
        >
            <BasePressable
                ref={element}
                role={rowRole}
                {...getState(rowRole, item)}
                aria-posinset={rowRole === 'option' ? position : undefined}
                aria-setsize={rowRole === 'option' ? rowCount : undefined}
                nativeID={rowID}
                accessibilityLabel={uniq([item.text, item.alternateText, item.badge]).filter(Boolean).join(', ')}
                aria-describedby={descriptionID}
                testID={keyForList}
                tabIndex={isTabStop ? 0 : -1}
                className="focus-inside"
                disabled={isDisabled}
                onPress={() => onSelectRow(item)}
                onLongPress={onLongPressRow && (() => onLongPressRow(item))}
                onFocus={onFocus}
                onMouseDown={(event) => shouldPreventDefaultFocusOnSelectRow && event.preventDefault()}
                style={[
                    styles.optionRow,
                    styles.mh2,
                    styles.userSelectNone,
                    // Its slow fading is not for the focus, which moves with each key
                    !!item.shouldAnimateInHighlight && glow,
                    (isFocused || isHighlighted) && styles.activeComponentBG,
                    isHighlighted && canSelectMultiple && joinedCorners,
                    wrapperStyle,
                ]}
                hoverStyle={!isFocused && !isHighlighted && styles.hoveredComponentBG}
                pressStyle={{backgroundColor: theme.border}}
                disabledStyle={!isPaleAlready && styles.buttonOpacityDisabled}
            >
                {children}
            </BasePressable>
        </OfflineWithFeedback>
    );
}
