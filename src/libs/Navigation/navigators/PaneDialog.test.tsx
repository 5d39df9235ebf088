/*
 * Follows the answer of isFocusReturning through the life of a pane: absent, open, sliding out,
 * gone. A small page mounts PaneDialog under a LeavingContext that it steers by its phase, and
 * notes the answer in a layout effect at each change.
 */
import {act, screen} from '@testing-library/react';
import {useLayoutEffect, useState} from 'react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {isFocusReturning} from '@src/components/layers/FocusTrap/returnTarget';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {IntlStore} from '@src/languages/IntlStore';
import {PaneDialog} from './PaneDialog';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('a page leaves the focus to the pane over it until that has given it back', () => {
    let setPhase: (phase: 'away' | 'open' | 'leaving') => void = () => {};
    const answers: boolean[] = [];
    function Page() {
        const [phase, setNext] = useState<'away' | 'open' | 'leaving'>('away');
        setPhase = setNext;
        // A child's effects run before its parent's, so at 'leaving' PaneDialog has announced the
        // return before this asks. Back at 'away' the pane is gone, but its passive cleanups have
        // yet to run, so the answer is still true.
        useLayoutEffect(() => {
            answers.push(isFocusReturning());
        }, [phase]);
        return (
            <>
                <button type="button">Open</button>
                {phase !== 'away' && (
                    <LeavingContext value={phase === 'leaving'}>
                        <PaneDialog>Rate</PaneDialog>
                    </LeavingContext>
                )}
            </>
        );
    }
    renderInTheme(
        <LocaleContextProvider>
            <Page />
        </LocaleContextProvider>,
    );
    const opener = screen.getByRole('button');
    opener.focus();
    act(() => setPhase('open'));
    // With the focus on the body, the pane's cleanup finds that nothing else took it and gives it
    // back.
    opener.blur();
    act(() => setPhase('leaving'));
    act(() => setPhase('away'));
    expect([...answers, isFocusReturning()]).toEqual([false, false, true, true, false]);
    expect(document.activeElement).toBe(opener);
});
