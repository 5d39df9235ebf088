import SCREENS from '@src/constants/SCREENS';

const {WORKSPACE} = SCREENS;

export {adminPages} from './adminScreens';

/** The workspaces tab: the list, and the pages of each workspace. */
export const workspacePages = {
    [SCREENS.WORKSPACES_LIST]: () => import('./list/WorkspacesListPage'),
    [WORKSPACE.INITIAL]: () => import('./sidebar/WorkspaceInitialPage'),
    [WORKSPACE.NEW]: () => import('./creation/WorkspaceConfirmationPage'),
    [SCREENS.CURRENCY_SELECTION]: () => import('./creation/CurrencySelectionPage'),
    [WORKSPACE.PROFILE]: () => import('./overview/WorkspaceOverviewPage'),
    [WORKSPACE.NAME]: () => import('./overview/WorkspaceNamePage'),
    [WORKSPACE.DESCRIPTION]: () => import('./overview/WorkspaceDescriptionPage'),
    [WORKSPACE.CURRENCY]: () => import('./overview/WorkspaceOverviewCurrencyPage'),
    [WORKSPACE.ADDRESS]: () => import('./overview/WorkspaceOverviewAddressPage'),
    [WORKSPACE.MEMBERS]: () => import('./members/WorkspaceMembersPage'),
    [WORKSPACE.MEMBER_DETAILS]: () => import('./members/WorkspaceMemberDetailsPage'),
    [WORKSPACE.MEMBER_ROLE]: () => import('./members/WorkspaceMemberRolePage'),
    [WORKSPACE.MEMBER_CUSTOM_FIELD]: () => import('./members/WorkspaceMemberCustomFieldPage'),
    [WORKSPACE.INVITE]: () => import('./members/WorkspaceInvitePage'),
    [WORKSPACE.INVITE_MESSAGE]: () => import('./members/WorkspaceInviteMessagePage'),
    [WORKSPACE.CATEGORIES]: () => import('./codes/WorkspaceCategoriesPage'),
    [WORKSPACE.CATEGORIES_SETTINGS]: () => import('./codes/WorkspaceCategoriesSettingsPage'),
    [WORKSPACE.CATEGORY_SETTINGS]: () => import('./codes/CategorySettingsPage'),
    [WORKSPACE.CATEGORY_CREATE]: () => import('./codes/CategoryNamePage'),
    [WORKSPACE.CATEGORY_EDIT]: () => import('./codes/CategoryNamePage'),
    [WORKSPACE.CATEGORY_APPROVER]: () => import('./codes/CategoryApproverPage'),
    [WORKSPACE.CATEGORY_GL_CODE]: () => import('./codes/CategoryGLCodePage'),
    [WORKSPACE.TAGS]: () => import('./codes/WorkspaceTagsPage'),
    [WORKSPACE.TAGS_SETTINGS]: () => import('./codes/WorkspaceTagsSettingsPage'),
    [WORKSPACE.TAG_LIST_VIEW]: () => import('./codes/WorkspaceTagListViewPage'),
    [WORKSPACE.TAG_LIST_NAME]: () => import('./codes/WorkspaceEditTagsPage'),
    [WORKSPACE.TAG_SETTINGS]: () => import('./codes/TagSettingsPage'),
    [WORKSPACE.TAG_CREATE]: () => import('./codes/TagNamePage'),
    [WORKSPACE.TAG_EDIT]: () => import('./codes/TagNamePage'),
    [WORKSPACE.TAG_APPROVER]: () => import('./codes/TagApproverPage'),
    [WORKSPACE.TAG_GL_CODE]: () => import('./codes/TagGLCodePage'),
};
