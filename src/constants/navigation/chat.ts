/** The inbox, reports, rooms, tasks and people. */
import {getAttachmentModalScreenRoute, type AttachmentParams} from './attachment';
import {getUrlWithBackToParam, route, withQuery, type RouteValue} from './route';

/**
 * Screen names, whose string values serve as the computed keys of `chatStacks`. `as const` keeps
 * each value a literal type, so those keys stay exact names instead of widening to `string`.
 * Within one stack the values must differ: two equal names would be the same object key, and the
 * later path would silently replace the earlier. Refer to a screen through its constant, since the
 * value can't be derived from the key: `NEW_CHAT.NEW_ROOM` is 'NewChat_Room' and
 * `REPORT_CHANGE_APPROVER.ADD_APPROVER` is 'ReportChangeApprover_Add'. Screens such as `HOME` and
 * `REPORT` have a name here but no place in a right-hand stack.
 */
export const chatScreens = {
    HOME: 'Home',
    REPORT: 'Report',
    REPORT_ATTACHMENTS: 'ReportAttachments',
    REPORT_ADD_ATTACHMENT: 'ReportAddAttachment',
    PROFILE_AVATAR: 'ProfileAvatar',
    REPORT_AVATAR: 'ReportAvatar',
    VALETOR: 'Valetor',
    NEW_CHAT: {
        ROOT: 'NewChat_Root',
        NEW_CHAT: 'NewChat_Chat',
        NEW_CHAT_CONFIRM: 'NewChat_Confirm',
        NEW_CHAT_EDIT_NAME: 'NewChat_EditName',
        NEW_ROOM: 'NewChat_Room',
    },
    PROFILE_ROOT: 'Profile_Root',
    REPORT_DETAILS: {
        ROOT: 'ReportDetails_Root',
        SHARE_CODE: 'ReportDetails_ShareCode',
    },
    REPORT_SETTINGS: {
        ROOT: 'ReportSettings_Root',
        NAME: 'ReportSettings_Name',
        NOTIFICATION_PREFERENCES: 'ReportSettings_NotificationPreferences',
        WRITE_CAPABILITY: 'ReportSettings_WriteCapability',
        VISIBILITY: 'ReportSettings_Visibility',
    },
    REPORT_DESCRIPTION_ROOT: 'ReportDescription_Root',
    REPORT_PARTICIPANTS: {
        ROOT: 'ReportParticipants_Root',
        INVITE: 'ReportParticipants_Invite',
        DETAILS: 'ReportParticipants_Details',
        ROLE: 'ReportParticipants_Role',
    },
    ROOM_MEMBERS: {
        ROOT: 'RoomMembers_Root',
        INVITE: 'RoomMembers_Invite',
        DETAILS: 'RoomMembers_Details',
    },
    REPORT_VERIFY_ACCOUNT: 'Report_VerifyAccount',
    REPORT_CHANGE_WORKSPACE_ROOT: 'ReportChangeWorkspace_Root',
    REPORT_CHANGE_APPROVER: {
        ROOT: 'ReportChangeApprover_Root',
        ADD_APPROVER: 'ReportChangeApprover_Add',
    },
    NEW_TASK: {
        ROOT: 'NewTask_Root',
        DETAILS: 'NewTask_Details',
        TITLE: 'NewTask_Title',
        DESCRIPTION: 'NewTask_Description',
        ASSIGNEE: 'NewTask_Assignee',
        SHARE_DESTINATION: 'NewTask_ShareDestination',
    },
    TASK: {
        TITLE: 'Task_Title',
        ASSIGNEE: 'Task_Assignee',
    },
    PRIVATE_NOTES: {
        LIST: 'PrivateNotes_List',
        EDIT: 'PrivateNotes_Edit',
    },
    FLAG_COMMENT_ROOT: 'FlagComment_Root',
    KEYBOARD_SHORTCUTS: 'KeyboardShortcuts_Root',
    SHARE: {
        ROOT: 'Share_Root',
        SHARE_DETAILS: 'Share_Details',
        SHARE_DETAILS_ATTACHMENT: 'Share_DetailsAttachment',
        SUBMIT_DETAILS: 'Share_SubmitDetails',
    },
} as const;

/**
 * Entries come in two shapes: a bare string is already the whole address, while an object holds
 * the template in `route` and a builder in `getRoute`. `chatStacks` reads the first directly and
 * the second through `.route`, so turning one shape into the other means changing its stack row
 * too. The return target follows all template parameters, optional ones included:
 * `ROOM_INVITE.getRoute('12', undefined, '/r/12')` gives 'r/12/invite?backTo=%2Fr%2F12', whereas
 * '/r/12' as second argument would be taken for the role. Some templates overlap:
 * 'r/12/participants/invite' also has the shape of 'r/:reportID/participants/:accountID'.
 */
export const chatRoutes = {
    HOME: 'home',
    REPORT: 'r',
    REPORT_WITH_ID: {
        route: 'r/:reportID/:reportActionID?',
        // Written by hand because a builder from `route()` takes only template parameters and a
        // return target, with no room for `referrer`. An undefined or empty `reportActionID` drops
        // its slash as well, so no trailing "/" is left. `withQuery` has to run first:
        // `getUrlWithBackToParam` looks for a "?" to choose its separator. For example,
        // `getRoute('12', '34', 'email', '/home')` gives 'r/12/34?referrer=email&backTo=%2Fhome',
        // and without the referrer 'r/12/34?backTo=%2Fhome'. The two IDs enter the path as they
        // are, while the query values are encoded.
        getRoute: (reportID: RouteValue, reportActionID?: string, referrer?: string, backTo?: string) =>
            getUrlWithBackToParam(withQuery(`r/${reportID}${reportActionID ? `/${reportActionID}` : ''}`, {referrer}), backTo),
    },
    REPORT_ATTACHMENTS: {
        route: 'attachment',
        // The template has no parameters, so everything the screen needs travels in the query.
        // `source` decides whether there is a query at all: when it is missing, the result is
        // plain 'attachment' and the other members are dropped with it. Members with a falsy
        // value, such as an `accountID` of 0, are left out too. The order is fixed by the helper,
        // not by the caller's object: `{source: 'a/b', reportID: '12', type: 'r'}` gives
        // 'attachment?source=a%2Fb&type=r&reportID=12'. Unlike the neighbouring builders, this one
        // takes no return target.
        getRoute: (params: AttachmentParams) => getAttachmentModalScreenRoute('attachment', params),
    },
    REPORT_ADD_ATTACHMENT: route('r/:reportID/attachment/add'),
    PROFILE_AVATAR: route('a/:accountID/avatar'),
    REPORT_AVATAR: route('r/:reportID/avatar'),
    VALETOR: 'valetor',
    NEW: 'new',
    NEW_CHAT: 'new/chat',
    NEW_CHAT_CONFIRM: 'new/chat/confirm',
    NEW_CHAT_EDIT_NAME: 'new/chat/confirm/name',
    NEW_ROOM: 'new/room',
    PROFILE: {
        route: 'a/:accountID',
        // The argument order differs from the order in the address: `backTo` comes second and
        // `login` third, yet `login` is written first because `withQuery` runs before the return
        // target is added. `getRoute(7, '/r/12', 'sam+1')` gives
        // 'a/7?login=sam%2B1&backTo=%2Fr%2F12'. Encoding matters for a login, since a raw "+" in a
        // query is commonly read back as a space. To pass a login without a return target, give
        // undefined as the second argument; both are strings, so the compiler won't notice a swap.
        getRoute: (accountID: RouteValue, backTo?: string, login?: string) =>
            getUrlWithBackToParam(withQuery(`a/${accountID}`, {login}), backTo),
    },
    REPORT_WITH_ID_DETAILS: route('r/:reportID/details'),
    REPORT_WITH_ID_DETAILS_SHARE_CODE: route('r/:reportID/details/shareCode'),
    REPORT_SETTINGS: route('r/:reportID/settings'),
    REPORT_SETTINGS_NAME: route('r/:reportID/settings/name'),
    REPORT_SETTINGS_NOTIFICATION_PREFERENCES: route('r/:reportID/settings/notification-preferences'),
    REPORT_SETTINGS_WRITE_CAPABILITY: route('r/:reportID/settings/who-can-post'),
    REPORT_SETTINGS_VISIBILITY: route('r/:reportID/settings/visibility'),
    REPORT_DESCRIPTION: route('r/:reportID/description'),
    REPORT_PARTICIPANTS: route('r/:reportID/participants'),
    REPORT_PARTICIPANTS_INVITE: route('r/:reportID/participants/invite'),
    REPORT_PARTICIPANTS_DETAILS: route('r/:reportID/participants/:accountID'),
    REPORT_PARTICIPANTS_ROLE: route('r/:reportID/participants/:accountID/role'),
    ROOM_MEMBERS: route('r/:reportID/members'),
    ROOM_INVITE: route('r/:reportID/invite/:role?'),
    ROOM_MEMBER_DETAILS: route('r/:reportID/members/:accountID'),
    REPORT_VERIFY_ACCOUNT: route('r/:reportID/verify-account'),
    REPORT_CHANGE_WORKSPACE: route('r/:reportID/change-workspace'),
    REPORT_CHANGE_APPROVER: route('r/:reportID/change-approver'),
    REPORT_CHANGE_APPROVER_ADD_APPROVER: route('r/:reportID/change-approver/add'),
    NEW_TASK: 'new/task',
    NEW_TASK_DETAILS: 'new/task/details',
    NEW_TASK_TITLE: 'new/task/title',
    NEW_TASK_DESCRIPTION: 'new/task/description',
    NEW_TASK_ASSIGNEE: 'new/task/assignee',
    NEW_TASK_SHARE_DESTINATION: 'new/task/share-destination',
    TASK_TITLE: route('r/:reportID/title'),
    TASK_ASSIGNEE: route('r/:reportID/assignee'),
    PRIVATE_NOTES_LIST: route('r/:reportID/notes'),
    PRIVATE_NOTES_EDIT: route('r/:reportID/notes/:accountID/edit'),
    FLAG_COMMENT: route('flag/:reportID/:reportActionID'),
    KEYBOARD_SHORTCUTS: 'keyboard-shortcuts',
    SHARE_ROOT: 'share/root',
    SHARE_DETAILS: route('share/share-details/:reportOrAccountID'),
    SHARE_DETAILS_ATTACHMENT: 'share/attachment',
    SHARE_SUBMIT_DETAILS: route('share/submit-details/:reportOrAccountID'),
} as const;

/** Right-hand panes: each stack's screens in order, with their paths. */
export const chatStacks = {
    SHARE: {
        [chatScreens.SHARE.ROOT]: chatRoutes.SHARE_ROOT,
        [chatScreens.SHARE.SHARE_DETAILS]: chatRoutes.SHARE_DETAILS.route,
        [chatScreens.SHARE.SUBMIT_DETAILS]: chatRoutes.SHARE_SUBMIT_DETAILS.route,
    },
    NEW_CHAT: {
        [chatScreens.NEW_CHAT.ROOT]: chatRoutes.NEW,
        [chatScreens.NEW_CHAT.NEW_CHAT]: chatRoutes.NEW_CHAT,
        [chatScreens.NEW_CHAT.NEW_CHAT_CONFIRM]: chatRoutes.NEW_CHAT_CONFIRM,
        [chatScreens.NEW_CHAT.NEW_CHAT_EDIT_NAME]: chatRoutes.NEW_CHAT_EDIT_NAME,
        [chatScreens.NEW_CHAT.NEW_ROOM]: chatRoutes.NEW_ROOM,
    },
    PROFILE: {
        [chatScreens.PROFILE_ROOT]: chatRoutes.PROFILE.route,
    },
    REPORT_DETAILS: {
        [chatScreens.REPORT_DETAILS.ROOT]: chatRoutes.REPORT_WITH_ID_DETAILS.route,
        [chatScreens.REPORT_DETAILS.SHARE_CODE]: chatRoutes.REPORT_WITH_ID_DETAILS_SHARE_CODE.route,
    },
    REPORT_SETTINGS: {
        [chatScreens.REPORT_SETTINGS.ROOT]: chatRoutes.REPORT_SETTINGS.route,
        [chatScreens.REPORT_SETTINGS.NAME]: chatRoutes.REPORT_SETTINGS_NAME.route,
        [chatScreens.REPORT_SETTINGS.NOTIFICATION_PREFERENCES]: chatRoutes.REPORT_SETTINGS_NOTIFICATION_PREFERENCES.route,
        [chatScreens.REPORT_SETTINGS.WRITE_CAPABILITY]: chatRoutes.REPORT_SETTINGS_WRITE_CAPABILITY.route,
        [chatScreens.REPORT_SETTINGS.VISIBILITY]: chatRoutes.REPORT_SETTINGS_VISIBILITY.route,
    },
    REPORT_DESCRIPTION: {
        [chatScreens.REPORT_DESCRIPTION_ROOT]: chatRoutes.REPORT_DESCRIPTION.route,
    },
    REPORT_PARTICIPANTS: {
        [chatScreens.REPORT_PARTICIPANTS.ROOT]: chatRoutes.REPORT_PARTICIPANTS.route,
        [chatScreens.REPORT_PARTICIPANTS.INVITE]: chatRoutes.REPORT_PARTICIPANTS_INVITE.route,
        [chatScreens.REPORT_PARTICIPANTS.DETAILS]: chatRoutes.REPORT_PARTICIPANTS_DETAILS.route,
        [chatScreens.REPORT_PARTICIPANTS.ROLE]: chatRoutes.REPORT_PARTICIPANTS_ROLE.route,
    },
    ROOM_MEMBERS: {
        [chatScreens.ROOM_MEMBERS.ROOT]: chatRoutes.ROOM_MEMBERS.route,
        [chatScreens.ROOM_MEMBERS.INVITE]: chatRoutes.ROOM_INVITE.route,
        [chatScreens.ROOM_MEMBERS.DETAILS]: chatRoutes.ROOM_MEMBER_DETAILS.route,
    },
    REPORT_VERIFY_ACCOUNT: {
        [chatScreens.REPORT_VERIFY_ACCOUNT]: chatRoutes.REPORT_VERIFY_ACCOUNT.route,
    },
    REPORT_CHANGE_WORKSPACE: {
        [chatScreens.REPORT_CHANGE_WORKSPACE_ROOT]: chatRoutes.REPORT_CHANGE_WORKSPACE.route,
    },
    REPORT_CHANGE_APPROVER: {
        [chatScreens.REPORT_CHANGE_APPROVER.ROOT]: chatRoutes.REPORT_CHANGE_APPROVER.route,
        [chatScreens.REPORT_CHANGE_APPROVER.ADD_APPROVER]: chatRoutes.REPORT_CHANGE_APPROVER_ADD_APPROVER.route,
    },
    NEW_TASK: {
        [chatScreens.NEW_TASK.ROOT]: chatRoutes.NEW_TASK,
        [chatScreens.NEW_TASK.DETAILS]: chatRoutes.NEW_TASK_DETAILS,
        [chatScreens.NEW_TASK.TITLE]: chatRoutes.NEW_TASK_TITLE,
        [chatScreens.NEW_TASK.DESCRIPTION]: chatRoutes.NEW_TASK_DESCRIPTION,
        [chatScreens.NEW_TASK.ASSIGNEE]: chatRoutes.NEW_TASK_ASSIGNEE,
        [chatScreens.NEW_TASK.SHARE_DESTINATION]: chatRoutes.NEW_TASK_SHARE_DESTINATION,
    },
    TASK_DETAILS: {
        [chatScreens.TASK.TITLE]: chatRoutes.TASK_TITLE.route,
        [chatScreens.TASK.ASSIGNEE]: chatRoutes.TASK_ASSIGNEE.route,
    },
    PRIVATE_NOTES: {
        [chatScreens.PRIVATE_NOTES.LIST]: chatRoutes.PRIVATE_NOTES_LIST.route,
        [chatScreens.PRIVATE_NOTES.EDIT]: chatRoutes.PRIVATE_NOTES_EDIT.route,
    },
    FLAG_COMMENT: {
        [chatScreens.FLAG_COMMENT_ROOT]: chatRoutes.FLAG_COMMENT.route,
    },
    KEYBOARD_SHORTCUTS: {
        [chatScreens.KEYBOARD_SHORTCUTS]: chatRoutes.KEYBOARD_SHORTCUTS,
    },
} as const;
