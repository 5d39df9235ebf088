/*
 * Offers quick emoji reactions to an entry in two forms, a few buttons for the mini menu and a row
 * for the full one. Both read the entry's reactions and the preferred skin tone through one hook,
 * and both end in toggleEmojiReaction, followed by closing the menu and reporting that the picker
 * is no longer active. They differ in how they close: the mini form uses the payload's functions,
 * the full one goes through contextMenuRef. Either can also open the emoji picker for other
 * choices.
 */
import {useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {BaseMiniContextMenuItem} from '@src/components/layers/BaseMiniContextMenuItem';
import {Icon} from '@src/components/controls/Icon';
import {AddReactionBubble} from '@src/components/reports/Reactions/AddReactionBubble';
import type {OpenPicker} from '@src/components/reports/Reactions/AddReactionBubble';
import {EmojiReactionBubble} from '@src/components/reports/Reactions/EmojiReactionBubble';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {toggleEmojiReaction} from '@src/libs/actions/reports/ReportChatActions';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {hideEmojiPicker, isEmojiPickerVisible, showEmojiPicker} from '@src/libs/text/emojiPickerHandle';
import {getEmojiNameForLocale, getPreferredEmojiCode} from '@src/libs/text/EmojiUtils';
import {hasAccountIDEmojiReacted} from '@src/libs/text/EmojiUtils/reactions';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {FontUtils} from '@src/styles';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {countEmojiUse} from '@src/libs/actions/people/countEmojiUse';
import {contextMenuRef} from './contextMenuRef';
import type {ContextMenuPayload} from './types';

/**
 * Takes the first ones of the shared list, so the order of CONST.QUICK_REACTIONS decides which
 * emoji the mini menu has.
 */
const MINI_COUNT = 3;

function useReactions(reportAction: ReportAction) {
    // Reactions are stored under a key of their own for an entry, so only its action ID is needed
    // here.
    const [reactions] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS_REACTIONS}${reportAction.reportActionID}`);
    // The default applies as long as no preference is stored.
    const [skinTone = CONST.EMOJI_DEFAULT_SKIN_TONE] = useLodex(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE);
    return {reactions, skinTone};
}

/** The picker counts its own choices. */
function pressQuickReaction(emoji: Emoji, choose: (emoji: Emoji) => void) {
    // Counting sits inside the guard together with the choice, so a press that the guard holds
    // back is not counted either.
    runUnlessAnonymous(() => {
        countEmojiUse(emoji);
        choose(emoji);
    });
}

interface QuickReactionsProps {
    reportAction: ReportAction;
    /**
     * The mini form uses close and openContextMenu from it; the full row needs only the report ID
     * and the picker callback.
     */
    payload: ContextMenuPayload;
}

/** The emoji that people answer with most, as small buttons over an entry. */
export function MiniQuickEmojiReactions({reportAction, payload}: QuickReactionsProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate, preferredLocale} = useLocalize();
    const {reactions, skinTone} = useReactions(reportAction);
    const consult = useRule();
    // Falls back to the default ID while there is no current account, so the check for an own
    // reaction below still gets a number.
    const accountID = consult(getCurrentUserAccountID) ?? CONST.DEFAULT_NUMBER_ID;
    // Anchors the picker to the plus button, which has to stay mounted while the picker is open.
    const addButton = useRef<HTMLDivElement>(null);
    const {reportID, close, openContextMenu, setIsEmojiPickerActive} = payload;

    const choose = (emoji: Emoji) => {
        // Gets the reactions as last read from the store, along with the entry and the emoji. The
        // same call serves the quick buttons and the picker.
        toggleEmojiReaction(reportID, reportAction, emoji, reactions);
        close();
        setIsEmojiPickerActive?.(false);
    };
    const openPicker = () => {
        // The button works as a switch: a second press closes the open picker and goes no further.
        if (isEmojiPickerVisible()) {
            hideEmojiPicker();
            return;
        }
        // Comes before the picker is shown. The active flag set next is taken back both by a
        // choice and by the picker's hiding.
        openContextMenu();
        setIsEmojiPickerActive?.(true);
        showEmojiPicker({
            emojiPopoverAnchor: addButton.current,
            id: reportAction.reportActionID,
            // Calls choose directly and not pressQuickReaction, because the picker has already
            // counted the emoji and it would count twice.
            onEmojiSelected: (_code, emoji) => choose(emoji),
            // Covers a picker closed without a choice. After a choice this can run as well, so
            // close and the flag callback must bear being called twice.
            onModalHide: () => {
                close();
                setIsEmojiPickerActive?.(false);
            },
        });
    };
    return (
        <>
            {CONST.QUICK_REACTIONS.slice(0, MINI_COUNT).map((emoji) => (
                <BaseMiniContextMenuItem
                    key={emoji.name}
                    isDelayButtonStateComplete={false}
                    tooltipText={`:${getEmojiNameForLocale(emoji.name, preferredLocale)}:`}
                    accessibilityLabel={getPreferredEmojiCode(emoji, skinTone)}
                    aria-pressed={hasAccountIDEmojiReacted(accountID, reactions?.[emoji.name]?.users)}
                    onPress={() => pressQuickReaction(emoji, choose)}
                >
                    <Text
                        dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                        style={[styles.userSelectNone, {fontSize: 16, lineHeight: 20}, FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT]}
                    >
                        {getPreferredEmojiCode(emoji, skinTone)}
                    </Text>
                </BaseMiniContextMenuItem>
            ))}
            <BaseMiniContextMenuItem
                ref={addButton}
                isDelayButtonStateComplete={false}
                tooltipText={translate('emojiReactions.addReactionTooltip')}
                onPress={() => runUnlessAnonymous(openPicker)}
            >
                {({hovered, pressed}) => (
                    <Icon src={icons['add-reaction']} small fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed))} />
                )}
            </BaseMiniContextMenuItem>
        </>
    );
}

/** The same as a row at the top of the full menu. */
export function QuickEmojiReactions({reportAction, payload}: QuickReactionsProps) {
    const styles = useThemeStyles();
    const {preferredLocale} = useLocalize();
    const {reactions, skinTone} = useReactions(reportAction);
    const {reportID, setIsEmojiPickerActive} = payload;

    const choose = (emoji: Emoji) => {
        toggleEmojiReaction(reportID, reportAction, emoji, reactions);
        // Hides the shared menu itself, as this row is drawn inside it.
        contextMenuRef.hideContextMenu(false);
        setIsEmojiPickerActive?.(false);
    };
    // The button goes with the menu, so the picker opens where the menu was
    const openWhereMenuWas = (openPicker: OpenPicker) => {
        // The order matters: the anchor is fetched while the menu is still open and kept in a
        // constant. The picker opens in the callback, once the menu has gone, so the two popovers
        // do not overlap. The anchor is null if the menu was opened without one.
        const anchor = contextMenuRef.getAnchor();
        contextMenuRef.hideContextMenu(false, () => openPicker(anchor));
    };
    // Shows the whole list where the mini form cuts it. Emoji pressed here are counted by
    // pressQuickReaction, while the bubble at the end passes choices from the picker straight to
    // choose.
    return (
        <View style={[styles.flexRow, styles.gap1, styles.ph3, styles.pv2]}>
            {CONST.QUICK_REACTIONS.map((emoji) => (
                <Tooltip key={emoji.name} text={`:${getEmojiNameForLocale(emoji.name, preferredLocale)}:`}>
                    <EmojiReactionBubble
                        emojiCodes={[getPreferredEmojiCode(emoji, skinTone)]}
                        isContextMenu
                        onPress={() => pressQuickReaction(emoji, choose)}
                    />
                </Tooltip>
            ))}
            <AddReactionBubble
                isContextMenu
                reportAction={reportAction}
                onSelectEmoji={choose}
                onPressOpenPicker={openWhereMenuWas}
                setIsEmojiPickerActive={setIsEmojiPickerActive}
            />
        </View>
    );
}
