import {useLayoutEffect, useReducer, useState} from 'react';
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
function getTransitions(previous: Transitions, state: StackState, scenes: Scene[]): Transitions {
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

/** What was on the screen after the last drawing. A drawing that React gives up leaves it alone. */
class Memory {
    #transitions: Transitions;

    constructor(first: Transitions) {
        this.#transitions = first;
    }

    read = () => this.#transitions;

    write(transitions: Transitions) {
        this.#transitions = transitions;
    }

    /** Forgets a screen that has come to rest, and those that waited under it. */
    finish(key: string) {
        const {entering, leaving} = this.#transitions;
        const isEntered = entering === key;
        this.#transitions = {
            ...this.#transitions,
            entering: isEntered ? undefined : entering,
            leaving: leaving.filter((scene) => scene.key !== key && !(scene.isUnder && isEntered)),
        };
    }
}

/** Keeps screens that have left the state until they are out of sight. */
export function useTransitions(state: StackState, scenes: Scene[]) {
    // The memory changes without telling anybody, so nothing read from it may be remembered.
    'use no memo';
    const [memory] = useState(() => new Memory({state, scenes, entering: scenes[state.index]?.key, isStill: true, leaving: []}));
    const [, drawAgain] = useReducer((count: number) => count + 1, 0);
    const current = getTransitions(memory.read(), state, scenes);
    useLayoutEffect(() => memory.write(current));

    const finish = (key: string) => {
        memory.finish(key);
        drawAgain();
    };
    return {entering: current.entering, isStill: current.isStill, leaving: current.leaving, finish};
}
