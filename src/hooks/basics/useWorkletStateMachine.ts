import {useState} from 'react';
import {fastMerge} from '@commonkit/fastMerge';
import Log from '@src/libs/diagnostics/Log';

type Payload = Record<string, unknown>;

interface Step<State extends string> {
    state: State;
    payload: Payload | null;
}

export interface MachineState<State extends string> {
    previous: Step<State>;
    current: Step<State>;
}

export interface MachineAction<Action extends string> {
    type: Action;
    payload?: Payload;
}

/** The next state by state and action. An action that a state doesn't name is ignored there. */
export type StateMachine<State extends string, Action extends string> = Partial<Record<State, Partial<Record<Action, State>>>>;

/** A value that animations read and change without drawing anything anew. */
export interface AnimationValue<Value> {
    get: () => Value;
    set: (value: Value) => void;
    /** Calls back after every change; gives what ends that. */
    subscribe: (listener: (value: Value) => void) => () => void;
}

function createAnimationValue<Value>(initialValue: Value): AnimationValue<Value> {
    const listeners = new Set<(value: Value) => void>();
    let current = initialValue;
    return {
        get: () => current,
        set: (value) => {
            current = value;
            listeners.forEach((listener) => listener(value));
        },
        subscribe: (listener) => {
            listeners.add(listener);
            return () => {
                listeners.delete(listener);
            };
        },
    };
}

function createMachine<State extends string, Action extends string>(table: StateMachine<State, Action>, initialState: MachineState<State>) {
    const currentState = createAnimationValue(initialState);
    const transition = (action: MachineAction<Action>) => {
        if (!action) {
            throw new Error('state machine action is required');
        }
        const {current} = currentState.get();
        const nextMachine = table[current.state];
        if (!nextMachine) {
            Log.client(`No next machine found for state: ${current.state}`);
            return;
        }
        const nextState = nextMachine[action.type];
        if (!nextState) {
            Log.client(`No next state found for action: ${action.type}`);
            return;
        }
        const payload = action.payload ? fastMerge(current.payload ?? {}, action.payload) : current.payload;
        currentState.set({previous: current, current: {state: nextState, payload}});
    };
    return {
        currentState,
        transition,
        /** The same step; for code that runs inside an animation. */
        transitionWorklet: transition,
        reset: () => currentState.set(initialState),
    };
}

/** A small state machine for things that happen one after the other on the screen: keyboard, picker, menu. */
export function useWorkletStateMachine<State extends string, Action extends string>(
    table: StateMachine<State, Action>,
    initialState: MachineState<State>,
) {
    const [machine] = useState(() => createMachine(table, initialState));
    return machine;
}
