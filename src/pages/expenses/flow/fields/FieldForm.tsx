import type {ReactNode} from 'react';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormProvider} from '@src/components/forms/Form';
import type LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

type Forms = typeof LODEXKEYS.FORMS;

interface FieldFormProps {
    formID: Forms['MONEY_REQUEST_DESCRIPTION_FORM' | 'MONEY_REQUEST_MERCHANT_FORM' | 'MONEY_REQUEST_DATE_FORM'];
    /** What is wrong with the text: a sentence or the key of one. */
    getError?: (text: string) => string | undefined;
    /** Gets the text without the blanks around it. */
    onSave: (text: string) => void;
    children: ReactNode;
}

/** One field, "text", and the button that saves it. Leaving it with something typed asks first. */
export function FieldForm({formID, getError, onSave, children}: FieldFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FormProvider
            formID={formID}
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
