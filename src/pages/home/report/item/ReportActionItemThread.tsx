/*
 * Shows a summary of the replies under a message as one button: the avatars of early repliers, the
 * number of replies and the time of the last one. The figures are read from the `child…` fields of
 * the parent action, so the thread itself need not be loaded. Pressing it starts a timing and
 * opens the thread, while a secondary press is passed to the caller.
 */
import type {SyntheticEvent} from 'react';
import {PressableWithSecondaryInteraction} from '@src/components/controls/Pressable';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useCurrentReportID} from '@src/hooks/reports/useCurrentReportID';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {navigateToAndOpenChildReport} from '@src/libs/actions/reports/ReportChatActions';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ReportActionItemDate} from './ReportActionItemDate';

interface ReportActionItemThreadProps {
    reportID: string | undefined;
    reportAction: ReportAction;
    /**
     * Comes from the surrounding row. It changes the ring around the avatars, which has to match
     * the background behind them.
     */
    isHovered: boolean;
    onSecondaryInteraction: (event: globalThis.MouseEvent | SyntheticEvent<HTMLElement>) => void;
}

const {MAX_THREAD_REPLIES_PREVIEW, SELECTION_SCRAPER_HIDDEN_ELEMENT} = CONST;

/** Who answered below a message, how often and when last. It leads there. */
export function ReportActionItemThread({reportID, reportAction, isHovered, onSecondaryInteraction}: ReportActionItemThreadProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const openReportID = useCurrentReportID();
    // Inside the thread itself the link would lead to where the reader already is. The return must
    // stay below the hooks, which have to run in the same order on each render.
    if (openReportID === reportAction.childReportID) {
        return null;
    }
    // Both fields may be absent. The account IDs are one string with commas: "12,7" becomes [12,
    // 7] for the avatars, and pieces that turn into 0 or NaN are dropped.
    const {childVisibleActionCount: numberOfReplies = 0, childOldestFourAccountIDs = ''} = reportAction;
    // Only exactly 1 takes the singular; 0 takes the plural.
    const word = consult(() => lowerCaseNoun(translate(numberOfReplies === 1 ? 'threads.reply' : 'threads.replies')));
    // With a limit of 99, for example, 99 replies show as "99" and 100 as "99+". The accessibility
    // label still gives the full number.
    const count = numberOfReplies > MAX_THREAD_REPLIES_PREVIEW ? `${MAX_THREAD_REPLIES_PREVIEW}+` : numberOfReplies;
    const hidden = {[SELECTION_SCRAPER_HIDDEN_ELEMENT]: true};
    const open = () => {
        // Started before navigating, so that the measurement includes the navigation itself.
        Timing.start(CONST.TIMING.OPEN_REPORT_THREAD);
        navigateToAndOpenChildReport(reportAction.childReportID, reportAction, reportID);
    };
    // The time shown is that of the last visible reply, or the message's own when none is
    // recorded.
    return (
        <PressableWithSecondaryInteraction
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={`${numberOfReplies} ${word}`}
            onPress={open}
            onSecondaryInteraction={onSecondaryInteraction}
            style={[styles.flexRow, styles.alignItemsCenter, styles.alignSelfStart, styles.gap2, styles.mt1Half, styles.mw100]}
        >
            <ReportActionAvatars
                accountIDs={childOldestFourAccountIDs.split(',').map(Number).filter(Boolean)}
                size={CONST.AVATAR_SIZE.SMALLER}
                horizontalStacking={{sort: CONST.REPORT_ACTION_AVATARS.SORT_BY.NAME, isHovered}}
                shouldShowTooltip={false}
                ringColor={isHovered ? theme.hoverComponentBG : theme.appBG}
            />
            <Text dataSet={hidden} numberOfLines={1} style={[styles.textLabel, styles.textStrong, styles.link, styles.userSelectNone]}>
                {`${count} ${word}`}
            </Text>
            <View dataSet={hidden}>
                <ReportActionItemDate
                    created={reportAction.childLastVisibleActionCreated ?? reportAction.created}
                    style={[styles.textLabelSupporting, styles.userSelectNone]}
                />
            </View>
        </PressableWithSecondaryInteraction>
    );
}
