import {forgetTypedCard} from '@src/libs/actions/cards/forgetTypedCard';
import {takeUpUnstoredValues} from '@src/libs/actions/interface/FormActions';
import {clearNewGroupChatDraft} from '@src/libs/actions/reports/ReportChatActions';
import {startReportChat} from '@src/libs/actions/reports/ReportChatActions/start';
import {isOnlyWindow} from '@src/libs/server/ActiveClientManager';
import {startDerivedValues} from '@src/libs/store/DerivedValues';
import {dropSentFiles} from './dropSentFiles';
import {endInterruptedPayments} from './endInterruptedPayments';
import {isContinued} from './keepOwnRecords';
import {takeOverDrafts} from './takeOverDrafts';

/** Follows the chats and reports of a user. Runs once in each window, before the first signed-in screen. */
export function startForUser() {
    takeUpUnstoredValues();
    startReportChat();
    startDerivedValues();
    void isOnlyWindow().then((isOnly) => {
        if (!isOnly) {
            if (!isContinued()) {
                // What lies on disk is being gathered and typed in another window
                clearNewGroupChatDraft();
                forgetTypedCard();
            }
            return;
        }
        endInterruptedPayments();
        // The draft of another window may be known to that one alone, and its receipts with it. It may also load anew together with this one,
        // and is not seen then.
        if (!isContinued()) {
            takeOverDrafts();
            dropSentFiles();
        }
    });
}
