/*
 * Shows one inverted list of numbered messages and hands its controls to the tests as
 * `window.chat`. A call to `show` or `grow` changes the state of `Chat`, which renders the list
 * anew, while `goTo` speaks to the list itself. What the list reports as visible flows back
 * through `viewable`.
 */
import {useLayoutEffect, useRef, useState} from 'react';
import {createRoot} from 'react-dom/client';
import Lodex from '../../../lodex';
import type {ListHandle} from '../../../src/components/lists/FlatList';
import {InvertedFlatList} from '../../../src/components/lists/InvertedFlatList';
import {LocaleContextProvider} from '../../../src/components/providers/LocaleContextProvider';
import {ThemeProvider} from '../../../src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '../../../src/components/providers/ThemeStylesProvider';
import LODEXKEYS from '../../../src/constants/LODEXKEYS';

export interface ListsWindow extends Window {
    chat: {
        /** Shows the messages with the numbers from `newest` down to `oldest`. */
        show: (newest: number, oldest: number) => void;
        /** Makes a message as high as a picture that has just arrived. */
        grow: (id: number, height: number) => void;
        goTo: (place: {index: number} | {offset: number}) => void;
        /** The places of the messages in view, newest first, as the list last told them. */
        viewable: number[];
    };
}

Lodex.init({keys: LODEXKEYS});

/**
 * One array for the life of the page: the list's reports replace its contents in place, so that
 * every `chat` object shows the latest ones.
 */
const viewable: number[] = [];
/**
 * A missing parameter is null, which becomes undefined here: no message to start at.
 */
const linked = new URLSearchParams(window.location.search).get('linked') ?? undefined;

function Chat() {
    const [[newest, oldest], setRange] = useState([1000, 1]);
    const list = useRef<ListHandle>(null);
    const [heights, setHeights] = useState<Record<number, number>>({});
    const chat: ListsWindow['chat'] = {
        show: (first, last) => setRange([first, last]),
        // Builds on the heights known so far, so that many calls in a row, before any render, all
        // count.
        grow: (id, height) => setHeights((known) => ({...known, [id]: height})),
        goTo: (place) =>
            'index' in place
                ? list.current?.scrollToIndex({...place, animated: false})
                : list.current?.scrollToOffset({...place, animated: false}),
        viewable,
    };
    // As soon as a message can be seen
    useLayoutEffect(() => {
        // Without a list of dependencies this runs after each render, and before the browser
        // paints. A test that sees a message can therefore use `chat` at once.
        Object.assign(window, {chat});
    });
    // Newest first, both ends included: 1000 down to 981 makes 20 messages, and the one at place 0
    // is 1000.
    const data = Array.from({length: newest - oldest + 1}, (_, index) => ({id: newest - index}));
    // Heights that were not set follow from the number, between 40 and 112 pixels: 1000 % 7 is 6,
    // which gives 40 + 6 * 12 = 112. The list cannot get by with one height for all.
    return (
        <InvertedFlatList
            style={{height: 'calc(100vh - 100px)', flex: 'none'}}
            contentContainerStyle={{paddingBottom: 12}}
            ref={list}
            aria-label="Messages"
            onViewableItemsChanged={(items) => viewable.splice(0, Infinity, ...items.map(({index}) => index).toSorted((a, b) => a - b))}
            data={data}
            initialScrollKey={linked}
            renderItem={({item: {id}}) => (
                <div data-message={id} style={{height: heights[id] ?? 40 + (id % 7) * 12}}>
                    {`Message ${id}`}
                </div>
            )}
        />
    );
}

createRoot(document.getElementById('root')!).render(
    <ThemeProvider theme="light">
        <ThemeStylesProvider>
            <LocaleContextProvider>
                <Chat />
            </LocaleContextProvider>
        </ThemeStylesProvider>
    </ThemeProvider>,
);
