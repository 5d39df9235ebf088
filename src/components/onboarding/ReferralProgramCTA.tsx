/*
 * Shows a banner that leads to the referral details and can be closed for good measure of space.
 * The dismissal state and the given content type are folded into one value, and that value drives
 * the rest: the text, the route, the early return and the call that tells the parent there is no
 * banner. Closing goes through setAsDismissed, and the hook's new state then takes the banner
 * away.
 */
import {useEffect} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {MarkedText} from '@src/components/controls/MarkedText';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useDismissedReferralBanners} from '@src/hooks/people/useDismissedReferralBanners';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {ReferralContentType} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';

interface ReferralProgramCTAProps {
    referralContentType?: Exclude<ReferralContentType, typeof CONST.REFERRAL_PROGRAM.CONTENT_TYPES.REFER_FRIEND>;
    style?: StyleProp;
    /** Called whenever there is no banner, so that its room can be given back. */
    onDismiss?: () => void;
}

/** Says that what the user is about to do also brings others along, until it is closed. */
export function ReferralProgramCTA({referralContentType, style, onDismiss}: ReferralProgramCTAProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isDismissed, setAsDismissed} = useDismissedReferralBanners({referralContentType});
    // Undefined covers both cases without a banner: it was dismissed, or no content type was
    // given. Past the early return the type is known to be set, which the route and the
    // translation key rely on.
    const type = isDismissed ? undefined : referralContentType;
    // This also runs on mount, so a parent hears of a banner that was dismissed long ago. It runs
    // again whenever onDismiss changes identity, so a callback created anew on each render is
    // called after each of them while there is no banner.
    useEffect(() => {
        if (!type) {
            onDismiss?.();
        }
    }, [type, onDismiss]);
    // The return has to stay below the hooks, since React needs them to run in the same order on
    // every render.
    if (!type) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.highlightBG, styles.borderRadiusComponentNormal, style]}>
            <PressableWithDimming
                role={CONST.ROLE.PRESENTATION}
                accessibilityLabel="referral"
                wrapperStyle={styles.flex1}
                style={styles.p3}
                onPress={() => Navigation.navigate(ROUTES.REFERRAL_DETAILS_MODAL.getRoute(type, Navigation.getActiveRouteWithoutParams()))}
            >
                <MarkedText html={translate(`referralProgram.${type}.buttonText`)} />
            </PressableWithDimming>
            <Tooltip text={translate('common.close')}>
                <PressableWithDimming
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.close')}
                    style={styles.p3}
                    // The field above keeps the focus.
                    onMouseDown={(event) => event.preventDefault()}
                    onPress={setAsDismissed}
                >
                    <Icon src={icons.close} fill={theme.icon} />
                </PressableWithDimming>
            </Tooltip>
        </View>
    );
}
