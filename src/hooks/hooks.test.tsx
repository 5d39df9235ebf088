/*
 * Exercises small hooks for timing, lists, focus and dragging, each through a rendered hook or a
 * tiny screen. The store is set up anew and the timeouts are faked before every test, so time
 * passes only where a test advances it. State changes and timers that lead to a new drawing run
 * inside act, so that React has finished before the next check. The focus tests look at the
 * document's active element, since the hook under test returns only a ref callback.
 */
import {act, render, renderHook} from '@testing-library/react';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useAutoFocusInput} from '@src/hooks/focus/useAutoFocusInput';
import {useDebounce} from '@src/hooks/timing/useDebounce';
import {useDeepCompareRef} from '@src/hooks/basics/useDeepCompareRef';
import {useDragAndDrop} from '@src/hooks/files/useDragAndDrop';
import {useFilteredSelection} from '@src/hooks/lists/useFilteredSelection';
import {useInitialValue} from '@src/hooks/basics/useInitialValue';
import {useSearchResults} from '@src/hooks/lists/useSearchResults';
import {SidePanelContext} from '@src/hooks/layout/useSidePanel';
import type {SidePanelContextValue} from '@src/hooks/layout/useSidePanel';

const ignore = () => {};
const NO_SIDE_PANEL: SidePanelContextValue = {
    shouldHideSidePanel: true,
    isSidePanelTransitionEnded: true,
    shouldHideSidePanelBackdrop: true,
    shouldHideToolTip: false,
    openSidePanel: ignore,
    closeSidePanel: ignore,
};

beforeEach(() => {
    Lodex.init({keys: LODEXKEYS});
    // Promises are left real, as the awaited acts below need them to settle without the clock
    // being moved.
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout', 'Date']});
});
afterEach(() => vi.useRealTimers());

it('calls the latest callback once calls have rested', () => {
    const calls: string[] = [];
    const {result, rerender, unmount} = renderHook(({name}) => useDebounce((text: string) => calls.push(`${name} ${text}`), 100), {
        initialProps: {name: 'first'},
    });
    const call = result.current;
    call('a');
    call('b');
    rerender({name: 'second'});
    // The debounced function keeps its identity over a new drawing, so callers may hold on to it
    // while the callback behind it changes.
    expect(result.current).toBe(call);
    vi.advanceTimersByTime(100);
    call('c');
    unmount();
    vi.advanceTimersByTime(100);
    // 'a' gave way to 'b' within the 100 ms, and 'b' went to the callback of the later drawing.
    // 'c' was still waiting at the unmount and is dropped.
    expect(calls).toEqual(['second b']);
});

it('keeps the object while its contents are the same, and the first value for good', () => {
    const {result, rerender} = renderHook(({value}) => [useDeepCompareRef(value), useInitialValue(value)], {
        initialProps: {value: undefined as number[] | undefined},
    });
    const first = [1];
    rerender({value: first});
    rerender({value: [1]});
    // The second array is equal but new, and the hook still hands out the one it had.
    expect(result.current[0]).toBe(first);
    rerender({value: [2]});
    // The initial value began as undefined, so the first defined one, [1], is what stays for good.
    expect(result.current).toEqual([[2], [1]]);
});

it('forgets a search when the list becomes too short for a search field', () => {
    const numbers = (count: number) => Array.from({length: count}, (_, index) => `Item ${index}`);
    const {result, rerender} = renderHook(({items}) => useSearchResults(items, (item, query) => item.toLowerCase().endsWith(query)), {
        initialProps: {items: numbers(16)},
    });
    // The matcher lower-cases only the item, so the hook has to turn this query into 'item 3'.
    // 'Item 13' does not end with that and stays out.
    act(() => result.current[1](' ITEM 3 '));
    expect(result.current[2]).toEqual(['Item 3']);
    // Sixteen items are enough for a search and fifteen are not. A query kept here would go on
    // hiding items with no field left to clear it.
    rerender({items: numbers(15)});
    expect(result.current[0]).toBe('');
    expect(result.current[2]).toHaveLength(15);
});

it('drops selected items that are gone', () => {
    const everybody: Partial<Record<string, string>> = {a: 'Ann', b: 'Ben'};
    // Boolean accepts every item that exists, so 'a' can drop out only because its record has
    // gone.
    const {result, rerender} = renderHook(({items}) => useFilteredSelection(items, Boolean), {initialProps: {items: everybody}});
    act(() => result.current[1](['a', 'b']));
    rerender({items: {b: 'Ben'}});
    expect(result.current[0]).toEqual(['b']);
});

it('focuses the first field when its screen has opened and no popover is coming', async () => {
    function Screen() {
        const {inputCallbackRef} = useAutoFocusInput();
        return <input ref={inputCallbackRef} />;
    }
    // The popover is announced before the screen is drawn, so the hook meets it from the start.
    await act(() => Lodex.set(LODEXKEYS.MODAL, {willAlertModalBecomeVisible: true, isPopover: true}));
    const {container} = render(<Screen />);
    const field = container.querySelector('input');
    act(() => {
        vi.advanceTimersByTime(300);
    });
    // The time has passed, yet the announced popover still holds the focus back.
    expect(document.activeElement).not.toBe(field);
    await act(() => Lodex.merge(LODEXKEYS.MODAL, {willAlertModalBecomeVisible: false}));
    expect(document.activeElement).toBe(field);
});

it('focuses the first field again when the help that lay over the screen has gone', async () => {
    function Screen() {
        return <input ref={useAutoFocusInput().inputCallbackRef} />;
    }
    const draw = (shouldHideSidePanel: boolean, isSidePanelTransitionEnded = true) => (
        <SidePanelContext value={{...NO_SIDE_PANEL, shouldHideSidePanel, isSidePanelTransitionEnded}}>
            <Screen />
        </SidePanelContext>
    );
    const {container, rerender} = render(draw(true));
    const input = container.querySelector('input');
    act(() => {
        vi.runAllTimers();
    });
    expect(document.activeElement).toBe(input);

    // The focus is given up first, so that a later one can come only from the hook.
    input?.blur();
    rerender(draw(false));
    // The help is hidden here but still moving, which must not bring the focus back yet.
    rerender(draw(true, false));
    await act(() => Promise.resolve());
    expect(document.activeElement).toBe(document.body);
    rerender(draw(true));
    await act(() => Promise.resolve());
    expect(document.activeElement).toBe(input);
});

it('takes drops, and stays marked while the drag moves between its elements', () => {
    const dropped: string[] = [];
    const zone = document.body.appendChild(document.createElement('div'));
    const dropZone = {current: zone};
    const {result} = renderHook(() => useDragAndDrop({dropZone, onDrop: ({type}) => dropped.push(type)}));
    const drag = (name: string) => {
        // Without cancelable, preventDefault would have no effect and defaultPrevented would stay
        // false.
        const event = new Event(name, {bubbles: true, cancelable: true});
        act(() => {
            zone.dispatchEvent(event);
        });
        return event.defaultPrevented;
    };
    expect(drag('dragenter')).toBe(true);
    // A drag that moves onto an inner element enters it before it leaves the outer one, hence two
    // enters and one leave. One enter is still open afterwards, so the zone stays marked.
    drag('dragenter');
    drag('dragleave');
    act(() => {
        // The wait gives a delayed unmarking the time to show itself.
        vi.advanceTimersByTime(50);
    });
    expect(result.current.isDraggingOver).toBe(true);
    drag('drop');
    expect(result.current.isDraggingOver).toBe(false);
    expect(dropped).toEqual(['drop']);
});
