import { retailerBioGet, retailerBioPatch } from '@/core/api/accountApi';
import { lookIfUnsure } from '@/core/api/failures';
import { type Answer, NO_ANSWER } from '@/core/api/http';
import type { RetailerBio, StoryAnswer, WholeStory } from '@/core/api/types/shopStory';
import { watchSession } from '@/core/session/watchSession';
import { pickFrom } from '@/core/state/requests';
import { addressesIn, isTextStep, textIn } from './storyRecord';

const NO_STORY = 'store not found with this store id';

/** Loads the shop's story. For a shop without one, the server's error becomes an empty story. */
export async function loadStory(signal?: AbortSignal): Promise<Answer<RetailerBio>> {
  const answer = await retailerBioGet({}, signal);
  if (!answer.ok) return answer;
  const { data, message } = answer.data;
  if (message === NO_STORY || data?.message === NO_STORY) return { ...answer, data: {} };
  return data ? { ...answer, data } : NO_ANSWER;
}

function holds(story: RetailerBio, { question, answer }: StoryAnswer): boolean {
  if (!story[question]) return false;
  if (isTextStep(question)) return textIn(story, question) === answer;
  const stored = addressesIn(story, question);
  return Array.isArray(answer) && answer.every(({ image }, index) => image === stored[index]);
}

const saysSomething = ({ answer }: StoryAnswer) =>
  typeof answer === 'string' ? answer !== '' : answer.some(({ image }) => image);

async function save(
  query: { saveWholeStory?: boolean },
  body: StoryAnswer | WholeStory,
  answers: StoryAnswer[],
) {
  const { isSameShop } = watchSession();
  const written = pickFrom(await retailerBioPatch(query, body), ({ data }) => data);
  // After a switch of shop, `loadStory` would load the other shop's story.
  const saved = await lookIfUnsure(
    written,
    async () => (isSameShop() ? loadStory() : NO_ANSWER),
    (story) => answers.every((each) => holds(story, each)),
  );
  // Reject a reply without the saved answers: shown as the story, it would make the next save delete them.
  return saved.ok && answers.filter(saysSomething).every(({ question }) => saved.data[question])
    ? saved.data
    : null;
}

/** Saves one answer. Returns the whole story as it is now, or null after a failure. */
export function saveAnswer(answer: StoryAnswer): Promise<RetailerBio | null> {
  return save({}, { ...answer, client: 'RETAILER' }, [answer]);
}

export function saveWholeStory(answers: StoryAnswer[]): Promise<RetailerBio | null> {
  const body = Object.fromEntries(answers.map((answer) => [answer.question, answer])) as WholeStory;
  return save({ saveWholeStory: true }, body, answers);
}
