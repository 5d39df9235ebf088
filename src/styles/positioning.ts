/*
 * Named positions and edge offsets, free of colour and so built once for all themes.
 */
import {defineStyles} from './defineStyles';

/**
 * A step is 4 px and `n` makes it negative: t5 is 20, tn4 is -16.
 */
export const positioning = defineStyles({
    pRelative: {position: 'relative'},
    pAbsolute: {position: 'absolute'},
    pFixed: {position: 'fixed'},
    t0: {top: 0},
    tn0Half: {top: -2},
    t5: {top: 20},
    tn4: {top: -16},
    tn8: {top: -32},
    l0: {left: 0},
    l1: {left: 4},
    l2: {left: 8},
    l8: {left: 32},
    r0: {right: 0},
    r2: {right: 8},
    r4: {right: 16},
    r8: {right: 32},
    rn3: {right: -12},
    b0: {bottom: 0},
    b2: {bottom: 8},
});
