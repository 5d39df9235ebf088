/*
 * Lays out a feature's selling points as rows of icon and text inside a section panel, followed by
 * an optional button and footer. The texts of the rows arrive as translation keys and are
 * translated here, while the button's caption is shown as it is passed. Title, subtitle and
 * illustration settings go straight through to the panel.
 */
import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PlainTranslationPath} from '@src/languages/types';
import {variables} from '@src/styles';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {SectionPanel} from '@src/components/screen/SectionPanel';
import type {SectionPanelProps} from '@src/components/screen/SectionPanel';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface FeatureListItem {
    /**
     * Also serves as the row's React key, so it may occur only once in a list.
     */
    translationKey: PlainTranslationPath;
    /** Drawn in its own colours. */
    icon: ImageAsset;
}

/**
 * Picked from the panel's own props, so their types follow the panel; a further panel setting has
 * to be named here before callers can pass it.
 */
export interface FeatureListProps extends Pick<
    SectionPanelProps,
    | 'title'
    | 'subtitle'
    | 'renderSubtitle'
    | 'illustration'
    | 'illustrationStyle'
    | 'illustrationBackgroundColor'
    | 'illustrationContainerStyle'
    | 'titleStyles'
    | 'contentPaddingOnLargeScreens'
> {
    /** What the feature does. */
    menuItems: readonly FeatureListItem[];
    /** Caption of the button that starts it; without it there is none. */
    ctaText?: string;
    /**
     * Falls back to the caption when left out; an empty string is kept as it is.
     */
    ctaAccessibilityLabel?: string;
    /**
     * Called without the press event. When it is missing, the button still shows and a press does
     * nothing.
     */
    onCtaPress?: () => void;
    isButtonDisabled?: boolean;
    /**
     * Comes after the button, and also shows when there is no button.
     */
    footer?: ReactNode;
}

/** The card that presents a feature which is not in use yet. */
export function FeatureList({
    menuItems,
    ctaText = '',
    ctaAccessibilityLabel = ctaText,
    onCtaPress,
    isButtonDisabled = false,
    footer,
    ...panel
}: FeatureListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The two fixed settings stand after the spread, so nothing in the passed props can override
    // them.
    return (
        <SectionPanel {...panel} isCentralPane subtitleMuted>
            <View role="list" style={[styles.rowGap4, styles.mv5]}>
                {menuItems.map(({translationKey, icon}) => (
                    <View key={translationKey} role="listitem" style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.w100]}>
                        <Icon src={icon} width={variables.menuIconSize} height={variables.menuIconSize} />
                        <Text style={[styles.flex1, styles.breakWord]}>{translate(translationKey)}</Text>
                    </View>
                ))}
            </View>
            {!!ctaText && (
                <Button
                    success
                    large
                    text={ctaText}
                    accessibilityLabel={ctaAccessibilityLabel}
                    isDisabled={isButtonDisabled}
                    style={styles.w100}
                    onPress={() => onCtaPress?.()}
                />
            )}
            {footer}
        </SectionPanel>
    );
}
