/*
 * Tells from a message's text, HTML and translation key whether it consists of an attachment
 * alone.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import type {ReportActionMessage} from '@src/types/lodex/reports/ReportActionMessage';

/** Whether a message is a file and nothing else. */
export function isReportMessageAttachment(message: ReportActionMessage | undefined): boolean {
    if (!message?.text || !message.html) {
        return false;
    }
    // A translation key settles the matter by itself, without a look at the HTML; otherwise both
    // the source attribute and a fitting text are required.
    if (message.translationKey) {
        return message.text === CONST.ATTACHMENT_MESSAGE_TEXT && message.translationKey === 'common.attachment';
    }
    const hasSource = message.html.includes(`${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}=`);
    return hasSource && (message.text === CONST.ATTACHMENT_MESSAGE_TEXT || Str.isVideo(message.text));
}
