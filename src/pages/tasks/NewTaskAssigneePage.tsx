/*
 * Lets the user pick an assignee for the task that is still a draft. The chosen account is read
 * from the stored draft and each choice is written back there, so the other steps of the new task
 * see it. Nothing is created here.
 */
import {useLodex} from '@src/hooks/useLodex';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearAssignee, setAssigneeValue} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {AssigneeList} from './AssigneeList';
import {useNewTaskRoute} from './useNewTaskRoute';

/** The step that gives a new task to somebody. A press on the chosen one takes it back. */
export default function NewTaskAssigneePage() {
    const {translate} = useLocalize();
    const [task] = useLodex(LODEXKEYS.TASK);
    const {toStep} = useNewTaskRoute();
    const goBack = () => Navigation.goBack(toStep(ROUTES.NEW_TASK));
    return (
        <ScreenWrapper testID="NewTaskAssigneePage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate('common.assignee')} onBackButtonPress={goBack} />
            <AssigneeList
                chosenAccountID={task?.assigneeAccountID}
                onChoose={(assignee) => {
                    // With account 7 chosen, a press on 7 clears the assignee, and a press on 9
                    // puts 9 in its place.
                    if (assignee.accountID === task?.assigneeAccountID) {
                        clearAssignee();
                    } else {
                        // The chat chosen so far goes along with the assignee; it is undefined
                        // while none has been picked.
                        setAssigneeValue(assignee, task?.shareDestination);
                    }
                    // Leaves the step after clearing as well as after choosing.
                    goBack();
                }}
            />
        </ScreenWrapper>
    );
}
