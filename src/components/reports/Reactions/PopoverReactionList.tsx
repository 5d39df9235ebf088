/*
 * Shows a popover at a reaction bubble with the emoji, its count and a row for each person who
 * chose it. A parent opens it through the ref handle, which stores the message, the emoji and the
 * bubble's rectangle and then makes the popover visible. Closing takes two steps: visibility goes
 * first, and the stored data is dropped once the modal has hidden. The inner list reads the
 * reaction from the store and asks to be closed when nobody is left in it.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useState} from 'react';
import type {Ref} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import type {ReactionList} from '@src/components/reports/chatContexts';
import {MenuItem} from '@src/components/lists/MenuItem';
import {PopoverWithMeasuredContent} from '@src/components/layers/Popover';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getEmojiNameForLocale, getEmojiReactionDetails} from '@src/libs/text/EmojiUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserAccountID, getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils';
import {FontUtils, variables} from '@src/styles';

export interface PopoverReactionListHandle extends ReactionList {
    hideReactionList: () => void;
    isActiveReportAction: (reportActionID: string) => boolean;
}

interface OpenList {
    reportActionID: string;
    emojiName: string;
    /** Where the bubble stands in the window. */
    anchor: DOMRect;
}

/**
 * Room for five and a half rows, so a longer list shows its sixth row cut in half. If a row were
 * 64 high, this would be 352.
 */
const MAX_HEIGHT = 5.5 * variables.optionRowHeight;

/** An emoji under a message, and everybody who chose it. */
function BaseReactionList({reportActionID, emojiName, onClose}: Pick<OpenList, 'reportActionID' | 'emojiName'> & {onClose: () => void}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {preferredLocale, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Picks one emoji out of the message's reactions. The selector closes over emojiName, so the
    // name is listed as a dependency; otherwise the list could go on showing the emoji asked about
    // before.
    const [reaction] = useLodex(
        `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS_REACTIONS}${reportActionID}`,
        {selector: (reactions) => reactions?.[emojiName]},
        [emojiName],
    );
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // An account's key can remain with an empty value, so counting keys is not enough. An entry of
    // null for account 7 alone means no reactors; a filled entry for account 9 beside it means
    // there are some.
    const hasReactors = Object.values(reaction?.users ?? {}).some(Boolean);
    // Lets the effect below call the latest onClose without depending on it, so that a new
    // function from the parent doesn't run the effect again.
    const close = useEffectEvent(onClose);
    useEffect(() => {
        if (!hasReactors) {
            close();
        }
    }, [hasReactors]);
    // The popover stays mounted while it hides, so this has to cope with a reaction that is
    // already gone. It stands after the effect, which must still run to ask for the closing.
    if (!reaction || !hasReactors) {
        return null;
    }
    const currentUserAccountID = consult(getCurrentUserAccountID) ?? CONST.DEFAULT_NUMBER_ID;
    const {emojiCodes, hasUserReacted, reactionCount, userAccountIDs} = getEmojiReactionDetails(emojiName, reaction, currentUserAccountID);
    const bubbleText = [StyleUtils.getEmojiReactionBubbleTextStyle(false), styles.userSelectNone];
    const openProfile = (accountID: number) => {
        // Asks the popover to close before the navigation is handed over, so the list isn't left
        // open over the profile.
        onClose();
        Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID)));
    };
    return (
        <View style={!isSmallScreenWidth && {width: variables.popoverWidth}}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.ph3, styles.pv2]}>
                <View style={StyleUtils.getEmojiReactionBubbleStyle(false, hasUserReacted, false)}>
                    <Text style={[bubbleText, FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT]}>{emojiCodes.join('')}</Text>
                    <Text style={[bubbleText, styles.textStrong, StyleUtils.getEmojiReactionCounterTextStyle(hasUserReacted)]}>
                        {reactionCount}
                    </Text>
                </View>
                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                    {`:${getEmojiNameForLocale(emojiName, preferredLocale)}:`}
                </Text>
            </View>
            <ScrollView style={{maxHeight: MAX_HEIGHT}}>
                {userAccountIDs.map((accountID) => {
                    // Somebody without stored details still gets a row: the optional reads below
                    // give undefined, and the name is looked up by account ID.
                    const person = people?.[accountID];
                    const name = consult(() => getDisplayNameForParticipant({accountID, personalDetailsData: people}));
                    // Compared with the name below. When the two are equal the description stays
                    // empty, so the row doesn't show the same text twice.
                    const login = formatPhoneNumber(person?.login);
                    return (
                        <MenuItem
                            key={accountID}
                            icon={person?.avatarThumbnail || person?.avatar}
                            iconType={CONST.ICON_TYPE_AVATAR}
                            avatarID={accountID}
                            title={name}
                            titleStyle={styles.textStrong}
                            description={login === name ? '' : login}
                            onPress={() => openProfile(accountID)}
                        />
                    );
                })}
            </ScrollView>
        </View>
    );
}

/** Tells who reacted to a message, beside the emoji that was asked about. One serves all messages of a chat. */
export function PopoverReactionList({ref}: {ref: Ref<PopoverReactionListHandle>}) {
    const {translate} = useLocalize();
    // Kept apart from isVisible, because the contents have to remain while the popover hides.
    // Clearing both at once would unmount it straight away.
    const [list, setList] = useState<OpenList>();
    const [isVisible, setIsVisible] = useState(false);
    const hideReactionList = () => setIsVisible(false);
    // There is no dependency list, so the handle is renewed whenever this component renders, and
    // isActiveReportAction sees the current state instead of that of the first render.
    useImperativeHandle(ref, () => ({
        showReactionList: (_event, element, emojiName, reportActionID) => {
            // Measured once, at opening. The anchor doesn't follow the bubble if the chat scrolls
            // or changes afterwards.
            setList({reportActionID, emojiName, anchor: element.getBoundingClientRect()});
            setIsVisible(true);
        },
        hideReactionList,
        // The stored message outlives the visible list until the modal has hidden, so comparing
        // the ID alone would still answer true during closing. An empty ID never matches.
        isActiveReportAction: (reportActionID) => !!reportActionID && isVisible && list?.reportActionID === reportActionID,
    }));
    if (!list) {
        return null;
    }
    // The popover's bottom left corner is aligned to the bubble's top left, raised by the menu
    // padding: with a top of 300 and a padding of 8, for instance, it is placed at 292.
    const {left, top, width, height} = list.anchor;
    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            onClose={hideReactionList}
            onModalHide={() => setList(undefined)}
            anchorPosition={{horizontal: left, vertical: top - CONST.MODAL.POPOVER_MENU_PADDING}}
            anchorDimensions={{width, height}}
            anchorAlignment={{
                horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT,
                vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM,
            }}
            shouldSwitchPositionIfOverflow
            accessibilityLabel={translate('common.members')}
        >
            <BaseReactionList reportActionID={list.reportActionID} emojiName={list.emojiName} onClose={hideReactionList} />
        </PopoverWithMeasuredContent>
    );
}
