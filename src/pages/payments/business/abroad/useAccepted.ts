import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {clearDirectorInformationRequest} from '@src/libs/actions/payments/corpay';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/** Tells when the provider has accepted a step's command, and takes the mark off that says so. */
export function useAccepted(account: ReimbursementAccount | undefined, isInFlight: boolean | undefined, onAccepted: () => void) {
    useCommandSuccess(isInFlight, account?.isSuccess && isEmptyObject(account.errors), () => {
        onAccepted();
        clearDirectorInformationRequest();
    });
}
