/*
 * Lets the user pick a reason for reporting a message and sends that choice to the moderators. The
 * wrapper at the bottom supplies the report, its parent and the two candidate actions. The
 * component first settles which chat the message belongs to, and that chat then drives the archive
 * check, the permission check and the flag itself. Pressing a reason sends the flag and closes the
 * modal. The form gives way to a not-found view when the message may not be flagged.
 */
import {Fragment} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {MenuItem} from '@src/components/lists/MenuItem';
import {withReportAndActionOrNotFound} from '@src/components/reports/withReportAndActionOrNotFound';
import type {WithReportAndActionOrNotFoundProps} from '@src/components/reports/withReportAndActionOrNotFound';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {flagComment} from '@src/libs/actions/reports/ReportChatActions';
import type {FlagSeverity} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {canFlagReportAction} from '@src/libs/reports/ReportUtils';

interface FlagCommentPageProps {
    route: {params: {reportID: string; reportActionID: string; backTo?: string}};
}

/**
 * Each severity is used three times: as the value sent with the flag, as the row's React key and
 * as part of two translation keys. For 'spam' these are moderation.spam and
 * moderation.spamDescription, so a new severity needs both texts as well as a place in
 * FlagSeverity.
 */
const LEVELS = [
    {result: 'moderation.levelOneResult', severities: ['spam', 'inconsiderate']},
    {result: 'moderation.levelTwoResult', severities: ['intimidation', 'bullying']},
    {result: 'moderation.levelThreeResult', severities: ['harassment', 'assault']},
] as const;

/** Asks why a message should go to the moderators. */
function FlagCommentPage({
    route,
    report,
    parentReport,
    reportAction,
    parentReportAction,
}: FlagCommentPageProps & WithReportAndActionOrNotFoundProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    const consult = useRule();
    // The message above a thread belongs to the chat around it
    const holder = reportAction === parentReportAction ? parentReport : report;
    // Asks about the holder, not the report in the route. For the message that a thread hangs
    // from, an archived parent chat therefore closes the page even when the thread itself is open.
    const isArchived = useReportIsArchived(holder?.reportID);
    // A missing action gives undefined here, which never equals the ID in the route, so the
    // not-found view shows. The same happens when the wrapper hands over a different action from
    // the one that was asked for.
    const isNamed = reportAction?.reportActionID === route.params.reportActionID;
    const goBack = () => Navigation.goBack(route.params.backTo);
    // The check narrows both values for the call, since either can be undefined. The modal closes
    // in both cases, so a press never leaves the user on the page.
    const flag = (severity: FlagSeverity) => {
        if (reportAction && holder) {
            flagComment(reportAction, severity, holder, isArchived);
        }
        Navigation.dismissModal();
    };
    return (
        <ScreenWrapper testID="FlagCommentPage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView
                shouldShow={!isNamed || isArchived || !consult(() => canFlagReportAction(reportAction, holder?.reportID))}
                onBackButtonPress={goBack}
            >
                <HeaderWithBackButton title={translate('reportActionContextMenu.flagAsOffensive')} onBackButtonPress={goBack} />
                <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                    <Text style={[styles.textSupporting, styles.ph5]}>
                        {`${translate('moderation.flagDescription')}${wordSpace}${translate('moderation.chooseAReason')}`}
                    </Text>
                    {LEVELS.map(({result, severities}) => (
                        <Fragment key={result}>
                            <Text style={[styles.textLabel, styles.textStrong, styles.ph5, styles.mt5, styles.mb1]}>
                                {translate(result)}
                            </Text>
                            {severities.map((severity) => (
                                <MenuItem
                                    key={severity}
                                    title={translate(`moderation.${severity}`)}
                                    description={translate(`moderation.${severity}Description`)}
                                    shouldShowRightIcon
                                    onPress={() => flag(severity)}
                                />
                            ))}
                        </Fragment>
                    ))}
                </ScrollView>
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withReportAndActionOrNotFound<FlagCommentPageProps>(FlagCommentPage);
