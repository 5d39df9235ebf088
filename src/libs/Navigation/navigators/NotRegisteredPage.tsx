import {Text} from '@src/components/Text';
import {TextLink} from '@src/components/TextLink';
import {View} from '@src/components/View';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {notFound} from '@src/languages/en/notFound';
import Navigation from '../Navigation';

/** What an address without a page shows. */
export function NotRegisteredPage() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <Text style={[styles.textHeadline, styles.mb2]}>{notFound.notHere}</Text>
            <TextLink onPress={() => Navigation.goBackToHome()}>{notFound.goBackHome}</TextLink>
        </View>
    );
}
