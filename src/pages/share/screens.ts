import SCREENS from '@src/constants/SCREENS';

/** A file or a text from outside, on its way into a chat or an expense. */
export const sharePages = {
    [SCREENS.SHARE.ROOT]: () => import('./ShareRootPage'),
    [SCREENS.SHARE.SHARE_DETAILS]: () => import('./ShareDetailsPage'),
    [SCREENS.SHARE.SUBMIT_DETAILS]: () => import('./SubmitDetailsPage'),
};
