import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {HeaderButton} from './HeaderButton';

/** The way back from a page. It is a step: whoever goes back by two pages presses twice. */
export function BackButton({onPress}: {onPress: () => void}) {
    const {translate} = useLocalize();
    return <HeaderButton icon={icons['chevron-left']} label={translate('common.back')} dataSet={{step: true}} onPress={onPress} />;
}
