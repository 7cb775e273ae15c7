/*
 * Joins the groups of poses into one record, in which a name used twice would keep the pose from
 * the later group.
 */
import type { PoseName } from '../poseNames.ts';
import { cardioPoses } from './cardioPoses.ts';
import { corePoses } from './corePoses.ts';
import { legPoses } from './legPoses.ts';
import type { Pose } from './pose.ts';
import { stretchPoses } from './stretchPoses.ts';
import { upperBodyPoses } from './upperBodyPoses.ts';

export const poses: Record<PoseName, Pose> = {
  ...legPoses,
  ...upperBodyPoses,
  ...corePoses,
  ...cardioPoses,
  ...stretchPoses,
};
