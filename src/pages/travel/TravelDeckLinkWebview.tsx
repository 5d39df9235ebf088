import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {useLocalize} from '@src/hooks/useLocalize';
import {openExternalLink} from '@src/libs/actions/platform/Link';
import {buildTravelDeckURL} from '@src/libs/actions/travel';
import type {PageProps} from '@src/libs/Navigation/types';
import {TravelPane} from './TravelPane';

/** No outside page runs inside the client's window, so a link that was meant for a web view leads on to the browser. */
export default function TravelDeckLinkWebview({route}: PageProps) {
    const {translate} = useLocalize();
    const token = route.params?.token ?? '';
    const open = () => openExternalLink(buildTravelDeckURL(token));
    return (
        <TravelPane
            testID="TravelDeckLinkWebview"
            title={translate('travel.header')}
            footer={<Button success large text={translate('common.continue')} isDisabled={!token} onPress={open} />}
        >
            <Text>{translate('travel.subtitle')}</Text>
        </TravelPane>
    );
}
