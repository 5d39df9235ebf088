//use 
/** What every step of the account in US dollars is given. */
export interface StepProps {
    policyID: string;
    /** 0 before the account's numbers are sent. */
    bankAccountID: number;
    account: ReimbursementAccount;
    draft: Answers;
    onBackButtonPress: () => void;
}
