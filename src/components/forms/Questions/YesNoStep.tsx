/*
 * Asks a yes-or-no question in a form of its own and reports the answer as a boolean. The choice
 * lives in local state, not in a form input, so pressing a radio button only changes what is
 * shown, and onSelectedValue hears of it once the form is submitted.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {FormProvider} from '../Form';
import {RadioButtons} from '../RadioButtons';
import {StepHeading} from '../StepForms';

interface YesNoStepProps {
    title: string;
    description: string;
    defaultValue: boolean;
    onSelectedValue: (value: boolean) => void;
    isLoading?: boolean;
    /** Stands below the two answers. */
    children?: ReactNode;
}

/** A step of a business account that is answered with yes or no. Each of several in a row needs a `key`. */
export function YesNoStep({title, description, defaultValue, onSelectedValue, isLoading = false, children}: YesNoStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The default is read on the first mount only. Without a new key, a second question in the
    // same place would start from the answer to the one before.
    const [value, setValue] = useState(defaultValue);
    // RadioButtons deals in text, so false goes in as 'false' and a press comes back through the
    // comparison with 'true'.
    return (
        <FormProvider
            formID={LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
            submitButtonText={translate('common.confirm')}
            onSubmit={() => onSelectedValue(value)}
            isLoading={isLoading}
            shouldHideFixErrorsAlert
            style={styles.ph5}
        >
            <StepHeading>{title}</StepHeading>
            <Text style={[styles.textSupporting, styles.mb4]}>{description}</Text>
            <RadioButtons
                items={[
                    {label: translate('common.yes'), value: 'true'},
                    {label: translate('common.no'), value: 'false'},
                ]}
                accessibilityLabel={title}
                value={String(value)}
                onPress={(chosen) => setValue(chosen === 'true')}
            />
            {children}
        </FormProvider>
    );
}
