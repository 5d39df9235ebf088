import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import type {FormSubmitWithAlertProps} from '@src/components/forms/FormSubmitWithAlert';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

interface StepButtonProps extends Pick<FormSubmitWithAlertProps, 'onSubmit' | 'enabledWhenOffline' | 'isDecisive' | 'isLoading'> {
    /** "Next" unless it is said. */
    text?: string;
    error?: string;
}

/** The main button at the foot of a step, under what keeps it from going on. */
export function StepButton({text, error, enabledWhenOffline = true, ...button}: StepButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FormSubmitWithAlert
            {...button}
            buttonText={text ?? translate('common.next')}
            enabledWhenOffline={enabledWhenOffline}
            isAlertVisible={!!error}
            message={error}
            containerStyles={[styles.ph5, styles.pb5, styles.pt3, {flex: 'none'}]}
        />
    );
}
