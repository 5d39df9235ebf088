/*
 * Shows a one-field form in which a task's title or description is written in markdown. The kind
 * decides the label, the limit and whether the field may be empty, and it is also the input's ID,
 * so the form's values and errors are keyed by it. On submit, validate measures the trimmed text,
 * and the same trimmed text goes to the caller's onSubmit. Saving and navigation are left to the
 * caller.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {TextInput} from '@src/components/controls/TextInput';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getParsedComment} from '@src/libs/reports/ReportUtils';
import {getLengthError} from '@src/libs/validation/getLengthError';

interface TaskTextFormProps {
    /**
     * Doubles as the key of the field in the form's values, so both callbacks read the text under
     * this name.
     */
    kind: 'title' | 'description';
    /** In markdown. */
    defaultValue: string;
    submitButtonText: string;
    /** Enter ends the text, and Shift with it begins a new line. */
    shouldSubmitOnEnter?: boolean;
    onSubmit: (text: string) => void;
}

const {EDIT_TASK_FORM} = LODEXKEYS.FORMS;
const {DESCRIPTION_LIMIT, TASK_TITLE_CHARACTER_LIMIT, TASK_TITLE_DISABLED_RULES} = CONST;

/** Where a task gets its title or its description. */
export function TaskTextForm({kind, defaultValue, submitButtonText, shouldSubmitOnEnter = false, onSubmit}: TaskTextFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isTitle = kind === 'title';
    const label = translate(isTitle ? 'task.title' : 'newTaskPage.descriptionOptional');
    const getError = (text: string) => {
        // Length is taken from the parsed text and not from the typed markdown, so the count can
        // differ from the number of keys pressed. A title is parsed with some rules switched off.
        const {length} = getParsedComment(text, undefined, undefined, isTitle ? TASK_TITLE_DISABLED_RULES : []);
        const limit = isTitle ? TASK_TITLE_CHARACTER_LIMIT : DESCRIPTION_LIMIT;
        // A title is required, while an empty description goes on to the length check with 0.
        if (isTitle && length === 0) {
            return translate('newTaskPage.pleaseEnterTaskName');
        }
        return getLengthError(length, limit);
    };
    return (
        <FormProvider
            formID={EDIT_TASK_FORM}
            style={styles.ph5}
            submitButtonText={submitButtonText}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldReturnRefused
            addBottomSafeAreaPadding
            validate={({[kind]: text = ''}) => {
                // Trimmed just as onSubmit does it, so a title of three spaces is checked as ''.
                const error = getError(text.trim());
                return error ? {[kind]: error} : {};
            }}
            onSubmit={({[kind]: text = ''}) => onSubmit(text.trim())}
        >
            <InputWrapper
                formID={EDIT_TASK_FORM}
                InputComponent={TextInput}
                inputID={kind}
                type="markdown"
                multiline
                autoGrowHeight
                autoFocus
                shouldSubmitForm={shouldSubmitOnEnter}
                label={label}
                accessibilityLabel={label}
                defaultValue={defaultValue}
            />
        </FormProvider>
    );
}
