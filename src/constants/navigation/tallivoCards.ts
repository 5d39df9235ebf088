/**
 * Maps screen names to path templates that share one prefix, so editing `PAGE` moves every pane
 * together. `as const` keeps the joined paths as literal types, from which `routesOf` can derive
 * builder arguments.
 */
const PAGE = 'workspaces/:policyID/tallivo-card';

/** The panes of a workspace's programme of own cards. */
export const tallivoCardPanes = {
    WORKSPACE_TALLIVO_CARD_BANK_ACCOUNT: `${PAGE}/choose-bank-account`,
    WORKSPACE_TALLIVO_CARD_SELECT_FEED: `${PAGE}/select-feed`,
    WORKSPACE_TALLIVO_CARD_SETTINGS: `${PAGE}/settings`,
    WORKSPACE_TALLIVO_CARD_SETTINGS_ACCOUNT: `${PAGE}/settings/account`,
    WORKSPACE_TALLIVO_CARD_SETTINGS_FREQUENCY: `${PAGE}/settings/frequency`,
    WORKSPACE_TALLIVO_CARD_NAME: `${PAGE}/:cardID/edit/name`,
    WORKSPACE_TALLIVO_CARD_LIMIT: `${PAGE}/:cardID/edit/limit`,
    WORKSPACE_TALLIVO_CARD_LIMIT_TYPE: `${PAGE}/:cardID/edit/limit-type`,
} as const;
