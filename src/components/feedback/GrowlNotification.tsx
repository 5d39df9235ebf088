/*
 * Registers a handler through which code elsewhere can raise a notice, then shows it for its
 * duration. Two pieces of state work together: the notice itself and whether it is visible. A new
 * notice sets both and starts a timer; the timer or the close button clears only the visibility.
 */
import {useEffect, useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {hostNotices} from '@src/libs/platform/Growl';
import type {GrowlType} from '@src/libs/platform/Growl';
import {motion, variables} from '@src/styles';
import {GrowlNotificationContainer} from './GrowlNotificationContainer';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface Notice {
    text: string;
    type: GrowlType;
    /**
     * In milliseconds, as it goes straight to setTimeout.
     */
    duration: number;
}

/** Below the window's edge. */
const AWAY = 200;

/** The one place where short notices show. A new notice takes the place of the one before. */
export function GrowlNotification() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Stays set after the notice is hidden, so that text and icon remain in place while the box
    // fades out.
    const [notice, setNotice] = useState<Notice>();
    const [isShown, setIsShown] = useState(false);

    // The arrow function returns what hostNotices returns, which React then uses as the cleanup on
    // unmount. The empty list registers the handler once per mount; that is enough, since state
    // setters keep their identity.
    useEffect(
        () =>
            hostNotices((text, type, duration) => {
                // A new object each time, even for the same text, so the effect below sees a
                // change and the time starts over.
                setNotice({text, type, duration});
                setIsShown(true);
            }),
        [],
    );
    useEffect(() => {
        if (!notice) {
            return undefined;
        }
        // Say a notice of 2000 ms is replaced after 1500 ms by another of 2000 ms: the cleanup
        // cancels the first timer, and the second hides its notice 3500 ms after the start.
        // Without the cleanup the second would vanish after 500 ms. After closing by hand the
        // timer still fires, but sets a value that is already false.
        const timer = window.setTimeout(() => setIsShown(false), notice.duration);
        return () => window.clearTimeout(timer);
    }, [notice]);

    // Keyed by notice type, so a new type needs an entry here to get its icon and color.
    const marks = {
        [CONST.GROWL.SUCCESS]: {icon: icons['checkmark-circle'], fill: theme.tooltipHighlightText},
        [CONST.GROWL.ERROR]: {icon: icons.exclamation, fill: theme.textReversed},
        [CONST.GROWL.WARNING]: {icon: icons.exclamation, fill: theme.textReversed},
    };
    const mark = notice && marks[notice.type];
    // The live region is rendered even before the first notice, so that screen readers notice the
    // text arriving. Hiding sets visibility as well as opacity, because a merely transparent close
    // button could still take the focus.
    return (
        <GrowlNotificationContainer translateY={isShown ? 0 : AWAY}>
            <View role="status" aria-live="polite">
                {!!notice && (
                    <View
                        style={[
                            styles.growlNotificationBox,
                            {opacity: isShown ? 1 : 0, visibility: isShown ? 'visible' : 'hidden'},
                            {transition: `opacity ${motion.small}ms, visibility ${motion.small}ms`},
                        ]}
                    >
                        <Icon src={mark?.icon} fill={mark?.fill} />
                        <Text style={styles.growlNotificationText}>{notice.text}</Text>
                        <PressableWithoutFeedback
                            accessibilityLabel={translate('common.close')}
                            style={{padding: 6, borderRadius: variables.componentBorderRadiusSmall}}
                            onPress={() => setIsShown(false)}
                        >
                            <Icon src={icons.close} small fill={theme.textReversed} />
                        </PressableWithoutFeedback>
                    </View>
                )}
            </View>
        </GrowlNotificationContainer>
    );
}
