import {useState} from 'react';
import {Button} from '@src/components/Button';
import {FlatList} from '@src/components/FlatList';
import {InvertedFlatList} from '@src/components/InvertedFlatList';
import {MultiSelectListItem, SelectionList, SingleSelectListItem} from '@src/components/SelectionList';
import {OptionsListSkeletonView, ReportHeaderSkeletonView} from '@src/components/Skeletons';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import type {GallerySection} from '../types';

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
const MANY = Array.from({length: 10_000}, (_, index) => ({id: String(index), text: `Row ${index + 1}`}));
const BOX = {height: 420, borderWidth: 1, borderStyle: 'solid', borderRadius: 12, overflow: 'hidden'} as const;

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

function SeveralChoices() {
    const [search, setSearch] = useState('');
    const [chosen, setChosen] = useState(['Airfare', 'Client meals']);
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

function Chat() {
    const styles = useThemeStyles();
    const [messages, setMessages] = useState(() => MANY.slice(100, 400));
    const add = (count: number) => setMessages([...MANY.slice(Number(messages[0]?.id) - count, Number(messages[0]?.id)), ...messages]);
    return (
        <>
            <InvertedFlatList
                data={messages}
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

function Plain() {
    const styles = useThemeStyles();
    return (
        <FlatList
            data={MANY}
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

const KINDS = {
    'One choice': SingleChoice,
    'Several choices': SeveralChoices,
    Chat,
    'Ten thousand rows': Plain,
    Loading,
};

/** One list at a time: all of them would want the arrow keys. */
function Lists() {
    const styles = useThemeStyles();
    const [kind, setKind] = useState<keyof typeof KINDS>('Several choices');
    const List = KINDS[kind];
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
