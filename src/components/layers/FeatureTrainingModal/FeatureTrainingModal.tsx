/*
 * Shows a training in a modal that manages its own visibility and closes in two steps. `close`
 * stores the wish not to see it again and hides the modal; once the modal reports that it has
 * hidden, `finishClosing` goes back a page, tells the owner and runs any help that was put off.
 * Confirming, putting off help and the modal's own closing share that path. The props not named by
 * the component go to the illustration at the head.
 */
import {useId, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import type {StyleProp} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {Modal} from '../Modal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {TrainingIllustration} from './TrainingIllustration';
import type {TrainingIllustrationProps} from './TrainingIllustration';

export interface FeatureTrainingModalProps extends TrainingIllustrationProps {
    title?: string;
    description?: string;
    secondaryDescription?: string;
    /** The description carries markup. */
    shouldRenderHTMLDescription?: boolean;
    confirmText: string;
    /** Caption of the way to learn more; without it there is none. */
    helpText?: string;
    /**
     * Called at once with the modal left open, unless `shouldCallOnHelpWhenModalHidden` puts it
     * off.
     */
    onHelp?: () => void;
    /** Whether learning more waits until the modal has gone. */
    shouldCallOnHelpWhenModalHidden?: boolean;
    /**
     * Runs within the press, and so before `onClose`, which waits for the modal to hide.
     */
    onConfirm?: (willShowAgain: boolean) => void;
    onClose?: (willShowAgain: boolean) => void;
    /**
     * When false, confirming neither hides the modal nor stores the checkbox's choice; the owner
     * learns the choice from the argument of `onConfirm`.
     */
    shouldCloseOnConfirm?: boolean;
    /** Offers never to show this again. */
    shouldShowDismissModalOption?: boolean;
    /**
     * When false, the confirm button is disabled while offline; help and the modal's own closing
     * are not.
     */
    canConfirmWhileOffline?: boolean;
    shouldShowConfirmationLoader?: boolean;
    /** For modals that are a page of their own. */
    shouldGoBack?: boolean;
    illustrationOuterContainerStyle?: StyleProp;
    modalInnerContainerStyle?: StyleProp;
    contentInnerContainerStyles?: StyleProp;
    titleStyles?: StyleProp;
    /**
     * Has no effect on small screens, where the modal is docked at the bottom.
     */
    width?: number;
    avoidKeyboard?: boolean;
    shouldUseScrollView?: boolean;
    /** Stands under the description. */
    children?: ReactNode;
}

const DEFAULT_WIDTH = 440;
const say = (text: string) => Log.hmmm(`[FeatureTrainingModal] ${text}`);

/** Explains a feature. It is shown from the start; its owner takes it away once it has closed. */
export function FeatureTrainingModal({
    title = '',
    description = '',
    secondaryDescription = '',
    shouldRenderHTMLDescription = false,
    confirmText,
    helpText = '',
    onHelp,
    shouldCallOnHelpWhenModalHidden = false,
    onConfirm,
    onClose,
    shouldCloseOnConfirm = true,
    shouldShowDismissModalOption = false,
    canConfirmWhileOffline = true,
    shouldShowConfirmationLoader = false,
    shouldGoBack = true,
    illustrationOuterContainerStyle,
    modalInnerContainerStyle,
    contentInnerContainerStyles,
    titleStyles,
    width = DEFAULT_WIDTH,
    avoidKeyboard = false,
    shouldUseScrollView = false,
    children,
    ...illustration
}: FeatureTrainingModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Goes from true to false and is not set back here, so showing the training again takes a new
    // mount.
    const [isVisible, setIsVisible] = useState(true);
    // The reverse of the checkbox: ticking it makes this false, and both callbacks then receive
    // false.
    const [willShowAgain, setWillShowAgain] = useState(true);
    const contentID = useId();
    // A ref is enough, as nothing drawn depends on it: `help` sets it before closing, and
    // `finishClosing` reads it after the modal has hidden.
    const isHelpDue = useRef(false);

    const close = () => {
        say(`closeModal called - willShowAgain: ${willShowAgain}, shouldGoBack: ${shouldGoBack}, hasOnClose: ${!!onClose}`);
        // Each way of closing passes here, so a ticked checkbox is stored even when the modal is
        // closed without confirming.
        if (!willShowAgain) {
            say('Dismissing track training modal');
            saveNameValuePair(LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING, true, false);
        }
        say('Setting modal invisible');
        // Just starts the closing. The component has to stay mounted until the modal calls
        // `finishClosing`, or the steps there do not run.
        setIsVisible(false);
    };
    const finishClosing = () => {
        say(`Running after interactions - shouldGoBack: ${shouldGoBack}, hasOnClose: ${!!onClose}`);
        // Going back comes first. If `onClose` or `onHelp` opened another page before it, this
        // step would leave that page instead of the training's.
        if (shouldGoBack) {
            say('Navigating back');
            Navigation.goBack();
        }
        if (onClose) {
            say('Calling onClose callback');
            onClose(willShowAgain);
        } else {
            say('No onClose callback provided');
        }
        // Stays false when help has already run from the button, so it does not run a second time
        // here.
        if (isHelpDue.current) {
            onHelp?.();
        }
    };
    const confirm = () => {
        say(
            `Button pressed - shouldCloseOnConfirm: ${shouldCloseOnConfirm}, hasOnConfirm: ${!!onConfirm}, willShowAgain: ${willShowAgain}`,
        );
        // Although `close` is called first, `onConfirm` below still runs before `onClose`: hiding
        // takes effect with a later render, and `finishClosing` follows that.
        if (shouldCloseOnConfirm) {
            say('Calling closeModal');
            close();
        }
        if (onConfirm) {
            say('Calling onConfirm callback');
            onConfirm(willShowAgain);
        } else {
            say('No onConfirm callback provided');
        }
    };
    const help = () => {
        if (shouldCallOnHelpWhenModalHidden) {
            isHelpDue.current = true;
            close();
        } else {
            onHelp?.();
        }
    };

    // Kept in one place because it is drawn with or without a scroll view. The buttons belong to
    // it, so in a scroll view they move along with the text.
    const content = (
        <>
            <View style={[styles.ph5, illustrationOuterContainerStyle]}>
                <TrainingIllustration {...illustration} />
            </View>
            <View nativeID={contentID} style={[styles.ph5, styles.pt5, styles.gap2, contentInnerContainerStyles]}>
                {!!title && (
                    <Text role="heading" aria-level={1} style={[styles.textHeadlineH1, titleStyles]}>
                        {title}
                    </Text>
                )}
                {!!description &&
                    (shouldRenderHTMLDescription ? (
                        <RenderHTML html={description} />
                    ) : (
                        <Text style={styles.textSupporting}>{description}</Text>
                    ))}
                {!!secondaryDescription && <Text style={styles.textSupporting}>{secondaryDescription}</Text>}
                {children}
            </View>
            <View style={[styles.ph5, styles.pt5, styles.gap3]}>
                {shouldShowDismissModalOption && (
                    <CheckboxWithLabel
                        label={translate('featureTraining.doNotShowAgain')}
                        value={!willShowAgain}
                        onInputChange={(isDismissed) => setWillShowAgain(!isDismissed)}
                    />
                )}
                {!!helpText && <Button large text={helpText} onPress={help} />}
                <Button
                    success
                    large
                    pressOnEnter
                    text={confirmText}
                    isLoading={shouldShowConfirmationLoader}
                    isDisabled={isOffline && !canConfirmWhileOffline}
                    onPress={confirm}
                />
            </View>
        </>
    );
    // Without a title, the confirm button's text names the dialog, so that it does not go unnamed.
    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            accessibilityLabel={title || confirmText}
            aria-describedby={contentID}
            avoidKeyboard={avoidKeyboard}
            innerContainerStyle={[!isSmallScreenWidth && {width}, styles.pv5, modalInnerContainerStyle]}
            onClose={close}
            onModalHide={finishClosing}
        >
            {shouldUseScrollView ? <ScrollView>{content}</ScrollView> : content}
        </Modal>
    );
}
