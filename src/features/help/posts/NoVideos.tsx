import { NoResultsIllustration } from '@/ui/drawings/NoResultsIllustration';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { useText } from '@/ui/useText';

export function NoVideos() {
  const text = useText();
  return (
    <EmptyBlock
      color="BLACK_LIGHTER"
      words={text('NO_VIDEOS_FOUND')}
      picture={<NoResultsIllustration width={82} height={82} />}
    />
  );
}
