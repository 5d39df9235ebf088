/*
 * Lays out a search field, an optional header for selecting all, the scrolling rows and a footer,
 * and decides what the keyboard does among them. The sections are flattened into rows, which
 * include headings, and items, which are the rows that have a place. useRowFocus tracks the
 * reached place and useRowScroll brings places into view. Enter and presses both end in choose,
 * which calls the owner; the selection itself is not stored here but comes back through
 * isSelected. A place counts items only, so it must be turned into an index among rows before it
 * goes to the FlatList.
 */
import {useEffect, useId, useImperativeHandle, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import {useSingleExecution} from '@src/hooks/timing/useSingleExecution';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {FlatList} from '../FlatList';
import type {ListHandle} from '../FlatList';
import {OptionsListSkeletonView} from '@src/components/feedback/Skeletons';
import {Text} from '@src/components/controls/Text';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {StandStill} from '@src/components/layers/StandStill';
import {flattenSections} from './flattenSections';
import type {ItemRow, Section, SectionedRow} from './flattenSections';
import {Footer} from './Footer';
import {ListHeader} from './ListHeader';
import {SearchInput} from './SearchInput';
import {SectionHeading} from './SectionHeading';
import {SelectionListRow} from './SelectionListRow';
import type {ConfirmButtonConfig, ListItem, SearchInputOptions, SharedListProps} from './types';
import {useHighlightedRows} from './useHighlightedRows';
import {useRowFocus} from './useRowFocus';
import {useRowScroll} from './useRowScroll';

export interface SelectionListCoreProps<Item extends ListItem> extends SharedListProps<Item> {
    sections: ReadonlyArray<Section<Item>>;
    initiallyFocusedKey?: string;
    searchInputOptions?: SearchInputOptions;
    confirmButtonConfig?: ConfirmButtonConfig;
    isMultilineSupported?: boolean;
    alternateTextNumberOfLines?: number;
    /** Fingers on the screen move the focus without meaning to. */
    shouldIgnoreFocus: boolean;
    /** A key that moves the focus is held down. */
    shouldDebounceScrolling: boolean;
}

const SEVERAL_SELECTED =
    'Dev error: SelectionList - multiple items are selected but prop `canSelectMultiple` is false. Please enable `canSelectMultiple` or make your list have only 1 item with `isSelected: true`.';

/**
 * Kept outside the component so that the list gets the same function on every render.
 */
const getRowKey = <Item extends ListItem>(row: SectionedRow<Item>) => row.key;

/** The inside of every selection list: search field, header, rows, footer, and the row that the keyboard has reached. */
export function SelectionListCore<Item extends ListItem>({
    sections,
    initiallyFocusedKey,
    ListItem: RowComponent,
    hasRowControls = false,
    onSelectRow,
    onSelectAll,
    onCheckboxPress,
    onDismissError,
    shouldUpdateFocusedIndex = false,
    shouldSingleExecuteRowSelect = false,
    shouldShowTooltips = false,
    searchInputOptions = {},
    shouldShowTextInput = false,
    isLoadingNewOptions = false,
    showLoadingPlaceholder = false,
    listEmptyContent,
    customListHeader,
    aboveListHeaderMessage,
    footerContent,
    confirmButtonConfig,
    addBottomSafeAreaPadding = false,
    showScrollIndicator = true,
    onEndReached,
    shouldIgnoreFocus,
    shouldDebounceScrolling,
    onScroll,
    listFooterContent,
    style,
    ref,
    ...rowOptions
}: SelectionListCoreProps<Item>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const listID = useId();
    const list = useRef<ListHandle>(null);
    const input = useRef<TextInputElement>(null);
    const {singleExecution} = useSingleExecution();
    const [highlightedKeys, highlightRows] = useHighlightedRows();
    const {canSelectMultiple = false} = rowOptions;

    const flattened = flattenSections(sections);
    const {rows, items} = flattened;
    const hasUnwantedSelection = !canSelectMultiple && flattened.selectedOptions.length > 1;
    // Logging is a side effect and so waits until after the render. With sections among the
    // dependencies, the alert comes again for each new array that still has two or more selected
    // items.
    useEffect(() => {
        if (hasUnwantedSelection) {
            Log.alert(SEVERAL_SELECTED);
        }
    }, [hasUnwantedSelection, sections]);
    // Gives -1 both when no key is set and when no item has that key. The list then gets no
    // initial scroll index.
    const findInitialPlace = () =>
        initiallyFocusedKey === undefined ? -1 : items.findIndex(({item}) => item.keyForList === initiallyFocusedKey);
    // Held in state so that a later change of initiallyFocusedKey or of the rows does not alter
    // where the list began.
    const [initialPlace, setInitialPlace] = useState(findInitialPlace);
    const [hadItems, setHadItems] = useState(items.length > 0);

    const [isInputFocused, setIsInputFocused] = useState(false);
    /** A press picks one of several rows, and the next name is typed right after. Where only checkboxes pick, a press opens a page. */
    const isPicking = canSelectMultiple && !onCheckboxPress;
    // The default applies only where the owner leaves the prop undefined; an explicit false wins
    // over it.
    const {shouldPreventDefaultFocusOnSelectRow = isPicking && isInputFocused && !canUseTouchScreen()} = rowOptions;

    // Both hooks get the same flattened rows and initialPlace, so a place means the same item to
    // each. Scrolling comes first because the callback given to useRowFocus calls followFocus.
    const {scrollToPlace, followFocus} = useRowScroll(list, flattened, initialPlace, shouldDebounceScrolling);
    const {focusedIndex, tabStop, hasKeyBeenPressed, isRowOffered, beginAt, takeFocus, followText, endOffer, forgetKey} = useRowFocus(
        flattened,
        initialPlace,
        searchInputOptions.value,
        (place, {isByKey, isPushed}) => followFocus(place, isPushed || (!isByKey && !isInputFocused)),
    );
    // Rows may come later than the list
    if (!hadItems && items.length > 0) {
        // Setting state during the render makes React start over before anything is shown.
        // hadItems only ever turns true, which ends the repetition and leaves the focus alone if
        // the rows empty and fill again later. The place is computed anew because initialPlace
        // still holds the old value in this pass.
        setHadItems(true);
        setInitialPlace(findInitialPlace());
        beginAt(findInitialPlace());
    }

    // The offer ends before the owner hears of the choice, so that the next Enter in a list of
    // several choices is left for a button instead of choosing the same row again.
    const selectRow = (item: Item, place: number) => {
        endOffer();
        if (shouldUpdateFocusedIndex) {
            takeFocus(place);
        }
        onSelectRow(item);
    };
    // Enter and presses on a row both go through choose, so the guard covers the two alike.
    const choose = shouldSingleExecuteRowSelect ? singleExecution(selectRow) : selectRow;

    // Content in place of the button, a hidden button and a disabled one all count as no button,
    // so Enter is never counted on to reach one that cannot act.
    const hasConfirmButton = !footerContent && !!confirmButtonConfig?.showButton && !confirmButtonConfig.isDisabled;
    // The field gives up the focus only once it has heard of the key that chose a row
    const focusTextInput = () => queueMicrotask(() => input.current?.focus());
    // Settles who gets Enter from the search field. Take several choices and a Save button: after
    // typing, the row is offered, so the first Enter chooses it and stops there; the second finds
    // no offer and passes on to Save. Where neither a button nor picking is involved, a usable row
    // is chosen whether it was offered or not.
    const submitSearch = (event: KeyboardEvent<HTMLElement>) => {
        // The index may point at no item, as -1 does. The row is then undefined and is treated
        // like one that cannot be chosen.
        const row = items[focusedIndex];
        const canChoose = !!row && !row.isDisabled;
        // A text that finds nothing must not confirm what was chosen before
        const isForButton = canChoose ? (hasConfirmButton || isPicking) && !isRowOffered : !searchInputOptions.value?.trim();
        // The field gets the focus back when Enter is left to a button that this list does not
        // have, when a row is picked among several, and when there is nothing to choose. It does
        // not when the list's own button takes the key or when choosing may open a page.
        if (isForButton ? !hasConfirmButton : isPicking || !canChoose) {
            focusTextInput();
        }
        if (isForButton) {
            return;
        }
        // The confirm button must not take the same press, nor a text field that gets the focus from it
        event.stopPropagation();
        event.preventDefault();
        // A disabled row, or a text without hits, has still used up the key above; it just leads
        // to no choice.
        if (canChoose) {
            choose(row.item, row.place);
        }
    };

    // Without a dependency list the handle is rebuilt after each render, so its methods work on
    // the current items.
    useImperativeHandle(ref, () => ({
        focusTextInput,
        scrollToIndex: scrollToPlace,
        // Scrolls to the first match in the order of the list, not of the keys given, but
        // highlights every key.
        scrollAndHighlightItem: (keys) => {
            scrollToPlace(items.findIndex(({item}) => keys.includes(item.keyForList ?? '')));
            highlightRows(keys);
        },
        scrollToOffset: (offset) => list.current?.scrollToOffset({offset, animated: false}),
    }));

    // The two can differ: before an arrow is pressed no row may be reached, yet Tab needs one row
    // by which to enter the list.
    const tabStopRow = items[tabStop];
    const reachedRow = items[focusedIndex];
    // A disabled row is shown as reached only if it is selected, as a locked choice may be. This
    // affects just the display and the row named to the search field; Enter checks isDisabled for
    // itself.
    const focusedRow = reachedRow?.isDisabled && !reachedRow.item.isSelected ? undefined : reachedRow;
    // An element ID must not contain spaces, so a key like 'Ann Lee' becomes 'Ann%20Lee'. The
    // list's own ID in front keeps equal keys in two lists apart.
    const getRowID = ({key}: ItemRow<Item>) => `${listID}-${encodeURIComponent(key)}`;
    // What else scrolls along, as the error of a row does, would be lost among options
    const hasMore = ({item}: ItemRow<Item>) => !!item.footerContent || !isEmptyObject(item.errors);
    const hasOnlyRows = !listFooterContent && !customListHeader && !items.some(hasMore);
    // An option cannot hold controls of its own, so rows with controls become groups. The role is
    // shared by the whole list: one item with an error or a footer turns all the options into
    // buttons.
    const rowRole = hasRowControls ? 'group' : hasOnlyRows ? 'option' : 'button';
    // An empty list is no listbox, since it has no options to offer.
    const isListbox = rowRole === 'option' && items.length > 0;
    const renderItem = ({item: row}: {item: SectionedRow<Item>}) => {
        if (row.kind === 'header') {
            return row.content ?? <SectionHeading title={row.title} isInListbox={isListbox} />;
        }
        // Beyond either end the item is undefined and counts as not selected. A neighbour from
        // another section does not count either, so selected rows are not joined across a section
        // boundary.
        const neighbour = (step: number) =>
            !!items[row.place + step]?.item.isSelected && items[row.place + step]?.sectionIndex === row.sectionIndex;
        return (
            <SelectionListRow
                {...rowOptions}
                shouldPreventDefaultFocusOnSelectRow={shouldPreventDefaultFocusOnSelectRow}
                RowComponent={RowComponent}
                row={row}
                rowID={getRowID(row)}
                rowRole={rowRole}
                rowCount={items.length}
                isFocused={row === focusedRow}
                isTabStop={row.place === tabStop}
                isHighlighted={highlightedKeys.has(row.item.keyForList ?? '')}
                isPreviousSelected={neighbour(-1)}
                isNextSelected={neighbour(1)}
                isLast={row.place === items.length - 1}
                shouldSyncFocus={!isInputFocused && hasKeyBeenPressed}
                shouldIgnoreFocus={shouldIgnoreFocus}
                showTooltip={shouldShowTooltips}
                selectRow={choose}
                setFocusedIndex={takeFocus}
                onCheckboxPress={onCheckboxPress}
                onDismissError={onDismissError}
            />
        );
    };

    // Rows that are already there stay visible during loading; the placeholder stands in only for
    // an empty list.
    const hasSkeleton = showLoadingPlaceholder && items.length === 0;
    // The custom header goes into the select-all header if there is one, and otherwise into the
    // list. A message above the list rules out both, so the custom header is not drawn beside it.
    const hasSelectAll = canSelectMultiple && !!onSelectAll && !aboveListHeaderMessage;
    return (
        <StandStill>
            <View
                // The raised header stays under the panes that lie over the list
                style={[styles.flex1, {isolation: 'isolate'}, style]}
                // Under the mouse neither the list nor the focus may move, or the press would miss its row
                onPointerDownCapture={forgetKey}
            >
                <SearchInput
                    inputRef={input}
                    options={searchInputOptions}
                    isShown={shouldShowTextInput}
                    isLoading={isLoadingNewOptions}
                    listID={items.length > 0 ? listID : undefined}
                    focusedRowID={focusedRow && getRowID(focusedRow)}
                    hasSkeleton={hasSkeleton}
                    onSubmit={submitSearch}
                    onFocusChange={setIsInputFocused}
                    onType={followText}
                />
                {!!aboveListHeaderMessage && (
                    <View style={[styles.ph5, styles.pb3]}>
                        <Text style={styles.textLabelSupporting}>{aboveListHeaderMessage}</Text>
                    </View>
                )}
                {hasSelectAll && (
                    <ListHeader
                        allSelected={flattened.allSelected}
                        someSelected={flattened.someSelected}
                        isDisabled={items.length === flattened.disabledOptionsIndexes.length}
                        onSelectAll={onSelectAll}
                        customListHeader={customListHeader}
                        shouldPreventDefaultFocusOnSelectRow={shouldPreventDefaultFocusOnSelectRow}
                    />
                )}
                {hasSkeleton ? (
                    <OptionsListSkeletonView gradientOpacityEnabled />
                ) : (
                    <FlatList
                        ref={list}
                        nativeID={listID}
                        {...(isListbox && {
                            role: 'listbox',
                            accessibilityLabel: translate('common.choices'),
                            'aria-multiselectable': canSelectMultiple,
                        })}
                        data={rows}
                        keyExtractor={getRowKey}
                        renderItem={renderItem}
                        keptIndex={tabStopRow && rows.indexOf(tabStopRow)}
                        initialScrollIndex={
                            initialPlace < 0 ? undefined : rows.findIndex((row) => row.kind === 'item' && row.place === initialPlace)
                        }
                        ListHeaderComponent={!hasSelectAll && !aboveListHeaderMessage && customListHeader}
                        ListFooterComponent={listFooterContent}
                        ListEmptyComponent={listEmptyContent}
                        showsScrollIndicator={showScrollIndicator}
                        addBottomSafeAreaPadding={addBottomSafeAreaPadding && !footerContent && !confirmButtonConfig?.showButton}
                        onScroll={onScroll}
                        onEndReached={onEndReached}
                    />
                )}
                <Footer
                    footerContent={footerContent}
                    confirmButtonConfig={confirmButtonConfig}
                    addBottomSafeAreaPadding={addBottomSafeAreaPadding}
                />
            </View>
        </StandStill>
    );
}
