/*
 * Turns a stored record into a form and writes the edits back. Each field from getFields carries
 * its value as text, and its group decides which input is drawn. On submit the form's values are
 * compared with those texts, and applyFields merges the fields that differ into the record. The
 * inputs keep drafts under one form ID; a finished save resets the draft and mounts the form anew.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import type {FormValuesOf} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {resetDebugDetailsDraftForm} from '@src/libs/actions/diagnostics/Debug';
import {applyFields, getFields, validateField} from '@src/libs/debug';
import type {DebugFormType, Field, FieldGroup} from '@src/libs/debug';
import {Growl} from '@src/libs/platform/Growl';
import {variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import {useDescribeFailure} from '../useDescribeFailure';
import {ConstantSelector, DateTimeSelector} from './selectors';

export interface DebugDetailsProps<Data extends object> {
    formType: DebugFormType;
    /** Tells the record from others of its kind. */
    recordID: string;
    /** The workspace whose categories and tags are offered. */
    policyID?: string;
    /**
     * The fields are derived from this record on each render, and it is also the base onto which
     * changes are applied.
     */
    data: Data;
    /**
     * The form waits for this promise: if it rejects, the inputs are not renewed and no success
     * message appears.
     */
    onSave: (changed: Data) => Promise<unknown>;
    onDelete: () => unknown;
    /** Stands above the inputs. */
    children?: ReactNode;
}

const FORM_ID = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM;
/**
 * Sets the order of the sections on screen. A field is drawn only if its group is listed here.
 */
const GROUPS: readonly FieldGroup[] = ['text', 'number', 'constant', 'dateTime', 'boolean'];
/**
 * Limits the height of a text input: a value of 3 lines gets 3, one of 30 lines gets 8.
 */
const MOST_LINES = 8;

type Values = FormValuesOf<typeof FORM_ID>;

/** A record as a form: one input for each property. Only what was changed is checked and written. */
export function DebugDetails<Data extends object>({
    formType,
    recordID,
    policyID,
    data,
    onSave,
    onDelete,
    children,
}: DebugDetailsProps<Data>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const describeFailure = useDescribeFailure();
    const [savedCount, setSavedCount] = useState(0);
    const fields = getFields(formType, data);

    // All records share one draft, so an input's name says whose it is
    const textID = (name: string) => `text:${formType}:${recordID}:${name}` as const;
    // Checkboxes hold true or false rather than text, so their names have a prefix of their own.
    const flagID = (name: string) => `flag:${formType}:${recordID}:${name}` as const;
    // Compares what the form holds with the record and returns the differing fields, each with its
    // new text. Validation and saving both go through it, so they agree on what counts as changed.
    const getChanged = (values: Values) =>
        fields.flatMap((field) => {
            // An input without a value yet falls back to the field's own text and so counts as
            // unchanged, while an emptied input holds an empty text, which ?? keeps as a change.
            // String makes a checkbox comparable: ticking a field whose text is "false" gives
            // "true", which differs.
            const text = String(values[field.group === 'boolean' ? flagID(field.name) : textID(field.name)] ?? field.text);
            return text === field.text ? [] : [{...field, text}];
        });
    const validate = (values: Values) =>
        Object.fromEntries(
            getChanged(values).flatMap((field) => {
                // An empty text means that the check passed and adds no entry. A failure adds a
                // pair of input name and message, and the pairs become the error object that the
                // form expects.
                const failure = describeFailure(() => validateField(formType, field));
                return failure ? [[textID(field.name), failure]] : [];
            }),
        );
    const save = async (values: Values) => {
        // Fields that were not edited keep the values of the record as last rendered. The count is
        // raised only after both promises resolve; raised earlier, the form could be mounted anew
        // while the old draft was still there.
        await Promise.all([onSave(applyFields(data, getChanged(values))), resetDebugDetailsDraftForm()]);
        setSavedCount(savedCount + 1);
        Growl.success(translate('common.done'));
    };

    const renderInput = ({name, group, kind, text, isDisabled}: Field) => {
        const common = {formID: FORM_ID, shouldSaveDraft: true} as const;
        // Shared by the inputs that work on text. The checkbox does without it, as it needs the
        // other name and a boolean default.
        const input = {...common, inputID: textID(name), defaultValue: text};
        switch (group) {
            case 'boolean':
                return (
                    <InputWrapper
                        key={name}
                        {...common}
                        InputComponent={CheckboxWithLabel}
                        inputID={flagID(name)}
                        label={name}
                        defaultValue={text === 'true'}
                    />
                );
            case 'constant':
                return (
                    <InputWrapper
                        key={name}
                        {...input}
                        InputComponent={ConstantSelector}
                        name={name}
                        formType={formType}
                        policyID={policyID}
                    />
                );
            case 'dateTime':
                return <InputWrapper key={name} {...input} InputComponent={DateTimeSelector} name={name} />;
            default: {
                // The height follows the stored text, not what is being typed. A text with one
                // line break counts as 2 lines and becomes a multiline input, while a text without
                // a break, even an empty one, counts as 1 and stays a single line.
                const lines = Math.min(text.split('\n').length, MOST_LINES);
                return (
                    <InputWrapper
                        key={name}
                        {...input}
                        InputComponent={TextInput}
                        label={name}
                        forceActiveLabel
                        spellCheck={false}
                        disabled={isDisabled}
                        multiline={lines > 1}
                        numberOfLines={lines}
                        inputStyle={kind === 'object' && [FontUtils.fontFamily.platform.MONOSPACE, {fontSize: variables.fontSizeLabel}]}
                    />
                );
            }
        }
    };
    return (
        <FormProvider
            // What was saved is no longer typed: the inputs follow the record again
            key={savedCount}
            formID={FORM_ID}
            validate={validate}
            onSubmit={(values) => void save(values)}
            submitButtonText={translate('common.save')}
            submitButtonStyles={[styles.ph5, styles.pb5, styles.mt3]}
            shouldSubmitButtonStickToBottom
            shouldTrimValues={false}
            disablePressOnEnter
            enabledWhenOffline
            allowHTML
        >
            {children}
            {GROUPS.map((group) => {
                // Filtering keeps the order that getFields gave, and a group without members gets
                // no heading.
                const members = fields.filter((field) => field.group === group);
                // The fields of these two groups are drawn as pressable rows, so their container
                // adds no side padding or gaps; the other groups get both.
                const hasRows = group === 'constant' || group === 'dateTime';
                return (
                    members.length > 0 && (
                        <View key={group} style={styles.pt5}>
                            <Text role="heading" aria-level={2} style={[styles.textStrong, styles.ph5, styles.mb3]}>
                                {translate(`debug.${group}Fields`)}
                            </Text>
                            <View style={!hasRows && [styles.ph5, styles.gap3]}>{members.map(renderInput)}</View>
                        </View>
                    )
                );
            })}
            <View style={[styles.ph5, styles.pt5, styles.gap3]}>
                <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{translate('debug.hint')}</Text>
                <Button danger text={translate('common.delete')} onPress={() => void onDelete()} />
            </View>
        </FormProvider>
    );
}
