/*
 * Asks several pick-list questions on one form page. The caller describes each question as data,
 * and the step draws a PickListRow for it inside a FormProvider, which holds the values, validates
 * them and calls onSubmit. The same list of fields drives both the rows and the validation, so a
 * field added to it is shown and required at once. isEditing decides the button's words and
 * whether answers are kept as a draft.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import {FormProvider, InputWrapper} from '../Form';
import type {FormProviderProps, FormValuesOf, InputIDOf, InputWrapperProps, KnownFormID} from '../Form';
import {View} from '@src/components/controls/View';
import {PickListRow} from './PickListRow';
import type {PickListRowProps} from './PickListRow';
import {StepHeading} from './StepHeading';
import {useStepButtonText} from './useStepButtonText';

interface PushRowField<ID extends KnownFormID> extends Pick<
    PickListRowProps,
    'description' | 'modalHeaderTitle' | 'searchInputTitle' | 'onBackdropPress'
> {
    inputID: InputWrapperProps<ID, typeof PickListRow>['inputID'];
    /**
     * Handed to the row as its starting choice. It may be left out, and the required check then
     * asks for an answer.
     */
    defaultValue?: string;
    /** The shown text of each value. */
    options: PickListRowProps['optionsList'];
}

interface PushRowFieldsStepProps<ID extends KnownFormID> extends Pick<FormProviderProps<ID>, 'formID' | 'onSubmit'> {
    formTitle: string;
    /**
     * Rows appear in this order. Each inputID must occur once, since it is also the React key of
     * its row. There is no way to mark a field as optional here.
     */
    pushRowFields: ReadonlyArray<PushRowField<ID>>;
    isEditing: boolean;
}

/** A step whose answers are chosen from lists. */
export function PushRowFieldsStep<ID extends KnownFormID>({
    formID,
    formTitle,
    pushRowFields,
    onSubmit,
    isEditing,
}: PushRowFieldsStepProps<ID>) {
    const styles = useThemeStyles();
    const buttonText = useStepButtonText(isEditing);
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            submitButtonStyles={styles.ph5}
            validate={(values) =>
                getFieldRequiredErrors<FormValuesOf<ID>, InputIDOf<ID>>(
                    values,
                    pushRowFields.map(({inputID}) => inputID),
                )
            }
            onSubmit={onSubmit}
        >
            <View style={styles.ph5}>
                <StepHeading>{formTitle}</StepHeading>
            </View>
            {pushRowFields.map(({inputID, defaultValue, options, ...row}) => (
                <InputWrapper
                    key={inputID}
                    {...row}
                    formID={formID}
                    InputComponent={PickListRow}
                    inputID={inputID}
                    defaultValue={defaultValue}
                    optionsList={options}
                    shouldSaveDraft={!isEditing}
                />
            ))}
        </FormProvider>
    );
}
