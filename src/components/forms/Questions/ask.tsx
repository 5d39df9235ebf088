/*
 * Builds the Question objects that QuestionFlow walks through, one builder for each kind of
 * answer. A builder names the fields that the question owns, settles where needed how an answer is
 * judged and worded for the summary, and returns a render function that wires the matching step
 * form to the flow. The flow's values reach the inputs as text through textOf, so a missing answer
 * becomes an empty default. What a step submits goes back through the flow's onSubmit, which keeps
 * only the question's own fields.
 */
import type {ComponentProps, ReactNode} from 'react';
import {Str} from '@commonkit/str';
import {AddressStep, DateOfBirthStep, FullNameStep, PushRowFieldsStep, SingleFieldStep} from '../StepForms';
import {getDateOfBirthError} from '../StepForms/getDateOfBirthError';
import {textOf} from './answers';
import type {OpenFormID, Question} from './types';

interface Asked extends Pick<Question, 'label' | 'isSkipped' | 'isAnswered'> {
    /** The question itself. */
    title: string;
}

interface TextQuestion
    extends
        Asked,
        Pick<
            ComponentProps<typeof SingleFieldStep<OpenFormID>>,
            | 'formDisclaimer'
            | 'inputMode'
            | 'maxLength'
            | 'placeholder'
            | 'disabled'
            | 'shouldShowHelpLinks'
            | 'shouldShowPatriotActLink'
            | 'enabledWhenOffline'
            | 'shouldDelayAutoFocus'
        > {
    field: string;
    label: string;
    /** Stands in the field while there is no answer. */
    suggestion?: string;
    /**
     * Lifts only the error for an empty field; a text that was typed still has to pass getError.
     */
    isOptional?: boolean;
    /** Puts what was typed into the form in which it is checked and kept. */
    clean?: (text: string) => string;
    /** What is wrong with a text that is not empty: words or their key. */
    getError?: (text: string) => string | false | undefined;
}

export function askText({
    title,
    label,
    isSkipped,
    isAnswered,
    field,
    suggestion,
    isOptional = false,
    clean = String,
    getError,
    ...step
}: TextQuestion): Question {
    // Without a describe, the summary shows the stored text as it is. The default isAnswered runs
    // the same clean and getError as the form, so a draft that the form would refuse keeps the
    // question open.
    return {
        fields: [field],
        label,
        isSkipped,
        // The draft also holds what was left half typed
        isAnswered: isAnswered ?? ((values) => !!values[field] && !getError?.(clean(textOf(values, field)))),
        // The spread of the caller's options comes after the first two defaults, which it may
        // replace, and before the props that tie the step to its field and the flow, which it may
        // not.
        render: ({formID, values, isEditing, onSubmit}) => (
            <SingleFieldStep
                shouldShowHelpLinks={false}
                enabledWhenOffline
                {...step}
                formID={formID}
                formTitle={title}
                inputId={field}
                inputLabel={label}
                defaultValue={textOf(values, field) || suggestion}
                isEditing={isEditing}
                validate={(typed) => {
                    // Checks the cleaned text, the same one that onSubmit hands on. If clean
                    // strips blanks, '12 34' is checked and kept as '1234', and a text of blanks
                    // alone counts as empty.
                    const text = clean(textOf(typed, field));
                    const errorOfEmpty = isOptional ? undefined : 'common.error.fieldRequired';
                    // getError is not asked about an empty text here. Its false or empty result
                    // becomes undefined, which stands for no error.
                    return {[field]: text ? getError?.(text) || undefined : errorOfEmpty};
                }}
                onSubmit={(typed) => onSubmit({[field]: clean(textOf(typed, field))})}
            />
        ),
    };
}

interface NameQuestion extends Asked {
    firstName: string;
    lastName: string;
    shouldShowHelpLinks?: boolean;
    shouldShowPatriotActLink?: boolean;
}

export function askName({title, firstName, lastName, shouldShowHelpLinks, shouldShowPatriotActLink, ...question}: NameQuestion): Question {
    return {
        ...question,
        fields: [firstName, lastName],
        // Joins both names into one title, so the summary has a single row for the two fields.
        describe: (values) => Str.joinNames(textOf(values, firstName), textOf(values, lastName)),
        render: ({values, ...props}) => (
            <FullNameStep
                {...props}
                formTitle={title}
                firstNameInputID={firstName}
                lastNameInputID={lastName}
                defaultValues={{firstName: textOf(values, firstName), lastName: textOf(values, lastName)}}
                {...{shouldShowHelpLinks, shouldShowPatriotActLink}}
            />
        ),
    };
}

interface BirthdayQuestion extends Asked {
    field: string;
    footer?: ReactNode;
}

export function askBirthday({title, field, footer, ...question}: BirthdayQuestion): Question {
    return {
        // Stands before the spread so that a caller's own isAnswered replaces it. A date that is
        // filled in but fails the check leaves the question open.
        isAnswered: (values) => !getDateOfBirthError(textOf(values, field)),
        ...question,
        fields: [field],
        render: ({values, ...props}) => (
            <DateOfBirthStep
                {...props}
                formTitle={title}
                stepFields={[field]}
                dobInputID={field}
                dobDefaultValue={textOf(values, field)}
                footerComponent={footer}
            />
        ),
    };
}

type AddressProps = ComponentProps<typeof AddressStep<OpenFormID>>;

interface AddressQuestion
    extends
        Asked,
        Omit<AddressProps, 'formID' | 'formTitle' | 'onSubmit' | 'isEditing' | 'stepFields' | 'inputFieldsIDs' | 'defaultValues'> {
    /** With a country among them, it can be chosen. */
    ids: AddressProps['inputFieldsIDs'];
    /** Holds while none is chosen. */
    country?: string;
}

export function askAddress({title, label, isSkipped, isAnswered, ids, country, ...step}: AddressQuestion): Question {
    // Every id given counts as a field of the question. With a country id, the country too must
    // have a value before the flow takes the question as answered, unless isAnswered says
    // otherwise.
    const fields = Object.values(ids);
    // Shared by the summary and the form's defaults. The fallback country only fills the form's
    // default; it is not written to the answers until the step is submitted.
    const read = (values: Parameters<typeof textOf>[0]) => ({
        street: textOf(values, ids.street),
        city: textOf(values, ids.city),
        state: textOf(values, ids.state),
        zipCode: textOf(values, ids.zipCode),
        country: textOf(values, ids.country ?? '') || country,
    });
    return {
        fields,
        label,
        isSkipped,
        isAnswered,
        // Leaves the country out: '1 Main St', 'Austin', 'TX' and '78701' become '1 Main St,
        // Austin, TX 78701'.
        describe: (values) => {
            const {street, city, state, zipCode} = read(values);
            return `${street}, ${city}, ${state} ${zipCode}`;
        },
        // The flow's props come after the caller's, so formID, isEditing and onSubmit are the
        // flow's. The country selector follows from the ids unless the caller sets it.
        render: ({values, ...props}) => (
            <AddressStep
                shouldDisplayCountrySelector={!!ids.country}
                {...step}
                {...props}
                formTitle={title}
                stepFields={fields}
                inputFieldsIDs={ids}
                defaultValues={read(values)}
            />
        ),
    };
}

interface ChoiceQuestion extends Asked {
    field: string;
    label: string;
    /** The shown text of each value. */
    options: Readonly<Record<string, string>>;
    paneTitle?: string;
    /** Without it the list has no search field. */
    searchLabel?: string;
    onBackdropPress?: () => void;
}

export function askChoice({title, field, options, paneTitle, searchLabel, onBackdropPress, ...question}: ChoiceQuestion): Question {
    return {
        ...question,
        fields: [field],
        // The draft holds the option's key while the summary shows its text: with options {CA:
        // 'California'}, 'CA' reads 'California'. A key that is not among the options gives an
        // empty title.
        describe: (values) => options[textOf(values, field)] ?? '',
        render: ({values, ...props}) => (
            <PushRowFieldsStep
                {...props}
                formTitle={title}
                pushRowFields={[
                    {
                        inputID: field,
                        options,
                        defaultValue: textOf(values, field),
                        description: question.label,
                        modalHeaderTitle: paneTitle ?? question.label,
                        searchInputTitle: searchLabel,
                        onBackdropPress,
                    },
                ]}
            />
        ),
    };
}
