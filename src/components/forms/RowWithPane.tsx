import {useState} from 'react';
import type {ReactNode, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ModalPane} from '@src/components/layers/ModalPane';

interface RowWithPaneProps {
    /** The value as the row shows it. */
    title?: string;
    /** Names the row. */
    description: string;
    /** Names the pane where the row's name doesn't. */
    paneTitle?: string;
    rightLabel?: string;
    /** It stands among text fields, and looks like one. */
    isField?: boolean;
    onBlur?: () => void;
    onPaneHide?: () => void;
    /** A press beside the pane has closed it. */
    onBackdropPress?: () => void;
    errorText?: string;
    /** What the pane offers. A choice closes it. */
    children: (close: () => void) => ReactNode;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row whose value is chosen in a pane beside the form. */
export function RowWithPane({
    title,
    description,
    paneTitle = description,
    rightLabel,
    isField = false,
    onBlur,
    onPaneHide,
    onBackdropPress,
    errorText = '',
    children,
    ref,
}: RowWithPaneProps) {
    const styles = useThemeStyles();
    const [isOpen, setIsOpen] = useState(false);
    const close = () => {
        setIsOpen(false);
        onBlur?.();
    };
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={title}
                description={description}
                descriptionTextStyle={!title && styles.textNormal}
                // The error under a row is indented as far as the row's own text, and so is the field
                outerWrapperStyle={isField && styles.mhn5}
                wrapperStyle={
                    isField && [
                        styles.textInputContainer,
                        styles.mh5,
                        styles.ph3,
                        styles.pv1,
                        !!errorText && [styles.textInputError, styles.mb1],
                    ]
                }
                rightLabel={rightLabel}
                errorText={errorText}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={() => setIsOpen(true)}
            />
            <ModalPane
                testID="RowWithPane"
                title={paneTitle}
                isVisible={isOpen}
                onClose={close}
                onModalHide={onPaneHide}
                onBackdropPress={() => {
                    close();
                    onBackdropPress?.();
                }}
            >
                {children(close)}
            </ModalPane>
        </>
    );
}
