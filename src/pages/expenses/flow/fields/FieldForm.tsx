import type {ReactNode} from 'react';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormProvider} from '@src/components/forms/Form';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface FieldFormProps {
    /** What is wrong with the text: a sentence or the key of one. */
    getError?: (text: string) => string | undefined;
    /** Gets the text without the blanks around it. */
    onSave: (text: string) => void;
    children: ReactNode;
}

/** The input of such a form. */
export const EXPENSE_FIELD = {formID: LODEXKEYS.FORMS.MONEY_REQUEST_FIELD_FORM, inputID: 'text'} as const;

/** One field and the button that saves it. Leaving it with something typed asks first. */
export function FieldForm({getError, onSave, children}: FieldFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FormProvider
            formID={EXPENSE_FIELD.formID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate('common.save')}
            enabledWhenOffline
            shouldReturnRefused
            shouldHideFixErrorsAlert
            validate={({text}) => ({text: getError?.(text.trim())})}
            onSubmit={({text}) => onSave(text.trim())}
        >
            {children}
            <DiscardTypedConfirmation />
        </FormProvider>
    );
}
