/*
 * Lists the private notes on a chat, one row for each author, with a row for the current user even
 * before they have written anything. Opening the page requests the notes, and rows are drawn from
 * whatever the report holds at the time. Only the user's own row leads to the editor; the others
 * are there to be read. Each row sits in a context that names the report and the author, so that
 * attachments inside a note can be traced to it.
 */
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getReportPrivateNote} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserAccountID, goBackToDetailsPage} from '@src/libs/reports/ReportUtils';
import {AttachmentContext} from '@src/components/media/AttachmentContext';

/** What people noted down about a chat. Everybody writes their own. */
function PrivateNotesListPage({report, backTo}: ReportPageProps) {
    // A report without notes gets an empty object, so the lookups below need no further check.
    const {reportID, privateNotes = {}} = report;
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Object.keys yields strings, so the own ID has to be one as well. As a number it would
    // survive next to its string twin in the Set and give the user two rows, and the isOwn
    // comparison would fail. The IDs are turned into numbers just for sorting: 9 comes before 12,
    // whereas as text '12' would come first.
    const ownAccountID = String(consult(getCurrentUserAccountID));
    // Fetches again when the report changes. The result of the call becomes the effect's cleanup,
    // so it has to be undefined or a function.
    useEffect(() => getReportPrivateNote(reportID), [reportID]);
    // Somebody without a note begins one here
    const authors = [...new Set([...Object.keys(privateNotes), ownAccountID])].toSorted((one, other) => Number(one) - Number(other));
    return (
        <ScreenWrapper testID="PrivateNotesListPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton
                title={translate('privateNotes.title')}
                shouldShowCloseButton
                onBackButtonPress={() => goBackToDetailsPage(report, backTo, true)}
                onCloseButtonPress={() => Navigation.dismissModal()}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{translate('privateNotes.personalNoteMessage')}</Text>
                {authors.map((accountID) => {
                    // The user's own row may have no entry yet. Title, error mark and pending
                    // state are then all undefined, and the row still opens the editor.
                    const {note, errors, pendingAction} = privateNotes[accountID] ?? {};
                    // Decides label, arrow and whether the row can be pressed. Rows of other
                    // authors are disabled but not greyed out, since their text is still meant to
                    // be read.
                    const isOwn = accountID === ownAccountID;
                    // The key belongs on the context because that is the outermost element of each
                    // row. The ID goes back to a number for the context but stays a string for the
                    // route.
                    return (
                        <AttachmentContext
                            key={accountID}
                            value={{type: CONST.ATTACHMENT_TYPE.NOTE, reportID, accountID: Number(accountID)}}
                        >
                            <MenuItemWithTopDescription
                                title={note}
                                shouldRenderAsHTML
                                numberOfLinesTitle={0}
                                description={isOwn ? translate('privateNotes.myNote') : formatPhoneNumber(people?.[accountID]?.login)}
                                brickRoadIndicator={errors ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                                pendingAction={pendingAction}
                                disabled={!isOwn}
                                shouldGreyOutWhenDisabled={false}
                                shouldShowRightIcon={isOwn}
                                onPress={() => Navigation.navigate(ROUTES.PRIVATE_NOTES_EDIT.getRoute(reportID, accountID, backTo))}
                            />
                        </AttachmentContext>
                    );
                })}
            </ScrollView>
        </ScreenWrapper>
    );
}

export default withExistingReport(PrivateNotesListPage);
