/*
 * Drives the hook through a flow of five empty screens and checks, after each move, the place it
 * reports and the callbacks it has fired. Every test builds its own flow with the shared helper,
 * which makes one move per act, because the hook's functions work from the place of the render
 * that made them.
 */
import {act, renderHook} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import {useSubStep} from './useSubStep';

const STEPS = Array.from({length: 5}, () => () => null);

function start(options: {skipSteps?: number[]; startFrom?: number} = {}) {
    const onFinished = vi.fn<(data: string) => void>();
    const onNextSubStep = vi.fn<() => void>();
    const {result} = renderHook(() => useSubStep({bodyContent: STEPS, onFinished, onNextSubStep, ...options}));
    const go = (move: (flow: typeof result.current) => void) => {
        act(() => move(result.current));
        return [result.current.screenIndex, result.current.isEditing];
    };
    return {go, onFinished, onNextSubStep};
}

test('skipped steps are passed over both ways', () => {
    const {go, onFinished, onNextSubStep} = start({skipSteps: [0, 2, 4], startFrom: 1});
    // Only 1 and 3 are shown here, so nothing lies before 1 and the place stays.
    expect(go((flow) => flow.prevScreen())).toEqual([1, false]);
    expect(go((flow) => flow.nextScreen(''))).toEqual([3, false]);
    expect(go((flow) => flow.nextScreen('done'))).toEqual([3, false]);
    expect(onFinished.mock.calls).toEqual([['done']]);
    // The move from 1 to 3 counts, the one that finishes the flow does not.
    expect(onNextSubStep).toHaveBeenCalledTimes(1);
    expect(go((flow) => flow.prevScreen())).toEqual([1, false]);
});

test('a changed answer leads back to the summary', () => {
    const {go, onNextSubStep} = start();
    expect(go((flow) => flow.moveTo(2))).toEqual([2, true]);
    // An edit returns to 4, the last shown screen, and not to 3.
    expect(go((flow) => flow.nextScreen(''))).toEqual([4, false]);
    expect(onNextSubStep).not.toHaveBeenCalled();
    expect(go((flow) => flow.moveTo(2, false))).toEqual([2, false]);
    expect(go((flow) => flow.nextScreen(''))).toEqual([3, false]);
});

test('a flow without steps is a mistake', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => start({skipSteps: [0, 1, 2, 3, 4]})).toThrow('All steps are skipped');
});
