import type {Answers} from '@src/components/forms/Questions';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';

/** What every step of the account in US dollars is given. */
export interface StepProps {
    policyID: string;
    /** 0 before the account's numbers are sent. */
    bankAccountID: number;
    account: ReimbursementAccount;
    draft: Answers;
    onBackButtonPress: () => void;
}
