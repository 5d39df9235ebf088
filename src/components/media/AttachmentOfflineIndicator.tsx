/*
 * Fills its surroundings with a cloud icon, and outside previews two lines of text, while the
 * network is offline. It waits a moment after mounting before it may appear. The same condition
 * drives the drawing and the spoken announcement, so they start together.
 */
import {useEffect, useState} from 'react';
import {icons} from '@src/assets/icons';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** A file that comes from the store of the browser is there before anybody can read this. */
const DELAY = 200;

/** Says that a file can't be loaded now. */
export function AttachmentOfflineIndicator({isPreview = false}: {isPreview?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // Turns true once and stays so: the wait counts from mounting, not from the loss of the
    // connection.
    const [isLate, setIsLate] = useState(false);
    useEffect(() => {
        const timer = window.setTimeout(() => setIsLate(true), DELAY);
        return () => window.clearTimeout(timer);
    }, []);
    // Mounted offline, it stays empty for the first 200 ms. If the connection drops five seconds
    // after mounting, it appears at once, and it goes again as soon as the network is back.
    const isShown = isOffline && isLate;
    // Stands before the early return because hooks must run in the same order on each draw;
    // undefined means there is nothing to say. A preview draws no text, so it isn't announced
    // either.
    useAnnouncement(isShown && !isPreview ? translate('common.attachmentWillBeAvailableOnceBackOnline') : undefined);
    if (!isShown) {
        return null;
    }
    // A preview gets a background of its own and a differently sized icon. The absolute position
    // needs a positioned ancestor.
    return (
        <View
            style={[
                styles.pAbsolute,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.ph5,
                {inset: 0},
                isPreview && styles.hoveredComponentBG,
            ]}
        >
            <Icon
                src={icons['cloud-off']}
                fill={theme.icon}
                width={isPreview ? variables.iconSizeExtraLarge : variables.iconSizeSuperLarge}
                height={isPreview ? variables.iconSizeExtraLarge : variables.iconSizeSuperLarge}
            />
            {!isPreview && (
                <>
                    <Text style={styles.notFoundTextHeader}>{translate('common.youAppearToBeOffline')}</Text>
                    <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mt2]}>
                        {translate('common.attachmentWillBeAvailableOnceBackOnline')}
                    </Text>
                </>
            )}
        </View>
    );
}
