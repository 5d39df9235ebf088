/*
 * Shows a QR code for a report and, below it, the same address as text to copy. The address is
 * computed once and given to both, so scanning and copying lead to the same place. Going back
 * leads to the details of the report and carries backTo on, so that page still knows where it was
 * opened from.
 */
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {QRShare} from '@src/components/media/QRShare';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {getChatRoomSubtitle, getReportName, getReportURLForCurrentContext} from '@src/libs/reports/ReportUtils';

/** Leads others to a report, by a code for their phones or by its address. */
function ReportShareCodePage({report, isArchived, backTo}: ReportPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The name and the subtitle are asked for with the same calls and arguments as in the header
    // of ReportDetailsPage, isArchived included, so both screens describe the report alike. A
    // change to one header belongs in the other too.
    const consult = useRule();
    const url = getReportURLForCurrentContext(report.reportID);
    return (
        <ScreenWrapper testID="ReportShareCodePage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton
                title={translate('common.share')}
                onBackButtonPress={() => Navigation.goBack(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, backTo))}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <View style={[styles.ph5, styles.pb3]}>
                    <QRShare
                        url={url}
                        title={consult(() => getReportName(report))}
                        subtitle={consult(() => getChatRoomSubtitle(report, false, isArchived))}
                    />
                </View>
                <MenuItemWithTopDescription copyable interactive={false} title={url} description={translate('common.link')} />
            </ScrollView>
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportShareCodePage);
