export const workspaceActions = {
    addCategory: ({categoryName}: {categoryName: string}) => `Add category ${categoryName}`,
    addTag: ({tagListName, tagName}: {tagListName: string; tagName: string}) => `Add tag ${tagListName} ${tagName}`,
    addTax: ({taxName}: {taxName: string}) => `Add tax ${taxName}`,
    addedReportFieldOption: ({fieldName, optionName}: {fieldName: string; optionName: string}) =>
        `Added report field option ${fieldName} ${optionName}`,
    deleteCategory: ({categoryName}: {categoryName: string}) => `Delete category ${categoryName}`,
    deleteMultipleTags: ({count, tagListName}: {count: number; tagListName: string}) => `Delete multiple tags ${count} ${tagListName}`,
    deleteTag: ({tagListName, tagName}: {tagListName: string; tagName: string}) => `Delete tag ${tagListName} ${tagName}`,
    deleteTax: ({taxName}: {taxName: string}) => `Delete tax ${taxName}`,
    preventSelfApproval: ({oldValue, newValue}: {oldValue: string; newValue: string}) => `Prevent self approval ${oldValue} ${newValue}`,
    removedFromApprovalWorkflow: ({submittersNames}: {submittersNames: string}) => ({
        one: `Removed from approval workflow ${submittersNames}`,
        other: `Removed from approval workflow ${submittersNames}`,
    }),
    removedReportFieldOption: ({fieldName, optionName}: {fieldName: string; optionName: string}) =>
        `Removed report field option ${fieldName} ${optionName}`,
    setCategoryName: ({oldName, newName}: {oldName: string; newName: string}) => `Set category name ${oldName} ${newName}`,
    updateApprovalMode: ({oldValue, newValue, fieldName}: {oldValue: string; newValue: string; fieldName: string}) =>
        `Update approval mode ${oldValue} ${newValue} ${fieldName}`,
    updateApprovalRule: ({
        field,
        name,
        oldApproverEmail,
        oldApproverName,
        newApproverEmail,
        newApproverName,
    }: {
        field: string;
        name: string;
        oldApproverEmail: string;
        oldApproverName: string;
        newApproverEmail: string;
        newApproverName: string;
    }) => `Update approval rule ${field} ${name} ${oldApproverEmail} ${oldApproverName} ${newApproverEmail} ${newApproverName}`,
    updateAreCommentsRequired: ({oldValue, categoryName}: {oldValue: string; categoryName: string}) =>
        `Update are comments required ${oldValue} ${categoryName}`,
    updateCategory: ({oldValue, categoryName}: {oldValue: string; categoryName: string}) => `Update category ${oldValue} ${categoryName}`,
    updateCategoryExpenseLimitType: ({oldValue, newValue, categoryName}: {oldValue: string; newValue: string; categoryName: string}) =>
        `Update category expense limit type ${oldValue} ${newValue} ${categoryName}`,
    updateCategoryGLCode: ({oldValue, newValue, categoryName}: {oldValue: string; newValue: string; categoryName: string}) =>
        `Update category glcode ${oldValue} ${newValue} ${categoryName}`,
    updateCategoryMaxAmountNoReceipt: ({oldValue, newValue, categoryName}: {oldValue: string; newValue: string; categoryName: string}) =>
        `Update category max amount no receipt ${oldValue} ${newValue} ${categoryName}`,
    updateCategoryMaxExpenseAmount: ({oldAmount, newAmount, categoryName}: {oldAmount: string; newAmount: string; categoryName: string}) =>
        `Update category max expense amount ${oldAmount} ${newAmount} ${categoryName}`,
    updateCategoryPayrollCode: ({oldValue, newValue, categoryName}: {oldValue: string; newValue: string; categoryName: string}) =>
        `Update category payroll code ${oldValue} ${newValue} ${categoryName}`,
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
    }) => `Update custom unit ${customUnitName} ${oldValue} ${newValue} ${updatedField}`,
    updateCustomUnitTaxEnabled: ({newValue}: {newValue: string}) => `Update custom unit tax enabled ${newValue}`,
    updateMaxExpenseAge: ({oldValue, newValue}: {oldValue: string; newValue: string}) => `Update max expense age ${oldValue} ${newValue}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}: {oldValue: string; newValue: string}) =>
        `Update max expense amount no receipt ${oldValue} ${newValue}`,
    updateMonthlyOffset: ({oldValue, newValue}: {oldValue: string; newValue: string}) => `Update monthly offset ${oldValue} ${newValue}`,
    updateReportFieldAllOptionsDisabled: ({
        fieldName,
        optionName,
        allEnabled,
        toggledOptionsCount,
    }: {
        fieldName: string;
        optionName: string;
        allEnabled: boolean;
        toggledOptionsCount: number;
    }) => `Update report field all options disabled ${fieldName} ${optionName} ${allEnabled} ${toggledOptionsCount}`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}: {fieldName: string; defaultValue: string}) =>
        `Update report field default value ${fieldName} ${defaultValue}`,
    updateReportFieldOptionDisabled: ({
        fieldName,
        optionName,
        optionEnabled,
    }: {
        fieldName: string;
        optionName: string;
        optionEnabled: boolean;
    }) => `Update report field option disabled ${fieldName} ${optionName} ${optionEnabled}`,
    updateTag: ({
        tagListName,
        tagName,
        oldValue,
        newValue,
        updatedField,
    }: {
        tagListName: string;
        tagName: string;
        oldValue: string;
        newValue: string;
        updatedField: string;
    }) => `Update tag ${tagListName} ${tagName} ${oldValue} ${newValue} ${updatedField}`,
    updateTagEnabled: ({tagListName, tagName, enabled}: {tagListName: string; tagName: string; enabled: boolean}) =>
        `Update tag enabled ${tagListName} ${tagName} ${enabled}`,
    updateTagName: ({tagListName, oldName, newName}: {tagListName: string; oldName: string; newName: string}) =>
        `Update tag name ${tagListName} ${oldName} ${newName}`,
    updateTax: ({taxName, oldValue, newValue, updatedField}: {taxName: string; oldValue: string; newValue: string; updatedField: string}) =>
        `Update tax ${taxName} ${oldValue} ${newValue} ${updatedField}`,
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
    }) => `Updated custom unit rate ${customUnitName} ${customUnitRateName} ${updatedField} ${oldValue} ${newValue}`,
    updatedCustomUnitTaxClaimablePercentage: ({
        customUnitRateName,
        oldValue,
        newValue,
    }: {
        customUnitRateName: string;
        oldValue: string;
        newValue: string;
    }) => `Updated custom unit tax claimable percentage ${customUnitRateName} ${oldValue} ${newValue}`,
    updatedCustomUnitTaxRateExternalID: ({
        customUnitRateName,
        oldValue,
        newValue,
        oldTaxPercentage,
        newTaxPercentage,
    }: {
        customUnitRateName: string;
        oldValue: string;
        newValue: string;
        oldTaxPercentage: string;
        newTaxPercentage: string;
    }) => `Updated custom unit tax rate external id ${customUnitRateName} ${oldValue} ${newValue} ${oldTaxPercentage} ${newTaxPercentage}`,
    updatedDescriptionHint: ({oldValue, newValue, categoryName}: {oldValue: string; newValue: string; categoryName: string}) =>
        `Updated description hint ${oldValue} ${newValue} ${categoryName}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}: {oldFrequency: string; newFrequency: string}) =>
        `Updated workspace frequency action ${oldFrequency} ${newFrequency}`,
};
