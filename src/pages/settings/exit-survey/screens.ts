import SCREENS from '@src/constants/SCREENS';

/** What is asked of those who go back to the older product. */
export const exitSurveyPages = {
    [SCREENS.EXIT_SURVEY_REASON]: () => import('./ExitSurveyReasonPage'),
    [SCREENS.EXIT_SURVEY_RESPONSE]: () => import('./ExitSurveyResponsePage'),
    [SCREENS.EXIT_SURVEY_BOOK_CALL]: () => import('./ExitSurveyBookCallPage'),
    [SCREENS.EXIT_SURVEY_CONFIRM]: () => import('./ExitSurveyConfirmPage'),
};
