/*
 * Shows one kind of list at a time in a box of fixed height, chosen by a row of buttons. The
 * selection lists share a pattern: the chosen names live in state, the rows are derived from them
 * on every render, and a press only changes the names. The long lists draw from one generated
 * array of rows. The currency list is different in that its data is first written to the store
 * that the app shares.
 */
import {useEffect, useState} from 'react';
import Lodex from '@lodex';
import {Button} from '@src/components/controls/Button';
import {CurrencySelectionList} from '@src/components/forms/CurrencySelectionList';
import {FlatList} from '@src/components/lists/FlatList';
import {InvertedFlatList} from '@src/components/lists/InvertedFlatList';
import {MultiSelectListItem, SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {OptionsListSkeletonView, ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import {
    ListColumnHeader,
    ListItemRightCaretWithLabel,
    SelectionListWithModal,
    SelectionListWithSections,
    TableListItem,
} from '@src/components/lists/SelectionListWithSections';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import type {GallerySection} from '../types';

/**
 * Each name serves as text, as row key and as the value kept in the selection, so the names must
 * be unique. Some lists put this very array into their state, which is fine as long as changes are
 * made by building new arrays.
 */
const CATEGORIES = [
    'Advertising',
    'Airfare',
    'Client meals',
    'Equipment rental',
    'Ground transport',
    'Lodging',
    'Mileage',
    'Office supplies',
];
/**
 * Ids count from 0 and texts from 1, so the id "175" belongs to "Row 176". An id equals the
 * position in the array, which the chat below relies on.
 */
const MANY = Array.from({length: 10_000}, (_, index) => ({id: String(index), text: `Row ${index + 1}`}));
/**
 * The fixed height gives the lists a bounded area to scroll in. The const assertion keeps "solid"
 * and "hidden" as literal types, as a style object needs, instead of widening them to string.
 */
const BOX = {height: 420, borderWidth: 1, borderStyle: 'solid', borderRadius: 12, overflow: 'hidden'} as const;

/**
 * Exactly one row is selected, because a press replaces the name instead of adding to it. The key
 * focused at the start matches the initial choice, so the two should be changed together.
 */
function SingleChoice() {
    const [chosen, setChosen] = useState('Lodging');
    const data = CATEGORIES.map((text) => ({keyForList: text, text, isSelected: text === chosen, isDisabled: text === 'Mileage'}));
    return (
        <SelectionList
            data={data}
            ListItem={SingleSelectListItem}
            initiallyFocusedItemKey="Lodging"
            shouldUpdateFocusedIndex
            onSelectRow={({text}) => setChosen(text)}
        />
    );
}

/**
 * The search and the selection are separate, so a chosen row that the search hides stays chosen
 * and is still counted on the button. Two rows are made to carry a pending change and an error.
 * Selecting all works on the full set whatever the search says: with 2 of 8 chosen it takes all 8,
 * and with 8 it clears them.
 */
function SeveralChoices() {
    const [search, setSearch] = useState('');
    const [chosen, setChosen] = useState(['Airfare', 'Client meals']);
    // The comparison ignores case and matches anywhere: "LI" leaves "Client meals" and "Office
    // supplies". An empty search is part of every text and so keeps all rows. When nothing is
    // left, the header message says so.
    const data = CATEGORIES.filter((text) => text.toLowerCase().includes(search.toLowerCase())).map((text) => ({
        keyForList: text,
        text,
        isSelected: chosen.includes(text),
        pendingAction: text === 'Lodging' ? ('update' as const) : null,
        errors: text === 'Equipment rental' ? {1: 'This category could not be saved.'} : null,
    }));
    return (
        <SelectionList
            data={data}
            ListItem={MultiSelectListItem}
            canSelectMultiple
            shouldShowTextInput
            searchInputOptions={{
                label: 'Search',
                value: search,
                onChangeText: setSearch,
                disableAutoFocus: true,
                headerMessage: data.length ? '' : 'No results found',
            }}
            onSelectAll={() => setChosen(chosen.length === CATEGORIES.length ? [] : CATEGORIES)}
            onSelectRow={({text}) => setChosen(chosen.includes(text) ? chosen.filter((name) => name !== text) : [...chosen, text])}
            confirmButtonConfig={{showButton: true, text: `Save ${chosen.length} categories`, isDisabled: !chosen.length}}
        />
    );
}

const PEOPLE = [
    ['Zofia Wójcik', 'zofia@harborandpine.studio'],
    ['Tomás Peña', 'tomas@harborandpine.studio'],
    ['Amélie Rousseau', 'amelie@harborandpine.studio'],
    ['Jonas Brückner', 'jonas@harborandpine.studio'],
    ['Ngozi Adeyemi', 'ngozi@harborandpine.studio'],
];

function Sections() {
    const [chosen, setChosen] = useState('Amélie Rousseau');
    // PEOPLE is inferred as arrays of strings, not as pairs, hence the default that keeps the name
    // a string. The name is also the key, so two people may not share one.
    const people = PEOPLE.map(([text = '', alternateText]) => ({
        keyForList: text,
        text,
        alternateText,
        icons: [{name: text}],
        isSelected: text === chosen,
    }));
    // The two slices meet at index 2, so each person lands in exactly one section and no key
    // occurs twice: two under the first title, three under the second.
    return (
        <SelectionListWithSections
            sections={[
                {title: 'Recents', data: people.slice(0, 2)},
                {title: 'All', data: people.slice(2)},
            ]}
            ListItem={SingleSelectListItem}
            initiallyFocusedOptionKey="Amélie Rousseau"
            onSelectRow={({text}) => setChosen(text)}
        />
    );
}

function Table() {
    const [chosen, setChosen] = useState(['Airfare', 'Client meals', 'Ground transport']);
    // Builds a new array in both directions, so React sees a change and the shared list of
    // categories is never altered. Pressing the checkbox and pressing the row both come here.
    const toggle = ({text}: {text: string}) =>
        setChosen(chosen.includes(text) ? chosen.filter((name) => name !== text) : [...chosen, text]);
    // Selecting all behaves differently from the list with a search: any selection at all is
    // cleared first. From the three chosen at the start, one press gives none and the next gives
    // all eight.
    return (
        <SelectionListWithModal
            sections={[{data: CATEGORIES.map((text) => ({keyForList: text, text, isSelected: chosen.includes(text)}))}]}
            ListItem={TableListItem}
            hasRowControls
            canSelectMultiple
            turnOnSelectionModeOnLongPress
            customListHeader={<ListColumnHeader canSelectMultiple leftHeaderText="Name" rightHeaderText="Status" shouldShowRightCaret />}
            rightHandSideComponent={<ListItemRightCaretWithLabel labelText="Enabled" shouldShowCaret />}
            onSelectAll={() => setChosen(chosen.length ? [] : CATEGORIES)}
            onCheckboxPress={toggle}
            onSelectRow={toggle}
        />
    );
}

/**
 * Keyed by currency code. The codes used below, both the initial choice and the recent ones, are
 * entries of this table.
 */
const CURRENCIES = {
    AUD: {symbol: 'A$'},
    CAD: {symbol: 'C$'},
    CHF: {symbol: 'CHF'},
    EUR: {symbol: '€'},
    GBP: {symbol: '£'},
    JPY: {symbol: '¥', decimals: 0},
    PLN: {symbol: 'zł'},
    USD: {symbol: '$'},
};

function Currencies() {
    const [chosen, setChosen] = useState('EUR');
    // A client that has never signed in knows no currencies
    useEffect(() => {
        // Runs after mounting, so the list is first drawn with whatever the store already holds. A
        // failed write ends as a warning in the log and not as an unhandled rejection.
        Lodex.merge(LODEXKEYS.CURRENCY_LIST, CURRENCIES).catch((error: unknown) => Log.warn(String(error)));
    }, []);
    return (
        <CurrencySelectionList
            searchInputLabel="Search"
            disableAutoFocus
            initiallySelectedCurrencyCode={chosen}
            recentlyUsedCurrencies={['PLN', 'GBP']}
            onSelect={({currencyCode}) => setChosen(currencyCode)}
        />
    );
}

function Chat() {
    const styles = useThemeStyles();
    // Starts with the ids 100 to 399, which leaves a hundred earlier rows to be added one by one.
    // The initializer is a function so that the slice is cut only on the first render.
    const [messages, setMessages] = useState(() => MANY.slice(100, 400));
    // Takes the rows just before the first one shown and puts them in front: with 100 in front, a
    // count of 1 cuts slice(99, 100) and adds id 99. Once id 0 is in front, slice(-1, 0) is empty
    // and further presses add nothing.
    const add = (count: number) => setMessages([...MANY.slice(Number(messages[0]?.id) - count, Number(messages[0]?.id)), ...messages]);
    // The text is repeated by the id modulo 20, so row heights vary: id 100 gets no extra words,
    // id 175 gets fifteen repeats. The initial scroll key must be an id within the starting range.
    return (
        <>
            <InvertedFlatList
                data={messages}
                aria-label="Messages"
                initialScrollKey="175"
                renderItem={({item}) => (
                    <View style={[styles.ph5, styles.pv2]}>
                        <Text>{`${item.text} ${'and more of it '.repeat(Number(item.id) % 20)}`}</Text>
                    </View>
                )}
            />
            <Button text="New message" onPress={() => add(1)} />
        </>
    );
}

/**
 * All ten thousand rows are handed over in one array. The tab index makes the list itself
 * focusable, so it can be scrolled from the keyboard.
 */
function Plain() {
    const styles = useThemeStyles();
    return (
        <FlatList
            data={MANY}
            tabIndex={0}
            aria-label="Rows"
            renderItem={({item}) => (
                <View style={[styles.ph5, styles.pv2]}>
                    <Text>{item.text}</Text>
                </View>
            )}
        />
    );
}

function Loading() {
    return (
        <>
            <ReportHeaderSkeletonView />
            <OptionsListSkeletonView gradientOpacityEnabled />
        </>
    );
}

/**
 * The keys are at once the button labels and the type of the selected kind, so a new list needs
 * just one entry here. Buttons follow the order of the entries.
 */
const KINDS = {
    'One choice': SingleChoice,
    'Several choices': SeveralChoices,
    Sections,
    Table,
    Currencies,
    Chat,
    'Ten thousand rows': Plain,
    Loading,
};

/** One list at a time: all of them would want the arrow keys. */
function Lists() {
    const styles = useThemeStyles();
    const [kind, setKind] = useState<keyof typeof KINDS>('Several choices');
    // The capital letter is required, since JSX would take a lowercase name for an HTML element.
    // Another kind is another component type, so switching unmounts the old list, and its
    // selection and search start afresh on return.
    const List = KINDS[kind];
    // Object.keys is typed as returning plain strings, hence the cast back to the names of the
    // entries.
    return (
        <>
            <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
                {(Object.keys(KINDS) as Array<keyof typeof KINDS>).map((name) => (
                    <Button key={name} small success={name === kind} text={name} onPress={() => setKind(name)} />
                ))}
            </View>
            <View style={[BOX, styles.border, styles.pt3]}>
                <List />
            </View>
        </>
    );
}

export const section: GallerySection = {title: 'Lists', place: 45, Content: Lists};
