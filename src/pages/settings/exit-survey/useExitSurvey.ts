/*
 * Links the survey's pages: the reason travels in the address, the response in a stored form, and
 * leave joins both at the end.
 */
import {useRoute} from '@react-navigation/core';
import {useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {switchToOldDeck} from '@src/libs/actions/people/ExitSurvey';
import {openOldDeckLink} from '@src/libs/actions/platform/Link';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';

export const REASONS = Object.values(CONST.EXIT_SURVEY.REASONS);

/** The reason that the address names, and the survey's last step: it sends the answers and opens the older product. */
export function useExitSurvey() {
    const wanted = getParam(useRoute(), 'reason');
    const [response] = useLodex(LODEXKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM, {selector: (form) => form?.response});
    const hasLeft = useRef(false);
    // Matching against the known values turns an unknown or missing parameter into undefined.
    const reason = REASONS.find((known) => known === wanted);
    const leave = () => {
        if (hasLeft.current) {
            return;
        }
        // Set before the calls below, so a second press cannot send the answers again. A ref
        // changes at once, without waiting for a render.
        hasLeft.current = true;
        // Missing parts are dropped along with the separator: a reason 'x' with the response 'Too
        // slow' gives 'x: Too slow', and without a response just 'x'.
        switchToOldDeck([reason, response].filter(Boolean).join(': '));
        openOldDeckLink(CONST.OLDDECK_URLS.INBOX);
        Navigation.dismissModal();
    };
    return {reason, leave};
}
