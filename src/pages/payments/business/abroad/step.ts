import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {useLocalize} from '@src/hooks/useLocalize';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import type {FormValues} from '@src/types/lodex/Form';

export const FORM_ID = LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM;
export const IDS = REIMBURSEMENT_ACCOUNT_INPUT_IDS.ADDITIONAL_DATA.CORPAY;

export type Translate = ReturnType<typeof useLocalize>['translate'];

/** What every step gets from the flow. */
export interface StepProps {
    policyID: string;
    policyCurrency: string;
    /** Where the account and its company are. */
    country: string;
    bankAccountID: number;
    account: ReimbursementAccount | undefined;
    draft: FormValues;
    stepNames: readonly string[];
    stepIndex: number;
    onBackButtonPress: () => void;
    /** The step is done. */
    onSubmit: () => void;
}
