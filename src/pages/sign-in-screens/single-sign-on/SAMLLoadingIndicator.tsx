import {useLocalize} from '@src/hooks/useLocalize';
import {NoticePage} from '../links/NoticePage';
import {NoticePicture} from '../links/NoticePicture';
import {NoticeText} from '../links/NoticeText';

/** Covers the screen while a company's sign-in page is on its way. */
export function SAMLLoadingIndicator() {
    const {translate} = useLocalize();
    return (
        <NoticePage picture={<NoticePicture name="LockOpen" />} title={translate('samlSignIn.launching')}>
            <NoticeText>{translate('samlSignIn.oneMoment')}</NoticeText>
        </NoticePage>
    );
}
