/** Opens the browser's file dialog. Resolves with null when the member cancels. */
export function choosePictureFile({ prefersCamera = false } = {}): Promise<File | null> {
  const input = document.body.appendChild(document.createElement('input'));
  input.type = 'file';
  input.accept = 'image/*';
  input.hidden = true;
  if (prefersCamera) input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    const finish = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    input.click();
  });
}

const keepAddressInMs = 60_000;

/** Puts a file among the browser's downloads. */
export function saveFile(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), keepAddressInMs);
}
