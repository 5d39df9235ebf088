/*
 * Builds the English phrases that describe changes made to a workspace, such as its categories,
 * tags, taxes, report fields and approval rules. Most results start with a lower-case past-tense
 * verb and no subject, so they are meant to follow the name of whoever acted. Where a value may be
 * set, changed or removed, the entry passes a subject phrase to change, which picks the verb;
 * simpler cases write the sentence directly. The helpers are pure, and whether a value counts as
 * present is decided by the shared isSet, not by each message.
 */
import {isSet, person, withPercentage} from '@src/languages/shared/changedValues';
import {joinNames} from '../shell/wording';

/**
 * Both emails are required while both names are optional, so person always has an email to work
 * with even when no name is known.
 */
type ApprovalRuleChange = {
    field: string;
    name: string;
    oldApproverEmail: string;
    oldApproverName?: string;
    newApproverEmail: string;
    newApproverName?: string;
};

/**
 * The values name the tax rates and the percentages go with them. Only the new value is certain to
 * exist, as a rate may have had no tax rate before.
 */
type CustomUnitTaxRateChange = {
    customUnitRateName: string;
    oldValue?: string;
    newValue: string;
    oldTaxPercentage?: string;
    newTaxPercentage?: string;
};

/**
 * The result brings its own leading space, so callers append it directly to the preceding word. An
 * unset value gives an empty string, leaving no stray space or empty brackets. The value is not
 * quoted: 25 gives " (previously 25)".
 */
function previously(value?: string | number) {
    return isSet(value) ? ` (previously ${value})` : '';
}

/** Reads well whether a value was set, changed or removed. */
function change(subject: string, oldValue?: string | number, newValue?: string | number) {
    // Removal is handled first, so the line below can quote newValue without ever printing a
    // missing one.
    if (!isSet(newValue)) {
        return `removed ${subject}${previously(oldValue)}`;
    }
    // Without an old value the verb is "set" and the bracket is dropped; with one it is "changed"
    // and both values are quoted. From "4000" to "5000" gives: changed the GL code of the category
    // "Travel" to "5000" (previously "4000").
    return `${isSet(oldValue) ? 'changed' : 'set'} ${subject} to "${newValue}"${isSet(oldValue) ? ` (previously "${oldValue}")` : ''}`;
}

/**
 * approvalMode, defaultCurrency and workspaceName are noun phrases rather than messages. They have
 * the form that updateApprovalMode expects for its fieldName.
 */
export const workspaceActions = {
    addCategory: ({categoryName}: {categoryName: string}) => `added the category "${categoryName}"`,
    addTag: ({tagListName, tagName}: {tagListName: string; tagName: string}) => `added the tag "${tagName}" to the list "${tagListName}"`,
    addTax: ({taxName}: {taxName: string}) => `added the tax "${taxName}"`,
    addedReportFieldOption: ({fieldName, optionName}: {fieldName: string; optionName: string}) =>
        `added the option "${optionName}" to the report field "${fieldName}"`,
    approvalMode: 'the approval mode',
    defaultCurrency: 'the default currency',
    deleteCategory: ({categoryName}: {categoryName: string}) => `removed the category "${categoryName}"`,
    // Only a count of exactly 1 takes the singular, so 0 reads "0 tags".
    deleteMultipleTags: ({count, tagListName}: {count: number; tagListName: string}) =>
        `removed ${count} ${count === 1 ? 'tag' : 'tags'} from the list "${tagListName}"`,
    deleteTag: ({tagListName, tagName}: {tagListName: string; tagName: string}) =>
        `removed the tag "${tagName}" from the list "${tagListName}"`,
    deleteTax: ({taxName}: {taxName: string}) => `removed the tax "${taxName}"`,
    // The values arrive as strings, so they are compared with 'true'; any other text, including
    // 'false', reads as disabled. A plain truthiness test would treat 'false' as enabled.
    preventSelfApproval: ({oldValue, newValue}: {oldValue: string; newValue: string}) =>
        `${newValue === 'true' ? 'enabled' : 'disabled'} "Prevent self-approval" (previously ${oldValue === 'true' ? 'enabled' : 'disabled'})`,
    // Builds both plural forms and lets the caller choose. They differ only in "workflow" against
    // "workflows" and "chat" against "chats"; the joined names and the closing note are shared.
    removedFromApprovalWorkflow: ({submittersNames}: {submittersNames: readonly string[]}) => {
        const joined = joinNames(submittersNames);
        const note = 'Previously submitted reports will remain available for approval in your Inbox.';
        return {
            one: `removed you from ${joined}'s approval workflow and expense chat. ${note}`,
            other: `removed you from ${joined}'s approval workflows and expense chats. ${note}`,
        };
    },
    removedReportFieldOption: ({fieldName, optionName}: {fieldName: string; optionName: string}) =>
        `removed the option "${optionName}" from the report field "${fieldName}"`,
    setCategoryName: ({oldName, newName}: {oldName: string; newName: string}) => `renamed the category "${oldName}" to "${newName}"`,
    // Despite its name it works for any setting, because fieldName supplies the subject. It is
    // inserted without quotes and should include its own article, as in "the approval mode".
    updateApprovalMode: ({oldValue, newValue, fieldName}: {oldValue: string; newValue: string; fieldName: string}) =>
        `changed ${fieldName} to "${newValue}" (previously "${oldValue}")`,
    // field is the kind of thing the rule applies to and name is the particular one, as in: the
    // approver for the category "Travel".
    updateApprovalRule: ({field, name, oldApproverEmail, oldApproverName, newApproverEmail, newApproverName}: ApprovalRuleChange) =>
        `changed the approver for the ${field} "${name}" to ${person(newApproverEmail, newApproverName)} (previously ${person(oldApproverEmail, oldApproverName)})`,
    // Takes only the old state and treats the new one as its opposite: true gives "not required
    // (previously required)".
    updateAreCommentsRequired: ({oldValue, categoryName}: {oldValue: boolean; categoryName: string}) =>
        `changed the description of the category "${categoryName}" to ${oldValue ? 'not required (previously required)' : 'required (previously not required)'}`,
    // The verb is the reverse of oldValue, since the message reports a toggle: a category that was
    // enabled has now been disabled.
    updateCategory: ({oldValue, categoryName}: {oldValue: boolean; categoryName: string}) =>
        `${oldValue ? 'disabled' : 'enabled'} the category "${categoryName}"`,
    // Does not go through change, because a new type is always supplied and the values are shown
    // without quotes. When there is no old value, previously adds nothing.
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}: {oldValue?: string; newValue: string; categoryName: string}) =>
        `changed the limit type of the category "${categoryName}" to ${newValue}${previously(oldValue)}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}: {oldValue?: string; newValue?: string; categoryName: string}) =>
        change(`the GL code of the category "${categoryName}"`, oldValue, newValue),
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}: {oldValue?: string; newValue: string; categoryName: string}) =>
        `changed the receipt requirement of the category "${categoryName}" to ${newValue}${previously(oldValue)}`,
    // Both amounts may be missing: without a new one, change reports the limit as removed. Amounts
    // are strings, so currency formatting happens before the call.
    updateCategoryMaxExpenseAmount: ({
        oldAmount,
        newAmount,
        categoryName,
    }: {
        oldAmount?: string;
        newAmount?: string;
        categoryName: string;
    }) => change(`the maximum amount of the category "${categoryName}"`, oldAmount, newAmount),
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}: {oldValue?: string; newValue?: string; categoryName: string}) =>
        change(`the payroll code of the category "${categoryName}"`, oldValue, newValue),
    // updatedField is printed as it is, so it must be a readable word and not an internal code.
    updateCustomUnit: ({
        customUnitName,
        oldValue,
        newValue,
        updatedField,
    }: {
        customUnitName: string;
        oldValue: string;
        newValue: string;
        updatedField: string;
    }) => `changed the ${updatedField} of ${customUnitName} to "${newValue}" (previously "${oldValue}")`,
    updateCustomUnitTaxEnabled: ({newValue}: {newValue: boolean}) => `${newValue ? 'enabled' : 'disabled'} tax tracking on distance rates`,
    updateDescription: ({oldValue, newValue}: {oldValue?: string; newValue?: string}) =>
        change('the description of this workspace', oldValue, newValue),
    // The unit is part of the subject, so the values stay bare numbers: 30 to 60 gives: changed
    // the maximum expense age (days) to "60" (previously "30").
    updateMaxExpenseAge: ({oldValue, newValue}: {oldValue?: string | number; newValue?: string | number}) =>
        change('the maximum expense age (days)', oldValue, newValue),
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}: {oldValue?: string; newValue?: string}) =>
        change('the amount above which receipts are required', oldValue, newValue),
    updateMonthlyOffset: ({oldValue, newValue}: {oldValue?: string; newValue?: string}) =>
        change('the monthly report submission date', oldValue, newValue),
    // Covers the moment when every option ends up in the same state, either through one bulk
    // action or through the last single toggle.
    updateReportFieldAllOptionsDisabled: ({
        fieldName,
        optionName,
        allEnabled,
        toggledOptionsCount = 0,
    }: {
        fieldName: string;
        optionName: string;
        allEnabled: boolean;
        /**
         * When left out, the count becomes 0 and the single-option wording is used.
         */
        toggledOptionsCount?: number;
    }) => {
        const verb = allEnabled ? 'enabled' : 'disabled';
        // Two or more toggles count as a bulk action and optionName is not mentioned. For 0 or 1
        // the option is named and the effect added: disabled the option "A" of the report field
        // "Region", making all options disabled.
        return toggledOptionsCount > 1
            ? `${verb} all options of the report field "${fieldName}"`
            : `${verb} the option "${optionName}" of the report field "${fieldName}", making all options ${verb}`;
    },
    updateReportFieldDefaultValue: ({fieldName, defaultValue}: {fieldName: string; defaultValue: string}) =>
        `set the default value of the report field "${fieldName}" to "${defaultValue}"`,
    // Reports one option's new state and says nothing about the others;
    // updateReportFieldAllOptionsDisabled covers the case where all now match.
    updateReportFieldOptionDisabled: ({
        fieldName,
        optionName,
        optionEnabled,
    }: {
        fieldName: string;
        optionName: string;
        optionEnabled: boolean;
    }) => `${optionEnabled ? 'enabled' : 'disabled'} the option "${optionName}" of the report field "${fieldName}"`,
    // oldValue is optional, so a first-time value reads "set" instead of "changed", with no
    // previous value shown.
    updateTag: ({
        tagListName,
        tagName,
        oldValue,
        newValue,
        updatedField,
    }: {
        tagListName: string;
        tagName: string;
        oldValue?: string;
        newValue: string;
        updatedField: string;
    }) => change(`the ${updatedField} of the tag "${tagName}" in the list "${tagListName}"`, oldValue, newValue),
    // Uses the new state, unlike updateCategory, which works from the old one. A missing enabled
    // reads as disabled.
    updateTagEnabled: ({tagListName, tagName, enabled}: {tagListName: string; tagName: string; enabled?: boolean}) =>
        `${enabled ? 'enabled' : 'disabled'} the tag "${tagName}" in the list "${tagListName}"`,
    updateTagName: ({tagListName, oldName, newName}: {tagListName: string; oldName: string; newName: string}) =>
        `renamed the tag "${oldName}" to "${newName}" in the list "${tagListName}"`,
    // The wording depends on updatedField, since a rename, a new code or rate, and an on/off
    // switch each need a different sentence.
    updateTax: ({
        taxName,
        oldValue,
        newValue,
        updatedField,
    }: {
        taxName: string;
        oldValue?: string | boolean | number;
        newValue?: string | boolean | number;
        updatedField?: string;
    }) => {
        switch (updatedField) {
            case 'name':
                // taxName is left out because the old and new names already identify the tax. A
                // missing value prints as empty quotes rather than the word "undefined".
                return `renamed the tax "${oldValue ?? ''}" to "${newValue ?? ''}"`;
            case 'code':
            case 'rate':
                // code and rate share this sentence because the field name itself fits into it:
                // changed the tax rate for "VAT" from "5%" to "10%".
                return `changed the tax ${updatedField} for "${taxName}" from "${oldValue ?? ''}" to "${newValue ?? ''}"`;
            case 'enabled':
                // Only oldValue is read, by truthiness, and the verb is its reverse: true gives
                // "disabled", while false or undefined gives "enabled".
                return `${oldValue ? 'disabled' : 'enabled'} the tax "${taxName}"`;
            default:
                // An unknown or missing field yields an empty string, so a caller has to cope with
                // having no text to show.
                return '';
        }
    },
    updatedCustomUnitRate: ({
        customUnitName,
        customUnitRateName,
        updatedField,
        oldValue,
        newValue,
    }: {
        customUnitName: string;
        customUnitRateName: string;
        updatedField: string;
        oldValue: string;
        newValue: string;
    }) => `changed the ${updatedField} of the ${customUnitName} rate "${customUnitRateName}" to "${newValue}" (previously "${oldValue}")`,
    // The portions are numbers and are printed without a percent sign.
    updatedCustomUnitTaxClaimablePercentage: ({
        customUnitRateName,
        oldValue,
        newValue,
    }: {
        customUnitRateName: string;
        oldValue?: number;
        newValue: number;
    }) => change(`the tax reclaimable portion of the distance rate "${customUnitRateName}"`, oldValue, newValue),
    // Adds the percentages to the rate names before change compares old with new, so both appear
    // inside the quotes. An absent or empty oldValue skips withPercentage and reaches change as it
    // is, which keeps a percentage from being attached to a rate that was never there.
    updatedCustomUnitTaxRateExternalID: ({
        customUnitRateName,
        oldValue,
        newValue,
        oldTaxPercentage,
        newTaxPercentage,
    }: CustomUnitTaxRateChange) =>
        change(
            `the tax rate of the distance rate "${customUnitRateName}"`,
            oldValue && withPercentage(oldValue, oldTaxPercentage),
            withPercentage(newValue, newTaxPercentage),
        ),
    updatedDescriptionHint: ({oldValue, newValue, categoryName}: {oldValue?: string; newValue?: string; categoryName: string}) =>
        change(`the description hint of the category "${categoryName}"`, oldValue, newValue),
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}: {oldFrequency: string; newFrequency: string}) =>
        `changed the automatic submission frequency to "${newFrequency}" (previously "${oldFrequency}")`,
    workspaceName: 'the name of this workspace',
};
