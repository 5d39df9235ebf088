/*
 * Draws a bar with two parts: the room's icon and name, which open its details when pressed, and a
 * wordmark with a tagline beside the sign-in button. That button signs the current session out and
 * leads to the sign-in page. Name and icon are worked out from the report on each render, and the
 * layout depends only on the size flag.
 */
import {TallivoWordmark} from '@src/components/media/TallivoWordmark';
import {Avatar} from '@src/components/media/Avatar';
import {Button} from '@src/components/controls/Button';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {getIcons, getReportName} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';

/** Asks a visitor of a public room to sign in and join. */
export function AnonymousReportFooter({report, isSmallSizeLayout = false}: {report: Report; isSmallSizeLayout?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The same string is the visible title and the accessible label, so a screen reader gets the
    // full name even where the title is cut to one line.
    const name = consult(() => getReportName(report));
    // Only the first icon is used. If the list is empty, `icon` is undefined, and the optional
    // chaining below passes the avatar undefined props instead of throwing.
    const [icon] = consult(() => getIcons(report));
    // A small layout stacks the two parts with the narrower gap; otherwise they share one centred
    // row, in which the room part's `flex1` takes up the spare width and pushes the sign-in part
    // to the end.
    const direction = isSmallSizeLayout ? [styles.flexColumn, styles.gap3] : [styles.flexRow, styles.alignItemsCenter, styles.gap5];
    return (
        <View style={[styles.borderTop, styles.ph5, styles.pv4, ...direction]}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={name}
                onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID))}
                style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3]}
            >
                <Avatar source={icon?.source} avatarID={icon?.id} name={icon?.name} type={icon?.type} />
                <Text numberOfLines={1} style={styles.textStrong}>
                    {name}
                </Text>
            </PressableWithoutFeedback>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap4]}>
                <View>
                    <TallivoWordmark style={styles.ml0} />
                    <Text style={styles.textLabelSupporting}>{translate('anonymousReportFooter.logoTagline')}</Text>
                </View>
                <Button success text={translate('common.signIn')} onPress={() => void signOutAndRedirectToSignIn()} />
            </View>
        </View>
    );
}
