/*
 * Asks for a date of birth in a form with a single date picker. The age limits from CONST bound
 * the days the picker offers, and getDateOfBirthError is used twice, for the days in the picker
 * and for the value on validation. A caller can add content below the picker, or swap the
 * validation for its own.
 */
import {startOfToday, subYears} from 'date-fns';
import {useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getFieldRequiredErrors} from '@src/libs/validation/ValidationChecks';
import {DatePicker} from '../DatePicker';
import {FormProvider, InputWrapper} from '../Form';
import type {FormErrorsOf, FormProviderProps, FormValuesOf, InputIDOf, InputWrapperProps, KnownFormID} from '../Form';
import {getDateOfBirthError} from './getDateOfBirthError';
import {PatriotActLink} from './PatriotActLink';
import {StepHeading} from './StepHeading';
import {useStepButtonText} from './useStepButtonText';

interface DateOfBirthStepProps<ID extends KnownFormID> extends Pick<FormProviderProps<ID>, 'formID' | 'onSubmit'> {
    formTitle: string;
    /** Takes the place of the rules for birthdays. */
    customValidate?: FormProviderProps<ID>['validate'];
    /** What must not be left out. */
    stepFields: ReadonlyArray<InputIDOf<ID>>;
    dobInputID: InputWrapperProps<ID, typeof DatePicker>['inputID'];
    dobDefaultValue?: string;
    /**
     * While editing, the input saves no draft; the flag also chooses the text of the button.
     */
    isEditing: boolean;
    footerComponent?: ReactNode;
    shouldShowPatriotActLink?: boolean;
}

/** A step that asks when somebody was born. */
export function DateOfBirthStep<ID extends KnownFormID>({
    formID,
    formTitle,
    customValidate,
    onSubmit,
    stepFields,
    dobInputID,
    dobDefaultValue = '',
    isEditing,
    footerComponent,
    shouldShowPatriotActLink = false,
}: DateOfBirthStepProps<ID>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    // The initialiser runs on the first render only, so both bounds stay the same objects for as
    // long as the step is mounted. They run opposite to the ages: the highest age gives the
    // earliest day and the lowest age the latest. Were the lowest age 18, maxDate would be today's
    // date 18 years back; from a 29 February, subYears falls back to the 28th if that year has no
    // leap day.
    const [{minDate, maxDate}] = useState(() => {
        const today = startOfToday();
        return {
            minDate: subYears(today, CONST.DATE_BIRTH.MAX_AGE),
            maxDate: subYears(today, CONST.DATE_BIRTH.MIN_AGE_FOR_PAYMENT),
        };
    });

    // Unused when customValidate is given, and stepFields with it: such a function has to check
    // for missing answers itself. The picker's getDayError is not replaced.
    const validate = (values: FormValuesOf<ID>): FormErrorsOf<ID> => {
        const errors: FormErrorsOf<ID> = getFieldRequiredErrors(values, stepFields);
        const birthday = values[dobInputID];
        // An empty birthday is not passed on, so the message about a required field stands.
        const error = typeof birthday === 'string' && birthday ? getDateOfBirthError(birthday) : undefined;
        // The birthday's own error is spread last and so wins over an entry for the same input,
        // while errors of other fields in stepFields are kept.
        return error ? {...errors, [dobInputID]: error} : errors;
    };

    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={customValidate ?? validate}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{formTitle}</StepHeading>
            <InputWrapper
                formID={formID}
                InputComponent={DatePicker}
                inputID={dobInputID}
                label={translate('common.dob')}
                placeholder={translate('common.dateFormat')}
                defaultValue={dobDefaultValue}
                minDate={minDate}
                maxDate={maxDate}
                getDayError={getDateOfBirthError}
                autoFocus
                shouldSaveDraft={!isEditing}
            />
            {footerComponent}
            {shouldShowPatriotActLink && <PatriotActLink containerStyles={styles.mt4} />}
        </FormProvider>
    );
}
