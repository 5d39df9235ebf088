/*
 * Shows what stands in for an empty list, either as a bare card or as a whole page. The page
 * version passes everything but the skeleton on to the card, and the presence of a skeleton
 * decides whether the card gets its border and background. The picture takes one of two paths: a
 * string is looked up as an illustration, anything else is played as an animation.
 */
import type {ComponentType, ReactNode} from 'react';
import {Button} from '@src/components/controls/Button';
import type {ButtonProps} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AnimationView} from '@src/components/media/AnimationView';
import type {AnimationViewProps} from '@src/components/media/AnimationView';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

/**
 * Taken from the hook's own parameter, as the type of one element of the array it accepts, so the
 * permitted names follow the hook without a second list to maintain.
 */
type IllustrationName = Parameters<typeof useMemoizedLazyIllustrations>[0][number];

/**
 * The whole object is spread onto the button, so a prop added to this list reaches it without
 * further wiring.
 */
export interface EmptyStateButton extends Pick<ButtonProps, 'icon' | 'success' | 'isDisabled' | 'isLoading'> {
    /**
     * Doubles as the React key, so two buttons of the same state need different texts.
     */
    text: string;
    onPress: () => void;
}

/**
 * What the card and the page have in common. The page adds only the skeleton to it.
 */
export interface EmptyState {
    /** The name of an illustration, or an entry of `LottieAnimations`. */
    headerMedia: IllustrationName | AnimationViewProps['source'];
    /**
     * Rendered as a level two heading, which leaves level one to the page around it.
     */
    title: string;
    subtitle?: ReactNode;
    buttons?: readonly EmptyStateButton[];
    /** Stands under the buttons. */
    children?: ReactNode;
}

export interface EmptyStateComponentProps extends EmptyState {
    /** Rows in the shape of those that will be there one day. The words stand on a card over them. */
    SkeletonComponent?: ComponentType<{shouldAnimate?: boolean; gradientOpacityEnabled?: boolean}>;
}

/**
 * A component of its own because hooks can't be called conditionally: the card mounts it only when
 * headerMedia is a string, and so no lookup runs for an animation.
 */
function Illustration({name}: {name: IllustrationName}) {
    // The hook takes a list of names and its result is indexed by name, hence the array of one.
    const illustrations = useMemoizedLazyIllustrations([name]);
    return <Icon src={illustrations[name]} width={variables.emptyListIconWidth} height={variables.emptyListIconHeight} />;
}

/** Picture, headline, sentence and buttons of something that is empty, on a card or by themselves. */
export function EmptyStateCard({
    headerMedia,
    title,
    subtitle,
    buttons = [],
    children,
    shouldStyleAsCard = true,
}: EmptyState & {shouldStyleAsCard?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Built on each render but applied only with shouldStyleAsCard; otherwise the style list
    // receives false in its place.
    const card = [styles.border, {backgroundColor: theme.cardBG, borderRadius: variables.componentBorderRadiusCard}];
    return (
        <View style={[styles.alignItemsCenter, styles.p6, styles.w100, shouldStyleAsCard && card]}>
            {typeof headerMedia === 'string' ? (
                <Illustration name={headerMedia} />
            ) : (
                <AnimationView source={headerMedia} autoPlay style={{height: variables.emptyListIconHeight}} />
            )}
            <Text role="heading" aria-level={2} textAlign="center" style={[styles.textHeadline, styles.mt3, styles.mb1]}>
                {title}
            </Text>
            {!!subtitle && (
                <Text textAlign="center" style={[styles.textSupporting, {maxWidth: variables.popoverMaxWidth}]}>
                    {subtitle}
                </Text>
            )}
            {buttons.length > 0 && (
                <View style={[styles.flexRow, styles.flexWrap, styles.justifyContentCenter, styles.gap2, styles.mt4]}>
                    {buttons.map((button) => (
                        <Button key={button.text} {...button} />
                    ))}
                </View>
            )}
            {children}
        </View>
    );
}

/** Fills a page whose list has nothing in it yet, and says how that changes. */
export function EmptyStateComponent({SkeletonComponent, ...state}: EmptyStateComponentProps) {
    // The skeleton lies absolutely positioned behind the words, doesn't animate, and is hidden
    // from assistive technology since its rows stand for no real data. The content grows to the
    // full height of the scroll view, which centers a short card and still lets a tall one scroll.
    // Without a skeleton there is nothing to set the words off from, so the card styling is
    // dropped.
    const styles = useThemeStyles();
    return (
        <View style={styles.flex1}>
            {SkeletonComponent && (
                <View aria-hidden style={[styles.pAbsolute, styles.pt3, {inset: 0}]}>
                    <SkeletonComponent shouldAnimate={false} gradientOpacityEnabled />
                </View>
            )}
            <ScrollView contentContainerStyle={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
                <View style={[styles.w100, {maxWidth: variables.sideBarWidth}]}>
                    <EmptyStateCard {...state} shouldStyleAsCard={!!SkeletonComponent} />
                </View>
            </ScrollView>
        </View>
    );
}
