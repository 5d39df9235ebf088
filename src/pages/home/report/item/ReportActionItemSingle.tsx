import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import {getActionActor, getActorAccountIDs} from './getActionActor';
import {ReportActionItemDate} from './ReportActionItemDate';
import {ReportActionItemMessageHeaderSender} from './ReportActionItemMessageHeaderSender';

interface ReportActionItemSingleProps {
    action: ReportAction;
    report: Report | undefined;
    style: StyleProp;
    children: ReactNode;
}

const NOBODY: never[] = [];

/** An entry with its sender and the time. */
export function ReportActionItemSingle({action, report, style, children}: ReportActionItemSingleProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [people = NOBODY] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (list) => getActorAccountIDs(action).map((accountID) => list?.[accountID])},
        [action],
    );
    const {name, accountID, icon, isWorkspaceActor, delegatorName} = getActionActor(action, report, people);

    const openActor = () => {
        if (!isWorkspaceActor) {
            Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()));
        } else if (report?.reportID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, Navigation.getReportRHPActiveRoute()));
        }
    };
    return (
        <View style={style}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={name}
                onPress={openActor}
                style={[styles.alignSelfStart, styles.flexShrink0]}
            >
                <ReportActionAvatars icons={[icon]} isInReportAction />
            </PressableWithoutFeedback>
            <View style={styles.flex1}>
                <View style={[styles.flexRow, styles.alignItemsBaseline, styles.gap2]}>
                    {/* The avatar is the same button, and one stop for the keyboard is enough */}
                    <PressableWithoutFeedback accessible={false} tabIndex={-1} isNested onPress={openActor} style={styles.flexShrink1}>
                        <ReportActionItemMessageHeaderSender
                            fragmentText={name}
                            accountID={accountID}
                            delegateAccountID={action.delegateAccountID}
                            actorIcon={icon}
                            isSingleLine
                        />
                    </PressableWithoutFeedback>
                    <ReportActionItemDate created={action.created} />
                </View>
                {!!delegatorName && (
                    <Text style={styles.textMicroSupporting}>{translate('delegate.onBehalfOfMessage', {delegator: delegatorName})}</Text>
                )}
                {children}
            </View>
        </View>
    );
}
