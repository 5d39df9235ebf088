import ROUTES from '@src/constants/ROUTES';
import {resetExitSurveyForm} from '@src/libs/actions/people/ExitSurvey';
import Navigation from '@src/libs/Navigation/Navigation';

/** The survey always starts empty. */
export const openExitSurvey = () => void resetExitSurveyForm(() => Navigation.navigate(ROUTES.EXIT_SURVEY_REASON.getRoute()));
