import { html } from 'hono/html';
import { pageRoutes } from '../../outside/page';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { draw } from '../../outside/pictures/drawings';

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

/** The still picture of a help video. */
videoPages.get('/files/vi/:video/:size', (c) =>
  answerPicture(c, draw('video', '#b8238e', c.req.param('video'))),
);
