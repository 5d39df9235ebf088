/*
 * Picks the demo tour from the user's onboarding intro, or from their role if there is none, and
 * looks up its address for the width of the screen.
 */
import CONST from '@src/constants/CONST';
import type {IntroSelected} from '@src/types/lodex/Onboarding';

const {SUBMIT, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;

/**
 * The choice alone is not enough, as people who were not invited to a workspace can make it too.
 */
export const isInvitedEmployee = (introSelected: IntroSelected | undefined) =>
    introSelected?.choice === SUBMIT && introSelected.inviteType === CONST.ONBOARDING_INVITE_TYPES.WORKSPACE;

function getTour(introSelected: IntroSelected | undefined, isAdmin: boolean) {
    // Even an empty intro counts as known: `{}` leads to the admin tour whatever the role.
    if (introSelected ? isInvitedEmployee(introSelected) : !isAdmin) {
        return 'EMPLOYEE_TOUR';
    }
    return introSelected?.choice === TRACK_WORKSPACE ? 'TRACK_WORKSPACE_TOUR' : 'ADMIN_TOUR';
}

/** The tour that fits what the user came for; their role counts only when that is unknown. */
export function getTestDriveURL(isNarrow: boolean, introSelected: IntroSelected | undefined, isAdmin: boolean): string {
    const tour = getTour(introSelected, isAdmin);
    return CONST.STORYLANE[isNarrow ? (`${tour}_MOBILE` as const) : tour];
}
