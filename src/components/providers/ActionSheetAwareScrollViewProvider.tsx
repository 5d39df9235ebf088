import {createContext, use} from 'react';
import type {ReactNode} from 'react';
import {useWorkletStateMachine} from '@src/hooks/basics/useWorkletStateMachine';
import type {AnimationValue, MachineAction, MachineState, StateMachine} from '@src/hooks/basics/useWorkletStateMachine';

type State = 'idle' | 'keyboardClosed' | 'popoverOpen';
type Action = 'CLOSE_KEYBOARD' | 'TRANSITION_POPOVER' | 'CLOSE_POPOVER';

/** The picker may open with or without a field that was in use before. */
const TABLE: StateMachine<State, Action> = {
    idle: {CLOSE_KEYBOARD: 'keyboardClosed', TRANSITION_POPOVER: 'popoverOpen'},
    keyboardClosed: {TRANSITION_POPOVER: 'popoverOpen', CLOSE_POPOVER: 'idle'},
    popoverOpen: {CLOSE_POPOVER: 'idle'},
};
const IDLE: MachineState<State> = {previous: {state: 'idle', payload: null}, current: {state: 'idle', payload: null}};

interface ActionSheetContextValue {
    currentActionSheetState: AnimationValue<MachineState<State>>;
    transitionActionSheetState: (action: MachineAction<Action>) => void;
    /** The same step; for code that runs inside an animation. */
    transitionActionSheetStateWorklet: (action: MachineAction<Action>) => void;
    resetStateMachine: () => void;
}

const ActionSheetContext = createContext<ActionSheetContextValue | null>(null);

/** Lets the messages of a report know what lies over them. */
export function ActionSheetAwareScrollViewProvider({children}: {children: ReactNode}) {
    const {currentState, transition, transitionWorklet, reset} = useWorkletStateMachine(TABLE, IDLE);
    return (
        <ActionSheetContext
            value={{
                currentActionSheetState: currentState,
                transitionActionSheetState: transition,
                transitionActionSheetStateWorklet: transitionWorklet,
                resetStateMachine: reset,
            }}
        >
            {children}
        </ActionSheetContext>
    );
}

/** Nothing outside a report. */
export function useActionSheetState() {
    return use(ActionSheetContext);
}
