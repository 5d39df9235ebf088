/*
 * Toggles whether a chat is pinned and shows the present state through the label and the icon's
 * colour. The button keeps no state of its own: it hands the current flag, not the wanted one, to
 * the toggle action and draws from the report it is given. A report without the flag counts as not
 * pinned.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toggleReportPinned} from '@src/libs/actions/reports/ReportChatActions';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import type {Report} from '@src/types/lodex/reports/Report';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';

/** Keeps a chat at the top of the inbox, or lets it go. */
export function PinButton({report: {reportID, isPinned = false}}: {report: Pick<Report, 'reportID' | 'isPinned'>}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The label names what a press will do, not the state, so a pinned chat offers to unpin. It
    // serves as both the tooltip and the accessible name.
    const label = translate(isPinned ? 'common.unPin' : 'common.pin');
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                style={styles.touchableButtonImage}
                hoverStyle={styles.hoveredComponentBG}
                onPress={runIfActionAllowed(() => toggleReportPinned(reportID, isPinned))}
            >
                <Icon src={icons.pin} fill={isPinned ? theme.heading : theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
