import {useState} from 'react';
import {Animations} from './types';
import type {Scene, StackState} from './types';

type Leaving = Scene & {
    /** Lies under the screen that replaces it until that one stands. */
    isUnder: boolean;
};

type Transitions = {
    state: StackState;
    scenes: Scene[];
    /** The screen that is on its way in. */
    entering?: string;
    /** The first screen of a stack stands there at once. */
    isStill?: boolean;
    leaving: Leaving[];
};

const moves = (scene: Scene | undefined) => !!scene && scene.options.animation !== Animations.NONE;

/** Which screens come in and which leave when the state changes from one to the other. */
export function getTransitions(previous: Transitions, state: StackState, scenes: Scene[]): Transitions {
    const leaving = previous.leaving.filter((scene) => !state.routes.some((route) => route.key === scene.key));
    const before = previous.scenes[previous.state.index];
    const after = scenes[state.index];
    if (!before || !after || before.key === after.key) {
        return {state, scenes, entering: previous.entering, isStill: previous.isStill, leaving};
    }
    const wasRemoved = !state.routes.some((route) => route.key === before.key);
    const isNew = !previous.state.routes.some((route) => route.key === after.key);
    if (!wasRemoved) {
        return {state, scenes, entering: isNew ? after.key : undefined, leaving};
    }
    if (!isNew) {
        return {state, scenes, leaving: moves(before) ? [...leaving, {...before, isUnder: false}] : leaving};
    }
    return after.options.animationTypeForReplace === 'push' && moves(after)
        ? {state, scenes, entering: after.key, leaving: [...leaving, {...before, isUnder: true}]}
        : {state, scenes, leaving: moves(before) ? [...leaving, {...before, isUnder: false}] : leaving};
}

/** Keeps screens that have left the state until they are out of sight. */
export function useTransitions(state: StackState, scenes: Scene[]) {
    const [transitions, setTransitions] = useState<Transitions>(() => ({
        state,
        scenes,
        entering: scenes[state.index]?.key,
        isStill: true,
        leaving: [],
    }));
    let current = transitions;
    if (transitions.state !== state) {
        current = getTransitions(transitions, state, scenes);
        setTransitions(current);
    }
    const finish = (key: string) =>
        setTransitions((latest) => ({
            ...latest,
            entering: latest.entering === key ? undefined : latest.entering,
            leaving: latest.leaving.filter((scene) => scene.key !== key && !(scene.isUnder && latest.entering === key)),
        }));
    return {entering: current.entering, isStill: current.isStill, leaving: current.leaving, finish};
}
