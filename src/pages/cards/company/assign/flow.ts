import CONST from '@src/constants/CONST';
import {setAssignCardStepAndData} from '@src/libs/actions/cards/companyCards';
import type {AssignData} from '@src/libs/cards/assignSteps';
import type {AssignCard} from '@src/types/lodex/cards/CardFeeds';

export const {STEP} = CONST.COMPANY_CARD;

export interface StepProps {
    policyID: string;
    feed: string;
    data: AssignData;
    /** The step was opened from the confirmation, and leads back there. */
    isEditing: boolean;
    /** Leaves the flow. */
    onExit: () => void;
}

export const moveTo = (currentStep: AssignCard['currentStep'], data?: AssignData, isEditing = false) =>
    setAssignCardStepAndData({currentStep, data, isEditing});
