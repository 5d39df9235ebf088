interface QRPicture {
    /** Squares to a side, and the path of the dark ones in these units. */
    count: number;
    path: string;
    color: string;
    backgroundColor: string;
    logo?: {
        /** A vector picture of the page, or the address of another. */
        picture: SVGSVGElement | string | undefined;
        ratio: number;
        marginRatio: number;
        ground: string;
    };
}

const MIN_SIZE = 1024;
/** Readers need this many empty squares around a code. */
const QUIET_ZONE = 4;

function getAddress(picture: SVGSVGElement | string): string {
    if (typeof picture === 'string') {
        return picture;
    }
    return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(new XMLSerializer().serializeToString(picture))}`;
}

async function loadPicture(picture: SVGSVGElement | string): Promise<HTMLImageElement | undefined> {
    const image = new Image();
    image.crossOrigin = 'anonymous';
    image.src = getAddress(picture);
    try {
        await image.decode();
        return image;
    } catch {
        // The code can be read without its logo
        return undefined;
    }
}

/** Draws a QR code as a PNG picture that is sharp enough for print. */
export async function drawQRPicture({count, path, color, backgroundColor, logo}: QRPicture): Promise<string> {
    const unit = Math.ceil(MIN_SIZE / (count + 2 * QUIET_ZONE));
    const size = unit * count;
    const canvas = document.createElement('canvas');
    canvas.width = size + 2 * QUIET_ZONE * unit;
    canvas.height = canvas.width;
    const context = canvas.getContext('2d');
    if (!context) {
        throw new Error('The browser draws no pictures');
    }
    context.fillStyle = backgroundColor;
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.translate(QUIET_ZONE * unit, QUIET_ZONE * unit);
    context.save();
    context.scale(unit, unit);
    context.fillStyle = color;
    context.fill(new Path2D(path));
    context.restore();

    const image = logo?.picture && (await loadPicture(logo.picture));
    if (logo && image) {
        const radius = size * (logo.ratio / 2 + logo.marginRatio);
        context.fillStyle = logo.ground;
        context.beginPath();
        context.arc(size / 2, size / 2, radius, 0, 2 * Math.PI);
        context.fill();
        context.beginPath();
        context.arc(size / 2, size / 2, (size * logo.ratio) / 2, 0, 2 * Math.PI);
        context.clip();
        const start = (size * (1 - logo.ratio)) / 2;
        context.drawImage(image, start, start, size * logo.ratio, size * logo.ratio);
    }
    return canvas.toDataURL('image/png');
}
