/*
 * Ties screen names to functions that import the page when called, so a page's module is asked for
 * only when its screen needs it.
 */
import SCREENS from '@src/constants/SCREENS';

/**
 * Participants and room members are separate screens served by the same three pages. These shared
 * loaders keep both sets on the same module; a change to one of them reaches both.
 */
const loadMembers = () => import('./MembersPage');
const loadInvite = () => import('./InvitePage');
const loadMember = () => import('./MemberPage');

/** What a report is, who is in it, and what the user notes down about it. */
export const reportDetailsPages = {
    [SCREENS.REPORT_DETAILS.ROOT]: () => import('./ReportDetailsPage'),
    [SCREENS.REPORT_DETAILS.SHARE_CODE]: () => import('./ReportShareCodePage'),
    [SCREENS.REPORT_CHANGE_WORKSPACE_ROOT]: () => import('./ReportChangeWorkspacePage'),
    [SCREENS.REPORT_DESCRIPTION_ROOT]: () => import('./ReportDescriptionPage'),
    [SCREENS.REPORT_PARTICIPANTS.ROOT]: loadMembers,
    [SCREENS.REPORT_PARTICIPANTS.INVITE]: loadInvite,
    [SCREENS.REPORT_PARTICIPANTS.DETAILS]: loadMember,
    [SCREENS.REPORT_PARTICIPANTS.ROLE]: () => import('./ReportParticipantRoleSelectionPage'),
    [SCREENS.ROOM_MEMBERS.ROOT]: loadMembers,
    [SCREENS.ROOM_MEMBERS.INVITE]: loadInvite,
    [SCREENS.ROOM_MEMBERS.DETAILS]: loadMember,
    [SCREENS.FLAG_COMMENT_ROOT]: () => import('./FlagCommentPage'),
    [SCREENS.PRIVATE_NOTES.LIST]: () => import('./PrivateNotesListPage'),
    [SCREENS.PRIVATE_NOTES.EDIT]: () => import('./PrivateNotesEditPage'),
};
