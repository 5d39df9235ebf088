import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {registerClientHandlers} from '@src/libs/server/Pusher/clientHandlers';
import {getReport, getReportNotificationPreference} from '@src/libs/reports/ReportUtils';
import {showReportActionNotification} from './notifications';
import {handlePreexistingReport} from './preexisting';

const {HIDDEN, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

function isChannelMuted(reportID: string): Promise<boolean> {
    const preference = getReportNotificationPreference(getReport(reportID));
    return Promise.resolve(preference === MUTE || preference === HIDDEN);
}

/** Follows what the service says about chats. Called once in each window, after the store has started. */
export function startReportChat() {
    registerClientHandlers({isChannelMuted, showReportActionNotification});
    Lodex.connectWithoutView({
        key: LODEXKEYS.DARUZUZION.REPORT,
        waitForDaruzuzionCallback: true,
        callback: (reports = {}, _key, changes = reports) => {
            for (const key of Object.keys(changes)) {
                const report = reports[key];
                if (report?.preexistingReportID) {
                    handlePreexistingReport(report);
                }
            }
        },
    });
}
