/*
 * Edits one text of the draft task, its title or its description, on a page that serves both
 * screens. The route's name decides which, and that one value then selects the heading, the
 * starting text and the action that stores the result. Submitting writes to the draft and returns
 * to the overview of the new task.
 */
import {useRoute} from '@react-navigation/core';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {setNewTaskDescription, setNewTaskTitle} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {TaskTextForm} from './TaskTextForm';
import {useNewTaskRoute} from './useNewTaskRoute';

/** The step that gives a new task its title or its description. */
export default function NewTaskTextPage() {
    const {translate} = useLocalize();
    const {name: screen} = useRoute();
    // The status holds the form back until the draft has been read. Otherwise it would start from
    // an empty text, although one may be stored.
    const [task, {status}] = useLodex(LODEXKEYS.TASK);
    // Any screen but the description's counts as the title's. The value doubles as the name of the
    // draft's field and as part of a translation key, so it cannot be renamed alone.
    const kind = screen === SCREENS.NEW_TASK.DESCRIPTION ? 'description' : 'title';
    const {toStep} = useNewTaskRoute();
    const goBack = () => Navigation.goBack(toStep(ROUTES.NEW_TASK));
    return (
        <ScreenWrapper testID="NewTaskTextPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate(`task.${kind}`)} onBackButtonPress={goBack} />
            {status === 'loaded' ? (
                <TaskTextForm
                    kind={kind}
                    shouldSubmitOnEnter
                    defaultValue={task?.[kind] ?? ''}
                    submitButtonText={translate('common.next')}
                    onSubmit={(text) => {
                        // Stores the text before leaving, so the page returned to finds it in the
                        // draft.
                        (kind === 'title' ? setNewTaskTitle : setNewTaskDescription)(text);
                        goBack();
                    }}
                />
            ) : (
                <FullScreenLoadingIndicator />
            )}
        </ScreenWrapper>
    );
}
