/**
 * Supplies English wording for report action entries, for comment, creation and edit failures, and
 * for the prompt about an empty new report. Fixed messages are plain strings, while messages with
 * variable parts are functions that take one object of named values and return a finished string.
 * These functions keep no state and insert their values exactly as given, so the caller has to
 * format, translate or escape a value beforehand. A caller must also know which kind a key holds,
 * because turning a string into a function changes how it is used.
 */
export const report = {
    actions: {
        error: {
            invalidCredentials: 'Invalid credentials',
        },
        type: {
            // The role is inserted unchanged after the email, so an internal role code would be
            // shown as it is unless the caller passes a readable name.
            addEmployee: ({email, role}: {email: string; role: string}) => `Add employee ${email} ${role}`,
            // The new value comes before the old one: fieldName "Tag", newValue "B" and oldValue
            // "A" give "Change field Tag B A". Arguments are matched by name, so their order at
            // the call doesn't matter.
            changeField: ({fieldName, newValue, oldValue}: {fieldName: string; newValue: string; oldValue: string}) =>
                `Change field ${fieldName} ${newValue} ${oldValue}`,
            // Has no slot for an old value. Passing an empty oldValue to changeField instead would
            // leave a trailing space in the text.
            changeFieldEmpty: ({fieldName, newValue}: {fieldName: string; newValue: string}) =>
                `Change field empty ${fieldName} ${newValue}`,
            exportedToCSV: 'Exported to csv',
            exportedToIntegration: {
                // The label is the only variable part, so "Acme" gives "Automatic Acme"; an empty
                // label leaves the trailing space.
                automatic: ({label}: {label: string}) => `Automatic ${label}`,
                automaticActionOne: ({label}: {label: string}) => `Automatic action one ${label}`,
                automaticActionThree: 'Automatic action three',
                automaticActionTwo: 'Automatic action two',
                manual: ({label}: {label: string}) => `Manual ${label}`,
                nonReimbursableLink: 'Non reimbursable link',
                pending: ({label}: {label: string}) => `Pending ${label}`,
                reimburseableLink: 'Reimburseable link',
            },
            // The error message is inserted whole, ahead of the label and the link, so a long one
            // pushes both towards the end of the text.
            integrationSyncFailed: ({
                errorMessage,
                label,
                workspaceAccountingLink,
            }: {
                errorMessage: string;
                label: string;
                workspaceAccountingLink: string;
            }) => `Integration sync failed ${errorMessage} ${label} ${workspaceAccountingLink}`,
            // The link text and its URL are placed side by side as ordinary text. No anchor is
            // built here, so the result isn't clickable by itself.
            integrationsMessage: ({
                errorMessage,
                label,
                linkText,
                linkURL,
            }: {
                errorMessage: string;
                label: string;
                linkText: string;
                linkURL: string;
            }) => `Integrations message ${errorMessage} ${label} ${linkText} ${linkURL}`,
            leftWorkspace: ({nameOrEmail}: {nameOrEmail: string}) => `Left workspace ${nameOrEmail}`,
            managerAttachReceipt: 'Manager attach receipt',
            managerDetachReceipt: 'Manager detach receipt',
            // The amount is a string because no number formatting happens here: amount "12.50" and
            // currency "USD" end the text with "12.50 USD".
            markedReimbursedFromIntegration: ({amount, currency}: {amount: string; currency: string}) =>
                `Marked reimbursed from integration ${amount} ${currency}`,
            outdatedBankAccount: 'Outdated bank account',
            reimbursementACHBounce: 'Reimbursement achbounce',
            reimbursementACHCancelled: 'Reimbursement achcancelled',
            reimbursementAccountChanged: 'Reimbursement account changed',
            reimbursementDelayed: 'Reimbursement delayed',
            removeMember: ({email, role}: {email: string; role: string}) => `Remove member ${email} ${role}`,
            selectedForRandomAudit: 'Selected for random audit',
            share: ({to}: {to: string}) => `Share ${to}`,
            takeControl: 'Take control',
            unshare: ({to}: {to: string}) => `Unshare ${to}`,
            // The email stands between the two roles: currentRole "member", email "ann" and
            // newRole "admin" give "Update role member ann admin".
            updateRole: ({currentRole, email, newRole}: {currentRole: string; email: string; newRole: string}) =>
                `Update role ${currentRole} ${email} ${newRole}`,
            updatedCustomField1: 'Updated custom field1',
            updatedCustomField2: 'Updated custom field2',
        },
    },
    connectionSettings: 'Connection settings',
    genericAddCommentFailureMessage: 'Generic add comment failure message',
    genericCreateReportFailureMessage: 'Generic create report failure message',
    genericUpdateReportFieldFailureMessage: 'Generic update report field failure message',
    genericUpdateReportNameEditFailureMessage: 'Generic update report name edit failure message',
    newReport: {
        createReport: 'Create report',
        // The workspace name is required by the type and no default is filled in here, so a caller
        // without a name has to choose a substitute first.
        emptyReportConfirmationPrompt: ({workspaceName}: {workspaceName: string}) => `Empty report confirmation prompt ${workspaceName}`,
        emptyReportConfirmationPromptLink: 'Empty report confirmation prompt link',
        emptyReportConfirmationTitle: 'Empty report confirmation title',
        genericWorkspaceName: 'Generic workspace name',
    },
};
