/*
 * Draws the head of a report: avatar, name, optional state badge and a line about the parent
 * report. Names, icons and the subtitle are derived from the report together with stored policies,
 * people and the parent action. There are up to three separate targets to press: the avatar opens
 * the subject, the name opens the details, and the subtitle leads to the parent.
 */
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useParentNavigationSubtitle} from '@src/hooks/reports/useParentNavigationSubtitle';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useScreenTitleID} from '@src/hooks/navigation/ScreenTitleContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getIcons,
    getReportName,
    getReportStatusColorStyle,
    getReportStatusTranslation,
    shouldReportShowSubscript,
} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import {openDetails, openSubject} from './openReportSubject';

interface AvatarWithDisplayNameProps {
    report: Report;
    /**
     * Even when this is true, the badge draws nothing for a report whose state has no text or
     * colours.
     */
    shouldDisplayStatus?: boolean;
    avatarBorderColor?: string;
    /** Takes the place of opening the report that this one stands in. */
    onParentPress?: () => void;
}

/**
 * Text and colours are both looked up from the same pair of state and status numbers, and the
 * badge appears only if both are found.
 */
export function StatusBadge({report: {stateNum, statusNum}}: {report: Report}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const text = getReportStatusTranslation({stateNum, statusNum, translate});
    const colors = getReportStatusColorStyle(theme, stateNum, statusNum);
    if (!text || !colors) {
        return null;
    }
    const look = {color: colors.textColor, backgroundColor: colors.backgroundColor, borderRadius: variables.componentBorderRadiusSmall};
    return (
        <Text testID="report-status" style={[styles.textSmall, styles.ph1, styles.flexShrink0, look]}>
            {text}
        </Text>
    );
}

/** A report's picture and name, with its state and where it belongs below. */
export function AvatarWithDisplayName({report, shouldDisplayStatus = false, avatarBorderColor, onParentPress}: AvatarWithDisplayNameProps) {
    // The name's text element carries this ID, so the screen's title can be tied to the heading
    // drawn here.
    const titleID = useScreenTitleID();
    const {reportID, parentReportID, parentReportActionID, policyID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const isArchived = useReportIsArchived(reportID);
    const parentAction = useParentReportAction(report);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // A report without a policy gives no key at all, rather than the bare prefix with nothing
    // behind it.
    const [policy] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    // The selector picks this one name out of the attributes of all reports. It closes over the
    // report ID, which is therefore listed as a dependency.
    const [knownName] = useLodex(
        LODEXKEYS.DERIVED.REPORT_ATTRIBUTES,
        {selector: (attributes) => attributes?.reports[reportID]?.reportName},
        [reportID],
    );
    // An empty derived name counts as missing too, so the name is then worked out from the report,
    // its policy and the parent action.
    const name = knownName || consult(() => getReportName(report, policy, parentAction));
    const parent = useParentNavigationSubtitle(report);
    // Without a parent name there is no subtitle, and the line below the name holds at most the
    // badge.
    const subtitle = parent.reportName ? translate('threads.parentNavigationSummary', parent) : '';
    // A former approver keeps a report, but not the chat that it stands in
    const canOpenParent = !!onParentPress || report.hasParentAccess !== false;
    // A given handler replaces the navigation and also makes the subtitle a link when parent
    // access is false. Otherwise the route gets the parent action as well, so it can point at the
    // message within the parent report. An undefined access flag leaves the link in place.
    const openParent =
        onParentPress ?? (() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(parentReportID ?? '', parentReportActionID)));

    // The icons and the choice of a subscript are both computed through the rule hook; the
    // archived state matters only for the subscript.
    const avatar = (
        <ReportActionAvatars
            icons={consult(() => getIcons(report, people, policy))}
            shouldShowSubscript={consult(() => shouldReportShowSubscript(report, isArchived))}
            shouldShowTooltip={false}
            ringColor={avatarBorderColor}
        />
    );
    // The minWidth of 0 on the row and its column lets them shrink below the width of their text,
    // so a long name is cut to one line instead of pushing the layout wider. The name's label adds
    // the word for details, which tells its button apart from the avatar's, labelled with the name
    // alone.
    return (
        <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3, {minWidth: 0}]}>
            <PressableWithoutFeedback role={CONST.ROLE.BUTTON} accessibilityLabel={name} onPress={() => openSubject(report, parentAction)}>
                {avatar}
            </PressableWithoutFeedback>
            <View style={[styles.flex1, {minWidth: 0}]}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={`${name}, ${translate('common.details')}`}
                    style={[styles.alignSelfStart, {maxWidth: '100%'}]}
                    onPress={() => openDetails(report)}
                >
                    <Text nativeID={titleID} role="heading" aria-level={1} numberOfLines={1} style={styles.textHeadlineH2}>
                        {name}
                    </Text>
                </PressableWithoutFeedback>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                    {shouldDisplayStatus && <StatusBadge report={report} />}
                    {!!subtitle && (
                        <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flexShrink1, {minWidth: 0}]}>
                            {canOpenParent ? (
                                <TextLink style={styles.textLabel} onPress={openParent}>
                                    {subtitle}
                                </TextLink>
                            ) : (
                                subtitle
                            )}
                        </Text>
                    )}
                </View>
            </View>
        </View>
    );
}
