/*
 * Shows a card that offers to connect the ride service, or nothing at all. Every hook runs before
 * the early return, as React needs the same hooks in each render. Connecting changes the policy,
 * while closing saves a personal setting; either value, once true, makes the next render return
 * null. The connect button moves with the width of the layout.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import {enablePolicyReceiptPartners} from '@src/libs/actions/workspaces';
import {variables} from '@src/styles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/**
 * Used for both width and height, so the picture is square.
 */
const PICTURE_SIZE = 48;

/** Offers the ride service to the admins of a workspace that doesn't use it, until they have waved it away once. */
export function ReceiptPartnerBanner({policy, readOnly}: {policy: Policy; readOnly: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The list of names decides which illustrations the returned object holds; a picture used
    // below has to be named here.
    const pictures = useMemoizedLazyIllustrations(['PinkCar']);
    // The stored value is the viewer's own and has no policy ID in its key, so closing the banner
    // in one workspace hides it in the others too.
    const [isDismissed, {status}] = useLodex(LODEXKEYS.NVP_DISMISSED_UBER_BANNERS);
    // One true condition is enough to hide the banner. The loading status is among them because
    // the dismissal isn't known yet at that point: without it, someone who had closed the banner
    // could see it flash up until the stored value arrived.
    if (
        readOnly ||
        policy.receiptPartners?.enabled ||
        isDismissed ||
        status === 'loading' ||
        !isBetaEnabled(CONST.BETAS.UBER_FOR_BUSINESS)
    ) {
        return null;
    }

    // Built once and placed in one of two spots: beside the text in a wide layout, or below the
    // whole row in a narrow one, where it would squeeze the text. The two conditions are
    // opposites, so it appears exactly once.
    const button = (
        <Button
            success
            text={translate('workspace.receiptPartners.connect')}
            onPress={() => enablePolicyReceiptPartners(policy.id, true, true)}
        />
    );
    return (
        <View
            style={[
                styles.mh5,
                styles.mt5,
                styles.p4,
                styles.gap3,
                styles.border,
                {backgroundColor: theme.cardBG, borderRadius: variables.componentBorderRadiusCard},
            ]}
        >
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <Icon src={pictures.PinkCar} width={PICTURE_SIZE} height={PICTURE_SIZE} />
                <View style={styles.flex1}>
                    <Text style={styles.textStrong}>{translate('workspace.receiptPartners.uber.bannerTitle')}</Text>
                    <Text style={styles.textLabelSupporting}>{translate('workspace.receiptPartners.uber.bannerDescription')}</Text>
                </View>
                {!shouldUseNarrowLayout && button}
                <BasePressable
                    role="button"
                    accessibilityLabel={translate('common.close')}
                    style={styles.p2}
                    onPress={() => saveNameValuePair(LODEXKEYS.NVP_DISMISSED_UBER_BANNERS, true, false)}
                >
                    <Icon src={icons.close} fill={theme.icon} />
                </BasePressable>
            </View>
            {shouldUseNarrowLayout && button}
        </View>
    );
}
