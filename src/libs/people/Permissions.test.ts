/*
 * Checks how a grant by name, a grant by "all" and an exclusion combine: the exclusion cancels
 * only "all", and a missing list grants nothing.
 */
import {expect, it} from 'vitest';
import {Permissions} from './Permissions';

const heldBack = {exclusion: ['defaultRooms']};

it.each([
    ['without a list', undefined, undefined, false],
    ['by "all"', ['all'], undefined, true],
    ['by "all", but held back', ['all'], heldBack, false],
    ['by name, though held back', ['all', 'defaultRooms'], heldBack, true],
])('a feature granted %s', (_, betas, configuration, expected) => {
    expect(Permissions.isBetaEnabled('defaultRooms', betas, configuration)).toBe(expected);
});
