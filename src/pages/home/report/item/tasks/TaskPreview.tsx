/*
 * Draws a task as a card in a chat, whether or not the task's own report is in the store. The
 * entry gives the ID of that report, under which the report itself and its latest tick are read;
 * what the report cannot supply comes from copies on the entry. Whether the user may tick the box,
 * and what a tick does, comes from useTaskCompletion, as in TaskView. A task marked as deleted
 * ends in a short notice; any other gets a card that opens its report, with the errors of the
 * latest tick below it.
 */
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Checkbox} from '@src/components/controls/Checkbox';
import {Hoverable} from '@src/components/controls/Hoverable';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTaskCompletion} from '@src/hooks/reports/useTaskCompletion';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearAllRelatedReportActionErrors} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserAccountID, readWithNames} from '@src/libs/reports/ReportUtils';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {variables} from '@src/styles';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import {formatLabel} from '@src/libs/formats/Localize';

/**
 * getLastTick compares each entry with these two kinds and drops the rest, missing entries
 * included, before it sorts by creation time. With a completion at 10:00 and a reopening at 10:05
 * on the same day, at(-1) gives the reopening; with neither kind present it gives undefined.
 */
const {TASK_COMPLETED, TASK_REOPENED} = CONST.REPORT.ACTIONS.TYPE;

/** The entry in which a task was last ticked off or opened again. */
const getLastTick = (actions: ReportActions | undefined) =>
    Object.values(actions ?? {})
        .flatMap((action) => (action?.actionName === TASK_COMPLETED || action?.actionName === TASK_REOPENED ? [action] : []))
        .toSorted((one, other) => one.created.localeCompare(other.created))
        .at(-1);

/** A task in a chat: what it is, who has it, and the box that ticks it off. */
export function TaskPreview({action}: {action: ReportAction}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The entry's own link to its child report wins, and the ID inside its message is the second
    // choice. Both store keys below, the route that a press opens and the call that clears errors
    // are built from this one value, so they always speak of the same task.
    const taskReportID = action.childReportID ?? getReportActionMessage(action)?.taskReportID ?? '';
    // Stays undefined while the user has no copy of the task's report. The fallbacks below test
    // for exactly that.
    const [task] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${taskReportID}`);
    // The ticks are looked up among the entries of the task's own report, not of the chat in which
    // the card stands. The selector cuts them down to one entry, whose errors are shown and
    // cleared under the card.
    const [lastTick] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${taskReportID}`, {selector: getLastTick});
    // The task may still be undefined here. The hook runs all the same, because hooks must be
    // called in the same order on each render.
    const {canAct, toggle, isCompleted} = useTaskCompletion(task);
    const {APPROVED} = CONST.REPORT.STATUS_NUM;
    // Once the report is there, it alone decides, even if the entry's copy of the status says
    // otherwise. Without it, a childStatusNum equal to APPROVED counts as done and any other
    // value, or none, as open.
    const isDone = task ? isCompleted : action.childStatusNum === APPROVED;
    // The choice depends on whether the report is there, not on whether it names somebody: a
    // loaded task without a managerID shows no assignee instead of falling back to the one noted
    // on the entry. Without a report the ID also feeds isClosed. If the current user wrote the
    // entry or is this assignee, the card then loses its checkbox, avatar and chevron and can no
    // longer be pressed.
    const assigneeID = task ? task.managerID : action.childManagerAccountID;
    // In the chat with its assignee nothing else says that a task has gone from its own
    if (task?.isDeletedParentAction) {
        // The store and theme hooks stand above this return on purpose; a hook placed below it
        // would be skipped for deleted tasks and break React's order of hooks.
        return <RenderHTML html={`<deleted-action>${translate('parentReportAction.deletedTask')}</deleted-action>`} />;
    }
    // Whoever has given or got a task has its record for as long as they may read it. Without that, nobody tells them who has it since, or
    // whether it is done
    const isClosed = !task && consult(() => [action.actorAccountID, assigneeID].includes(getCurrentUserAccountID()));
    // The || also passes over an empty reportName, so '' on the report and "Buy milk" on the entry
    // give "Buy milk". The ?? then covers the case in which neither exists, so that a string is
    // handed on. The result is both the visible text and the name in the two accessibility labels.
    const title = consult(() => readWithNames((task?.reportName || action.childReportName) ?? '')).trim();
    return (
        <>
            <Hoverable>
                {(isHovered) => (
                    <View
                        style={[
                            styles.flexRow,
                            styles.alignItemsCenter,
                            styles.cardBG,
                            isHovered && styles.hoveredComponentBG,
                            styles.mt1,
                            styles.overflowHidden,
                            {maxWidth: 400, borderRadius: variables.componentBorderRadiusLarge, border: `1px solid ${theme.border}`},
                        ]}
                    >
                        {!isClosed && (
                            <View style={styles.pl3}>
                                <Checkbox
                                    isChecked={isDone}
                                    disabled={!canAct}
                                    // The message is read out with this name in it, but not with whether the box is ticked
                                    accessibilityLabel={consult(() =>
                                        formatLabel(translate(isDone ? 'task.completed' : 'task.markAsComplete'), title),
                                    )}
                                    onPress={toggle}
                                />
                            </View>
                        )}
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={consult(() => formatLabel(translate('task.task'), title))}
                            disabled={isClosed}
                            onPress={() =>
                                Navigation.navigate(
                                    ROUTES.REPORT_WITH_ID.getRoute(taskReportID, undefined, undefined, Navigation.getActiveRoute()),
                                )
                            }
                            style={({pressed}) => [
                                styles.flex1,
                                styles.flexRow,
                                styles.alignItemsCenter,
                                styles.gap3,
                                styles.p3,
                                {minWidth: 0},
                                pressed && styles.activeComponentBG,
                            ]}
                        >
                            <Text
                                numberOfLines={3}
                                style={[
                                    styles.flex1,
                                    styles.ownDirection,
                                    isDone && [styles.textSupporting, {textDecorationLine: 'line-through'}],
                                ]}
                            >
                                {title}
                            </Text>
                            {!!assigneeID && !isClosed && (
                                <ReportActionAvatars accountIDs={[assigneeID]} size={CONST.AVATAR_SIZE.SMALLER} />
                            )}
                            {!isClosed && <Icon small src={icons['chevron-right']} fill={theme.icon} />}
                        </PressableWithoutFeedback>
                    </View>
                )}
            </Hoverable>
            <ErrorMessageRow
                errors={lastTick?.errors}
                errorRowStyles={[styles.mt1, {maxWidth: 400}]}
                onClose={() => clearAllRelatedReportActionErrors(taskReportID, lastTick)}
            />
        </>
    );
}
