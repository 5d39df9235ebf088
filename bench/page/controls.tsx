/** Lists, a modal and text fields, each beside bare elements that do the same. */
import {useState} from 'react';
import {flushSync} from 'react-dom';
import {createRoot} from 'react-dom/client';
import type {Root} from 'react-dom/client';
import Lodex from '@lodex';
import '@src/styles/page.css';
import {FlatList} from '@src/components/lists/FlatList';
import {InvertedFlatList} from '@src/components/lists/InvertedFlatList';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {Modal} from '@src/components/layers/Modal';
import {MultiSelectListItem, SelectionList} from '@src/components/lists/SelectionList';
import {TextInput} from '@src/components/controls/TextInput';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';

// Runs when the module loads, and so before show can render a component that reads from the store.
Lodex.init({keys: LODEXKEYS});

const ROWS = 10_000;
const ROW_HEIGHT = 40;
const LIST_HEIGHT = 600;
const data = Array.from({length: ROWS}, (_, position) => ({id: String(position), keyForList: String(position), text: `Row ${position}`}));
/**
 * The fixed height without flex keeps each list at 600 pixels, which is 15 rows of 40, so that all
 * have the same amount to show.
 */
const style = {height: LIST_HEIGHT, flex: 'none'} as const;

function Row({text}: {text: string}) {
    return (
        <div style={{height: ROW_HEIGHT}}>
            <span>{text}</span>
        </div>
    );
}

/**
 * Renders just the rows around the visible part, placed inside a box as high as all 10,000
 * together. It carries the class flat-list because scroll and the benchmark find a list by it.
 */
function BareList() {
    const [top, setTop] = useState(0);
    // Starts five rows above the visible ones, and the slice below takes 15 + 10 = 25. Scrolled to
    // 1,000 pixels, row 25 is the first in sight, so rows 20 to 44 are rendered, five spare on
    // either side. Near the top, the maximum keeps the start at 0.
    const first = Math.max(0, Math.floor(top / ROW_HEIGHT) - 5);
    return (
        <div className="flat-list" style={{...style, overflowY: 'auto'}} onScroll={(event) => setTop(event.currentTarget.scrollTop)}>
            <div style={{height: ROWS * ROW_HEIGHT, position: 'relative'}}>
                {data.slice(first, first + LIST_HEIGHT / ROW_HEIGHT + 10).map((item, index) => (
                    <div key={item.id} style={{position: 'absolute', top: (first + index) * ROW_HEIGHT, width: '100%'}}>
                        <Row text={item.text} />
                    </div>
                ))}
            </div>
        </div>
    );
}

/**
 * Has the same button and the same paragraph as KitModal, because one measure works both by these
 * texts.
 */
function BareLayer() {
    const [isOpen, setIsOpen] = useState(false);
    return (
        <>
            <button onClick={() => setIsOpen(true)}>Open</button>
            {isOpen && (
                <div role="dialog" style={{position: 'fixed', inset: 100, background: 'white'}}>
                    <p>Content</p>
                </div>
            )}
        </>
    );
}

function KitModal() {
    const [isOpen, setIsOpen] = useState(false);
    return (
        <>
            <button onClick={() => setIsOpen(true)}>Open</button>
            <Modal isVisible={isOpen} type="centered" onClose={() => setIsOpen(false)}>
                <p>Content</p>
            </Modal>
        </>
    );
}

/**
 * Each field holds its own value, so a key press sets the state of one field. With the values in a
 * common parent, the press would render that parent and its 1,000 fields anew.
 */
function Field({name}: {name: string}) {
    const [value, setValue] = useState('');
    return <TextInput label={name} accessibilityLabel={name} value={value} onChangeText={setValue} />;
}

const Fields = ({count}: {count: number}) =>
    Array.from({length: count}, (_, position) => <Field key={position} name={`Field ${position}`} />);

/**
 * Functions, so that a subject's elements are made when it is shown. The keys are the names that
 * the benchmarks pass in.
 */
const SUBJECTS = {
    bareList: () => <BareList />,
    list: () => <FlatList style={style} data={data} renderItem={({item}) => <Row text={item.text} />} />,
    invertedList: () => <InvertedFlatList style={style} data={data} renderItem={({item}) => <Row text={item.text} />} />,
    selectionList: () => <SelectionList style={style} data={data} ListItem={MultiSelectListItem} onSelectRow={() => undefined} />,
    bareLayer: () => <BareLayer />,
    modal: () => <KitModal />,
    oneField: () => <Fields count={1} />,
    fields: () => <Fields count={1000} />,
};
export type Subject = keyof typeof SUBJECTS;

/**
 * Kept between calls, as a container takes one React root and later calls render into the same.
 */
let root: Root | undefined;

export async function show(subject?: Subject) {
    // The texts have to be loaded before anything that shows them is rendered.
    await IntlStore.load('en');
    const container = document.getElementById('root');
    if (!container) {
        throw new Error('The page has no root element');
    }
    root ??= createRoot(container);
    // Rendering is done when flushSync returns, so a caller that has awaited show finds the
    // elements in the document. Without it, React could render later, and part of the work would
    // fall outside the measure. With no subject, the providers render around nothing, which
    // unmounts what was there.
    flushSync(() =>
        root?.render(
            <ThemeProvider theme="light">
                <ThemeStylesProvider>
                    <LocaleContextProvider>{subject && SUBJECTS[subject]()}</LocaleContextProvider>
                </ThemeStylesProvider>
            </ThemeProvider>,
        ),
    );
}

/** Scrolls through many rows and tells how long the frames were, in order. */
export async function scroll(steps: number, distance: number) {
    const list = document.querySelector('.flat-list');
    const frames: number[] = [];
    let last = performance.now();
    // Without a list the loop doesn't run at all, and the check below throws.
    for (let step = 0; step < steps && list; step += 1) {
        list.scrollTop += distance;
        // One step to a frame: the wait ends as the browser prepares the next one, so slow
        // handling of a step shows as a longer gap between two frames.
        await new Promise((resolve) => {
            requestAnimationFrame(resolve);
        });
        const now = performance.now();
        frames.push(now - last);
        last = now;
    }
    // Guards against a figure for a list that stood still. 200 steps of 100 pixels should go
    // 20,000 far, and less than 10,000 is an error. The absolute values let the inverted list
    // pass, whose offset is negative.
    if (!list || Math.abs(list.scrollTop) < steps * Math.abs(distance) * 0.5) {
        throw new Error(`The list did not scroll: ${list?.scrollTop}`);
    }
    // From short to long, no longer in the order of time, so that a caller can pick a percentile
    // by its index.
    return frames.toSorted((one, other) => one - other);
}
