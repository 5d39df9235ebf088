/*
 * Puts the composer together and decides where a message goes. The text lives in
 * useWrittenComment: type receives each change of the field, value and selection go back into it,
 * and take hands the text over for sending. Files reach pickFiles by the menu, by dropping and by
 * pasting, and leave with the text through the callback of useFilesToSend. The outline, the
 * field's invalid state and the send button all follow the same length check.
 */
import {useRef, useState} from 'react';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {View} from '@src/components/controls/View';
import {useSuggestions} from '@src/components/forms/AutoCompleteSuggestions';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useTransactionThreadReportID} from '@src/hooks/reports/useTransactionThreadReportID';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {addActions, addAttachmentWithComment, getContinuation} from '@src/libs/actions/reports/ReportChatActions';
import {getReport, getReportName, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import {FileDropOverlay} from '../footer/FileDropOverlay';
import {CommentLength} from './CommentLength';
import {ComposerEmojiButton} from './ComposerEmojiButton';
import {ComposerField} from './ComposerField';
import {editLastMessage} from './editLastMessage';
import {PlusMenu} from './PlusMenu';
import {SecondaryRow} from './SecondaryRow';
import {SendButton} from './SendButton';
import {SilentCommentUpdater} from './SilentCommentUpdater';
import {useAppendedText} from './useAppendedText';
import {useCommentLength} from './useCommentLength';
import {useFilesToSend} from './useFilesToSend';
import {useFocusOnArrival} from './useFocusOnArrival';
import {useFocusOnTyping} from './useFocusOnTyping';
import {useMovingDrafts} from './useMovingDrafts';
import {useWrittenComment} from './useWrittenComment';

interface ReportActionComposeProps {
    report: Report;
}

/** The field in which a message is written, with what belongs to it. A key press redraws this and nothing else. */
export function ReportActionCompose({report}: ReportActionComposeProps) {
    const {reportID} = report;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    // Messages and files go to the report's transaction thread if it has one, otherwise to the
    // report itself. The draft, its length and the suggestions stay tied to reportID.
    const targetID = useTransactionThreadReportID(report) ?? reportID;

    // Shared with the focus hooks, the suggestions and the emoji button. ComposerField merges it
    // with a ref of its own, so both point to the same element.
    const input = useRef<TextInputElement>(null);
    const frame = useRef<HTMLDivElement>(null);
    const [isFocused, setIsFocused] = useState(false);
    const written = useWrittenComment(reportID);
    const {value, valueRef, selection, type, take} = written;
    const length = useCommentLength(value, reportID);
    // A text of exactly the maximum length can still be sent.
    const isTooLong = length > CONST.MAX_COMMENT_LENGTH;
    useFocusOnTyping(input);
    useFocusOnArrival(input);
    useMovingDrafts(reportID, targetID, written);
    useAppendedText(reportID, input, valueRef);
    const suggestions = useSuggestions({
        field: input,
        composer: frame,
        value,
        reportID,
        policyID: report.policyID,
    });

    // Runs for the button and for a submit from the keyboard. The button is disabled for blank or
    // too long texts, but the keyboard doesn't pass through it, so the checks have to be made here
    // as well.
    const sendMessage = () => {
        if (input.current?.isComposing()) {
            // The button leaves the focus in the field. Without it a composition ends, and the text goes as it stands.
            input.current.blur();
            // The field was on screen already, so getting the focus back mustn't move the page.
            input.current.focus({preventScroll: true});
        }
        // Reads the ref and not value, because the blur above can still change the text, while
        // value belongs to the last render. With nothing but spaces, trim gives an empty string
        // and take isn't called, so the spaces stay in the field. If take returns nothing, nothing
        // is sent.
        const text = valueRef.current.trim() && take();
        if (text) {
            void addActions(targetID, reportID, timezone, text);
        }
    };
    // The callback returns the id of the other report if the files went there, and undefined if
    // they went where they were meant to go.
    const {pickFiles, errorModal} = useFilesToSend(reportID, (files) => {
        // While the user looked at the files, the chat may have gone on in another one, or they were removed from it. Their text has
        // moved on already.
        const otherID = getContinuation(reportID) ?? (getReport(reportID) ? undefined : getSelfDMReport()?.reportID);
        // A continuation comes first; the chat with oneself is the fallback for a report that no
        // longer exists. The comment is empty here and take isn't called, so what the field holds
        // isn't sent along. If neither is found, the files take the usual way below.
        if (otherID) {
            void addAttachmentWithComment(otherID, otherID, files, '', timezone, true);
            return otherID;
        }
        // A text that is too long stays where it is
        void addAttachmentWithComment(targetID, reportID, files, take() ?? '', timezone, true);
        return undefined;
    });

    const label = translate('reportActionCompose.writeSomething');
    return (
        <View style={isSmallScreenWidth ? styles.ph3 : styles.ph5}>
            <SilentCommentUpdater reportID={reportID} follow={written.follow} />
            {errorModal}
            <FileDropOverlay report={report} onFilesDropped={pickFiles} />
            <View
                ref={frame}
                style={[
                    styles.flexRow,
                    styles.alignItemsEnd,
                    styles.gap1,
                    {minHeight: 48, padding: 5, borderRadius: variables.componentBorderRadiusLarge, backgroundColor: theme.cardBG},
                    isTooLong
                        ? styles.fieldOutline(2, theme.danger)
                        : styles.fieldOutline(1, isFocused ? theme.borderFocus : theme.borderQuiet),
                ]}
            >
                <PlusMenu report={report} onFilesChosen={pickFiles} />
                <ComposerField
                    ref={input}
                    id={CONST.COMPOSER.NATIVE_ID}
                    value={value}
                    selection={selection}
                    onChangeComment={type}
                    onPasteFiles={pickFiles}
                    onSubmitEditing={sendMessage}
                    {...suggestions.fieldProps}
                    onKeyPress={(event) => {
                        // The suggestions get each key first, so that an arrow they have used
                        // doesn't also begin an edit. This handler stands behind the spread
                        // fieldProps and would replace an onKeyPress from there, which is why
                        // handleKey is called by hand.
                        if (suggestions.handleKey(event)) {
                            return;
                        }
                        // The order of the conditions matters, since editLastMessage acts when
                        // it's called: it's reached with the field empty, and an arrow within a
                        // text just moves the caret. Even a single space counts as text. If there
                        // was nothing to edit, the key keeps its usual effect.
                        if (event.key === 'ArrowUp' && !value && editLastMessage(targetID)) {
                            event.preventDefault();
                        }
                    }}
                    onFocus={() => setIsFocused(true)}
                    onBlur={() => setIsFocused(false)}
                    accessibilityLabel={label}
                    aria-description={consult(() => getReportName(report))}
                    placeholder={label}
                    aria-invalid={isTooLong}
                />
                <ComposerEmojiButton input={input} emojiPickerID={reportID} />
                {suggestions.list}
                <SendButton isDisabled={!value.trim() || isTooLong} handleSendMessage={sendMessage} />
            </View>
            <View style={[styles.flexRow, {height: 26, paddingTop: 4}]}>
                <SecondaryRow report={report} />
                <CommentLength length={length} />
            </View>
        </View>
    );
}
