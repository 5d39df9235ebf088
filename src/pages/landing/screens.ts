import SCREENS from '@src/constants/SCREENS';

/** Pages that an address from outside opens for somebody signed in, and that lead on by themselves. */
export const landingPages = {
    [SCREENS.SUBMIT_EXPENSE]: () => import('./StartExpensePage'),
    [SCREENS.TRACK_EXPENSE]: () => import('./StartExpensePage'),
    [SCREENS.VALETOR]: () => import('./ValetorPage'),
    [SCREENS.TRANSITION_BETWEEN_APPS]: () => import('./LogOutPreviousUserPage'),
    [SCREENS.DESKTOP_SIGN_IN_REDIRECT]: () => import('./DesktopSignInRedirectPage'),
};

const loadNotFound = async () => ({default: (await import('@src/components/screen/NotFoundPage')).NotFoundPage});

/** A wrong address, and the addresses of what only the app for phones offers. */
export const deadEndPages = {
    [SCREENS.NOT_FOUND]: loadNotFound,
    [SCREENS.IOU_SEND.ADD_DEBIT_CARD]: loadNotFound,
    [SCREENS.TRAVEL.TRIP_SUMMARY]: loadNotFound,
};
