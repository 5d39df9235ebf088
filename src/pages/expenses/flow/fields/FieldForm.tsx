import {useRef} from 'react';
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import {DiscardChangesConfirmation} from '@src/components/forms/DiscardChangesConfirmation';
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
    const hasTyped = useRef(false);
    const markTyped = () => {
        hasTyped.current = true;
    };
    const save = ({text}: {text: string}) => {
        hasTyped.current = false;
        onSave(text.trim());
    };
    return (
        <FormProvider
            formID={EXPENSE_FIELD.formID}
            style={[styles.flexGrow1, styles.ph5]}
            submitButtonText={translate('common.save')}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            validate={({text}) => ({text: getError?.(text.trim())})}
            onSubmit={save}
        >
            <View onInput={markTyped}>{children}</View>
            <DiscardChangesConfirmation getHasUnsavedChanges={() => hasTyped.current} />
        </FormProvider>
    );
}
