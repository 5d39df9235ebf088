import {useState} from 'react';
import {RNTextInputWithRef} from '@src/components/TextInput/RNTextInputWithRef';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {addActions} from '@src/libs/actions/ReportChatActions';
import {variables} from '@src/styles';
import type {Report} from '@src/types/lodex/Report';
import {SendButton} from './SendButton';

/** The field in which a message is written. */
export function ReportActionCompose({report}: {report: Report}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    const [value, setValue] = useState('');

    const handleSendMessage = () => {
        const text = value.trim();
        if (!text) {
            return;
        }
        setValue('');
        void addActions(report.reportID, report.reportID, timezone, text);
    };

    return (
        <View style={[styles.ph5, styles.pb5]}>
            <View
                style={[
                    styles.flexRow,
                    styles.alignItemsEnd,
                    styles.gap1,
                    {minHeight: 48, padding: 5, borderRadius: variables.componentBorderRadiusLarge, backgroundColor: theme.cardBG},
                    {boxShadow: `inset 0 0 0 1px ${theme.borderQuiet}`},
                ]}
            >
                <RNTextInputWithRef
                    id={CONST.COMPOSER.NATIVE_ID}
                    multiline
                    submitBehavior="submit"
                    value={value}
                    onChangeText={setValue}
                    onSubmitEditing={handleSendMessage}
                    accessibilityLabel={translate('reportActionCompose.writeSomething')}
                    placeholder={translate('reportActionCompose.writeSomething')}
                    style={[styles.flex1, styles.ph3, {paddingVertical: 9}]}
                />
                <SendButton isDisabled={!value.trim()} handleSendMessage={handleSendMessage} />
            </View>
        </View>
    );
}
