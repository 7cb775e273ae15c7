/*
 * Lays out a performed workout as a scrolling summary followed by its blocks, each under a pinned
 * header. The report is turned into sections by buildWorkoutReportBlockData, and the items of a
 * section become cards. The cover path is held here because the photo, which changes it, and the
 * share button, which passes it on, both need the current value. A finishedTitle changes the order
 * of the summary: it replaces the name and date, and the share button moves from the end to just
 * below the totals.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getStatIcon, getStatIconColor, type StatKey } from '@/stores/reference/shareOptions';
import { useTrainingData } from '@/stores/reference/trainingData';
import {
  buildWorkoutReportBlockData,
  type WorkoutReportSection,
} from '@/stores/training/buildWorkoutReportBlockData';
import { isSuperset } from '@/stores/training/workoutApi';
import { copyToWorkout, type WorkoutReport } from '@/stores/training/workoutReportApi';
import { useStateUntilChange } from '@/stores/useFilters';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PinnedSections } from '@/ui/shared/lists/PinnedSections';
import { TrainingRestTime } from '../shared/series/TrainingRestTime';
import { ReportComment } from './ReportComment';
import { getResumeData, type ResumeData, reportDateLine } from './reportFacts';
import { WorkoutFinishedCoverPhoto } from './WorkoutFinishedCoverPhoto';
import { WorkoutReportBlockContentItem } from './WorkoutReportBlockContentItem';

/**
 * The report itself is never altered here. Edits live in local state next to it until a new report
 * object comes in.
 */
type WorkoutReportBodyProps = {
  workoutReport: WorkoutReport;
  /** Of a workout that has just ended: stands first, and sharing moves up under the totals. */
  finishedTitle?: ReactNode;
  /** Exercises do not lead to their detail. */
  disableNavigation?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A performed workout: its summary, then its blocks under sticky headers. */
export function WorkoutReportBody({
  workoutReport,
  finishedTitle,
  disableNavigation = false,
  contentContainerStyle,
}: WorkoutReportBodyProps) {
  const { mainClubId } = useContextSession();
  // A saved cover shows at once, without a reload of the report. A new workoutReport object resets
  // the path to its stored cover, and null means that there is none.
  const [coverPath, setCoverPath] = useStateUntilChange(workoutReport.coverImage ?? null, [
    workoutReport,
  ]);
  // Built once and placed in one of two spots below. The two conditions on finishedTitle are
  // opposites, so exactly one button shows.
  const shareButton = (
    <WorkoutReportShareButton coverImagePath={coverPath} workoutReport={workoutReport} />
  );
  const sections = buildWorkoutReportBlockData(workoutReport);

  return (
    <PinnedSections
      contentContainerStyle={contentContainerStyle}
      header={
        <View style={styles.summary}>
          {finishedTitle}
          <WorkoutFinishedCoverPhoto
            workoutReportId={workoutReport.id}
            mainClubId={mainClubId ?? ''}
            imagePath={coverPath}
            onImageChange={setCoverPath}
          />
          {finishedTitle ? null : <WorkoutReportHeader workoutReport={workoutReport} />}
          <WorkoutReportResume workoutReport={workoutReport} />
          {finishedTitle ? shareButton : null}
          <WorkoutReportFeedback workoutReport={workoutReport} />
          <WorkoutReportParentNavigation workoutReport={workoutReport} />
          {finishedTitle ? null : shareButton}
        </View>
      }
      sections={sections.map((section) => ({
        key: section.id,
        title: (
          <WorkoutReportSectionHeader
            title={section.title}
            supersetRepetition={section.supersetRepetition}
            exerciseRecoveryTime={section.exerciseRecoveryTime}
          />
        ),
        content: (
          <View style={styles.cards}>
            {section.data.map((item) => (
              <WorkoutReportBlockContentItem
                key={item.id}
                blockData={section}
                itemData={item}
                disableNavigation={disableNavigation}
              />
            ))}
          </View>
        ),
      }))}
    />
  );
}

/**
 * Left out for a workout that has just ended, where finishedTitle takes its place at the top.
 */
function WorkoutReportHeader({ workoutReport }: { workoutReport: WorkoutReport }) {
  return (
    <View style={styles.title}>
      <PVLLabel empty tag="h4" headingLevel={1}>
        {workoutReport.name}
      </PVLLabel>
      <PVLLabel empty odd="t2">
        {reportDateLine(workoutReport)}
      </PVLLabel>
    </View>
  );
}

/** The four totals of a workout. */
function WorkoutReportResume({ workoutReport }: { workoutReport: WorkoutReport }) {
  // The totals are computed once here and shared by the four cards, each of which picks its own by
  // key.
  const resumeData = getResumeData(workoutReport, useTrainingData());
  return (
    <View style={styles.totalsGrid}>
      <View style={styles.totals}>
        <WorkoutReportResumeCard itemKey="repetition" resumeData={resumeData} />
        <WorkoutReportResumeCard itemKey="duration" resumeData={resumeData} />
      </View>
      <View style={styles.totals}>
        <WorkoutReportResumeCard itemKey="load" resumeData={resumeData} />
        <WorkoutReportResumeCard itemKey="distance" resumeData={resumeData} />
      </View>
    </View>
  );
}

type CardProps = { itemKey: StatKey; resumeData: ResumeData };

/**
 * One itemKey selects the icon, its colour, the caption and the total, so a new kind of total
 * needs an entry in all four.
 */
function WorkoutReportResumeCard({ itemKey, resumeData }: CardProps) {
  const { localText } = useTranslation('WorkoutReportResumeCard');
  return (
    <PVLViewSurface accessible themeShade="s1" themeShadeBorder="b1" style={styles.card}>
      <View style={styles.caption}>
        <PVLIcon name={getStatIcon(itemKey)} size={16} themeShadeAlt={getStatIconColor(itemKey)} />
        <PVLLabel tag="c1" odd="t2">
          {localText[itemKey]}
        </PVLLabel>
      </View>
      <PVLLabel tag="h6" headingLevel={null}>
        {resumeData[itemKey]}
      </PVLLabel>
    </PVLViewSurface>
  );
}

/** How the workout felt, and what the member wrote about it. */
function WorkoutReportFeedback({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { localText } = useTranslation('WorkoutReportFeedback');
  // The report object is the source of the comment, so a newly loaded report replaces the shown
  // text even when its comment is unchanged. Block and exercise comments pass no source and are
  // reset only when the stored comment itself changes.
  const { id, name, comment, ratingFeeling, ratingDifficulty } = workoutReport;
  return (
    <View>
      <View style={styles.ratings}>
        <WorkoutReportRating category="feeling" ratingValue={ratingFeeling} />
        <WorkoutReportRating category="difficulty" ratingValue={ratingDifficulty} />
      </View>
      <ReportComment
        workoutReportId={id}
        comment={comment}
        source={workoutReport}
        toChanges={(text) => ({ comment: text })}
        actionTitle={localText.editComment}
        dialogTitle={name}
        dialogLabel={localText.commentLabel}
        odd="t2"
      />
    </View>
  );
}

/**
 * The category is also the key of the rating texts, so its two values must match the names used in
 * TrainingData.
 */
type RatingProps = { category: 'feeling' | 'difficulty'; ratingValue?: number | null };

function WorkoutReportRating({ category, ratingValue }: RatingProps) {
  const { localText } = useTranslation('TrainingData');
  const ratings: Partial<Record<string, { smiley: string; label: string }>> = localText[category];
  // The texts are keyed by strings, so a rating of 2 looks up "2". A missing rating becomes "null"
  // or "undefined", finds no entry and renders nothing, as does a number without a text.
  const rating = ratings[String(ratingValue)];
  if (!rating) return null;
  return (
    <PVLViewSurface style={styles.rating}>
      <PVLLabel tag="b4" aria-hidden>
        {rating.smiley}
      </PVLLabel>
      <PVLLabel tag="c2">{rating.label}</PVLLabel>
    </PVLViewSurface>
  );
}

/** Opens the workout that was performed. A report without one can be copied into a workout. */
function WorkoutReportParentNavigation({ workoutReport }: { workoutReport: WorkoutReport }) {
  const { localText } = useTranslation('WorkoutReportParentNavigation');
  // Starts with the workout that the report names. A copy fills it in, and the button then changes
  // from copying to opening.
  const [workoutId, setWorkoutId] = useState(workoutReport.workoutId);
  // The id is set only after the request has succeeded. A failure goes to showFailure and leaves
  // the copy button in place for another try.
  const [copy, isCopying] = useAction(async () => {
    const created = await promiseOf(copyToWorkout(workoutReport));
    setWorkoutId(created.workoutId);
  }, showFailure);

  return workoutId ? (
    <PVLButton
      iconL="arrow-top-right"
      title={localText.navigateToWorkout}
      onPress={() => openRoute('WorkoutDetailScreen', { workoutId })}
    />
  ) : (
    <PVLButton
      iconL="bookmark-outline"
      title={localText.createWorkout}
      loading={isCopying}
      onPress={() => copy()}
    />
  );
}

type ShareButtonProps = { coverImagePath: string | null; workoutReport: WorkoutReport };

/**
 * The cover path comes from the body's state and not from workoutReport.coverImage, so a cover
 * saved a moment ago is shared too. The route takes undefined, not null, for no cover.
 */
function WorkoutReportShareButton({ coverImagePath, workoutReport }: ShareButtonProps) {
  const { localText } = useTranslation('WorkoutReportShareButton');
  const openComposer = () =>
    openRoute('WorkoutShareComposerScreen', {
      imagePath: coverImagePath ?? undefined,
      workoutReportData: workoutReport,
    });
  return <PVLButton tag="p" iconL="send-circle" title={localText.share} onPress={openComposer} />;
}

/**
 * Used as the pinned title of a section, so it receives just the three fields it shows and not the
 * cards' data.
 */
function WorkoutReportSectionHeader({
  title,
  supersetRepetition,
  exerciseRecoveryTime,
}: Pick<WorkoutReportSection, 'title' | 'supersetRepetition' | 'exerciseRecoveryTime'>) {
  const { localText } = useTranslation('WorkoutReportSectionHeader');
  // One round is not a superset: a repetition of 1 shows no badge, while 2 shows the label, the
  // icon and the number.
  const hasLoops = isSuperset({ supersetRepetition });
  // The duration is exerciseRecoveryTime in both cases. Loops change only the type under which the
  // rest is presented.
  return (
    <PVLViewSurface themeShade="s1" style={styles.sectionHeader}>
      <View style={styles.sectionTitle}>
        <PVLLabel empty tag="h5" flex={1} numberOfLines={2}>
          {title}
        </PVLLabel>
        {hasLoops ? (
          <>
            <PVLLabel tag="o2">{localText.superset}</PVLLabel>
            <PVLIcon name="repeat" size={16} />
            <PVLLabel tag="o2">{supersetRepetition}</PVLLabel>
          </>
        ) : null}
      </View>
      <TrainingRestTime
        type={hasLoops ? 'seriesRecoveryTime' : 'exerciseRecoveryTime'}
        duration={exerciseRecoveryTime}
      />
    </PVLViewSurface>
  );
}

/**
 * The four totals form two rows of two, and flex: 1 gives the cards of a row equal widths. Ratings
 * carry their own bottom margin instead of a row gap, so a report without ratings leaves no blank
 * space above the comment.
 */
const styles = StyleSheet.create({
  summary: { gap: 16, padding: 16 },
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  title: { gap: 4 },
  totalsGrid: { gap: 8 },
  totals: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, gap: 6, padding: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ratings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  sectionHeader: {
    justifyContent: 'center',
    gap: 2,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 0,
  },
  sectionTitle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
