/*
 * Checks tooltips through the rendered page: when a label appears and goes, and when a cut text
 * gets one. The tests drive a faked clock and fire mouse events by hand, and element sizes come
 * from mocks. Each test gets its clock and spies set up before it and undone after it, so stubs
 * made inside a test don't reach the next.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import {renderWithLayers} from '../Modal/renderWithLayers';
import {Popover} from '../Popover';
import {TextWithTooltip} from './TextWithTooltip';
import {Tooltip} from './Tooltip';

// Keeps the rest of the module and replaces one answer. Vitest hoists this call above the imports,
// so the components already load with it.
vi.mock('@src/libs/platform/device/DeviceCapabilities', async (load) => ({...(await load<object>()), hasHoverSupport: () => true}));

beforeEach(() => {
    // The faked clock also runs on with real time; otherwise the polling behind findByText would
    // stand still.
    vi.useFakeTimers({shouldAdvanceTime: true});
    // The box needs a width, since Bounds takes 0 to mean that the element is gone.
    vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(100, 200, 50, 20));
});
afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
});

/**
 * False both for a label that is not on the page and for one that is there but not at full scale.
 * The text must occur once at most, as queryByText throws on several matches.
 */
const isShown = (label: string) => {
    const box = screen.queryByText(label)?.closest<HTMLElement>('.view');
    return box?.style.transform === 'scale(1)';
};
const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));

it('comes after a delay, and at once where another was shown a moment ago', async () => {
    renderWithLayers(
        <>
            <Tooltip text="Label a">
                <button>a</button>
            </Tooltip>
            <Tooltip text="Label b">
                <button>b</button>
            </Tooltip>
        </>,
    );
    const a = await screen.findByText('a');
    fireEvent.mouseEnter(a);
    wait(400);
    expect(isShown('Label a')).toBe(false);
    wait(150);
    expect(isShown('Label a')).toBe(true);
    fireEvent.mouseLeave(a);
    expect(isShown('Label a')).toBe(false);

    // 900 ms after a label went, the next one still comes at once; after 1100 ms the delay is
    // back.
    wait(900);
    const b = screen.getByText('b');
    fireEvent.mouseEnter(b);
    expect(isShown('Label b')).toBe(true);
    fireEvent.mouseLeave(b);
    wait(1100);
    fireEvent.mouseEnter(a);
    expect(isShown('Label a')).toBe(false);
});

it('gives way to a menu that opens beside it', async () => {
    function ButtonWithMenu() {
        const [isOpen, setIsOpen] = useState(false);
        return (
            <>
                <Tooltip text="Label">
                    <button onClick={() => setIsOpen(true)}>open</button>
                </Tooltip>
                <Popover isVisible={isOpen} onClose={() => setIsOpen(false)} withoutOverlay>
                    <p>menu</p>
                </Popover>
            </>
        );
    }
    renderWithLayers(<ButtonWithMenu />);
    const button = await screen.findByText('open');
    fireEvent.mouseEnter(button);
    wait(600);
    expect(isShown('Label')).toBe(true);
    // No mouseLeave is fired, so the label can't go merely because the mouse did.
    fireEvent.click(button);
    await screen.findByText('menu');
    expect(isShown('Label')).toBe(false);
});

it('shows a cut text in full, also one that has taken the place of a short one', async () => {
    // Reports once per observe call and never on a later change, so the new name is measured only
    // because its key mounts a new Text.
    vi.stubGlobal(
        'ResizeObserver',
        class {
            constructor(private readonly callback: () => void) {}
            observe = () => queueMicrotask(() => act(() => this.callback()));
            disconnect = () => {};
        },
    );
    // One unit per character against a box of 10: "Van Rental" has 10 and fits, the longer name
    // has 24 and is cut.
    vi.spyOn(Element.prototype, 'scrollWidth', 'get').mockImplementation(function measure(this: Element) {
        return this.textContent.length;
    });
    vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(10);
    function Merchant() {
        const [name, setName] = useState('Van Rental');
        return (
            <>
                <TextWithTooltip text={name} shouldShowTooltip />
                <button onClick={() => setName('Van Rental of Copenhagen')}>rename</button>
            </>
        );
    }
    renderWithLayers(<Merchant />);
    fireEvent.click(await screen.findByText('rename'));
    // Lets the queued measurement and its state update finish before the mouse comes.
    await act(async () => {});
    fireEvent.mouseEnter(screen.getByText('Van Rental of Copenhagen'));
    // One match is the text itself, the other its label, which counts here even before it is at
    // full scale.
    expect(screen.getAllByText('Van Rental of Copenhagen')).toHaveLength(2);
});
