/*
 * Shows a bank's logo inside a card frame, with a spinner until the image has loaded or failed.
 * The image's callbacks record how the load of an address ended, and each render compares that
 * record with the address it was given. A failure switches to the plain card, and regaining the
 * network clears it so that the logo is tried again.
 */
import {useState} from 'react';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {Image} from '@src/components/media/Image';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeIllustrations} from '@src/hooks/theme/useThemeIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';

/**
 * `logo` is a key into the theme styles, and `as const` keeps it a literal so that `styles[logo]`
 * type-checks.
 */
const FORMS = {
    small: {width: variables.cardMiniatureWidth, height: variables.cardMiniatureHeight, logo: 'plaidIconExtraSmall', spinner: 10},
    normal: {width: variables.cardIconWidth, height: variables.cardIconHeight, logo: 'plaidIconSmall', spinner: 20},
    large: {width: variables.cardPreviewWidth, height: variables.cardPreviewHeight, logo: 'plaidIcon', spinner: 20},
} as const;

interface PlaidCardFeedIconProps {
    plaidUrl: string;
    style?: StyleProp;
    isLarge?: boolean;
    isSmall?: boolean;
}

/** A bank's logo on the face of a card; a plain card when the logo can't be had. */
export function PlaidCardFeedIcon({plaidUrl, style, isLarge = false, isSmall = false}: PlaidCardFeedIconProps) {
    const styles = useThemeStyles();
    const {GenericCompanyCardLarge} = useThemeIllustrations();
    const frames = useMemoizedLazyIllustrations(['PlaidCardFrame', 'PlaidCardFrameLarge']);
    // Undefined until a load ends. The address is kept with the result so that a late look can
    // tell which logo it belongs to.
    const [ended, setEnded] = useState<{url: string; hasFailed: boolean}>();
    // Forgetting a failure brings the image back, which starts a new load. A success is kept, so a
    // loaded logo doesn't return to its spinner.
    useNetwork({onReconnect: () => setEnded((last) => (last?.hasFailed ? undefined : last))});
    // A result for another address counts as none. If `/one.svg` failed and `/other.svg` is now
    // asked for, this is undefined and the new image gets its turn without any reset.
    const outcome = ended?.url === plaidUrl ? ended : undefined;
    // Small wins if both flags are set. Taking out `logo` and `spinner` leaves `box` with just the
    // width and height, which are used as styles and as icon props.
    const {logo, spinner, ...box} = FORMS[(isSmall && 'small') || (isLarge && 'large') || 'normal'];
    const container = [box, styles.alignItemsCenter, styles.justifyContentCenter, isSmall ? styles.cardMiniature : styles.cardIcon, style];

    if (outcome?.hasFailed) {
        return (
            <View style={container}>
                <Icon src={GenericCompanyCardLarge} {...box} />
            </View>
        );
    }
    // The image is rendered while loading and afterwards, and just its neighbour changes from
    // spinner to frame. Mounting it after the load instead would mean its callbacks never fire.
    return (
        <View style={container}>
            <Image
                source={plaidUrl}
                style={styles[logo]}
                onLoad={() => setEnded({url: plaidUrl, hasFailed: false})}
                onError={() => setEnded({url: plaidUrl, hasFailed: true})}
            />
            {outcome ? (
                <Icon src={isLarge ? frames.PlaidCardFrameLarge : frames.PlaidCardFrame} {...box} />
            ) : (
                <ActivityIndicator size={spinner} />
            )}
        </View>
    );
}
