/*
 * Lets the user edit a template as JSON text and hands the parsed record to onSave. The text is
 * the one piece of React state; the error and the record are worked out from it on each render.
 * The same record feeds the preview and the Save button, so both go without one as soon as the
 * text fails validation.
 */
import {useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {stringifyJSON, stringToLodexData} from '@src/libs/debug';
import {variables} from '@src/styles';
import {FontUtils} from '@src/styles/FontUtils';
import {DebugPane} from './DebugPane';
import type {DebugPaneProps} from './DebugPane';
import {useDescribeFailure} from './useDescribeFailure';

interface DebugCreatePaneProps<Data> extends Omit<DebugPaneProps, 'children'> {
    getTemplate: () => Data;
    /**
     * Returns nothing, so it can report wrong text only by throwing; describeFailure turns that
     * into the message under the field.
     */
    validate: (text: string) => void;
    onSave: (record: Data) => void;
    /** Shows the record; it gets none while the text is wrong. */
    renderPreview?: (record: Data | undefined) => ReactNode;
}

const LINES = 18;

/** A new record, written as JSON. */
export function DebugCreatePane<Data>({getTemplate, validate, onSave, renderPreview, ...pane}: DebugCreatePaneProps<Data>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const describeFailure = useDescribeFailure();
    // The initializer runs on mount and not on later renders, so generated values in the template,
    // such as an ID or a time, stay the same while the user types.
    const [text, setText] = useState(() => stringifyJSON(getTemplate()));
    const isSaved = useRef(false);
    const errorText = describeFailure(() => validate(text));
    // Parsing waits for a text without an error. The cast to Data checks nothing at run time, so
    // validate is what decides whether the shape will do.
    const record = errorText ? undefined : (stringToLodexData(text, 'object') as Data);

    const save = () => {
        // A ref changes at once, while state would change with the next render, so a second quick
        // press finds it set and does not save twice. It is not set back: one mounted pane saves
        // one record.
        if (record && !isSaved.current) {
            isSaved.current = true;
            onSave(record);
        }
    };
    return (
        <DebugPane {...pane}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.pb5, styles.gap2]}>
                <Text style={[styles.textLabelSupporting, styles.ph5]}>{translate('debug.editJson')}</Text>
                <TextInput
                    multiline
                    numberOfLines={LINES}
                    spellCheck={false}
                    accessibilityLabel={translate('debug.editJson')}
                    containerStyles={styles.ph5}
                    inputStyle={[FontUtils.fontFamily.platform.MONOSPACE, {fontSize: variables.fontSizeLabel}]}
                    value={text}
                    errorText={errorText}
                    onChangeText={setText}
                />
                {!!renderPreview && <Text style={[styles.textLabelSupporting, styles.ph5, styles.mt2]}>{translate('debug.preview')}</Text>}
                {renderPreview?.(record)}
            </ScrollView>
            <FixedFooter>
                <Text style={[styles.textLabelSupporting, styles.textAlignCenter, styles.mb3]}>{translate('debug.hint')}</Text>
                <Button large success text={translate('common.save')} isDisabled={!record} onPress={save} />
            </FixedFooter>
        </DebugPane>
    );
}
