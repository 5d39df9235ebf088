/*
 * Maps the name of the current route to the component that shows the matching file, avatar or
 * receipt. It does no loading itself: the route's params are passed on, and the chosen component
 * does the rest.
 */
import SCREENS from '@src/constants/SCREENS';
import Log from '@src/libs/diagnostics/Log';
import type {PageProps} from '@src/libs/Navigation/types';
import {ProfileAvatarModalContent, ReportAvatarModalContent, WorkspaceAvatarModalContent} from './AvatarModalContents';
import {ReportAddAttachmentModalContent} from './ReportAddAttachmentModalContent';
import {ReportAttachmentsModalContent} from './ReportAttachmentsModalContent';
import {ShareDetailsAttachmentModalContent} from './ShareDetailsAttachmentModalContent';
import {TransactionReceiptModalContent} from './TransactionReceiptModalContent';

/** Every view of a file in full. Which one it is tells the name of the screen. */
export default function AttachmentModalScreen({route}: PageProps) {
    // Screens can be opened without params, so an empty object stands in and the content
    // components can read fields from it without a check.
    const params = route.params ?? {};
    switch (route.name) {
        case SCREENS.REPORT_ATTACHMENTS:
            return <ReportAttachmentsModalContent params={params} />;
        case SCREENS.REPORT_ADD_ATTACHMENT:
            return <ReportAddAttachmentModalContent />;
        // Three screens share one component, which gets only the params and not the route's name,
        // so it can't tell from its props which screen opened it.
        case SCREENS.TRANSACTION_RECEIPT:
        case SCREENS.MONEY_REQUEST.RECEIPT_PREVIEW:
        case SCREENS.ERECEIPT:
            return <TransactionReceiptModalContent params={params} />;
        case SCREENS.SHARE.SHARE_DETAILS_ATTACHMENT:
            return <ShareDetailsAttachmentModalContent />;
        case SCREENS.PROFILE_AVATAR:
            return <ProfileAvatarModalContent params={params} />;
        case SCREENS.REPORT_AVATAR:
            return <ReportAvatarModalContent params={params} />;
        case SCREENS.WORKSPACE.AVATAR:
            return <WorkspaceAvatarModalContent params={params} />;
        default:
            // A screen registered with this component but lacking a case ends up here: it renders
            // nothing, and the logged route is the clue to which case to add.
            Log.warn(
                'Unknown attachment modal screen. Make sure to add the new screen as a route to the AttachmentModalScreen component.',
                {
                    route,
                },
            );
            return null;
    }
}
