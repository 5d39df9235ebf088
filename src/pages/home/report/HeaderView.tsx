import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/Avatar';
import {HeaderButton} from '@src/components/HeaderWithBackButton/HeaderButton';
import {PressableWithoutFeedback} from '@src/components/Pressable';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {getChatRoomSubtitle, getIcons, getReportName} from '@src/libs/ReportUtils';
import type {Report} from '@src/types/lodex/Report';

/** Who a conversation is with, and the ways to its details. */
export function HeaderView({report}: {report: Report}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const [icon] = getIcons(report);
    const subtitle = getChatRoomSubtitle(report);
    const openDetails = () => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID));
    return (
        <View style={[styles.headerBar, styles.borderBottom]}>
            {shouldUseNarrowLayout && (
                <HeaderButton icon={icons['chevron-left']} label={translate('common.back')} onPress={() => Navigation.goBack()} />
            )}
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.details')}
                onPress={openDetails}
                style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3]}
            >
                <Avatar source={icon?.source} avatarID={icon?.id} name={icon?.name} type={icon?.type} />
                <View style={styles.flex1}>
                    <Text role="heading" aria-level={1} numberOfLines={1} style={styles.textStrong}>
                        {getReportName(report)}
                    </Text>
                    {!!subtitle && (
                        <Text numberOfLines={1} style={styles.textLabelSupporting}>
                            {subtitle}
                        </Text>
                    )}
                </View>
            </PressableWithoutFeedback>
        </View>
    );
}
