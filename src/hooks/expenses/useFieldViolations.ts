/*
 * Filters the violations of an expense once per render and returns a lookup by field that works on
 * the filtered list, so that all fields of a form follow the same choice.
 */
import CONST from '@src/constants/CONST';
import {getViolationsOfField} from '@src/libs/expenses/getViolationsOfField';
import type {TagLevel, ViolationField} from '@src/libs/expenses/getViolationsOfField';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';

/** Sorts an expense's violations under its values; notices and warnings can be left out. */
export function useFieldViolations(violations: readonly TransactionViolation[], shouldShowOnlyViolations = false) {
    // With the flag left at false, each type passes; with true, a warning is dropped and just real
    // violations stay.
    const kept = violations.filter(({type}) => !shouldShowOnlyViolations || type === CONST.VIOLATION_TYPES.VIOLATION);
    return {
        getViolationsForField: (field: ViolationField, data?: TagLevel, policyHasDependentTags?: boolean, tagValue?: string) =>
            getViolationsOfField(kept, field, data, policyHasDependentTags, tagValue),
    };
}
