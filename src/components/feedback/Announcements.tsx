import {hostAnnouncements} from '@src/libs/platform/announce';
import {View} from '@src/components/controls/View';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';

/** The one place that says things without showing them. Several pages at once show that the service can't be reached. */
export function Announcements() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    useAnnouncement(isOffline ? translate('common.youAppearToBeOffline') : undefined);
    return (
        <View
            ref={hostAnnouncements}
            aria-live="polite"
            testID="announcements"
            style={{position: 'fixed', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)'}}
        />
    );
}
