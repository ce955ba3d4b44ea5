import { html } from 'hono/html';
import { pageRoutes } from '../../outside/page';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { draw } from '../../outside/pictures/drawings';
import { rect, shade } from '../../outside/pictures/shapes';
import { postOf } from './helpApi';
import { type SamplePost, samplePosts } from './samplePosts';

/** What the online-video service would serve. */
export const videoPages = pageRoutes();

/** Stands for the player of the online-video service: the still picture, breathing. */
videoPages.get('/web/video/:video', (c) => {
  const video = c.req.param('video');
  return c.html(html`<!doctype html>
    <meta name="viewport" content="width=device-width" />
    <title>${video}</title>
    <style>
      body { margin: 0; background: #000; display: grid; place-items: center; height: 100vh; overflow: hidden }
      img { width: min(80vw, 80vh); animation: play 4s ease-in-out infinite alternate } @keyframes play { to { scale: 1.2 } }
    </style>
    <img src="/files/vi/${encodeURIComponent(video)}/hqdefault.jpg" alt="${video}" />`);
});

function drawPost({ kind, motif, colour }: SamplePost) {
  // The app lays its play mark over the middle of a video's picture.
  const drawing = draw(motif, `#${colour}`, kind === 'video' ? '' : 'Kirovo');
  const backdrop = rect(shade(`#${colour}`, 0.75), 0, 0, 100, 100);
  return drawing && { ...drawing, shapes: [backdrop, ...drawing.shapes] };
}

/** "wallet.introduction" reads "Wallet introduction", as does "wallet-introduction". Any other id stays as it is. */
function titleOf(video: string): string {
  if (!/^[a-z]+([.-][a-z]+)+$/i.test(video)) return video;
  const words = video.replace(/[.-]/g, ' ').replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** The still picture of a video: that of its post, else its title. */
videoPages.get('/files/vi/:video/:size', (c) => {
  const video = c.req.param('video');
  const post = samplePosts.find(({ videoId }) => videoId === video);
  return answerPicture(c, post ? drawPost(post) : draw('video', '#b8238e', titleOf(video)));
});

videoPages.get('/web/posts/:file', (c) =>
  answerPicture(c, drawPost(postOf(Number.parseInt(c.req.param('file'), 10)))),
);
