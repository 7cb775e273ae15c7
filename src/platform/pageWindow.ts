/**
 * The window whose address and history the member sees. On a wide screen that is not the app's own:
 * `public/index.html` shows the app in a frame. For browser twins only.
 */
export const getPageWindow = (): Window => (window.frameElement?.id === 'phone' ? parent : window);
