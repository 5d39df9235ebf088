/*
 * Asks for the day the company was incorporated and accepts no day after today. One check,
 * getError, serves both the form on validation and the picker for single days, so the two judge a
 * day alike. A day that passes goes to onSubmit with the form's answers.
 */
import {format} from 'date-fns';
import {useState} from 'react';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {textOf} from '@src/components/forms/Questions';
import type {QuestionProps} from '@src/components/forms/Questions';
import {StepHeading, useStepButtonText} from '@src/components/forms/StepForms';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {isValidDate} from '@src/libs/validation/ValidationChecks';

const {INCORPORATION_DATE} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BUSINESS_INFO_STEP;

/**
 * A day that fails the date check is reported as missing when empty and as invalid otherwise, so
 * the future test below sees only valid days.
 */
function getError(day: string) {
    if (!isValidDate(day)) {
        return day ? 'common.error.dateInvalid' : 'common.error.fieldRequired';
    }
    // The days are compared as strings, which matches their order in time only while the format
    // runs from year to month to day with padded numbers. In such a format 2024-10-02 is greater
    // than 2024-09-30. Today equals the limit and passes.
    return day > format(new Date(), CONST.DATE.FNS_FORMAT_STRING) ? 'bankAccount.error.incorporationDateFuture' : undefined;
}

export function IncorporationDateBusiness({formID, values, isEditing, onSubmit}: QuestionProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const buttonText = useStepButtonText(isEditing);
    // The initialiser runs once, so the picker gets the same Date object as its limit on each
    // render.
    const [today] = useState(() => new Date());
    return (
        <FormProvider
            formID={formID}
            submitButtonText={buttonText}
            validate={(typed) => ({[INCORPORATION_DATE]: getError(textOf(typed, INCORPORATION_DATE))})}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{translate('businessInfoStep.selectYourCompanyIncorporationDate')}</StepHeading>
            <InputWrapper
                formID={formID}
                InputComponent={DatePicker}
                inputID={INCORPORATION_DATE}
                label={translate('businessInfoStep.incorporationDate')}
                placeholder={translate('businessInfoStep.incorporationDatePlaceholder')}
                defaultValue={textOf(values, INCORPORATION_DATE)}
                maxDate={today}
                getDayError={getError}
                autoFocus
                shouldSaveDraft={!isEditing}
            />
        </FormProvider>
    );
}
