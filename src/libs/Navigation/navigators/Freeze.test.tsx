/*
 * Checks `Freeze` through what React really draws: a frozen screen keeps its state and its
 * elements but gets no updates, and catches up when it thaws. Changes are wrapped in an async
 * `act`, because a frozen screen waits on a promise that React must be given time to follow.
 */
import {act, render, screen} from '@testing-library/react';
import {createContext, startTransition, use, useEffect, useState} from 'react';
import {expect, it, vi} from 'vitest';
import {aroundScreens} from '../aroundScreens';
import {Freeze} from './Freeze';

it('keeps a frozen screen with its state, hidden and without updates, and shows its latest when it thaws', async () => {
    const draw = vi.fn<(text: string) => void>();
    function Screen({text}: {text: string}) {
        // State takes only the first text, so it shows whether the screen was kept or begun anew.
        const [first] = useState(text);
        draw(text);
        return <p>{`${first} ${text}`}</p>;
    }
    const frame = (isFrozen: boolean, text: string) => (
        <Freeze isFrozen={isFrozen}>
            <Screen text={text} />
        </Freeze>
    );
    const {rerender} = render(frame(false, 'one'));
    for (const text of ['two', 'three']) {
        await act(async () => rerender(frame(true, text)));
    }
    // The old text is still in the page, hidden by React, and `draw` ran just once: neither `two`
    // nor `three` reached the screen.
    expect([screen.getByText('one one').style.display, draw.mock.calls]).toEqual(['none', [['one']]]);
    // `one four` proves both halves: `one` is the kept state, `four` the newest property.
    await act(async () => rerender(frame(false, 'four')));
    expect(screen.getByText('one four').style.display).toBe('');
});

it('gives React nothing to complain of, also when a frozen screen goes on changing', async () => {
    // React reports its warnings through `console.error`, so the silent spy collects them.
    const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
    function Clock() {
        const [time, setTime] = useState(0);
        useEffect(() => {
            const timer = setInterval(() => setTime((last) => last + 1), 2);
            return () => clearInterval(timer);
        }, []);
        return <p>{time}</p>;
    }
    let setIsFrozen: (isFrozen: boolean) => void = () => {};
    function Screen() {
        // It starts frozen, so the very first drawing is already held back, and the first thaw
        // comes inside a transition.
        const [isFrozen, setFrozen] = useState(true);
        setIsFrozen = setFrozen;
        return (
            <Freeze isFrozen={isFrozen}>
                <Clock />
            </Freeze>
        );
    }
    await act(async () => void render(<Screen />));
    await act(async () => startTransition(() => setIsFrozen(false)));
    for (const isFrozen of [true, false]) {
        await act(async () => {
            setIsFrozen(isFrozen);
            // Ten milliseconds leave room for ticks of the 2 ms clock, so state changes arrive
            // while the screen is frozen too.
            await new Promise((resolve) => setTimeout(resolve, 10));
        });
    }
    expect(complain).not.toHaveBeenCalled();
    complain.mockRestore();
});

it('shows what has changed around a frozen screen once it thaws, also where nothing else is drawn anew', async () => {
    const Language = aroundScreens(createContext('English'));
    const Text = () => <p>{use(Language)}</p>;
    // Both elements are made once, so React skips them when the frame is drawn again. Only the
    // context can bring `German` to the text, and it changes while the screen is frozen, not at
    // the thaw.
    const text = <Text />;
    const Page = () => text;
    const page = <Page />;
    const Frame = ({isFrozen, language}: {isFrozen: boolean; language: string}) => (
        <Language value={language}>
            <Freeze isFrozen={isFrozen}>{page}</Freeze>
        </Language>
    );
    const {rerender} = render(<Frame isFrozen={false} language="English" />);
    await act(async () => rerender(<Frame isFrozen language="English" />));
    await act(async () => rerender(<Frame isFrozen language="German" />));
    await act(async () => rerender(<Frame isFrozen={false} language="German" />));
    expect(screen.getByText('German')).toBeTruthy();
});
