import {hostAnnouncements} from '@src/libs/platform/announce';
import {View} from '@src/components/controls/View';

/** The one place that says things without showing them. */
export function Announcements() {
    return (
        <View
            ref={hostAnnouncements}
            aria-live="polite"
            testID="announcements"
            style={{position: 'fixed', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)'}}
        />
    );
}
