/** Panes of a workspace's company cards. */
export const companyCardPanes = {
    WORKSPACE_COMPANY_CARDS_ADD_NEW: 'workspaces/:policyID/company-cards/add-card-feed',
    WORKSPACE_COMPANY_CARDS_SETTINGS_FEED_NAME: 'workspaces/:policyID/company-cards/settings/feed-name',
    WORKSPACE_COMPANY_CARDS_SETTINGS_STATEMENT_CLOSE_DATE: 'workspaces/:policyID/company-cards/settings/statement-close-date',
    WORKSPACE_COMPANY_CARDS_BANK_CONNECTION: 'workspaces/:policyID/company-cards/:feed/bank-connection',
    WORKSPACE_COMPANY_CARD_NAME: 'workspaces/:policyID/company-cards/:bank/:cardID/name',
    WORKSPACE_COMPANY_CARD_EXPORT: 'workspaces/:policyID/company-cards/:bank/:cardID/export',
} as const;
