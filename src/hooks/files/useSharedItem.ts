import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {shouldValidateFile} from '@src/libs/expenses/receipts/ReceiptImageUtils';
import type {SharedFile} from '@src/types/lodex/SharedFile';

/** What was handed to the client from outside; nothing while it still has to be converted. */
export function useSharedItem(): SharedFile | undefined {
    const [received] = useLodex(LODEXKEYS.SHARE_TEMP_FILE);
    const [validated] = useLodex(LODEXKEYS.VALIDATED_FILE_OBJECT);
    return shouldValidateFile(received) ? validated : received;
}
