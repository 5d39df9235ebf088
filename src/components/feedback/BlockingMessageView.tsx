/*
 * Stacks an icon, a heading, an explanation, an optional button and an optional last line in one
 * container. Captions for the button and the last line come in as translation keys and are
 * translated here, while title and subtitle must arrive already translated. The bottom padding is
 * worked out by a hook that merges it with the container styles.
 */
import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PlainTranslationPath} from '@src/languages/types';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface BlockingMessageViewProps {
    icon: ImageAsset;
    iconColor?: string;
    iconWidth?: number;
    iconHeight?: number;
    title: string;
    /**
     * An empty string counts as no subtitle, and so no empty line is drawn.
     */
    subtitle?: string;
    /** Stands in place of the subtitle. */
    CustomSubtitle?: ReactNode;
    /** Key of the caption of the way out; without it there is none. */
    linkTranslationKey?: PlainTranslationPath;
    /**
     * Used only by the button that linkTranslationKey brings up; without that key it is never
     * called.
     */
    onLinkPress?: () => void;
    /**
     * Doesn't depend on the link: the line shows even when there is no button above it.
     */
    subtitleKeyBelowLink?: PlainTranslationPath;
    subtitleStyle?: StyleProp;
    containerStyle?: StyleProp;
    addBottomSafeAreaPadding?: boolean;
    /**
     * Follows addBottomSafeAreaPadding unless it is given. That works because a default may read a
     * name destructured before it, so the two must stay in this order.
     */
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    testID?: string;
}

/** Stands in the middle of a page that has nothing else to show: what is wrong, and the way on. */
export function BlockingMessageView({
    icon,
    iconColor,
    iconWidth = variables.iconSizeSuperLarge,
    iconHeight = variables.iconSizeSuperLarge,
    title,
    subtitle,
    CustomSubtitle,
    linkTranslationKey,
    onLinkPress,
    subtitleKeyBelowLink,
    subtitleStyle,
    containerStyle,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    testID,
}: BlockingMessageViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const container = useBottomSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding,
        style: [styles.blockingViewContainer, containerStyle],
    });
    // Shared by the subtitle and the line below the link. A CustomSubtitle gets none of it and has
    // to bring its own alignment and width. The caller's subtitleStyle stands after the built-in
    // entries, including the 320 limit.
    const text: StyleProp = [styles.textSupporting, styles.textAlignCenter, {maxWidth: 320}, subtitleStyle];
    return (
        <View style={container} testID={testID}>
            <Icon src={icon} fill={iconColor} width={iconWidth} height={iconHeight} />
            <Text role="heading" aria-level={1} style={styles.notFoundTextHeader}>
                {title}
            </Text>
            {CustomSubtitle ?? (!!subtitle && <Text style={text}>{subtitle}</Text>)}
            {!!linkTranslationKey && <Button text={translate(linkTranslationKey)} style={styles.mt4} onPress={onLinkPress} />}
            {!!subtitleKeyBelowLink && <Text style={[text, styles.mt4]}>{translate(subtitleKeyBelowLink)}</Text>}
        </View>
    );
}
