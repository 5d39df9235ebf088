/**
 * Panes as a table: each row is the name of a screen and its path. The table is its own stack, and gives names, routes and loaders:
 *
 *     const taxPanes = {WORKSPACE_TAX_NAME: 'workspaces/:policyID/tax/:taxID/name', ...} as const;
 *
 *     export const workspacesScreens = {...screensOf(taxPanes)};    // SCREENS.WORKSPACE_TAX_NAME
 *     export const workspacesRoutes = {...routesOf(taxPanes)};      // ROUTES.WORKSPACE_TAX_NAME.getRoute(policyID, taxID, backTo)
 *     export const workspacesStacks = {WORKSPACE: {...taxPanes}};
 *     export const taxPages = pagesOf(taxPanes, () => import('./TaxSettingPage'));    // in `pages/<area>/screens.ts`
 */
import {route} from './route';

type Panes = Record<string, string>;

const mapRows = (panes: Panes, valueOf: (name: string, path: string) => unknown) =>
    Object.fromEntries(Object.entries(panes).map(([name, path]) => [name, valueOf(name, path)]));

export const screensOf = <Table extends Panes>(panes: Table) => mapRows(panes, (name) => name) as {readonly [Name in keyof Table]: Name};

export const routesOf = <Table extends Panes>(panes: Table) =>
    mapRows(panes, (_name, path) => route(path)) as {readonly [Name in keyof Table]: ReturnType<typeof route<Table[Name]>>};

/** One page draws all panes of the table, and tells them apart by `route.name`. */
export const pagesOf = <Table extends Panes, Loader>(panes: Table, load: Loader) =>
    mapRows(panes, () => load) as Record<keyof Table, Loader>;
