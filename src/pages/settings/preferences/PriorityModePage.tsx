/*
 * Offers each value of CONST.PRIORITY_MODE as a choice with a label and a description, and marks
 * the stored mode or the default.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateChatPriorityMode} from '@src/libs/actions/people/PriorityMode';
import Navigation from '@src/libs/Navigation/Navigation';
import {ChoicePane} from '../ChoicePane';

/** Which chats the inbox lists. */
export default function PriorityModePage() {
    const {translate} = useLocalize();
    // Until a mode is stored, DEFAULT counts as the current one, so picking it then just goes back
    // and saves nothing. A different mode goes to updateChatPriorityMode, and this page does no
    // navigation of its own in that case.
    const [priorityMode = CONST.PRIORITY_MODE.DEFAULT] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    return (
        <ChoicePane
            testID="PriorityModePage"
            title={translate('priorityModePage.priorityMode')}
            explanation={translate('priorityModePage.explainerText')}
            choices={Object.values(CONST.PRIORITY_MODE).map((value) => ({
                value,
                text: translate(`priorityModePage.priorityModes.${value}.label`),
                alternateText: translate(`priorityModePage.priorityModes.${value}.description`),
            }))}
            value={priorityMode}
            onSelect={(value) => (value === priorityMode ? Navigation.goBack() : updateChatPriorityMode(value))}
        />
    );
}
