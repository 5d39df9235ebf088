/**
 * Supplies the English wording for problems found on an expense. Entries are either plain strings
 * or functions that fit limits, names and percentages into a sentence, so a caller must know which
 * kind a key holds. Limits arrive already formatted as text, and no currency formatting happens
 * here. RterDetails carries the facts that the rter entry tests in turn, and PROHIBITED_EXPENSES
 * gives prohibitedExpense its readable names. Nothing is remembered between calls.
 */
type RterDetails = {
    brokenBankConnection?: boolean;
    isAdmin?: boolean;
    /**
     * Has no effect when a broken connection applies, because that is tested first.
     */
    isTransactionOlderThan7Days?: boolean;
    member?: string;
    /**
     * Just two values are tested for; with others the flags alone decide the text.
     */
    rterType?: string;
    companyCardPageURL?: string;
};

/**
 * Partial makes a lookup possibly undefined for the type checker, so prohibitedExpense needs its
 * fallback for unlisted types.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'adult entertainment',
    hotelIncidentals: 'hotel incidentals',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}: {workspaceCompanyCardRoute: string}) =>
        `<muted-text-label>Receipt pending due to broken bank connection. Please resolve in <a href="${workspaceCompanyCardRoute}">Company cards</a>.</muted-text-label>`,
    allTagLevelsRequired: 'All tags required',
    autoReportedRejectedExpense: 'This expense was rejected.',
    billableExpense: 'Billable no longer valid',
    brokenConnection530Error: 'Receipt pending due to broken bank connection',
    // With '$25' this gives "Receipt required over $25"; without a limit it stops after
    // "required". The default argument allows a call with nothing.
    cashExpenseWithNoReceipt: ({formattedLimit}: {formattedLimit?: string} = {}) =>
        `Receipt required${formattedLimit ? ` over ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Category no longer valid',
    categoryToKeep: 'Choose which category to keep',
    confirmDetails: "Confirm the details you're keeping",
    confirmDuplicatesInfo: "The duplicates you don't keep will be held for the submitter to delete.",
    conversionSurcharge: ({surcharge}: {surcharge: number}) => `Applied ${surcharge}% conversion surcharge`,
    customRules: ({message}: {message: string}) => message,
    customUnitOutOfPolicy: 'Rate not valid for this workspace',
    descriptionToKeep: 'Choose which description to keep',
    duplicatedTransaction: 'Potential duplicate',
    fieldRequired: 'Report fields are required',
    futureDate: 'Future date not allowed',
    hold: 'This expense was put on hold',
    invoiceMarkup: ({invoiceMarkup}: {invoiceMarkup: number}) => `Marked up by ${invoiceMarkup}%`,
    isTransactionBillable: 'Choose if transaction is billable',
    isTransactionReimbursable: 'Choose if transaction is reimbursable',
    keepThisOne: 'Keep this one',
    markAsCashToIgnore: 'Mark as cash to ignore and request payment.',
    maxAge: ({maxAge}: {maxAge: number}) => `Date older than ${maxAge} days`,
    memberBrokenConnectionError: 'Receipt pending due to broken bank connection. Please ask a workspace admin to resolve.',
    merchantToKeep: 'Choose which merchant to keep',
    missingCategory: 'Missing category',
    missingComment: 'Description required for selected category',
    // An empty name falls back to "tag" just as a missing one does, because || is used rather than
    // ??.
    missingTag: ({tagName}: {tagName?: string} = {}) => `Missing ${tagName || 'tag'}`,
    // A type other than 'distance' or 'card', or none, gets the scanned receipt wording. There a
    // variance of 20 gives "Amount 20% greater than scanned receipt", while 0 or undefined drops
    // the percentage.
    modifiedAmount: ({type, displayPercentVariance}: {type?: string; displayPercentVariance?: number} = {}) => {
        switch (type) {
            case 'distance':
                return 'Amount differs from calculated distance';
            case 'card':
                return 'Amount greater than card transaction';
            default:
                return `Amount ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}greater than scanned receipt`;
        }
    },
    modifiedDate: 'Date differs from scanned receipt',
    nonTallivoworksExpense: 'Non-Tallivoworks expense',
    none: 'None',
    overAutoApprovalLimit: ({formattedLimit}: {formattedLimit: string}) => `Expense exceeds auto-approval limit of ${formattedLimit}`,
    // The unit is attached here, so '$50' becomes "Amount over $50/person category limit" and the
    // caller passes the bare amount.
    overCategoryLimit: ({formattedLimit}: {formattedLimit: string}) => `Amount over ${formattedLimit}/person category limit`,
    overCategoryTotal: ({formattedLimit}: {formattedLimit: string}) => `Category total over ${formattedLimit} on this report`,
    overLimit: ({formattedLimit}: {formattedLimit: string}) => `Amount over ${formattedLimit}/person limit`,
    overLimitAttendee: ({formattedLimit}: {formattedLimit: string}) => `Amount over ${formattedLimit}/person limit`,
    overTripLimit: ({formattedLimit}: {formattedLimit: string}) => `Amount over ${formattedLimit}/trip limit`,
    perDayLimit: ({formattedLimit}: {formattedLimit: string}) => `Amount over daily ${formattedLimit}/person category limit`,
    prohibitedExpense: ({prohibitedExpenseTypes}: {prohibitedExpenseTypes?: string | readonly string[]} = {}) => {
        // Wrapping and then flattening one level turns all accepted inputs into a flat list: 'a'
        // becomes ['a'], ['a', 'b'] stays as it is, and undefined becomes [].
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a readable name is shown by its raw key, so a new type still appears in
        // the message.
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Prohibited expense:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Potential AI-generated receipt',
    receiptNotScanwisened: 'Receipt and expense details added manually.',
    // The category only switches the words "category limit" on; its name is not shown. '$25' with
    // a category gives "Receipt required over $25 category limit".
    receiptRequired: ({formattedLimit, category}: {formattedLimit?: string; category?: string} = {}) => {
        // Handled first because the sentence below always contains "over", which needs a limit or
        // a category after it.
        if (!formattedLimit && !category) {
            return 'Receipt required';
        }
        return `Receipt required over${formattedLimit ? ` ${formattedLimit}` : ''}${category ? ' category limit' : ''}`;
    },
    resolvedDuplicates: 'resolved the duplicate',
    reviewDuplicatesInfo: 'This expense has similar details to another one. Please review the duplicates to continue.',
    reviewRequired: 'Review required',
    // The order of the checks decides the text: the 530 case, other broken connections, age, then
    // waiting. The argument itself has no default, so an object must be passed.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}: RterDetails) => {
        // Has to precede the next check, since a set brokenBankConnection flag would otherwise
        // replace this text with the reconnect one.
        if (rterType === 'brokenCardConnection530') {
            return "Can't auto-match receipt due to broken bank connection";
        }
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Bank connection broken. <a href="${companyCardPageURL}">Reconnect to match receipt</a>`
                : 'Bank connection broken. Ask an admin to reconnect to match receipt.';
        }
        // Returns an empty string rather than undefined, so callers must be ready to have nothing
        // to show.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Reached only when the transaction is not flagged as older than 7 days, which is why
        // waiting is still offered to an admin.
        return isAdmin ? `Ask ${member} to mark as a cash or wait 7 days and try again` : 'Awaiting merge with card transaction.';
    },
    // Editing is assumed unless the caller passes false, which removes the advice to enter details
    // manually.
    scanwiseFailed: ({canEdit = true}: {canEdit?: boolean} = {}) => `Receipt scanning failed.${canEdit ? ' Enter details manually.' : ''}`,
    someTagLevelsRequired: ({tagName}: {tagName?: string} = {}) => `Missing ${tagName || 'Tag'}`,
    tagOutOfPolicy: ({tagName}: {tagName?: string} = {}) => `${tagName || 'Tag'} no longer valid`,
    tagToKeep: 'Choose which tag to keep',
    taxAmountChanged: 'Tax amount was modified',
    taxCodeToKeep: 'Choose which tax code to keep',
    taxOutOfPolicy: ({taxName}: {taxName?: string} = {}) => `${taxName || 'Tax'} no longer valid`,
    taxRateChanged: 'Tax rate was modified',
    taxRequired: 'Missing tax rate',
};
