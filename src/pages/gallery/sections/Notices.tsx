/*
 * Shows the ways in which the app tells the user something: a blocking message, a loading
 * indicator and short notices. The first two fill fixed boxes side by side, while the notices
 * appear on demand, when a button calls Growl. GrowlNotification is rendered in the same section
 * as those buttons.
 */
import {Button} from '@src/components/controls/Button';
import {CopyTextToClipboard} from '@src/components/controls/CopyTextToClipboard';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {GrowlNotification} from '@src/components/feedback/GrowlNotification';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Growl} from '@src/libs/platform/Growl';
import type {GallerySection} from '../types';

function Notices() {
    const styles = useThemeStyles();
    const illustrations = useMemoizedLazyIllustrations(['NotFound']);
    // Both boxes share this style. They divide the row evenly through flex, and since the row may
    // wrap, the second drops below the first once there is no room for 240 each. The fixed height
    // gives content that fills its parent something to fill, and "as const" keeps values such as
    // 'hidden' as literal types instead of plain strings.
    const page = [styles.border, styles.borderRadiusComponentLarge, {height: 320, flex: 1, minWidth: 240, overflow: 'hidden'}] as const;
    // The success notice passes an explicit long duration; the failure passes none and so gets
    // whatever Growl uses by default.
    return (
        <>
            <View style={[styles.flexRow, styles.flexWrap, styles.gap4]}>
                <View style={page}>
                    <BlockingMessageView
                        icon={illustrations.NotFound}
                        iconWidth={120}
                        iconHeight={120}
                        title="Hmm... it's not here"
                        subtitle="This report was deleted, or it isn't shared with you."
                        linkTranslationKey="notFound.goBackHome"
                    />
                </View>
                <View style={page}>
                    <FullScreenLoadingIndicator />
                </View>
            </View>
            <View style={[styles.flexRow, styles.flexWrap, styles.alignItemsCenter, styles.gap4]}>
                <Button text="Show a notice" onPress={() => Growl.success('Report sent to Tomás Peña', CONST.GROWL.DURATION_LONG)} />
                <Button text="Show a failure" onPress={() => Growl.error('The report was not sent')} />
                <CopyTextToClipboard text="ilse@harborandpine.studio" />
            </View>
            <GrowlNotification />
        </>
    );
}

export const section: GallerySection = {title: 'Notices', place: 55, Content: Notices};
