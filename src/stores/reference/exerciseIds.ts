// The server's ids, the same in every club and language.

export const exerciseTypeIdOf = {
  cardio: '6daPAH7lpm',
  strength: 'uSAnRVJMRh',
  stretching: 'KtCt6cBs1H',
} as const;

/**
 * Both tables in exerciseData.ts refer to these entries, and a tile finds its name by comparing
 * ids, so no two muscles may have the same one.
 */
export const muscleIdOf = {
  biceps: 'tYC9S5RU7B',
  shoulders: '3LAh4AFLxz',
  pectorals: 'PqvBQwoW2r',
  triceps: 'Kx8UZiA9vz',
  forearm: 'eGk6hD1KM8',
  abs: 'rzGDnQHBLZ',
  oblique: 'HGyDjxuVv7',
  lumbar: 'Dfs0TkxK9X',
  trapezius: 'YxpMoLuZcV',
  back: 'dRSqt7VBdf',
  quadriceps: 'rj7VjQuYz5',
  adductor: 'MRpylk4O1J',
  abductors: 'FuOQHPnBwz',
  glutes: 'C1vxBVjE2J',
  calf: '2MAPMQEHKP',
  hamstrings: 'bg0l4RKcnm',
} as const;
