/*
 * Presents the benefits of a call and two ways on: booking it, or leaving for the older product.
 * The benefits come from a constant, whose values choose the texts. ExitSurveyPane supplies the
 * frame and replaces all of this content while the device is offline, so neither button can be
 * pressed then.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import {ExitSurveyPane} from './ExitSurveyPane';
import {useExitSurvey} from './useExitSurvey';

/** Offers a call with the product team before the user leaves. */
export default function ExitSurveyBookCallPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The hook reads the reason from this page's own address, so the route that leads here has to
    // carry it for leave to send it along.
    const {leave} = useExitSurvey();
    // Booking merely opens the external link: it does not call leave, so no answers are sent and
    // the survey stays open behind it. Each benefit value is both the React key and the end of a
    // translation key, so a new value needs a text under exitSurvey.benefits.
    return (
        <ExitSurveyPane
            testID="ExitSurveyBookCallPage"
            question={translate('exitSurvey.bookACallTitle')}
            explanation={translate('exitSurvey.bookACallTextTop')}
        >
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <View role="list" style={styles.gap3}>
                    {Object.values(CONST.EXIT_SURVEY.BENEFIT).map((benefit) => (
                        <View key={benefit} role="listitem" style={[styles.flexRow, styles.gap2]}>
                            <Icon src={icons.checkmark} fill={theme.iconSuccessFill} />
                            <Text style={styles.flex1}>{translate(`exitSurvey.benefits.${benefit}`)}</Text>
                        </View>
                    ))}
                </View>
                <Text style={styles.textSupporting}>{translate('exitSurvey.bookACallTextBottom')}</Text>
            </ScrollView>
            <FixedFooter style={styles.gap3}>
                <Button large text={translate('exitSurvey.takeMeToTallivoClassic')} onPress={leave} />
                <Button
                    large
                    success
                    text={translate('exitSurvey.bookACall')}
                    onPress={() => openExternalLink(CONST.EXIT_SURVEY.BOOK_MEETING_LINK)}
                />
            </FixedFooter>
        </ExitSurveyPane>
    );
}
