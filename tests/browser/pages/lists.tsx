import {useState} from 'react';
import {createRoot} from 'react-dom/client';
import Lodex from '../../../lodex';
import {InvertedFlatList} from '../../../src/components/InvertedFlatList';
import {LocaleContextProvider} from '../../../src/components/LocaleContextProvider';
import {ThemeProvider} from '../../../src/components/ThemeProvider';
import {ThemeStylesProvider} from '../../../src/components/ThemeStylesProvider';
import LODEXKEYS from '../../../src/constants/LODEXKEYS';

export interface ListsWindow extends Window {
    chat: {
        /** Shows the messages with the numbers from `newest` down to `oldest`. */
        show: (newest: number, oldest: number) => void;
        /** Makes a message as high as a picture that has just arrived. */
        grow: (id: number, height: number) => void;
    };
}

Lodex.init({keys: LODEXKEYS});

const linked = new URLSearchParams(window.location.search).get('linked') ?? undefined;

function Chat() {
    const [[newest, oldest], setRange] = useState([1000, 1]);
    const [heights, setHeights] = useState<Record<number, number>>({});
    const chat: ListsWindow['chat'] = {
        show: (first, last) => setRange([first, last]),
        grow: (id, height) => setHeights({...heights, [id]: height}),
    };
    Object.assign(window, {chat});
    const data = Array.from({length: newest - oldest + 1}, (_, index) => ({id: newest - index}));
    return (
        <InvertedFlatList
            style={{height: 600, flex: 'none'}}
            aria-label="Messages"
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
