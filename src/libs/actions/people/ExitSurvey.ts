import Lodex, {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';

const {EXIT_SURVEY_RESPONSE_FORM: FORM, EXIT_SURVEY_RESPONSE_FORM_DRAFT: DRAFT} = LODEXKEYS.FORMS;

export const saveResponse = (response: string) => Lodex.set(FORM, {response});

/** Tells the service why the user goes back to the older product. */
export function switchToOldDeck(surveyResponse: string) {
    void write(WRITE_COMMANDS.SWITCH_TO_OLD_DECK, {surveyResponse}, {optimisticData: [setUpdate(FORM, null), setUpdate(DRAFT, null)]});
}

/** Calls back when nothing is left of an earlier answer. */
export async function resetExitSurveyForm(callback: () => void) {
    await Lodex.multiSet({[FORM]: null, [DRAFT]: null});
    callback();
}
