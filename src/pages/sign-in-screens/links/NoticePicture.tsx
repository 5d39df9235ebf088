/*
 * Fetches one illustration by its name through the lazy illustrations hook and draws it 200 wide
 * and 164 high.
 */
import type {IllustrationName} from '@src/assets/illustrations';
import {Icon} from '@src/components/controls/Icon';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';

export function NoticePicture({name}: {name: IllustrationName}) {
    const {[name]: picture} = useMemoizedLazyIllustrations([name]);
    return <Icon src={picture} width={200} height={164} />;
}
