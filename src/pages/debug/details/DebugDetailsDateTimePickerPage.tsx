import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {DatePicker} from '@src/components/forms/DatePicker';
import {TimePicker} from '@src/components/forms/TimePicker';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getFinding, validateDate} from '@src/libs/debug';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {useParam} from '../useParam';
import {PickerPane} from './PickerPane';

/** A field without a readable time starts from now, and a day alone from its midnight. */
function getStart(fieldValue: string) {
    if (!fieldValue || getFinding(() => validateDate(fieldValue))) {
        return getDBTime();
    }
    return fieldValue.includes(' ') ? fieldValue : `${fieldValue} 00:00:00.000`;
}

/** Picks a database time, down to the millisecond. */
export default function DebugDetailsDateTimePickerPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const fieldValue = useParam('fieldValue');
    const [start] = useState(() => getStart(fieldValue));
    const [day, setDay] = useState(DateUtils.extractDate(start));
    return (
        <PickerPane testID="DebugDetailsDateTimePickerPage">
            {(handBack) => (
                <>
                    <View style={[styles.ph5, styles.pb4]}>
                        <DatePicker
                            inputID="date"
                            label={translate('debug.date')}
                            value={day}
                            onInputChange={(next) => setDay(next || day)}
                        />
                    </View>
                    {/* Joined as text: read as a local time, an hour that the clocks skip would come back changed */}
                    <TimePicker
                        heading={translate('debug.time')}
                        defaultValue={start}
                        showFullFormat
                        shouldValidate={false}
                        autoFocus={false}
                        onSubmit={(time) => handBack(`${day} ${time}`)}
                    />
                </>
            )}
        </PickerPane>
    );
}
