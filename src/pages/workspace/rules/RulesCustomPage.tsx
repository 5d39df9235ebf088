import {TextInput} from '@src/components/controls/TextInput';
import {InputWrapper} from '@src/components/forms/Form';
import {FIELD, FieldPane} from '@src/components/workspaces/FieldPane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTextDraft} from '@src/hooks/forms/useTextDraft';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {updateCustomRules} from '@src/libs/actions/workspaces';
import {Parser} from '@src/libs/text/Parser';

/** The rules that a workspace writes down in words. */
export default function RulesCustomPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const title = translate('workspace.rules.customRules.title');
    const draft = useTextDraft(LODEXKEYS.FORMS.RULES_CUSTOM_FORM, policyID, Parser.htmlToMarkdown(policy?.customRules ?? ''));
    return (
        <FieldPane
            testID="RulesCustomPage"
            title={title}
            accessVariants={['admin', 'paid']}
            onSave={(text) => {
                updateCustomRules(policyID, text);
                draft.forget();
            }}
            allowHTML
        >
            {draft.isLoaded && (
                <InputWrapper
                    {...FIELD}
                    InputComponent={TextInput}
                    type="markdown"
                    label={title}
                    defaultValue={draft.text}
                    onInputChange={draft.keep}
                    maxLength={CONST.DESCRIPTION_LIMIT}
                    multiline
                    autoGrowHeight
                    autoFocus
                />
            )}
        </FieldPane>
    );
}
