/*
 * Draws a heading with one link beneath it, centred in the space it is given, and answers a press
 * on the link with Navigation.goBackToHome. It takes no props, so it shows the same two texts
 * whatever address led here.
 */
import {Text} from '@src/components/Text';
import {TextLink} from '@src/components/TextLink';
import {View} from '@src/components/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import Navigation from '../Navigation';

/** What an address without a page shows. */
export function NotRegisteredPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <Text style={[styles.textHeadline, styles.mb2]}>{translate('notFound.notHere')}</Text>
            <TextLink onPress={() => Navigation.goBackToHome()}>{translate('notFound.goBackHome')}</TextLink>
        </View>
    );
}
