/*
 * Holds what the steps of adding a feed share. A step calls moveTo with the next step and the data
 * it changes; the stored flow then tells the page what to show.
 */
import CONST from '@src/constants/CONST';
import {setAddNewCompanyCardStepAndData} from '@src/libs/actions/cards/companyCardFeeds';
import type {AddNewCompanyCardFeed} from '@src/types/lodex/cards/CardFeeds';

export const {STEP} = CONST.COMPANY_CARDS;
export const TEXTS = 'workspace.companyCards.addNewCard';

type FlowData = NonNullable<AddNewCompanyCardFeed['data']>;

export interface StepProps {
    policyID: string;
    data: FlowData;
    /** Leaves the flow. */
    onExit: () => void;
}

export const moveTo = (step: AddNewCompanyCardFeed['currentStep'], data?: FlowData) =>
    setAddNewCompanyCardStepAndData({step, data, isEditing: false});
