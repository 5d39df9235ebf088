/*
 * Renders a message's picture as a button that opens the attachment. The thumbnail is preferred
 * for display, its stated size is scaled down to `MAX_SIZE`, and a source of an unaccepted kind
 * leaves just the name as text.
 */
import {Image} from '@src/components/Image';
import {PressableWithoutFeedback} from '@src/components/Pressable';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {openAppLink} from '@src/libs/openAppLink';
import {variables} from '@src/styles';
import type {TagProps} from '../types';

const MAX_SIZE = variables.inlineImagePreviewMaxSize * 2;

/**
 * '120px' gives 120; a missing, unreadable or negative value gives 0, which stands for unknown.
 */
const readSize = (value: string | undefined) => Math.max(Number.parseInt(value ?? '', 10) || 0, 0);

/** A picture in a message, no larger than the text around it can bear. */
export function ImageRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const {attribs} = node;
    const source = attribs[CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE] ?? attribs.src ?? '';
    // Accepts web addresses, blobs, embedded images other than SVG, and paths that begin with a
    // slash. A bare 'a.png' is refused.
    const isSafe = /^(?:https?:|blob:|data:image\/(?!svg)|\/)/i.test(source);
    const name = attribs[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || attribs.alt || '';
    if (!isSafe) {
        return name;
    }
    const width = readSize(attribs[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE]);
    const height = readSize(attribs[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE]);
    // The factor never exceeds 1, so small pictures aren't enlarged. Were `MAX_SIZE` 400, 800 by
    // 200 would give 0.5 and thus 400 by 100. If either side is unknown the factor is 0, and only
    // upper limits are set.
    const scale = width && height ? Math.min(1, MAX_SIZE / width, MAX_SIZE / height) : 0;
    const size = scale ? {width: width * scale, height: height * scale} : {maxWidth: MAX_SIZE, maxHeight: MAX_SIZE};
    // Opens the attachment's own source, or `src` without one, but not the thumbnail's address.
    const open = () => openAppLink(attribs[CONST.ATTACHMENT_SOURCE_ATTRIBUTE] ?? attribs.src);
    return (
        <PressableWithoutFeedback role={CONST.ROLE.BUTTON} accessibilityLabel={name} onPress={open} style={styles.alignSelfStart}>
            <Image source={source} alt="" style={[size, styles.mv1, styles.border, styles.borderRadiusNormal, {objectFit: 'cover'}]} />
        </PressableWithoutFeedback>
    );
}
