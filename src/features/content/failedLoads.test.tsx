import { clubList } from '@demo/data/clubs';
import { articleIdOf } from '@demo/subjects/blog/articles';
import { expectRetry } from '@test/expectRetry';
import { test } from 'vitest';

const [harbourLane] = clubList.filter(({ record }) => record.name === 'Harbour Lane');
const blogArticleId = articleIdOf(harbourLane, 'sauna');
const library = { name: 'waf', category: 'folder' } as const;

test.each<Parameters<typeof expectRetry>>([
  ['GET blogArticle', ['BlogHomeScreen'], /View category/],
  ['GET blogArticle?', ['BlogListScreen'], /Four cues/],
  ['GET blogArticle/', ['BlogArticleScreen', { blogArticleId }], /Three house rules/],
  ['GET notification', ['NotificationScreen'], /extra cycling class/],
  ['GET videoLibrary/search', ['VideoLibraryScreen', { library }], /Your first deadlift/],
])('a refused %s can be tried again', expectRetry);
