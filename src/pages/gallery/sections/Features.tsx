/*
 * Shows the wordmark, a feature list and the training modal. Two buttons choose which form of the
 * modal to open, and a single state value decides both whether it is mounted and whether it gets a
 * picture.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {FeatureList} from '@src/components/lists/FeatureList';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import {TallivoWordmark} from '@src/components/media/TallivoWordmark';
import {View} from '@src/components/controls/View';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

function Features() {
    const styles = useThemeStyles();
    // Names every illustration used below; one that is added to the markup has to be added to this
    // list as well.
    const illustrations = useMemoizedLazyIllustrations(['HandCard', 'Stopwatch', 'MoneyWings', 'ModalHoldOrReject']);
    // Undefined means closed. A single value instead of two flags rules out both forms being open
    // at once.
    const [training, setTraining] = useState<'picture' | 'animation'>();
    // Clearing the value unmounts the modal, so the next opening starts afresh.
    const close = () => setTraining(undefined);
    // The modal gets an image for 'picture' and undefined for 'animation', which leaves the choice
    // of what to show to the modal. With shouldGoBack off, closing relies on onClose, which clears
    // the state here.
    return (
        <View style={[styles.gap4, {maxWidth: 560}]}>
            <TallivoWordmark />
            <FeatureList
                title="Get the company card"
                subtitle="Everybody pays, and nobody waits for their money."
                illustration={illustrations.HandCard}
                menuItems={[
                    {translationKey: 'common.receipt', icon: illustrations.Stopwatch},
                    {translationKey: 'common.totalSpend', icon: illustrations.MoneyWings},
                ]}
                ctaText="Issue new card"
                onCtaPress={() => {}}
            />
            <View style={[styles.flexRow, styles.gap3]}>
                <Button text="Training with a picture" onPress={() => setTraining('picture')} />
                <Button icon={icons.play} text="With an animation" onPress={() => setTraining('animation')} />
            </View>
            {!!training && (
                <FeatureTrainingModal
                    title="This expense is on hold"
                    description="Nobody can pay or approve it until you let it go on."
                    confirmText="Got it"
                    helpText="Learn more"
                    shouldShowDismissModalOption
                    shouldGoBack={false}
                    image={training === 'picture' ? illustrations.ModalHoldOrReject : undefined}
                    onClose={close}
                />
            )}
        </View>
    );
}

export const section: GallerySection = {title: 'Features', place: 65, Content: Features};
