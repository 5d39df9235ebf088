/*
 * Chooses between the children and a complete page with header, picture, message and a way out.
 * The outer component only makes the choice; the inner one holds the hooks, the defaults and the
 * counting, so none of that runs while the children show. Texts are chosen by translation key and
 * translated before they reach the message view, except the link caption, which goes on as a key.
 */
import {useEffect} from 'react';
import type {ReactNode} from 'react';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PlainTranslationPath} from '@src/languages/types';
import {countNotFoundView} from '@src/libs/actions/interface/countNotFoundView';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import {BlockingMessageView} from './BlockingMessageView';
import type {BlockingMessageViewProps} from './BlockingMessageView';
import {ForceFullScreenView} from '@src/components/screen/ForceFullScreenView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {View} from '@src/components/controls/View';

/**
 * Props whose types are borrowed from the message view, so that both stay in step. Three of them
 * get defaults of their own on the way; the other three travel on unchanged in the rest object.
 */
type PassedOn =
    | 'linkTranslationKey'
    | 'onLinkPress'
    | 'subtitleKeyBelowLink'
    | 'subtitleStyle'
    | 'addBottomSafeAreaPadding'
    | 'addOfflineIndicatorBottomSafeAreaPadding';

export interface FullPageNotFoundViewProps extends Pick<BlockingMessageViewProps, PassedOn> {
    /** While false the children show. */
    shouldShow?: boolean;
    children?: ReactNode;
    titleKey?: PlainTranslationPath;
    subtitleKey?: PlainTranslationPath | 'workspace.common.notAuthorized';
    /**
     * False wins over linkTranslationKey: the message view then gets no key and draws no button.
     */
    shouldShowLink?: boolean;
    shouldShowBackButton?: boolean;
    /**
     * Replaces the header's step back only. The link in the message has its own handler,
     * onLinkPress.
     */
    onBackButtonPress?: () => void;
    shouldForceFullScreen?: boolean;
    /** Offers the search where the view covers the tab bar of a wide window. */
    shouldDisplaySearchRouter?: boolean;
    /**
     * Goes on the box around the message; the message view inside carries a fixed id of its own.
     */
    testID?: string;
}

/**
 * By default the two ways out differ: the link leads home, while the header's arrow goes back one
 * step. The defaults also apply when a caller passes undefined explicitly, so wrappers can forward
 * optional props as they are. The rest object is spread first onto the message view, which lets
 * the props written after it win.
 */
function NotFound({
    titleKey = 'notFound.notHere',
    subtitleKey = 'notFound.pageNotFound',
    linkTranslationKey = 'notFound.goBackHome',
    onLinkPress = () => Navigation.goBackToHome(),
    shouldShowLink = true,
    shouldShowBackButton = true,
    onBackButtonPress = () => Navigation.goBack(),
    shouldForceFullScreen = false,
    shouldDisplaySearchRouter = false,
    addBottomSafeAreaPadding = true,
    testID,
    ...message
}: Omit<FullPageNotFoundViewProps, 'shouldShow' | 'children'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['NotFound']);
    const {isSmallScreenWidth} = useResponsiveLayout();
    // With no dependencies this runs once per mount, so rendering again doesn't count again. Going
    // from shown to children and back mounts a new instance and counts once more. The result isn't
    // awaited, and drawing the page doesn't wait for it.
    useEffect(() => {
        void countNotFoundView();
    }, []);
    return (
        <ForceFullScreenView shouldForceFullScreen={shouldForceFullScreen}>
            <HeaderWithBackButton
                shouldShowBackButton={shouldShowBackButton}
                onBackButtonPress={onBackButtonPress}
                shouldDisplaySearchRouter={shouldDisplaySearchRouter && !isSmallScreenWidth}
            />
            <View style={styles.flex1} testID={testID}>
                <BlockingMessageView
                    {...message}
                    icon={illustrations.NotFound}
                    iconWidth={variables.modalTopIconWidth}
                    iconHeight={variables.modalTopIconHeight}
                    title={translate(titleKey)}
                    subtitle={subtitleKey && translate(subtitleKey)}
                    linkTranslationKey={shouldShowLink ? linkTranslationKey : undefined}
                    onLinkPress={onLinkPress}
                    addBottomSafeAreaPadding={addBottomSafeAreaPadding}
                    testID="FullPageNotFoundView"
                />
            </View>
        </ForceFullScreenView>
    );
}

/** Shows its children, or in their place that what they are about is not there. */
export function FullPageNotFoundView({shouldShow = false, children, ...props}: FullPageNotFoundViewProps) {
    // Switching swaps one subtree for the other, so the children unmount while the page is shown,
    // and state held inside them starts afresh when they return.
    return shouldShow ? <NotFound {...props} /> : children;
}
