/*
 * Hands everything below it the table that turns a component name in a club's template into the
 * React component to render. The table begins with the shared tiles and then adds widgets, buttons
 * and labels, so a later entry would replace a tile of the same name. Some components stand under
 * two names: DueButton and MemberAreaDueAlert, for example, lead to the same one, and templates
 * with either name find it.
 */
import type { ReactNode } from 'react';
import { ClubBannerButton } from '@/features/account/clubs/ClubBannerButton';
import { LiveButton } from '@/features/home/dashboard/LiveButton';
import { BlogStarWidget, BlogWidget } from '@/features/home/widgets/BlogWidgets';
import { InvoiceWidget } from '@/features/home/widgets/InvoiceWidget';
import { VideoCategoryWidget } from '@/features/home/widgets/VideoCategoryWidget';
import { MembershipWidget } from '@/features/planning/club/MembershipWidget';
import { PartnerWidget } from '@/features/planning/partners/PartnerWidget';
import { ButtonLabelLink } from '@/features/shared/ButtonLabelLink';
import { CustomFormButtonLabel } from '@/features/shared/CustomFormButtonLabel';
import { MemberAreaDueAlert } from '@/features/shared/MemberAreaDueHeader';
import { tilesByName } from '@/features/shared/tiles/tilesByName';
import { WorkoutPerformStartEmptyButtonLabel } from '@/features/shared/tiles/WorkoutPerformStartEmptyButtonLabel';
import { ExerciseWidget } from '@/features/shared/training/ExerciseWidget';
import { WorkoutPackWidget } from '@/features/shared/training/WorkoutPackWidget';
import { WorkoutReportNextPlannedWidget } from '@/features/shared/training/WorkoutReportNextPlannedWidget';
import { WorkoutWidget, WorkoutWidgetHeap } from '@/features/shared/training/WorkoutWidget';
import {
  type TemplateRegistry,
  TemplateRegistryContext,
} from '@/features/template/CustomComponentList';
import {
  ButtonImageLink,
  ButtonImageNavigation,
  ImageRatio,
} from '@/features/template/pictureTiles';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

/** Clubs' templates hold these names, so none of them may change. */
const templateRegistry: TemplateRegistry = {
  ...tilesByName,
  InbodyButton: tilesByName.BodyReportButton,
  ScanQrCodeButtonLabel: tilesByName.ScanQrCodeButton,
  CustomFormButtonLabel,
  WorkoutPerformStartEmptyButtonLabel,

  Label: NVLLabel,
  ImageRatio,
  ButtonLabelLink,
  ButtonImageLink,
  ButtonImageNavigation,

  ClubBannerButton,
  LiveButton,
  MemberAreaDueAlert,
  DueButton: MemberAreaDueAlert,

  BlogWidget,
  BlogStarWidget,
  ExerciseWidget,
  InvoiceWidget,
  MembershipWidget,
  PartnerWidget,
  VideoCategoryWidget,
  WorkoutPackWidget,
  WorkoutPackWidgetHeap: WorkoutPackWidget,
  WorkoutReportNextPlannedWidget,
  WorkoutWidget,
  WorkoutWidgetHeap,
};

/**
 * The table is built once at module level, so the context value keeps its identity, and a new
 * render of this provider does not by itself make the consumers render again. An object written
 * inline here would be a new value each time. Consumers have to sit inside the provider to get
 * this table.
 */
export const TemplateRegistryProvider = ({ children }: { children?: ReactNode }) => (
  <TemplateRegistryContext value={templateRegistry}>{children}</TemplateRegistryContext>
);
