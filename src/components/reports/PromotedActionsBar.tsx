/*
 * Describes common actions as data and draws them as a centred row of buttons. A builder takes a
 * report or a person and returns a key, an icon, a translation key and a handler, so the caller
 * decides which actions to pass and in what order. The bar translates the label, spreads the
 * remaining fields onto the button and ties the handler to the press.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PlainTranslationPath} from '@src/languages/types';
import {joinReport, navigateToAndOpenReport, openChatWithAccountIDs, toggleReportPinned} from '@src/libs/actions/reports/ReportChatActions';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Button} from '@src/components/controls/Button';
import type {ButtonProps} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';

/**
 * One button as data. The picked button props reach the button unchanged, while the icon's colour
 * is set by the bar.
 */
export interface PromotedAction extends Pick<ButtonProps, 'icon' | 'success' | 'isDisabled'> {
    /**
     * Doubles as the React key in the row, so one bar must not hold two actions with the same key.
     */
    key: ValueOf<typeof CONST.PROMOTED_ACTIONS>;
    translationKey: PlainTranslationPath;
    onSelected: () => void;
}

const {JOIN, MESSAGE, PIN, SHARE} = CONST.PROMOTED_ACTIONS;

/** What people do most with a report or a person. */
export const promotedActionBuilders = {
    // Captures the pin state at the time of building. After a change the action has to be built
    // again, or the label and the toggle would go by the old state.
    pin: ({reportID, isPinned = false}: Report): PromotedAction => ({
        key: PIN,
        icon: icons.pin,
        translationKey: isPinned ? 'common.unPin' : 'common.pin',
        onSelected: runIfActionAllowed(() => toggleReportPinned(reportID, isPinned)),
    }),
    share: ({reportID}: Report, backTo?: string): PromotedAction => ({
        key: SHARE,
        icon: icons['qr-code'],
        translationKey: 'common.share',
        onSelected: () => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS_SHARE_CODE.getRoute(reportID, backTo)),
    }),
    join: (report: Report): PromotedAction => ({
        key: JOIN,
        icon: icons['chat-bubbles'],
        translationKey: 'common.join',
        onSelected: runIfActionAllowed(() => {
            Navigation.dismissModal();
            joinReport(report);
        }),
    }),
    // Takes the first way to a chat that the given data allows: a known report, then a login, then
    // an account ID. With a login and an account ID but no report, the login is used. With none of
    // them, or with only an account ID of 0, a press does nothing.
    message: ({reportID, accountID, login}: {reportID?: string; accountID?: number; login?: string}): PromotedAction => ({
        key: MESSAGE,
        icon: icons['chat-bubble'],
        translationKey: 'common.message',
        onSelected: runIfActionAllowed(() => {
            if (reportID) {
                Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
            } else if (login) {
                navigateToAndOpenReport([login], false);
            } else if (accountID) {
                openChatWithAccountIDs([accountID]);
            }
        }),
    }),
};

interface PromotedActionsBarProps {
    promotedActions: readonly PromotedAction[];
    containerStyle?: StyleProp;
}

/** The buttons under the name of a report or a person. */
export function PromotedActionsBar({promotedActions, containerStyle}: PromotedActionsBarProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Returns before the container is drawn, so an empty list leaves no padding or margin behind.
    if (promotedActions.length === 0) {
        return null;
    }
    return (
        <View
            style={[
                styles.flexRow,
                styles.justifyContentCenter,
                styles.w100,
                styles.ph5,
                styles.mb5,
                styles.gap2,
                {maxWidth: '100%'},
                containerStyle,
            ]}
        >
            {promotedActions.map(({key, translationKey, onSelected, ...button}) => (
                <View key={key} style={[styles.flex1, {maxWidth: '50%'}]}>
                    <Button {...button} iconFill={theme.icon} text={translate(translationKey)} onPress={onSelected} />
                </View>
            ))}
        </View>
    );
}
