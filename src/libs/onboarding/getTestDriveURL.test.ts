/*
 * Checks which tour each kind of user gets, on wide and narrow screens.
 */
import {expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import type {IntroSelected} from '@src/types/lodex/Onboarding';
import {getTestDriveURL} from './getTestDriveURL';

// The role decides only in the two cases without an intro: an invited employee stays one even as
// admin, and an empty intro gives the admin tour to somebody who is no admin.
test.each<[IntroSelected | undefined, boolean, 'ADMIN_TOUR' | 'EMPLOYEE_TOUR' | 'TRACK_WORKSPACE_TOUR']>([
    [{choice: 'newDeckSubmit', inviteType: 'workspace'}, true, 'EMPLOYEE_TOUR'],
    [{choice: 'newDeckSubmit'}, false, 'ADMIN_TOUR'],
    [{choice: 'newDeckTrackWorkspace'}, false, 'TRACK_WORKSPACE_TOUR'],
    [{}, false, 'ADMIN_TOUR'],
    [undefined, false, 'EMPLOYEE_TOUR'],
    [undefined, true, 'ADMIN_TOUR'],
])('%o, admin %s, takes the %s', (introSelected, isAdmin, tour) => {
    expect(getTestDriveURL(false, introSelected, isAdmin)).toBe(CONST.STORYLANE[tour]);
    expect(getTestDriveURL(true, introSelected, isAdmin)).toBe(CONST.STORYLANE[`${tour}_MOBILE`]);
});
