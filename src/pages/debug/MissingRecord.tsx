import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';

/** Stands for a page whose record is not there, or not read yet. */
export const MissingRecord = ({status}: {status: string}) => (status === 'loading' ? <FullScreenLoadingIndicator /> : <NotFoundPage />);
