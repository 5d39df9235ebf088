import {useNavigation} from '@react-navigation/core';
import {throttle} from 'es-toolkit';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {PubSub} from '@commonkit/PubSub';
import Lodex from '@lodex';
import {Text} from '@src/components/controls/Text';
import type {TextInputElement, TextSelection} from '@src/components/controls/TextInput/types';
import {View} from '@src/components/controls/View';
import {useSuggestions} from '@src/components/forms/AutoCompleteSuggestions';
import {useAttachmentModalContext} from '@src/components/media/AttachmentModalContext';
import {ExceededCommentLength} from '@src/components/reports/ExceededCommentLength';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useTransactionThreadReportID} from '@src/hooks/reports/useTransactionThreadReportID';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {areAllModalsHidden} from '@src/libs/actions/interface/ModalActions';
import {
    addActions,
    addAttachmentWithComment,
    APPEND_TO_COMPOSER_EVENT,
    appendToDraft,
    broadcastUserIsTyping,
    isDraftWrittenHere,
    moveDraftComment,
    saveReportDraftComment,
    SWITCH_TO_PREEXISTING_REPORT_EVENT,
} from '@src/libs/actions/reports/ReportChatActions';
import type {AppendToComposer, SwitchToPreexistingReport} from '@src/libs/actions/reports/ReportChatActions';
import {addImageSize, releaseObjectURL} from '@src/libs/files/FileUtils';
import type {FileObject} from '@src/libs/files/FileUtils';
import {withCleanName} from '@src/libs/files/withCleanName';
import {focusComposerWithDelay} from '@src/libs/focus/composerFocus';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import Navigation from '@src/libs/Navigation/Navigation';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import {isOnlyWindow} from '@src/libs/server/ActiveClientManager';
import {replaceText} from '@src/libs/text/pasteText';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import {FileDropOverlay} from '../footer/FileDropOverlay';
import {ComposerEmojiButton} from './ComposerEmojiButton';
import {ComposerField} from './ComposerField';
import {editLastMessage} from './editLastMessage';
import {PlusMenu} from './PlusMenu';
import {SecondaryRow} from './SecondaryRow';
import {SendButton} from './SendButton';
import {SilentCommentUpdater} from './SilentCommentUpdater';
import {isCommentTooLong, useCommentLength} from './useCommentLength';
import {useDraft} from './useDraft';
import {useFocusOnTyping} from './useFocusOnTyping';

const {MAX_COMMENT_LENGTH} = CONST;
/** From here on the writer sees how much room is left. */
const NEARLY_FULL = MAX_COMMENT_LENGTH * 0.9;
const TYPING_INTERVAL = 1000;

interface ReportActionComposeProps {
    report: Report;
}

/** The field in which a message is written, with what belongs to it. A key press redraws this and nothing else. */
export function ReportActionCompose({report}: ReportActionComposeProps) {
    const {reportID} = report;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    const navigation = useNavigation();
    const targetID = useTransactionThreadReportID(report) ?? reportID;

    const input = useRef<TextInputElement>(null);
    const frame = useRef<HTMLDivElement>(null);
    const keeper = useDraft(reportID, (text) => saveReportDraftComment(reportID, text));
    const [value, setValue] = useState(
        () => keeper.rescuedText ?? consult(() => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${reportID}`)) ?? '',
    );
    const [selection, setSelection] = useState<TextSelection>();
    const [isFocused, setIsFocused] = useState(false);
    const valueRef = useRef(value);
    const [announceTyping] = useState(() => throttle(() => broadcastUserIsTyping(reportID), TYPING_INTERVAL, {edges: ['leading']}));
    const length = useCommentLength(value, reportID);
    const isTooLong = length > MAX_COMMENT_LENGTH;
    useFocusOnTyping(input);

    const showComment = (text: string) => {
        valueRef.current = text;
        setValue(text);
    };
    const updateComment = (text: string, newSelection?: TextSelection) => {
        showComment(text);
        if (newSelection) {
            setSelection(newSelection);
        }
        keeper.keep(text);
        if (text) {
            announceTyping();
        }
    };

    const suggestions = useSuggestions({
        field: input,
        composer: frame,
        value,
        reportID,
        policyID: report.policyID,
    });

    /** The text to send, if it may go. The field is empty afterwards. */
    const takeText = () => {
        const text = valueRef.current.trim();
        if (isCommentTooLong(text, reportID)) {
            return undefined;
        }
        showComment('');
        keeper.keep('');
        keeper.flush();
        return text;
    };
    const handleSendMessage = () => {
        const text = valueRef.current.trim() && takeText();
        if (text) {
            void addActions(targetID, reportID, timezone, text);
        }
    };
    const {setCurrentAttachment} = useAttachmentModalContext();
    const sendFiles = (files: FileObject[]) => {
        // A text that is too long stays where it is
        void addAttachmentWithComment(targetID, reportID, files, takeText() ?? '', timezone, true);
    };
    const showFilesToSend = async (files: FileObject[]) => {
        await Promise.all(files.map(addImageSize));
        let isSent = false;
        setCurrentAttachment({
            files,
            onConfirm: (confirmed) => {
                isSent = true;
                sendFiles(confirmed);
            },
            onClose: () => (isSent ? undefined : files.forEach(releaseObjectURL)),
        });
        Navigation.navigate(ROUTES.REPORT_ADD_ATTACHMENT.getRoute(reportID));
    };
    const {validateFiles, errorModal} = useFilesValidation((files) => void showFilesToSend(files.map(withCleanName)));
    const pickFiles = (files: File[], items?: DataTransferItem[]) => validateFiles(files, items, {isValidatingReceipts: false});

    /** What was opened by key among the messages; from there the user reads on. */
    const readingPlace = useRef<HTMLElement>(null);
    const takeFocus = useEffectEvent(() => {
        const element = input.current;
        ComposerFocusManager.composerRef.current = element;
        ComposerFocusManager.onComposerFocus(() => void focusComposerWithDelay(element)(true));
        if (!canUseTouchScreen() && areAllModalsHidden()) {
            (readingPlace.current?.isConnected ? readingPlace.current : element)?.focus({preventScroll: true});
        }
    });
    useEffect(() => {
        const element = input.current;
        if (navigation.isFocused()) {
            takeFocus();
        }
        const stop = navigation.addListener('focus', () => takeFocus());
        const stopLeaving = navigation.addListener('blur', () => {
            // The report behind may take the draft over
            keeper.flush();
            readingPlace.current = document.querySelector<HTMLElement>('[data-testid="report-actions-list"] :focus-visible');
        });
        return () => {
            stop();
            stopLeaving();
            if (ComposerFocusManager.composerRef.current === element) {
                ComposerFocusManager.composerRef.current = null;
                ComposerFocusManager.clear();
            }
        };
    }, [navigation, keeper]);

    // A chat that was made up here may turn out to exist: what is being written goes there
    const moveDraft = useEffectEvent(({preexistingReportID, callback}: SwitchToPreexistingReport) => {
        if (valueRef.current) {
            void saveReportDraftComment(preexistingReportID, valueRef.current, callback);
        } else {
            callback();
        }
    });
    useEffect(() => {
        const id = PubSub.subscribe(`${SWITCH_TO_PREEXISTING_REPORT_EVENT}${reportID}`, (event) =>
            moveDraft(event as SwitchToPreexistingReport),
        );
        return () => PubSub.unsubscribe(id);
    }, [reportID]);

    const append = useEffectEvent(({text, onTaken}: AppendToComposer) => {
        const {current: before} = valueRef;
        const {length: start} = before.trimEnd();
        if (input.current) {
            replaceText(input.current, start, before.length, appendToDraft(before, text).slice(start));
        }
        if (valueRef.current !== before) {
            onTaken();
        }
    });
    useEffect(() => {
        const id = PubSub.subscribe(`${APPEND_TO_COMPOSER_EVENT}${reportID}`, (event) => append(event as AppendToComposer));
        return () => PubSub.unsubscribe(id);
    }, [reportID]);

    // What was typed in an expense's own thread, while the report had others, would be out of sight there. In a pane over the report, or
    // in another window, somebody may still be typing it.
    const isScreenFocused = useIsScreenFocused();
    useEffect(() => {
        if (isScreenFocused && targetID !== reportID) {
            void isOnlyWindow().then((isOnly) => (isOnly || isDraftWrittenHere(targetID)) && moveDraftComment(targetID, reportID));
        }
    }, [isScreenFocused, targetID, reportID]);

    const label = translate('reportActionCompose.writeSomething');
    const outline = isTooLong ? `2px ${theme.danger}` : `1px ${isFocused ? theme.borderFocus : theme.borderQuiet}`;
    return (
        <View style={isSmallScreenWidth ? styles.ph3 : styles.ph5}>
            <SilentCommentUpdater
                commentRef={valueRef}
                reportID={reportID}
                value={value}
                updateComment={showComment}
                isCommentPendingSaved={keeper.isCommentPendingSaved}
            />
            {errorModal}
            <FileDropOverlay report={report} onFilesDropped={pickFiles} />
            <View
                ref={frame}
                style={[
                    styles.flexRow,
                    styles.alignItemsEnd,
                    styles.gap1,
                    {minHeight: 48, padding: 5, borderRadius: variables.componentBorderRadiusLarge, backgroundColor: theme.cardBG},
                    {boxShadow: `inset 0 0 0 ${outline}`},
                ]}
            >
                <PlusMenu report={report} onFilesChosen={pickFiles} />
                <ComposerField
                    ref={input}
                    id={CONST.COMPOSER.NATIVE_ID}
                    value={value}
                    selection={selection}
                    onChangeComment={updateComment}
                    onPasteFiles={pickFiles}
                    onSubmitEditing={handleSendMessage}
                    {...suggestions.fieldProps}
                    onKeyPress={(event) => {
                        if (suggestions.handleKey(event)) {
                            return;
                        }
                        if (event.key === 'ArrowUp' && !value && editLastMessage(targetID)) {
                            event.preventDefault();
                        }
                    }}
                    onFocus={() => setIsFocused(true)}
                    onBlur={() => setIsFocused(false)}
                    accessibilityLabel={label}
                    placeholder={label}
                    aria-invalid={isTooLong}
                />
                <ComposerEmojiButton input={input} emojiPickerID={reportID} />
                {suggestions.list}
                <SendButton isDisabled={!value.trim() || isTooLong} handleSendMessage={handleSendMessage} />
            </View>
            <View style={[styles.flexRow, {height: 26, paddingTop: 4}]}>
                <SecondaryRow report={report} />
                {isTooLong && <ExceededCommentLength />}
                {!isTooLong && length >= NEARLY_FULL && (
                    <Text role="status" style={[styles.textMicroSupporting, {marginLeft: 'auto'}]}>
                        {`${numberFormat(length)} / ${numberFormat(MAX_COMMENT_LENGTH)}`}
                    </Text>
                )}
            </View>
        </View>
    );
}
