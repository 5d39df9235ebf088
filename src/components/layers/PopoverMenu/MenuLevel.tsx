/*
 * Draws one level of a menu as a column of rows and turns presses into calls to its owner. Inside
 * a sub-menu a row that leads back goes in front of the items, and keys, focus and presses all
 * count in this joined list. The arrow keys move the focused index, and a row that gets focus in
 * another way reports itself. A press runs the way back directly, while an item is handed to
 * onChoose, which decides what becomes of it.
 */
import {Fragment} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useArrowKeyFocusManager} from '@src/hooks/focus/useArrowKeyFocusManager';
import {useHeldFocus} from '@src/hooks/focus/useHeldFocus';
import {useIsSettled} from '@src/hooks/focus/useIsSettled';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FocusableMenuItem} from '@src/components/lists/FocusableMenuItem';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {getKey} from './getKey';
import type {PopoverMenuItem} from './types';

interface MenuLevelProps {
    items: readonly PopoverMenuItem[];
    headerText?: string;
    onChoose: (item: PopoverMenuItem) => void;
    /** The item that has opened this level, and the way back. */
    parentText?: string;
    onBack?: () => void;
    /** The item whose sub-menu was just left: the keys go on from there. */
    leftItem?: PopoverMenuItem;
}

/** One level of a menu. The arrow keys walk through its items. */
export function MenuLevel({items, headerText, onChoose, parentText, onBack, leftItem}: MenuLevelProps) {
    const styles = useThemeStyles();
    const back: PopoverMenuItem[] = parentText ? [{text: parentText, key: 'back', icon: icons['chevron-left'], onSelected: onBack}] : [];
    // One list for both kinds, so that an index means the same to the keys, the disabled rows and
    // press. With a parent, index 0 is the way back and the first item has index 1.
    const rows = [...back, ...items];
    // The items of a sub-menu come to stand where the one that opens them was pressed
    const isSettling = !useIsSettled(parentText ?? '') && !!parentText;
    const press = (index: number) => {
        const row = rows[index];
        // While the level settles a press is dropped, or the second click of a double click could
        // choose whatever has come under the mouse.
        if (!row || isSettling) {
            return;
        }
        if (index < back.length) {
            row.onSelected?.();
        } else {
            onChoose(row);
        }
    };
    // Focus starts on the item whose sub-menu was left, else on the selected one; findIndex gives
    // -1 where there is neither.
    const [focusedIndex, setFocusedIndex] = useArrowKeyFocusManager({
        initialFocusedIndex: rows.findIndex((item) => (leftItem ? getKey(item) === getKey(leftItem) : item.isSelected)),
        maxIndex: rows.length - 1,
        disabledIndexes: rows.flatMap((item, index) => (item.disabled ? index : [])),
    });
    useHeldFocus(focusedIndex, setFocusedIndex, {count: rows.length, getKey: (index) => getKey(rows[index])});

    return (
        <View role="menu" accessibilityLabel={headerText ?? parentText}>
            {!!headerText && (
                <Text style={[styles.textLabelSupporting, styles.ph3, styles.pv1]} role="presentation">
                    {headerText}
                </Text>
            )}
            {rows.map((row, index) => {
                // What is named here stays out of the rest that is spread into the row; onSelected
                // in particular must run only through press. The key falls back to the text just
                // as in getKey.
                const {
                    text,
                    key = text,
                    onSelected: _onSelected,
                    subMenuItems,
                    groupTitle,
                    shouldCallAfterModalHide: _shouldCallAfterModalHide,
                    ...item
                } = row;
                return (
                    <Fragment key={key}>
                        {!!groupTitle && (
                            <View style={[styles.mh3, styles.mt2, styles.pt2, styles.borderTop]}>
                                <Text style={[styles.textLabelSupporting, styles.pv1]} role="presentation">
                                    {groupTitle}
                                </Text>
                            </View>
                        )}
                        <FocusableMenuItem
                            {...item}
                            title={text}
                            role={CONST.ROLE.MENUITEM}
                            focused={index === focusedIndex}
                            shouldShowBasicTitle
                            shouldShowRightIcon={item.shouldShowRightIcon ?? !!subMenuItems}
                            style={[styles.popoverMenuItem, item.style]}
                            onFocus={(event) => {
                                // A click or the Tab key can focus a row as well, and the arrow
                                // keys then go on from there.
                                setFocusedIndex(index);
                                item.onFocus?.(event);
                            }}
                            dataSet={{settling: isSettling || undefined}}
                            onPress={() => press(index)}
                        />
                    </Fragment>
                );
            })}
        </View>
    );
}
