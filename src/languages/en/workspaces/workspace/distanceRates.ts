/**
 * Provides the English wording for managing a workspace's distance rates, including the errors and
 * the notice that at least one rate must stay enabled. Entries that depend on how many rates are
 * selected return a one and an other form, and the choice between them is left to the caller.
 */
export const distanceRates = {
    addRate: 'Add rate',
    // Neither form contains a number, so both are fixed strings and no count is passed in.
    areYouSureDelete: () => ({one: 'Are you sure you want to delete this rate?', other: 'Are you sure you want to delete these rates?'}),
    centrallyManage: 'Centrally manage rates, track in miles or kilometers, and set a default category.',
    deleteDistanceRate: 'Delete distance rate',
    deleteRates: () => ({one: 'Delete rate', other: 'Delete rates'}),
    disableRates: () => ({one: 'Disable rate', other: 'Disable rates'}),
    distance: 'Distance',
    enableRate: 'Enable rate',
    enableRates: () => ({one: 'Enable rate', other: 'Enable rates'}),
    errors: {
        existingRateName: 'A distance rate with this name already exists',
        rateNameRequired: 'Rate name is required',
    },
    findRate: 'Find rate',
    oopsNotSoFast: 'Oops! Not so fast...',
    rate: 'Rate',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Taxes must be enabled on the workspace to use this feature. Head over to <a href="#">More features</a> to make that change.</muted-text>',
    trackTax: 'Track tax',
    unit: 'Unit',
    workspaceNeeds: 'A workspace needs at least one enabled distance rate.',
};
