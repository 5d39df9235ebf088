/*
 * Fills the place of an empty list with a picture, a heading and a line of text for two content
 * types, and renders nothing for other types. The content sits in a scroll view, so it can still
 * be reached when the height is too small for it.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';

/** What a list of people shows before anybody is found. Only new expenses have one. */
export function EmptySelectionListContent({contentType}: {contentType: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Telescope} = useMemoizedLazyIllustrations(['Telescope']);
    // This check stands below the hooks because React needs the same hooks in each render, even if
    // contentType changes. For SUBMIT the first comparison is true and the second false, so the
    // content is shown.
    if (contentType !== CONST.IOU.TYPE.CREATE && contentType !== CONST.IOU.TYPE.SUBMIT) {
        return null;
    }
    return (
        <ScrollView
            contentContainerStyle={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph8, styles.pv5]}
        >
            <ImageSVG src={Telescope} width={variables.emptySelectionListIconWidth} height={variables.emptySelectionListIconHeight} />
            <Text role="heading" aria-level={2} textAlign="center" style={[styles.textHeadline, styles.mt3, styles.mb1]}>
                {translate('emptyList.create.title')}
            </Text>
            <Text textAlign="center" style={styles.textSupporting}>
                {translate('emptyList.create.subtitleText')}
            </Text>
        </ScrollView>
    );
}
