/*
 * Shares one small state machine between whatever opens or closes a popover and whatever has to
 * react to it. Components take the context through the hook at the end, send actions to the
 * machine and read its state from a motion value, which changes without redrawing them through
 * React.
 */
import {motionValue} from 'motion/react';
import type {MotionValue} from 'motion/react';
import {createContext, use} from 'react';
import type {ReactNode} from 'react';
import {useWorkletStateMachine} from '@src/hooks/basics/useWorkletStateMachine';
import type {MachineAction, MachineState} from '@src/hooks/basics/useWorkletStateMachine';

type State = 'idle' | 'keyboardClosed' | 'popoverOpen';
type Action = MachineAction<'CLOSE_KEYBOARD' | 'TRANSITION_POPOVER' | 'CLOSE_POPOVER'>;

interface ActionSheetState {
    currentActionSheetState: MotionValue<MachineState<State>>;
    transitionActionSheetState: (action: Action) => void;
    /** The same for code that runs within an animation. */
    transitionActionSheetStateWorklet: (action: Action) => void;
    resetStateMachine: () => void;
}

/**
 * Nothing has happened yet at the start, so previous and current are the same idle entry.
 */
const IDLE = {state: 'idle', payload: null} as const;
const INITIAL_STATE: MachineState<State> = {previous: IDLE, current: IDLE};
/**
 * Outer keys are states, inner keys actions, values the next state. From idle, CLOSE_KEYBOARD
 * leads to keyboardClosed, TRANSITION_POPOVER then to popoverOpen, and CLOSE_POPOVER back to idle.
 * A popover can also open straight from idle.
 */
const STATE_MACHINE = {
    idle: {CLOSE_KEYBOARD: 'keyboardClosed', TRANSITION_POPOVER: 'popoverOpen'},
    keyboardClosed: {TRANSITION_POPOVER: 'popoverOpen', CLOSE_POPOVER: 'idle'},
    popoverOpen: {CLOSE_POPOVER: 'idle'},
} as const;

const ignore = () => {};
/**
 * Outside the provider the state stays idle and the actions do nothing, so users of the hook need
 * no check for a missing provider.
 */
const ActionSheetStateContext = createContext<ActionSheetState>({
    currentActionSheetState: motionValue(INITIAL_STATE),
    transitionActionSheetState: ignore,
    transitionActionSheetStateWorklet: ignore,
    resetStateMachine: ignore,
});

/** Tells the chats whether something stands open beside one of their messages. */
export function ActionSheetAwareScrollViewProvider({children}: {children: ReactNode}) {
    const {currentState, transition, transitionWorklet, reset} = useWorkletStateMachine(STATE_MACHINE, INITIAL_STATE);
    const value = {
        currentActionSheetState: currentState,
        transitionActionSheetState: transition,
        transitionActionSheetStateWorklet: transitionWorklet,
        resetStateMachine: reset,
    };
    return <ActionSheetStateContext value={value}>{children}</ActionSheetStateContext>;
}

export const useActionSheetState = () => use(ActionSheetStateContext);
