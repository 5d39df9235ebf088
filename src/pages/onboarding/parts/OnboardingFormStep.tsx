/*
 * Puts a setup question into a form whose own submit button is hidden, so that the step's continue
 * button does the submitting. The outer component sets up the form, and the inner one, rendered
 * within it, takes submit from there and hands it to the step. A refusal stored under the
 * onboarding error key opens the form for another try.
 */
import {useLayoutEffect} from 'react';
import {FormProvider, useFormFields} from '@src/components/forms/Form';
import type {FormProviderProps, KnownFormID} from '@src/components/forms/Form';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {OnboardingStep} from './OnboardingStep';
import type {OnboardingStepProps} from './OnboardingStep';

type StepProps = Omit<OnboardingStepProps, 'onContinue'>;

/**
 * Has to be a component of its own, because useFormFields needs the form around it, and that
 * exists only below FormProvider.
 */
function SubmittingStep({children, ...step}: StepProps) {
    const styles = useThemeStyles();
    const {submit, allowResubmit} = useFormFields();
    // A refused setup is not told in the form's own record
    const [refusal] = useLodex(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    // Runs when the stored refusal changes, and also on mount if one is there already.
    useLayoutEffect(() => {
        if (refusal) {
            allowResubmit();
        }
    }, [refusal, allowResubmit]);
    return (
        <OnboardingStep {...step} onContinue={submit}>
            <View style={[styles.gap4, styles.pt1]}>{children}</View>
        </OnboardingStep>
    );
}

/** A setup question that is answered in a form. */
export function OnboardingFormStep<ID extends KnownFormID>({
    formID,
    validate,
    onSubmit,
    ...step
}: StepProps & Pick<FormProviderProps<ID>, 'formID' | 'validate' | 'onSubmit'>) {
    const styles = useThemeStyles();
    return (
        <FormProvider
            formID={formID}
            validate={validate}
            onSubmit={onSubmit}
            enabledWhenOffline
            shouldValidateOnBlur={false}
            isSubmitButtonVisible={false}
            shouldUseScrollView={false}
            style={[styles.flex1, styles.pb0]}
        >
            <SubmittingStep {...step} />
        </FormProvider>
    );
}
