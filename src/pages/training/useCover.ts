/*
 * Builds the cover props that a training dialog spreads into FeatureTrainingModal: illustration,
 * size, aspect ratio and panel style.
 */
import CONST from '@src/constants/CONST';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {colors} from '@src/styles/colors';
import {variables} from '@src/styles';

/**
 * These keys are the names useCover accepts, and each is also used as an illustration name, so a
 * new cover needs both a colour and an illustration.
 */
const GROUNDS = {AutoSubmit: colors.green200, ChangeWorkspace: colors.blue200, TestDrive: colors.yellow200};

/** The head of a training: an illustration in the middle of a coloured panel. */
export function useCover(name: keyof typeof GROUNDS, illustrationAspectRatio: number = CONST.ILLUSTRATION_ASPECT_RATIO) {
    const illustrations = useMemoizedLazyIllustrations([name]);
    return {
        image: illustrations[name],
        imageWidth: variables.modalTopIconWidth,
        imageHeight: variables.modalTopIconWidth,
        illustrationAspectRatio,
        illustrationInnerContainerStyle: {backgroundColor: GROUNDS[name], borderRadius: variables.componentBorderRadiusLarge},
    };
}
