/*
 * Leads the holder through the steps for personal details, ending in a summary, and calls
 * onConfirm when the last one is finished. The stored details and the form's draft are merged by
 * useCardHolderValues, decide where the flow starts and are handed to the step on screen. Nothing
 * is sent from here: the caller decides what confirming does.
 */
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {DiscardTypedConfirmation} from '@src/components/forms/DiscardTypedConfirmation';
import {FormNoteContext} from '@src/components/forms/Form';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useSubStep} from '@src/hooks/forms/useSubStep';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {getInitialSubstep} from '@src/libs/cards/cardHolder';
import Navigation from '@src/libs/Navigation/Navigation';
import {useRule} from '@src/hooks/useRule';
import {StepCircles} from '../../StepCircles';
import {HolderPane} from '../HolderPane';
import {getShippingAddressErrors} from './getShippingAddressErrors';
import {SUBSTEPS} from './substeps';
import {useCardHolderValues} from './useCardHolderValues';

/**
 * MAPPING gives a step's position by name. The code compares these numbers with screenIndex, so
 * they must agree with the order of SUBSTEPS.
 */
const {MAPPING, INDEX_LIST} = CONST.MISSING_PERSONAL_DETAILS_INDEXES;

interface MissingPersonalDetailsContentProps {
    headerTitle: string;
    /** The holder has confirmed everything; the magic code is still to come. */
    onConfirm: () => void;
}

function Steps({headerTitle, onConfirm}: MissingPersonalDetailsContentProps) {
    const {values, countryCode} = useCardHolderValues();
    const consult = useRule();
    // The error object has keys for valid inputs too, with undefined as their value, so the values
    // are tested and not the presence of keys.
    const hasWrongAddress = Object.values(consult(() => getShippingAddressErrors(values))).some(Boolean);
    // The flow starts at the earlier of the first missing step and a wrong address. With all
    // fields filled but a US postal code of 9720, the address step opens instead of the summary;
    // with the name missing as well, the name comes first.
    const {
        componentToRender: Substep,
        isEditing,
        screenIndex,
        nextScreen,
        prevScreen,
        moveTo,
        goToTheLastStep,
    } = useSubStep({
        bodyContent: SUBSTEPS,
        // An address reaches the draft while it is typed, so a wrong one may wait there
        startFrom: Math.min(getInitialSubstep(values, countryCode), hasWrongAddress ? MAPPING.ADDRESS : MAPPING.CONFIRM),
        onFinished: onConfirm,
    });
    // Back means three things: from a step opened for editing it returns to the summary, from the
    // first step it drops the draft and leaves the flow, and otherwise it goes one step back with
    // the draft kept.
    const goBack = () => {
        if (isEditing) {
            goToTheLastStep();
        } else if (screenIndex === MAPPING.LEGAL_NAME) {
            clearDraftValues(LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM);
            Navigation.goBack();
        } else {
            prevScreen();
        }
    };
    return (
        <HolderPane testID="MissingPersonalDetailsContent" title={headerTitle} onBack={goBack}>
            <StepCircles stepNames={INDEX_LIST} current={screenIndex} />
            <FormNoteContext value={<DiscardTypedConfirmation />}>
                <Substep personalDetailsValues={values} isEditing={isEditing} onNext={nextScreen} onMove={moveTo} />
            </FormNoteContext>
        </HolderPane>
    );
}

/** Asks for name, birthday, address and phone number, from the first that is missing. */
export function MissingPersonalDetailsContent(props: MissingPersonalDetailsContentProps) {
    const {isLoading} = useCardHolderValues();
    // Steps is mounted only after loading, so its first render already works out the starting step
    // from the stored values and not from empty ones.
    return isLoading ? <FullScreenLoadingIndicator /> : <Steps {...props} />;
}
