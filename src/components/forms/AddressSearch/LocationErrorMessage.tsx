/*
 * Tells the user why no position was found. BaseLocationErrorMessage draws the line and takes the
 * action of its link as a callback, which LocationErrorMessage fills in with the help page.
 * Neither keeps any state: the parent holds the error code, and the close button only asks it to
 * clear that. A denied permission gets an explanation with the link, other codes share one plain
 * sentence.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {GeolocationErrorCode} from '@src/libs/platform/device/getCurrentPosition';
import type {GeolocationError} from '@src/libs/platform/device/getCurrentPosition';
import {openExternalLink} from '@src/libs/platform/openExternalLink';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

interface LocationErrorMessageProps {
    /**
     * Undefined while there is no error. The browser's codes start at 1, so a plain truth test
     * does not lose one.
     */
    locationErrorCode?: GeolocationError['code'];
    /**
     * Has to clear the code in the parent, or the line stays where it is.
     */
    onClose: () => void;
}

/** Why the position could not be found, with a way to put the line away. */
export function BaseLocationErrorMessage({
    locationErrorCode,
    onClose,
    onAllowLocationLinkPress,
}: LocationErrorMessageProps & {onAllowLocationLinkPress: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    // Stands after the hooks, since React needs them to run in the same order on each render, also
    // when there is nothing to show.
    if (!locationErrorCode) {
        return null;
    }
    // The alert role lets screen readers announce the line when it appears. The text on a denied
    // permission is put together from pieces because the link stands in its middle, with wordSpace
    // between them. Pressing the close button with the mouse leaves the focus where it was.
    return (
        <View role="alert" style={[styles.flexRow, styles.gap2, styles.mt2]}>
            <View style={[styles.dotIndicator, styles.dotIndicatorDanger, styles.mt1]} />
            <Text style={[styles.flex1, styles.formError, {marginTop: 0}]}>
                {locationErrorCode === GeolocationErrorCode.PERMISSION_DENIED ? (
                    <>
                        {`${translate('location.permissionDenied')}${wordSpace}${translate('location.please')}${wordSpace}`}
                        <TextLink style={[styles.textLabel, styles.textUnderline]} onPress={onAllowLocationLinkPress}>
                            {translate('location.allowPermission')}
                        </TextLink>
                        {`${wordSpace}${translate('location.tryAgain')}`}
                    </>
                ) : (
                    translate('location.notFound')
                )}
            </Text>
            <Tooltip text={translate('common.close')}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.close')}
                    style={styles.alignSelfStart}
                    onMouseDown={(event) => event.preventDefault()}
                    onPress={onClose}
                >
                    <Icon src={icons.close} small fill={theme.icon} />
                </PressableWithoutFeedback>
            </Tooltip>
        </View>
    );
}

/** The same, with a link to the help pages for who has forbidden the client to ask. */
export function LocationErrorMessage(props: LocationErrorMessageProps) {
    // The code and onClose pass through unchanged; only the action of the link is added.
    return <BaseLocationErrorMessage {...props} onAllowLocationLinkPress={() => openExternalLink(CONST.NEWHELP_URL)} />;
}
