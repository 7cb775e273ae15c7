/*
 * Turns an image file into a square JPEG of the requested size. The file is decoded before the
 * dialog opens, so a broken one rejects early. While the dialog is open, CropField reports each
 * selection through `onChange` into the local `area`. On confirmation that area is drawn to a
 * canvas, saved, and also returned as a data URL.
 */
import { useState } from 'react';
import Cropper, { type Area } from 'react-easy-crop';
import { jpegQuality, type PickedPicture, type PictureRequest } from '../pickedPicture';
import { createCanvas, saveCanvas } from './canvas';
import { getDialogTexts, showFormDialog } from './systemDialogs';

const mime = 'image/jpeg';
const maxZoom = 4;

/** Resolves with null when the member cancels, and rejects when the file is no picture. */
export async function cropPicture(
  file: Blob,
  { size, frame, cancelLabel, chooseLabel }: PictureRequest,
): Promise<PickedPicture | null> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  try {
    await image.decode();
    // An image of 300 by 100 gives side 100, x 100 and y 0: the centred square. It holds until the
    // cropper reports an area of its own.
    const side = Math.min(image.width, image.height);
    const [x, y] = [(image.width - side) / 2, (image.height - side) / 2];
    let area: Area = { x, y, width: side, height: side };
    const onChange = (chosen: Area) => {
      area = chosen;
    };
    const isConfirmed = await showFormDialog({
      title: getDialogTexts().crop,
      cancelLabel,
      submitLabel: chooseLabel,
      content: <CropField address={image.src} frame={frame} onChange={onChange} />,
    });
    if (!isConfirmed) return null;

    // JPEG has no transparency, so see-through parts of the image come out white.
    const context = createCanvas(size, size, '#fff');
    context.drawImage(image, area.x, area.y, area.width, area.height, 0, 0, size, size);
    const path = await saveCanvas(context.canvas, mime, jpegQuality);
    return { path, mime, src: context.canvas.toDataURL(mime, jpegQuality) };
  } finally {
    // Both the image and the cropper load from this address, so it must last until the drawing is
    // done. Cancelling and failing pass through here too.
    URL.revokeObjectURL(image.src);
  }
}

type CropFieldProps = Pick<PictureRequest, 'frame'> & {
  address: string;
  onChange(area: Area): void;
};

/**
 * The slider and the cropper's gestures set the same `zoom`, so they stay in step. An area of zero
 * width is not passed on, which leaves the last usable one in place.
 */
function CropField({ address, frame, onChange }: CropFieldProps) {
  const [crop, setCrop] = useState({ x: 0, y: 0 });
  const [zoom, setZoom] = useState(1);
  const texts = getDialogTexts();
  return (
    <>
      <div style={stageStyle}>
        <Cropper
          image={address}
          aspect={1}
          objectFit="cover"
          cropShape={frame === 'round' ? 'round' : 'rect'}
          showGrid={frame === 'square'}
          crop={crop}
          zoom={zoom}
          maxZoom={maxZoom}
          keyboardStep={8}
          cropperProps={{ role: 'group', 'aria-label': texts.crop }}
          onCropChange={setCrop}
          onZoomChange={setZoom}
          onCropAreaChange={(_percent, pixels) => pixels.width > 0 && onChange(pixels)}
        />
      </div>
      <input
        type="range"
        aria-label={texts.zoom}
        min={1}
        max={maxZoom}
        step={0.05}
        value={zoom}
        onChange={(event) => setZoom(event.target.valueAsNumber)}
      />
    </>
  );
}

/**
 * The cropper fills its nearest positioned ancestor, so the stage needs both `position` and a
 * height.
 */
const stageStyle = {
  position: 'relative',
  height: 'min(372px, 55vh)',
  borderRadius: 12,
  overflow: 'hidden',
  background: '#000',
} as const;
