/*
 * Checks that two readers under one provider keep the size from before the video through several
 * resizes, and take the current one after it. The full-screen mark is a ref, so changing it draws
 * nothing: each step sets it first and then resizes to make the hook read it.
 */
import {act, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';
import {expect, it} from 'vitest';
import {FullScreenContextProvider} from '@src/components/providers/FullScreenContextProvider';
import {useFullScreenContext} from './FullScreenContext';
import {useResponsiveWindowDimensions} from './useResponsiveWindowDimensions';

function resize(width: number, height: number) {
    // The sizes must be in place before the event, since its listeners read them at once.
    Object.assign(window, {innerWidth: width, innerHeight: height});
    window.dispatchEvent(new Event('resize'));
}

it('keeps layouts as they are while a video fills the screen, for every reader, and lets them follow afterwards', async () => {
    resize(1000, 700);
    const wrapper = ({children}: {children: ReactNode}) => <FullScreenContextProvider>{children}</FullScreenContextProvider>;
    const {result} = renderHook(
        () => ({fullScreen: useFullScreenContext(), readers: [useResponsiveWindowDimensions(), useResponsiveWindowDimensions()]}),
        {wrapper},
    );
    const before = {windowWidth: 1000, windowHeight: 700};
    const {isFullScreenRef} = result.current.fullScreen;

    isFullScreenRef.current = true;
    act(() => resize(1920, 1080));
    expect(result.current.readers).toEqual([before, before]);
    // A second resize proves that 1000 by 700 is held, not just the size one step back.
    act(() => resize(1600, 900));
    expect(result.current.readers).toEqual([before, before]);

    isFullScreenRef.current = false;
    act(() => resize(900, 600));
    const after = {windowWidth: 900, windowHeight: 600};
    expect(result.current.readers).toEqual([after, after]);
});
