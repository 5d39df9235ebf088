/*
 * Maps screen names to functions that import their pages, covering the workspace list, creation,
 * overview and members. A page's module is requested when its function is called, not when this
 * map is read. The pages in `listPages` are spread first, so an entry here would win over one of
 * the same name there.
 */
import SCREENS from '@src/constants/SCREENS';
import {listPages} from './listScreens';

const {WORKSPACE} = SCREENS;

export {adminPages} from './adminScreens';

/** The workspaces tab: the list, and the pages of each workspace. */
export const workspacePages = {
    ...listPages,
    [SCREENS.WORKSPACES_LIST]: () => import('./list/WorkspacesListPage'),
    [WORKSPACE.INITIAL]: () => import('./sidebar/WorkspaceInitialPage'),
    [WORKSPACE.NEW]: () => import('./creation/WorkspaceConfirmationPage'),
    // The travel flow has its own screen name but opens the same page as `WORKSPACE.NEW`, so a
    // change to that page affects both.
    [SCREENS.TRAVEL.WORKSPACE_CONFIRMATION]: () => import('./creation/WorkspaceConfirmationPage'),
    [SCREENS.CURRENCY_SELECTION]: () => import('./creation/CurrencySelectionPage'),
    [WORKSPACE.PROFILE]: () => import('./overview/WorkspaceOverviewPage'),
    [WORKSPACE.NAME]: () => import('./overview/WorkspaceNamePage'),
    [WORKSPACE.DESCRIPTION]: () => import('./overview/WorkspaceDescriptionPage'),
    [WORKSPACE.CURRENCY]: () => import('./overview/WorkspaceOverviewCurrencyPage'),
    [WORKSPACE.ADDRESS]: () => import('./overview/WorkspaceOverviewAddressPage'),
    [WORKSPACE.MEMBERS]: () => import('./members/WorkspaceMembersPage'),
    // The member pages below have separate entries, so each can be opened by its own address
    // without loading the others first.
    [WORKSPACE.MEMBER_DETAILS]: () => import('./members/WorkspaceMemberDetailsPage'),
    [WORKSPACE.MEMBER_ROLE]: () => import('./members/WorkspaceMemberRolePage'),
    [WORKSPACE.MEMBER_CUSTOM_FIELD]: () => import('./members/WorkspaceMemberCustomFieldPage'),
    [WORKSPACE.INVITE]: () => import('./members/WorkspaceInvitePage'),
    [WORKSPACE.INVITE_MESSAGE]: () => import('./members/WorkspaceInviteMessagePage'),
};
