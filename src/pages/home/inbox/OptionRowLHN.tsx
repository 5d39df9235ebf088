/*
 * Draws one chat as a button with avatars, its name, a second line of text and a few marks at the
 * end. The marks are gathered first, because they feed both the pictures and the spoken label.
 * Hoverable then supplies the hover state, from which the background is chosen. The row itself is
 * no Tab stop: the list finds it by data-report-id and gives it the focus, so that attribute and
 * the tabIndex of -1 belong together. A click reports the ID to the parent, and a right click
 * opens the context menu for the same chat.
 */
import {useRef} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Hoverable} from '@src/components/controls/Hoverable';
import {Icon} from '@src/components/controls/Icon';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {BasePressable} from '@src/components/controls/Pressable';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import {getReport, isValetorChatReport} from '@src/libs/reports/ReportUtils';

export interface OptionRowLHNProps {
    /**
     * Also written to the element as data-report-id, by which the list finds the row to focus and
     * tells which row an event came from.
     */
    reportID: string;
    optionItem: OptionData;
    /** The chat is the open one. */
    isOptionFocused: boolean;
    /**
     * Puts both texts on one line and makes the avatar small. The name then takes at most 70% of
     * the width and doesn't shrink, so the second text gives way first.
     */
    isCompact: boolean;
    hasDraftComment: boolean;
    /**
     * Receives the ID from the row, so the list can hand the same function to all rows.
     */
    onSelectRow: (reportID: string) => void;
}

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

/** The end of a row has room for so many marks. */
const MAX_MARKS = 2;

/** One chat in the inbox. */
export function OptionRowLHN({reportID, optionItem, isOptionFocused, isCompact, hasDraftComment, onSelectRow}: OptionRowLHNProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Used below to decide on the tooltip. The test for INFO stands first in that check, so the
    // report is looked up only for rows that have this status.
    const consult = useRule();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Set on the hoverable part and used as the anchor of the tooltip, which is drawn beside it
    // and not inside the button.
    const row = useRef<HTMLDivElement>(null);
    // The texts fall back to empty strings, which the label leaves out, and a missing second text
    // draws no line.
    const {text = '', alternateText = '', isBold = false, brickRoadIndicator, isPinned} = optionItem;

    // A narrow window takes the colours of the app, a wide one those of the sidebar. The active
    // colour serves both the open chat and a row being pressed, so a press already looks like the
    // opened row.
    const ground = shouldUseNarrowLayout
        ? {rest: theme.appBG, hovered: theme.hoverComponentBG, active: theme.activeComponentBG}
        : {rest: theme.sidebar, hovered: theme.sidebarHover, active: theme.sidebarActive};

    // The order of the pushes is the order of importance, since only the first MAX_MARKS are
    // drawn. Labels also serve as React keys, so no two marks of a row may share one.
    const marks: Array<{label: string; picture: ReactNode}> = [];
    // Any other status, or none, adds no dot. The status comes first, so its dot is drawn whatever
    // else the row has.
    if (brickRoadIndicator === ERROR || brickRoadIndicator === INFO) {
        const isError = brickRoadIndicator === ERROR;
        marks.push({
            label: translate(
                isError ? 'debug.indicatorStatus.theresAReportWithErrors' : 'debug.indicatorStatus.theresAReportAwaitingAction',
            ),
            picture: <View style={[styles.dotIndicator, isError ? styles.dotIndicatorDanger : styles.dotIndicatorSuccess]} />,
        });
    }
    if (hasDraftComment) {
        marks.push({label: translate('sidebarScreen.draftedMessage'), picture: <Icon small src={icons.pencil} fill={theme.icon} />});
    }
    // Last in line, so it is the one to give way: a chat with an error, a draft and a pin shows
    // the dot and the pencil, but not the pin.
    if (isPinned) {
        marks.push({label: translate('sidebarScreen.chatPinned'), picture: <Icon small src={icons.pin} fill={theme.icon} />});
    }
    // Takes all marks, also those without room for a picture, which is why the pictures can be
    // hidden from screen readers. Empty parts are filtered out before joining: a pinned chat
    // "Trip" with no second text and nothing new reads "Trip" and the pin's label, with a single
    // comma between them.
    const label = [text, alternateText, isBold && translate('newMessages'), ...marks.map((mark) => mark.label)].filter(Boolean).join(', ');

    return (
        <OfflineWithFeedback pendingAction={optionItem.pendingAction} shouldHideOnDelete={false}>
            <Hoverable ref={row} shouldHandleScroll>
                {(isHovered) => {
                    // Being open wins over being hovered, so the open row keeps its colour under
                    // the pointer. The avatars get the same value for their ring, to blend in with
                    // the row.
                    const backgroundColor = isOptionFocused ? ground.active : isHovered ? ground.hovered : ground.rest;
                    return (
                        <BasePressable
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={label}
                            aria-current={isOptionFocused ? 'page' : undefined}
                            data-report-id={reportID}
                            tabIndex={-1}
                            className="focus-inside"
                            onPress={() => onSelectRow(reportID)}
                            onContextMenu={(event) => {
                                // Keeps the browser's own menu from opening over this one.
                                event.preventDefault();
                                // The menu is anchored to the row and receives the pinned and
                                // unread states as they were when this row was last drawn.
                                contextMenuRef.showContextMenu({
                                    type: CONST.CONTEXT_MENU_TYPES.REPORT,
                                    event,
                                    selection: '',
                                    contextMenuAnchor: event.currentTarget,
                                    report: {
                                        reportID,
                                        originalReportID: reportID,
                                        isPinnedChat: isPinned,
                                        isUnreadChat: optionItem.isUnread,
                                    },
                                });
                            }}
                            style={[
                                styles.optionRow,
                                isCompact && styles.optionRowCompact,
                                styles.mh2,
                                styles.userSelectNone,
                                {backgroundColor},
                            ]}
                            pressStyle={{backgroundColor: ground.active}}
                        >
                            <ReportActionAvatars
                                icons={optionItem.icons ?? []}
                                shouldShowSubscript={optionItem.shouldShowSubscript}
                                size={isCompact ? CONST.AVATAR_SIZE.SMALL : CONST.AVATAR_SIZE.DEFAULT}
                                shouldShowTooltip={false}
                                ringColor={backgroundColor}
                            />
                            <View style={[styles.flex1, isCompact && [styles.flexRow, styles.alignItemsBaseline, styles.gap2]]}>
                                <Text
                                    numberOfLines={1}
                                    style={[isBold && styles.textStrong, isCompact && {flexShrink: 0, maxWidth: '70%'}]}
                                >
                                    {text}
                                </Text>{' '}
                                {!!alternateText && (
                                    <Text
                                        numberOfLines={1}
                                        style={[styles.textLabelSupporting, !isCompact && {marginTop: 2}, isBold && {color: theme.text}]}
                                    >
                                        {alternateText}
                                    </Text>
                                )}
                            </View>
                            {marks.slice(0, MAX_MARKS).map((mark) => (
                                <View key={mark.label} aria-hidden>
                                    {mark.picture}
                                </View>
                            ))}
                        </BasePressable>
                    );
                }}
            </Hoverable>
            {consult(() => brickRoadIndicator === INFO && isValetorChatReport(getReport(reportID))) && (
                <TrainingTooltip name={CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.VALETOR_LHN_GBR} anchorRef={row} shouldForceRenderingBelow />
            )}
        </OfflineWithFeedback>
    );
}
