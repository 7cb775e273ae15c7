// What the tour needs of the app's own code. Vite loads it, for Node knows neither aliases nor twins.
import { loadTranslations } from '@/localization/loadTranslations';

export { searchPauseInMs } from '@/ui/pvl/filter/FilterBehavior';
export { computeNVLPalette } from '@/ui/theme/nvlPalette';
export { oddColor } from '@/ui/theme/oddColor';
export { computePalette as computePVLPalette } from '@/ui/theme/pvlPalette';

export const english = await loadTranslations('en-GB');
export const french = await loadTranslations('fr-FR');
export const spanish = await loadTranslations('es-ES');
export const portuguese = await loadTranslations('pt-PT');
