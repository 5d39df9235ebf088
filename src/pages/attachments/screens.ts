import SCREENS from '@src/constants/SCREENS';

const loadScreen = () => import('./AttachmentModalScreen');

/** Files and avatars in full, over the page that they were opened from. */
export const attachmentPages = {
    [SCREENS.REPORT_ATTACHMENTS]: loadScreen,
    [SCREENS.REPORT_ADD_ATTACHMENT]: loadScreen,
    [SCREENS.TRANSACTION_RECEIPT]: loadScreen,
    [SCREENS.MONEY_REQUEST.RECEIPT_PREVIEW]: loadScreen,
    [SCREENS.ERECEIPT]: loadScreen,
    [SCREENS.SHARE.SHARE_DETAILS_ATTACHMENT]: loadScreen,
    [SCREENS.PROFILE_AVATAR]: loadScreen,
    [SCREENS.REPORT_AVATAR]: loadScreen,
    [SCREENS.WORKSPACE.AVATAR]: loadScreen,
};
