/*
 * Edits one value of the addressed tag: its approver if the pane is TAG_APPROVER, otherwise its GL
 * code. Both forms spread the frame from useTags, which blocks them when the tag is not found.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {setPolicyTagApprover, setPolicyTagGLCode} from '@src/libs/actions/workspaces';
import {getNameLengthError} from '@src/libs/workspaces/PolicyUtils';
import {ApproverPane} from '../ApproverPane';
import {useTags} from './useTags';

/** Changes what accounting knows a tag by, or who approves its expenses. */
export default function TagValuePage() {
    const {translate} = useLocalize();
    const {policyID, listIndex, tagName, tag, frame, pane} = useTags();
    // An absent code becomes an empty string, which is also what onSave compares with, so saving
    // an unchanged field sends nothing.
    const glCode = tag?.['GL Code'] ?? '';
    // The feature name stands after the frame and replaces the one for tags, so the approver form
    // is tied to the rules feature.
    return pane === 'TAG_APPROVER' ? (
        <ApproverPane
            {...frame}
            testID="TagApproverPage"
            featureName={CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED}
            field="tag"
            name={tagName}
            setApprover={setPolicyTagApprover}
        />
    ) : (
        <TextPane
            {...frame}
            testID="TagGLCodePage"
            title={translate('workspace.tags.glCode')}
            value={glCode}
            getError={(text) => getNameLengthError(text, CONST.MAX_LENGTH_256)}
            onSave={(text) => text !== glCode && setPolicyTagGLCode(policyID, tagName, listIndex, text)}
        />
    );
}
