/*
 * Shows the suggestions in titled sections and moves one mark through all of them by arrow key.
 * The hook's sections are flattened into one array, whose index serves the key handling, the row
 * ids and the marked item alike. The list is worked out from a deferred text, so typing stays
 * quick while it catches up. Each change of the marked row is told to the parent, which handles
 * Enter.
 */
import {Fragment, useDeferredValue, useEffect, useEffectEvent, useLayoutEffect} from 'react';
import {useArrowKeyFocusManager} from '@src/hooks/focus/useArrowKeyFocusManager';
import {useHeldFocus} from '@src/hooks/focus/useHeldFocus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {QueryNames} from '@src/libs/search/SearchQueryUtils';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SuggestionRow} from './SuggestionRow';
import {useSearchSuggestions} from './useSearchSuggestions';
import type {SuggestionItem} from './useSearchSuggestions';

interface SuggestionListProps {
    id: string;
    text: string;
    names: QueryNames;
    reportID?: string;
    /** Hears of the row that Enter would choose. */
    onFocusedItemChange: (item: SuggestionItem | undefined, rowID: string | undefined) => void;
    onChoose: (item: SuggestionItem) => void;
}

/** The list under the search field. The arrow keys walk through it while the caret stays in the field. */
export function SuggestionList({id, text, names, reportID, onFocusedItemChange, onChoose}: SuggestionListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // React may render first with the old value and then again with the new one, so for a moment
    // the rows belong to an earlier text.
    const listedText = useDeferredValue(text);
    const sections = useSearchSuggestions(listedText, names, reportID);
    const items = sections.flatMap((section) => section.items);
    const getRowID = (index: number) => `${id}-${index}`;
    // An index of -1 means that no row is marked, and an empty list has -1 as its highest index
    // too.
    const [focusedIndex, setFocusedIndex] = useArrowKeyFocusManager({initialFocusedIndex: -1, maxIndex: items.length - 1});
    // The service may add chats while somebody walks through those that are known
    useHeldFocus(focusedIndex, setFocusedIndex, {count: items.length, getKey: (index) => items[index]?.key});
    // Follows the text itself and not the deferred one, so the mark is dropped with the very first
    // new letter.
    useEffect(() => setFocusedIndex(-1), [text, setFocusedIndex]);

    // The list follows the typing a moment late, and the mark waits for it: Enter must not open a row of the text before.
    const focusedItem = listedText === text ? items[focusedIndex] : undefined;
    const focusedRowID = focusedItem && getRowID(focusedIndex);
    // The parent passes a new function at each render and stores a new object when called. As a
    // dependency of the effect below, that function would set off render after render.
    const tellFocus = useEffectEvent(() => onFocusedItemChange(focusedItem, focusedRowID));
    // Runs before the browser paints, so the parent's row and the visible mark agree. The key is a
    // dependency because ids come from positions: after new rows arrive, the same id may stand for
    // another item.
    useLayoutEffect(() => {
        tellFocus();
        document.getElementById(focusedRowID ?? '')?.scrollIntoView({block: 'nearest'});
    }, [focusedRowID, focusedItem?.key]);

    return (
        <View id={id} role="listbox" accessibilityLabel={translate('common.search')} style={[styles.p2, styles.overflowAuto]}>
            {sections.map((section, place) => {
                // Number of rows in the sections before this one. With sections of 1, 5 and 20
                // rows the third starts at 6, so its first row gets the id of items[6].
                const start = sections.slice(0, place).reduce((count, before) => count + before.items.length, 0);
                return (
                    <Fragment key={section.title ?? place}>
                        {!!section.title && (
                            <Text role="presentation" style={[styles.textLabelSupporting, styles.ph3, styles.pv2]}>
                                {section.title}
                            </Text>
                        )}
                        {section.items.map((item, index) => (
                            <SuggestionRow
                                key={item.key}
                                id={getRowID(start + index)}
                                item={item}
                                isFocused={item === focusedItem}
                                onPress={() => onChoose(item)}
                            />
                        ))}
                    </Fragment>
                );
            })}
        </View>
    );
}
