/*
 * Lets the user write or change their own private note on a chat. Stored notes are HTML, so the
 * text becomes Markdown for the input and is parsed again on saving. The page asks the server for
 * the notes when it opens and holds the form back until they are there, unless a note is already
 * stored or the device is offline. Submitting saves only when there is something to save, and then
 * goes back.
 */
import {useEffect} from 'react';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MessagesRow} from '@src/components/feedback/MessagesRow';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getReportPrivateNote, updatePrivateNotes} from '@src/libs/actions/reports/ReportChatActions';
import {Parser} from '@src/libs/text/Parser';
import {getCurrentUserAccountID, getParsedComment, goBackFromPrivateNotes} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';

const {PRIVATE_NOTES_FORM} = LODEXKEYS.FORMS;

/** Where the user writes down something about a chat. */
function PrivateNotesEditPage({report, accountID, backTo}: ReportPageProps) {
    const {reportID, privateNotes} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Someone who has not written a note has no entry, and the fallback object lets the form start
    // out empty.
    const {note = '', errors} = privateNotes?.[accountID] ?? {};
    const {isOffline} = useNetwork();
    // The default counts metadata that has not been stored yet as loading, so the form does not
    // appear in the moment before the request starts. A stored false is kept, because defaults
    // replace undefined alone.
    const [areNotesLoading = true] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_METADATA}${reportID}`, {
        selector: (metadata) => metadata?.isLoadingPrivateNotes,
    });
    // A note that arrives while somebody writes would be lost
    const isLoading = areNotesLoading && !isOffline && !note;
    // The arrow passes on the call's result, and React takes an effect's result as its cleanup.
    // getReportPrivateNote must therefore return nothing or a function, so making it async would
    // break this.
    useEffect(() => getReportPrivateNote(reportID), [reportID]);

    const goBack = () => goBackFromPrivateNotes(report, accountID, backTo);
    // The not-found check compares the account in the route with the current user, so a link to
    // another person's note does not open the editor.
    return (
        <ScreenWrapper testID="PrivateNotesEditPage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView shouldShow={accountID !== consult(getCurrentUserAccountID)} onBackButtonPress={goBack}>
                <HeaderWithBackButton title={translate('privateNotes.title')} onBackButtonPress={goBack} />
                {isLoading ? (
                    <FullScreenLoadingIndicator />
                ) : (
                    <FormProvider
                        formID={PRIVATE_NOTES_FORM}
                        style={styles.ph5}
                        submitButtonText={translate('common.save')}
                        enabledWhenOffline
                        shouldKeepTyped
                        shouldReturnRefused
                        addBottomSafeAreaPadding
                        onSubmit={({privateNotes: text}) => {
                            // Outer whitespace is removed here and again from the stored note
                            // below, so adding a trailing space does not count as a change.
                            const newNote = text.trim();
                            // The stored side is turned into Markdown first, as comparing typed
                            // text with HTML would report a change for any formatted note. With a
                            // stored note 'call back', submitting 'call back ' sends nothing. An
                            // earlier error lets the same text through, which makes a second press
                            // on save a retry.
                            if (newNote !== Parser.htmlToMarkdown(note).trim() || errors) {
                                updatePrivateNotes(reportID, accountID, getParsedComment(newNote, {reportID}));
                            }
                            // Runs whether or not anything was saved, so an unchanged note simply
                            // closes the page.
                            goBack();
                        }}
                    >
                        <Text style={[styles.textSupporting, styles.mb4]}>{translate('privateNotes.personalNoteMessage')}</Text>
                        <InputWrapper
                            formID={PRIVATE_NOTES_FORM}
                            InputComponent={TextInput}
                            inputID="privateNotes"
                            type="markdown"
                            multiline
                            autoGrowHeight
                            autoFocus
                            label={translate('privateNotes.composerLabel')}
                            accessibilityLabel={translate('privateNotes.composerLabel')}
                            defaultValue={consult(() => Parser.htmlToMarkdown(note))}
                        />
                        {!!errors && (
                            <MessagesRow
                                type="error"
                                messages={errors}
                                containerStyles={styles.mt2}
                                onClose={() =>
                                    dismissError(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {path: ['privateNotes', String(accountID)]})
                                }
                            />
                        )}
                    </FormProvider>
                )}
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(PrivateNotesEditPage);
