import type {IllustrationName} from '@src/assets/illustrations';
import {Icon} from '@src/components/Icon';
import {useMemoizedLazyIllustrations} from '@src/hooks/useMemoizedLazyIllustrations';

export function NoticePicture({name}: {name: IllustrationName}) {
    const {[name]: picture} = useMemoizedLazyIllustrations([name]);
    return <Icon src={picture} width={200} height={164} />;
}
