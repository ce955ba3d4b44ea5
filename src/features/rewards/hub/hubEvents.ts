import type { RewardItem, RewardTask } from '@/core/api/types/wallet';
import { logButtonClick } from '@/core/services/engagementTracking';

/** Returns the names of the available entries, and the names of the others. */
function splitNames(entries: (RewardTask | RewardItem)[]) {
  const names = (isApplicable: boolean) =>
    entries.filter((entry) => Boolean(entry.is_applicable) === isApplicable).map(({ name }) => name);
  return [names(true), names(false)] as const;
}

export function reportAllTasks(tasks: RewardTask[]) {
  const [available, completed] = splitNames(tasks);
  logButtonClick({
    BUTTON: 'See all tasks',
    availableTasks: JSON.stringify(available),
    completedTasks: JSON.stringify(completed),
    totalAvailableTasks: available.length,
    totalCompletedTasks: completed.length,
  });
}

export function reportAllRewards(rewards: RewardItem[]) {
  const [available, locked] = splitNames(rewards);
  logButtonClick({
    BUTTON: 'See all rewards',
    availableTasks: JSON.stringify(available),
    lockedRewards: JSON.stringify(locked),
    totalAvailableTasks: available.length,
    totalLockedTasks: locked.length,
  });
}

export function reportAllHistory(totalCoins: number) {
  logButtonClick({ BUTTON: 'See all coins history', totalCoins });
}
