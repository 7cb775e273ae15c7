/*
 * Opens assessment screens while requests fail, with one table for trying again and one for the
 * wording of the failure. Each row is the argument list for one call of the shared helper.
 */
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { expectNoReason } from '@test/expectNoReason';
import { expectRetry } from '@test/expectRetry';
import { test } from 'vitest';

/**
 * The form's id is derived from its club and key, so it matches the demo data without being copied
 * here.
 */
const customFormId = idOf('customForm', clubIdOf.harbourLane, 'feedback');

test.each<Parameters<typeof expectRetry>>([
  ['GET formReport', ['FormReportScreen'], /168 cm/],
  ['GET biometric', ['BiometricChartScreen', { type: 'TYPE_WEIGHT' }], /^\d\d\/\d\d$/],
  ['GET customForm?', ['CustomFormScreen'], /Your goals this season/],
  ['POST customFormAnswer', ['CustomFormAnswerScreen', { customFormId }], /How are we doing/],
  ['GET customFormAnswer/', ['CustomFormAnswerScreen', { customFormId }], /How are we doing/],
  ['GET bodyReport/bodyReportDateTimeSearch', ['InbodyScreen'], /My Score/],
  ['GET bodyReport/bodyReport?', ['InbodyScreen'], /My Score/],
])('a refused %s can be tried again', expectRetry);

// The pattern comes first in these rows because %s in the title prints the first argument.
test.each<Parameters<typeof expectNoReason>>([
  [/No report available/, 'GET bodyReport/bodyReportDateTimeSearch', ['InbodyScreen']],
  [
    /not available for your current club/,
    'POST customFormAnswer',
    ['CustomFormAnswerScreen', { customFormId }],
  ],
])('a server in trouble is not told as "%s"', expectNoReason);
