/*
 * Edits the free-text rules of a workspace in a single multiline field. The stored HTML is turned
 * into markdown for typing, and the typed text goes to `updateCustomRules` without being converted
 * here. It takes the workspace from `useWorkspace` directly and names its own access variants, so
 * the frame of the other rule panes does not apply.
 */
import {TextInput} from '@src/components/controls/TextInput';
import {InputWrapper} from '@src/components/forms/Form';
import {FIELD, FieldPane} from '@src/components/workspaces/FieldPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateCustomRules} from '@src/libs/actions/workspaces';
import {Parser} from '@src/libs/text/Parser';
import {useRule} from '@src/hooks/useRule';

/** The rules that a workspace writes down in words. */
export default function RulesCustomPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    const title = translate('workspace.rules.customRules.title');
    // Markdown rather than plain text fills the field, so formatting survives as marks the user
    // can edit. A policy without rules gives an empty field.
    return (
        <FieldPane
            testID="RulesCustomPage"
            title={title}
            accessVariants={['admin', 'paid']}
            onSave={(text) => updateCustomRules(policyID, text)}
            allowHTML
            shouldKeepTyped
        >
            <InputWrapper
                {...FIELD}
                InputComponent={TextInput}
                type="markdown"
                label={title}
                defaultValue={consult(() => Parser.htmlToMarkdown(policy?.customRules ?? ''))}
                maxLength={CONST.DESCRIPTION_LIMIT}
                multiline
                autoGrowHeight
                autoFocus
            />
        </FieldPane>
    );
}
