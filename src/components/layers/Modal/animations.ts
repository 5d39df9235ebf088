/*
 * Describes how layers and boxes move, by animation name. Keyframes serve whole runs, while the
 * style function gives any point on the way in. Slides are measured in percent of the element's
 * own size, so they need no knowledge of the window.
 */
import {motion, variables} from '@src/styles';
import type {Style} from '@src/styles';

export type ModalAnimationIn = 'slideInRight' | 'slideInUp' | 'fadeIn';
export type ModalAnimationOut = 'slideOutRight' | 'slideOutDown' | 'fadeOut';

type State = {opacity?: number; transform?: string};

export interface ModalKeyframe {
    from: State;
    to: State & {easing: string};
}

const keyframe = (from: State, to: State): ModalKeyframe => ({from, to: {...to, easing: motion.easing}});

/**
 * The never type makes a switch that lacks a name fail to compile; a wrong name at run time
 * throws, with the name as cause.
 */
function throwUnknown(name: never): never {
    throw new Error('Unknown animation type', {cause: name});
}

/** How a layer comes in. A fade ends at the strength of the veil behind dialogs. */
export function getModalInAnimation(name: ModalAnimationIn): ModalKeyframe {
    switch (name) {
        case 'slideInRight':
            return keyframe({transform: 'translateX(100%)'}, {transform: 'translateX(0%)'});
        case 'slideInUp':
            return keyframe({transform: 'translateY(100%)'}, {transform: 'translateY(0%)'});
        case 'fadeIn':
            return keyframe({opacity: 0}, {opacity: variables.overlayOpacity});
        default:
            return throwUnknown(name);
    }
}

/** The style of a box that comes in, for a progress from 0 to 1. */
export function getModalInAnimationStyle(name: ModalAnimationIn): (progress: number) => Style {
    // At progress 0.25 a slide still stands 100 * (1 - 0.25) = 75% away.
    switch (name) {
        case 'slideInRight':
            return (progress) => ({transform: `translateX(${100 * (1 - progress)}%)`});
        case 'slideInUp':
            return (progress) => ({transform: `translateY(${100 * (1 - progress)}%)`});
        case 'fadeIn':
            // Ends at 1, not at the strength of the veil, because a box has to become fully
            // opaque.
            return (progress) => ({opacity: progress});
        default:
            return throwUnknown(name);
    }
}

/**
 * Starts where the way in ends, so a veil does not jump when it begins to leave.
 */
export function getModalOutAnimation(name: ModalAnimationOut): ModalKeyframe {
    switch (name) {
        case 'slideOutRight':
            return keyframe({transform: 'translateX(0%)'}, {transform: 'translateX(100%)'});
        case 'slideOutDown':
            return keyframe({transform: 'translateY(0%)'}, {transform: 'translateY(100%)'});
        case 'fadeOut':
            return keyframe({opacity: variables.overlayOpacity}, {opacity: 0});
        default:
            return throwUnknown(name);
    }
}
