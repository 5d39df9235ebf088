/*
 * Sorts an expense's violations by the field they belong under, using a fixed table of names. For
 * tags it narrows them further to one level of a multi-level tag. The first violation found
 * decides which of the narrowing rules applies, so the order of the input matters.
 */
import type {TransactionViolation, ViolationName} from '@src/types/lodex/expenses/TransactionViolation';

/**
 * satisfies checks the names against ViolationName but keeps the literal keys, from which
 * ViolationField is made. A violation whose name is missing here shows under no field.
 */
const NAMES_BY_FIELD = {
    amount: [
        'conversionSurcharge',
        'invoiceMarkup',
        'modifiedAmount',
        'overAutoApprovalLimit',
        'overCategoryLimit',
        'overLimit',
        'overLimitAttendee',
        'overTripLimit',
        'perDayLimit',
    ],
    billable: ['billableExpense'],
    category: ['categoryOutOfPolicy', 'missingCategory'],
    comment: ['missingComment'],
    customUnitRateID: ['customUnitOutOfPolicy'],
    date: ['futureDate', 'maxAge', 'modifiedDate'],
    merchant: ['duplicatedTransaction', 'fieldRequired', 'nonTallivoworksExpense', 'rter'],
    receipt: [
        'cashExpenseWithNoReceipt',
        'customRules',
        'prohibitedExpense',
        'receiptGeneratedWithAI',
        'receiptNotScanwisened',
        'receiptRequired',
        'scanwiseFailed',
    ],
    tag: ['allTagLevelsRequired', 'missingTag', 'someTagLevelsRequired', 'tagOutOfPolicy'],
    tax: ['taxAmountChanged', 'taxOutOfPolicy', 'taxRateChanged', 'taxRequired'],
} satisfies Record<string, ViolationName[]>;

export type ViolationField = keyof typeof NAMES_BY_FIELD;

export interface TagLevel {
    tagListIndex?: number;
    tagListName?: string;
}

/** The violations that stand under one value of an expense. Those of tags go to the level that they are about. */
export function getViolationsOfField(
    violations: readonly TransactionViolation[],
    field: ViolationField,
    {tagListIndex, tagListName}: TagLevel = {},
    policyHasDependentTags = false,
    tagValue?: string,
): TransactionViolation[] {
    // The wider type lets includes() take any violation's name, not just those of this field.
    const names: readonly ViolationName[] = NAMES_BY_FIELD[field];
    const found = violations.filter(({name}) => names.includes(name));
    const [first] = found;
    // Makes a copy, so that the violations passed in keep their own data.
    const withListName = (violation: TransactionViolation) => ({...violation, data: {...violation.data, tagName: tagListName}});

    const isOfLevels = first?.name === 'someTagLevelsRequired' || first?.name === 'allTagLevelsRequired';
    // With errorIndexes [0, 2] the level at index 2 gets the violation and the one at index 1 gets
    // nothing. Without an array of indexes the rules below decide.
    if (isOfLevels && tagListIndex !== undefined && Array.isArray(first.data?.errorIndexes)) {
        return found.filter(({data}) => data?.errorIndexes?.includes(tagListIndex)).map(withListName);
    }
    // With dependent tags one violation is enough for the level, and it is given that level's
    // name.
    if (first?.name === 'missingTag' && policyHasDependentTags && tagListName) {
        return [withListName(first)];
    }
    // A tagOutOfPolicy that names the list "Region" is dropped under the level "Project". If
    // either name is missing, nothing is narrowed.
    const isOfOneList =
        (first?.name === 'tagOutOfPolicy' && !!tagListName && !!first.data?.tagName) ||
        (first?.name === 'allTagLevelsRequired' && !!tagValue);
    return isOfOneList ? found.filter(({data}) => data?.tagName === tagListName) : found;
}
