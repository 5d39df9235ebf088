/*
 * Asks for one or more texts in a single step, either as a question in a flow or, through
 * TextFieldsStep alone, as a form that sends a command. Each field brings its own check and, if it
 * likes, a clean-up, and the step derives the errors, the submitted answers and the inputs from
 * that list. The question applies the same checks to the saved answers, so a text that the form
 * would refuse counts as unanswered too.
 */
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputProps} from '@src/components/controls/TextInput';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import type {Answers, Question, QuestionProps} from '@src/components/forms/Questions';
import {StepHeading, useStepButtonText} from '@src/components/forms/StepForms';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export interface TextField extends Pick<TextInputProps, 'inputMode'> {
    id: string;
    label: string;
    /** Stands in the field while there is no answer. */
    suggestion?: string;
    /** What is wrong with a text that is not empty. */
    getError: (text: string, answers: Answers) => string | false | undefined;
    /** The form in which a right answer is kept. */
    clean?: (text: string) => string;
}

interface TextFieldsStepProps extends QuestionProps {
    title: string;
    note?: string;
    fields: readonly TextField[];
    /** It sends a command, which is on its way or not. */
    isLoading?: boolean;
}

/** A step that asks for a few texts, all of which are needed. */
export function TextFieldsStep({formID, title, note, fields, values, isEditing, isLoading, onSubmit}: TextFieldsStepProps) {
    const styles = useThemeStyles();
    const buttonText = useStepButtonText(isEditing);
    // Builds an object with one entry per field id, used for the errors and for the cleaned
    // answers. A right field keeps its key with undefined as its error: when only b is empty, the
    // errors are a: undefined and b: 'common.error.fieldRequired'.
    const mapFields = <Value,>(valueOf: (field: TextField) => Value) =>
        Object.fromEntries(fields.map((field) => [field.id, valueOf(field)]));
    // Leaving isLoading out is not the same as passing false: only without it is the form enabled
    // offline. The checks see the text as typed, while clean runs on submit. A suggestion is a
    // real default value, so it is submitted if the user leaves it as it is.
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(typed) =>
                mapFields(({id, getError}) => (typed[id] ? getError(textOf(typed, id), typed) || undefined : 'common.error.fieldRequired'))
            }
            onSubmit={(typed) => onSubmit(mapFields(({id, clean = String}) => clean(textOf(typed, id))))}
            isLoading={isLoading}
            enabledWhenOffline={isLoading === undefined}
            shouldHideFixErrorsAlert={fields.length < 2}
            style={styles.ph5}
        >
            <StepHeading>{title}</StepHeading>
            <View style={styles.gap4}>
                {!!note && <Text style={styles.textSupporting}>{note}</Text>}
                {fields.map(({id, label, suggestion, inputMode}) => (
                    <InputWrapper
                        key={id}
                        formID={formID}
                        InputComponent={TextInput}
                        inputID={id}
                        label={label}
                        inputMode={inputMode}
                        defaultValue={textOf(values, id) || suggestion}
                        autoFocus={fields.length === 1}
                        spellCheck={false}
                        shouldSaveDraft={!isEditing}
                    />
                ))}
            </View>
        </FormProvider>
    );
}

export const askFields = (title: string, fields: readonly TextField[]): Question => ({
    fields: fields.map(({id}) => id),
    // The checks run here on saved texts, which clean may have changed, so clean must return
    // something that getError still accepts; otherwise the question would stay unanswered after a
    // submit. All values are passed along so that a check can compare fields.
    isAnswered: (values) => fields.every(({id, getError}) => !!values[id] && !getError(textOf(values, id), values)),
    getRows: (values) => fields.map(({id, label}) => ({description: label, title: textOf(values, id)})),
    render: (props) => <TextFieldsStep {...props} title={title} fields={fields} />,
});
