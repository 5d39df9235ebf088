/*
 * Wraps the agreements form in the frame of a larger set-up, with a header, step names and a back
 * button. useSubStep keeps the position and is given onSubmit to call when the sub-steps are
 * finished; its nextScreen reaches the form as onNext. Going back clears the form's errors first
 * and then depends on whether the user is editing and on which screen is open.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useSubStep} from '@src/hooks/forms/useSubStep';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import type {KnownFormID} from '../Form';
import {InteractiveStepWrapper} from '../InteractiveStepWrapper';
import {Confirmation} from './AgreementsConfirmation';
import type {ConfirmationProps} from './AgreementsConfirmation';

interface AgreementsFullStepProps<ID extends KnownFormID> extends Pick<
    ConfirmationProps<ID>,
    'defaultValues' | 'formID' | 'inputIDs' | 'isLoading' | 'currency'
> {
    onBackButtonPress: () => void;
    onSubmit: () => void;
    stepNames?: readonly string[];
    startStepIndex?: number;
}

/**
 * Kept outside the component so that useSubStep gets the same array on each render. The component
 * renders Confirmation directly, not by looking it up here, so another screen needs a change in
 * both places.
 */
const SCREENS = [Confirmation];

/** The step of a bank account's set-up in which everything is agreed to. */
export function AgreementsFullStep<ID extends KnownFormID>({
    defaultValues,
    formID,
    inputIDs,
    isLoading,
    onBackButtonPress,
    onSubmit,
    currency,
    stepNames,
    startStepIndex,
}: AgreementsFullStepProps<ID>) {
    const {translate} = useLocalize();
    const {isEditing, screenIndex, nextScreen, prevScreen, moveTo, goToTheLastStep} = useSubStep({
        bodyContent: SCREENS,
        startFrom: 0,
        onFinished: onSubmit,
    });

    const goBack = () => {
        clearErrors(formID);
        // Editing is tested before the index, because screen 0 can be open for editing too; the
        // user then returns to the last step and does not leave the whole flow.
        if (isEditing) {
            goToTheLastStep();
        } else if (screenIndex === 0) {
            onBackButtonPress();
        } else {
            prevScreen();
        }
    };
    return (
        <InteractiveStepWrapper
            wrapperID="AgreementsFullStep"
            headerTitle={translate('agreementsStep.agreements')}
            stepNames={stepNames}
            startStepIndex={startStepIndex}
            handleBackButtonPress={goBack}
        >
            <Confirmation
                defaultValues={defaultValues}
                formID={formID}
                inputIDs={inputIDs}
                isEditing={isEditing}
                isLoading={isLoading}
                currency={currency}
                onMove={moveTo}
                onNext={nextScreen}
            />
        </InteractiveStepWrapper>
    );
}
