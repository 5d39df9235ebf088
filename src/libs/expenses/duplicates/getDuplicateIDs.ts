import CONST from '@src/constants/CONST';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';

/** The other expenses of the group in which the service has put an expense. */
export function getDuplicateIDs(violations: TransactionViolations | undefined): string[] {
    return violations?.find(({name}) => name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION)?.data?.duplicates?.filter(Boolean) ?? [];
}
