/*
 * Asks why the user is leaving, with one row for each known reason. The choice is not stored here:
 * it goes into the address of the response page, where useExitSurvey reads it back.
 */
import {MenuItem} from '@src/components/lists/MenuItem';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {ExitSurveyPane} from './ExitSurveyPane';
import {REASONS} from './useExitSurvey';

/**
 * A reason value serves as React key, translation suffix and route parameter, so each one needs a
 * text under exitSurvey.reasons.
 */
export default function ExitSurveyReasonPage() {
    const {translate} = useLocalize();
    return (
        <ExitSurveyPane
            testID="ExitSurveyReasonPage"
            question={translate('exitSurvey.reasonPage.title')}
            explanation={translate('exitSurvey.reasonPage.subtitle')}
        >
            {REASONS.map((reason) => (
                <MenuItem
                    key={reason}
                    title={translate(`exitSurvey.reasons.${reason}`)}
                    numberOfLinesTitle={3}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.EXIT_SURVEY_RESPONSE.getRoute(reason))}
                />
            ))}
        </ExitSurveyPane>
    );
}
