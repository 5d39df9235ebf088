/*
 * Collects the holder's details for cards that wait to be shipped. The shared steps keep what is
 * entered in the form's draft, and confirming them leads to the magic code page, which reads that
 * draft and sends it.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {withOwnerOnly} from '../../withOwnerOnly';
import {MissingPersonalDetailsContent} from './MissingPersonalDetailsContent';

function MissingPersonalDetails() {
    const {translate} = useLocalize();
    return (
        <MissingPersonalDetailsContent
            headerTitle={translate('workspace.tallivoCard.addShippingDetails')}
            onConfirm={() => Navigation.goOn(ROUTES.MISSING_PERSONAL_DETAILS_CONFIRM_MAGIC_CODE)}
        />
    );
}

export default withOwnerOnly(MissingPersonalDetails);
