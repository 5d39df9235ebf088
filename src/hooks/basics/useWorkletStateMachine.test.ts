/*
 * Drives the state machine through a small table, from ignored actions to a reset, and reads the
 * animation value after each step.
 */
import {renderHook} from '@testing-library/react';
import {expect, it} from 'vitest';
import {useWorkletStateMachine} from './useWorkletStateMachine';

it('goes where its table leads, gathers the payloads and begins anew', () => {
    const closed = {state: 'closed', payload: null} as const;
    const table = {closed: {open: 'open'}, open: {turn: 'turned'}} as const;
    const {result} = renderHook(() =>
        useWorkletStateMachine<'closed' | 'open' | 'turned', 'open' | 'turn'>(table, {previous: closed, current: closed}),
    );
    const {currentState, transition, reset} = result.current;
    // `closed` lists only `open`, so this changes nothing.
    transition({type: 'turn'});
    expect(currentState.get()).toEqual({previous: closed, current: closed});

    transition({type: 'open', payload: {place: {top: 1, left: 2}}});
    // Payloads merge in depth: `top` turns from 1 to 3, while `left` stays 2.
    transition({type: 'turn', payload: {place: {top: 3}}});
    const turned = {
        previous: {state: 'open', payload: {place: {top: 1, left: 2}}},
        current: {state: 'turned', payload: {place: {top: 3, left: 2}}},
    };
    expect(currentState.get()).toEqual(turned);
    // `turned` has no row in the table at all, the other way for an action to be ignored.
    transition({type: 'open'});
    expect(currentState.get()).toEqual(turned);

    reset();
    expect(currentState.get()).toEqual({previous: closed, current: closed});
    // Without a payload the current one is carried on, so `null` shows that the reset dropped the
    // old place.
    transition({type: 'open'});
    expect(currentState.get().current).toEqual({state: 'open', payload: null});
});
