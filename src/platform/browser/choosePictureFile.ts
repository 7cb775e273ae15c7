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
