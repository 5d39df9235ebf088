/*
 * Lets a message be rewritten in place, holding the text in local state while a draft keeper
 * stores each change under an ID made from the entry. Typing goes through `changeDraft`, which
 * feeds both, and text arriving from the stored draft comes back through `keeper.follow`. Saving
 * trims the text and checks its length, then sends the edit and closes, while cancelling closes
 * straight away. The field shares `ComposerFocusManager` with the main composer: it registers
 * itself on focus and must withdraw on closing or unmounting, or the manager would keep pointing
 * at a field that is gone.
 */
import {useEffect, useRef, useState} from 'react';
import {useSuggestions} from '@src/components/forms/AutoCompleteSuggestions';
import {Button} from '@src/components/controls/Button';
import {ExceededCommentLength} from '@src/components/reports/ExceededCommentLength';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import type {TextInputElement, TextSelection} from '@src/components/controls/TextInput/types';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {setShouldShowComposeInput} from '@src/libs/actions/interface/Composer';
import {
    clearReportActionEditDraft,
    editReportComment,
    getEditDraftID,
    setReportActionEditDraft,
    takeEditFocusRequest,
} from '@src/libs/actions/reports/ReportChatActions';
import {focusComposerWithDelay} from '@src/libs/focus/composerFocus';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import {hideEmojiPicker, isActive, isEmojiPickerVisible} from '@src/libs/text/emojiPickerHandle';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ComposerEmojiButton} from '../composer/ComposerEmojiButton';
import {ComposerField} from '../composer/ComposerField';
import {isCommentTooLong, useCommentLength} from '../composer/useCommentLength';
import {useDraft} from '../composer/useDraft';
import {useKeepFocus} from './useKeepFocus';

interface ReportActionItemMessageEditProps {
    action: ReportAction;
    /** The report that holds the entry. */
    report: Report | undefined;
    draftMessage: string;
}

/** The field in which a message is changed, in the place of the message. Enter saves, Escape leaves everything as it was. */
export function ReportActionItemMessageEdit({action, report, draftMessage}: ReportActionItemMessageEditProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const input = useRef<TextInputElement>(null);
    const {reportActionID} = action;
    const keeper = useDraft(getEditDraftID(reportActionID), (text, onSaved) =>
        setReportActionEditDraft(report?.reportID, action, text, onSaved),
    );
    // Text the keeper rescued wins over the stored draft. This is read once, on the first render;
    // later changes of `draftMessage` come in through `keeper.follow`.
    const [draft, setDraft] = useState(keeper.rescuedText ?? draftMessage);
    // The caret starts behind the last character: for "Hello" `start` is 5.
    const [selection, setSelection] = useState<TextSelection | undefined>({start: draft.length});
    const [isFocused, setIsFocused] = useState(false);
    useKeepFocus(input, isFocused);
    const length = useCommentLength(draft, report?.reportID ?? '');
    // A text of exactly the maximum length still passes. Beyond it the outline turns to the danger
    // colour, the notice appears and the Save button is disabled.
    const isTooLong = length > CONST.MAX_COMMENT_LENGTH;

    // The selection moves only when the caller supplies one; otherwise the present one stays in
    // state while the text changes.
    const changeDraft = (text: string, newSelection?: TextSelection) => {
        setDraft(text);
        keeper.keep(text);
        if (newSelection) {
            setSelection(newSelection);
        }
    };
    const suggestions = useSuggestions({
        field: input,
        value: draft,
        reportID: report?.reportID,
        policyID: report?.policyID,
    });

    // The element is captured here because React has already emptied the ref by the time the
    // cleanup runs after unmounting. The focus request is taken for this entry's ID, so a field
    // that was not asked for does not pull the focus to itself.
    useEffect(() => {
        const element = input.current;
        if (takeEditFocusRequest(reportActionID)) {
            element?.focus({preventScroll: true});
        }
        return () => {
            // The reference is shared, so another edit field may have put itself there since.
            // Clearing without this check would unregister that one.
            if (ComposerFocusManager.editComposerRef.current === element) {
                ComposerFocusManager.clear(true);
            }
            // `handleFocus` hides the main composer in a narrow layout, so it has to be brought
            // back when the field goes.
            setShouldShowComposeInput(true);
        };
    }, [reportActionID]);

    // The same message may be open in another window
    useEffect(() => keeper.follow(draftMessage, setDraft), [keeper, draftMessage]);

    // The common end of saving, cancelling and Escape. It discards the kept text and the stored
    // draft, then withdraws this field from the focus manager before asking it to focus. It sends
    // nothing, so `save` must have handed over the text first.
    const close = () => {
        keeper.drop();
        void clearReportActionEditDraft(report?.reportID, action);
        ComposerFocusManager.clear(true);
        ComposerFocusManager.focus();
    };
    const save = () => {
        // "  Hi " is saved as "Hi", and a draft of nothing but spaces counts as empty.
        const text = draft.trim();
        // Enter gets here even while the Save button is disabled, so the length is tested again,
        // this time on the trimmed text. The field stays open with its draft.
        if (isCommentTooLong(text, report?.reportID)) {
            return;
        }
        // Nothing closes in this branch: `close` is handed to the modal as a callback, so the
        // draft survives until it is called.
        if (!text) {
            // An empty message is a deleted one, and that is worth a question
            contextMenuRef.showDeleteModal(report?.reportID, action, true, close, () => input.current?.focus());
            return;
        }
        editReportComment(report, action, text);
        close();
    };
    // Registers this element as the edit composer, with a callback that can bring the focus back
    // to it later. The callback uses the captured element and not whatever the ref holds by then.
    const handleFocus = () => {
        setIsFocused(true);
        const element = input.current;
        ComposerFocusManager.editComposerRef.current = element;
        ComposerFocusManager.onComposerFocus(() => void focusComposerWithDelay(element)(true), true);
        // In a narrow layout the main composer makes way for this field; in a wide one both stay
        // visible.
        setShouldShowComposeInput(!shouldUseNarrowLayout);
        // A menu or emoji picker belonging to this same entry stays open. The emoji button below
        // uses `reportActionID` as its picker ID, so without the second check focusing the field
        // could close the picker opened from it.
        if (!contextMenuRef.isActiveReportAction(reportActionID)) {
            contextMenuRef.hideContextMenu();
        }
        if (isEmojiPickerVisible() && !isActive(reportActionID)) {
            hideEmojiPicker();
        }
    };
    return (
        // The buttons stay clear of the menu that the next message shows under the pointer.
        <View style={[styles.mt1, styles.mb4, styles.gap2]}>
            <View
                style={[
                    styles.flexRow,
                    styles.alignItemsEnd,
                    styles.gap1,
                    styles.cardBG,
                    {
                        paddingHorizontal: 5,
                        paddingVertical: 1,
                        borderRadius: variables.componentBorderRadiusLarge,
                    },
                    isTooLong ? styles.fieldOutline(2, theme.danger) : styles.fieldOutline(1, theme.borderFocus),
                ]}
            >
                <ComposerField
                    ref={input}
                    value={draft}
                    selection={selection}
                    onChangeComment={changeDraft}
                    onSubmitEditing={save}
                    {...suggestions.fieldProps}
                    onKeyPress={(event) => {
                        // The suggestions get the key first, so an Escape they handle does not
                        // also end the edit. An Escape that is left over is stopped here, which
                        // keeps handlers further up from acting on it too.
                        if (!suggestions.handleKey(event) && event.key === 'Escape') {
                            event.preventDefault();
                            event.stopPropagation();
                            close();
                        }
                    }}
                    onFocus={handleFocus}
                    onBlur={() => setIsFocused(false)}
                    accessibilityLabel={translate('reportActionContextMenu.editAction')}
                    aria-invalid={isTooLong}
                />
                <ComposerEmojiButton input={input} emojiPickerID={reportActionID} />
                {suggestions.list}
            </View>
            {isTooLong && <ExceededCommentLength />}
            <View style={[styles.flexRow, styles.gap2, styles.justifyContentEnd]}>
                <Button small text={translate('common.cancel')} onPress={close} />
                <Button small success text={translate('common.save')} onPress={save} isDisabled={isTooLong} />
            </View>
        </View>
    );
}
