import {drawToFile} from '@src/libs/files/FileUtils';
import {AvatarCatalogue} from '@src/libs/people/AvatarCatalogue';
import {FontUtils} from '@src/styles/FontUtils';

interface LetterAvatar {
    /** Names the colours and the letter, as in "letter-avatar-#003C73-#B0D9FF-I". */
    id: string;
    letter: string;
    backgroundColor: string;
    fillColor: string;
}

const SIDE = 512;

/** The letter of a name in all colours; none for a name without a letter. */
export function getLetterAvatars(name: string): LetterAvatar[] {
    const letter = AvatarCatalogue.getLetter(name);
    return (letter ? AvatarCatalogue.letterColors : []).map(({backgroundColor, fillColor}) => ({
        id: `letter-avatar-${backgroundColor.toUpperCase()}-${fillColor.toUpperCase()}-${letter}`,
        letter,
        backgroundColor,
        fillColor,
    }));
}

/** A letter on a coloured circle as a picture, which every client can show. */
export async function drawLetterAvatar({id, letter, backgroundColor, fillColor}: LetterAvatar) {
    const canvas = document.createElement('canvas');
    canvas.width = SIDE;
    canvas.height = SIDE;
    const context = canvas.getContext('2d');
    if (!context) {
        throw new Error('Could not get canvas context');
    }
    const {fontFamily, fontWeight} = FontUtils.fontFamily.single.TLV_NEW_KANSAS_MEDIUM;
    context.font = `${fontWeight} ${Math.round(SIDE * 0.48)}px "${fontFamily}"`;
    await document.fonts.load(context.font, letter);

    context.fillStyle = backgroundColor;
    context.beginPath();
    context.arc(SIDE / 2, SIDE / 2, SIDE / 2, 0, 2 * Math.PI);
    context.fill();
    context.fillStyle = fillColor;
    context.textAlign = 'center';
    const {actualBoundingBoxAscent, actualBoundingBoxDescent} = context.measureText(letter);
    context.fillText(letter, SIDE / 2, (SIDE + actualBoundingBoxAscent - actualBoundingBoxDescent) / 2);
    return drawToFile(canvas, `${id}.png`, 'image/png');
}
