/*
 * Asks for an explanation of the chosen reason and then moves on to the page that suits it. The
 * reason comes from the address through useExitSurvey and selects the prompt as well as the next
 * route. The answer goes through a form and is saved before the navigation, and the reason is
 * passed on in the next address.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import {EXIT_SURVEY_RESPONSE_INPUT_IDS} from '@src/constants/inputIDs';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useAutoFocusInput} from '@src/hooks/focus/useAutoFocusInput';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {saveResponse} from '@src/libs/actions/people/ExitSurvey';
import Navigation from '@src/libs/Navigation/Navigation';
import {ExitSurveyPane} from './ExitSurveyPane';
import {useExitSurvey} from './useExitSurvey';

/**
 * useExitSurvey reads the response under this same key when the user leaves, so the two must stay
 * in step.
 */
const FORM_ID = LODEXKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM;

/** The reason in the user's own words. */
export default function ExitSurveyResponsePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {reason} = useExitSurvey();
    // The reason is undefined when the address has none or names an unknown one. This check comes
    // after the hooks, which React needs to run in the same order on each render, and before the
    // reason is used for the prompt and the route.
    if (!reason) {
        return <NotFoundPage />;
    }
    // A call can help those who miss something or are lost; those who have made up their mind are only thanked
    const next = reason === CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC ? ROUTES.EXIT_SURVEY_CONFIRM : ROUTES.EXIT_SURVEY_BOOK_CALL;
    // An empty response yields an error and blocks the submission. Navigation waits for
    // saveResponse to resolve, so the next page does not open ahead of the save, and a rejected
    // save leaves the user here.
    return (
        <ExitSurveyPane testID="ExitSurveyResponsePage" question={translate(`exitSurvey.prompts.${reason}`)}>
            <FormProvider
                formID={FORM_ID}
                style={styles.ph5}
                submitButtonText={translate('common.next')}
                validate={({response}) => (response ? {} : {response: translate('common.error.fieldRequired')})}
                onSubmit={({response}) => void saveResponse(response).then(() => Navigation.navigate(next.getRoute(reason)))}
                shouldValidateOnBlur={false}
                shouldHideFixErrorsAlert
            >
                <InputWrapper
                    formID={FORM_ID}
                    InputComponent={TextInput}
                    inputID={EXIT_SURVEY_RESPONSE_INPUT_IDS.RESPONSE}
                    ref={inputCallbackRef}
                    accessibilityLabel={translate(`exitSurvey.prompts.${reason}`)}
                    placeholder={translate('exitSurvey.responsePlaceholder')}
                    maxLength={CONST.MAX_COMMENT_LENGTH}
                    multiline
                    numberOfLines={8}
                    shouldSaveDraft
                />
            </FormProvider>
        </ExitSurveyPane>
    );
}
