import { Hono } from 'hono';
import type { Demo } from '../../http/context';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { draw } from '../../outside/pictures/drawings';
import { label } from '../../outside/pictures/label';
import { ellipse, type Point, rect, type Shape, shade } from '../../outside/pictures/shapes';
import { inLanguage } from '../../samples/texts';
import { type SampleStory, sampleStories } from './samples';

const WIDTH = 64;
const PAPER = '#ffffff';
const SCENE = { x: 8, y: 32, scale: 0.48 };

/** Scales a shape of the square scene down into its frame below the words. */
function framed({ fill, outlines }: Shape): Shape {
  const place = (value: number, from: number) => from + Math.min(100, Math.max(0, value)) * SCENE.scale;
  const framedLine = (line: Point[]) => line.map(([x, y]): Point => [place(x, SCENE.x), place(y, SCENE.y)]);
  return { fill, outlines: outlines.map(framedLine) };
}

function poster({ picture, words }: SampleStory, language: string): Shape[] {
  const colour = `#${picture.colour}`;
  const scene = draw(picture.motif, colour, '')?.shapes ?? [];
  const [headline = ''] = inLanguage(words, language).split('!');
  return [
    rect(colour, 0, 0, WIDTH, 100),
    ellipse(shade(colour, 0.15), 58, 6, 22),
    ellipse(shade(colour, -0.15), 4, 96, 24),
    ...label(PAPER, headline, WIDTH / 2, 17, 54, 5, 24),
    rect(PAPER, SCENE.x - 1, SCENE.y - 1, 50, 50, 1.5),
    ...scene.map(framed),
  ];
}

export const posterOf = (id: number, language: string) =>
  `/files/stories/${id}/${encodeURIComponent(language)}/poster.png`;

/** The portrait pictures of the sample stories. */
export const posters = new Hono<Demo>().get('/files/stories/:id/:language/poster.png', (c) => {
  const story = sampleStories.find(({ id }) => String(id) === c.req.param('id'));
  return answerPicture(c, story && { width: WIDTH, shapes: poster(story, c.req.param('language')) });
});
