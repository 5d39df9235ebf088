/*
 * Edits a report field that is typed, in a form with a single input: a date picker or a text box.
 * Validation and submission read the input through the same helper, so the value that was checked
 * is the one handed to `onSubmit`.
 */
import {upperFirst} from 'es-toolkit';
import {TextInput} from '@src/components/controls/TextInput';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {hasCircularReferences} from '@src/libs/reports/ReportFormulaEngine';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface EditReportFieldFormPageProps {
    fieldKey: string;
    fieldName: string;
    fieldValue: string;
    isDate: boolean;
    isRequired: boolean;
    /** The workspace's fields, which a text may refer to. */
    fieldList: Policy['fieldList'];
    onSubmit: (value: string) => void;
}

const formID = LODEXKEYS.FORMS.REPORT_FIELDS_EDIT_FORM;
const {MIN_DATE, MAX_DATE} = CONST.CALENDAR_PICKER;

/** A field whose value is typed: a text or a date. */
export function EditReportFieldFormPage({
    fieldKey,
    fieldName,
    fieldValue,
    isDate,
    isRequired,
    fieldList,
    onSubmit,
}: EditReportFieldFormPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Trimming makes a value of spaces alone count as empty, so it fails a required field. A value
    // not yet in the form also reads as an empty string.
    const read = (values: Record<string, string>) => values[fieldKey]?.trim() ?? '';
    const getError = (value: string) => {
        // Only texts can refer to other fields, so a date skips this test. It runs before the test
        // for an empty value, and its message takes precedence.
        if (!isDate && hasCircularReferences(value, fieldName, fieldList)) {
            return translate('workspace.reportFields.circularReferenceError');
        }
        // Undefined means no error, so an optional field can be saved empty, which submits an
        // empty string.
        return isRequired && !value ? translate('common.error.fieldRequired') : undefined;
    };
    // Common to both kinds of input. `inputID` has to equal `fieldKey`, because the form's values
    // are read and its errors returned under that key.
    const input = {formID, inputID: fieldKey, defaultValue: fieldValue, autoFocus: true};
    return (
        <FormProvider
            formID={formID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate('common.save')}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            shouldReturnRefused
            validate={(values) => ({[fieldKey]: getError(read(values))})}
            onSubmit={(values) => onSubmit(read(values))}
        >
            {isDate ? (
                <InputWrapper {...input} InputComponent={DatePicker} label={fieldName} minDate={MIN_DATE} maxDate={MAX_DATE} />
            ) : (
                <InputWrapper {...input} InputComponent={TextInput} label={upperFirst(fieldName)} />
            )}
        </FormProvider>
    );
}
