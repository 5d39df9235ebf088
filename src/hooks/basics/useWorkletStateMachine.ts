import {motionValue} from 'motion/react';
import {useState} from 'react';
import {fastMerge} from '@commonkit/fastMerge';

interface Moment<State extends string> {
    state: State;
    payload: Record<string, unknown> | null;
}

export interface MachineState<State extends string> {
    previous: Moment<State>;
    current: Moment<State>;
}

export interface MachineAction<Type extends string> {
    type: Type;
    payload?: Record<string, unknown>;
}

/** Where each action leads from each state. An action that a state doesn't list is ignored there. */
type StateMachine<State extends string, Type extends string> = Partial<Record<State, Partial<Record<Type, State>>>>;

// oxlint-disable-next-line no-console -- these lines are for the debug console only, never for the log that the service gets
const debug = (message: string, ...details: unknown[]) => console.debug(`[StateMachine] ${message}`, ...details);

function createMachine<State extends string, Type extends string>(table: StateMachine<State, Type>, initialState: MachineState<State>) {
    const currentState = motionValue(initialState);
    const transition = (action: MachineAction<Type>) => {
        if (!action) {
            throw new Error('state machine action is required');
        }
        const {current} = currentState.get();
        debug(`Current STATE: ${current.state}`);
        debug(`Next ACTION: ${action.type}`, action.payload);
        const ways = table[current.state];
        if (!ways) {
            debug(`No next machine found for state: ${current.state}`);
            return;
        }
        const state = ways[action.type];
        if (!state) {
            debug(`No next state found for action: ${action.type}`);
            return;
        }
        const payload = action.payload ? fastMerge(current.payload, action.payload) : current.payload;
        debug(`Next STATE: ${state}`, payload);
        currentState.set({previous: current, current: {state, payload}});
    };
    const reset = () => {
        debug('RESET STATE MACHINE');
        currentState.set(initialState);
    };
    // Animations run where the page does, so a step from there is the same step
    return {currentState, transition, transitionWorklet: transition, reset};
}

/** A state machine that keeps its state in an animation value: a change of it draws nothing anew but what follows it. */
export function useWorkletStateMachine<State extends string, Type extends string>(
    table: StateMachine<State, Type>,
    initialState: MachineState<State>,
) {
    const [machine] = useState(() => createMachine(table, initialState));
    return machine;
}
