import SCREENS from '@src/constants/SCREENS';

/** The charity, and its campaign for teachers. */
export const worldmendPages = {
    [SCREENS.SETTINGS.WORLDMEND]: () => import('./WorldmendPage'),
    [SCREENS.WORLDMEND.ROOT]: () => import('./KnowATeacherPage'),
    [SCREENS.WORLDMEND.I_AM_A_TEACHER]: () => import('./ImTeacherPage'),
};
