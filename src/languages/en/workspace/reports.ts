export const reports = {
    customNameDescription: 'Custom name description',
    customNameEmailPhoneExample: 'Member’s email or phone: {report:submit:from}',
    customNameInputLabel: 'Custom name input label',
    customNameReportIDExample: 'Report ID: {report:id}',
    customNameStartDateExample: 'Report start date: {report:startdate}',
    customNameTitle: 'Default report title',
    customNameTotalExample: 'Total: {report:total}.',
    customNameWorkspaceNameExample: 'Workspace name: {report:workspacename}',
    customReportNamesSubtitle: 'Custom report names subtitle',
    preventMembersFromChangingCustomNamesTitle: 'Prevent members from changing custom report names',
    reportsCustomTitleExamples: 'Reports custom title examples',
};
