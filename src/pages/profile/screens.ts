import SCREENS from '@src/constants/SCREENS';

/** What everybody may know of a person. */
export const profilePages = {
    [SCREENS.PROFILE_ROOT]: () => import('./ProfilePage'),
};
