import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import prepareBrowser, { launchOptions } from '../../e2e/browser';
import type { Scene } from '../content/scenes';
import { drawScene, isScene } from '../pictures/drawScene';

/**
 * Makes a film of a drawn scene: the camera sways once from side to side, and what is near moves more than what is far.
 * `npx tsx mock-server/films/make.ts pool-terrace` writes `pool-terrace.mp4` beside this file. It needs ffmpeg.
 */

const SIZE = { width: 960, height: 640 };
const FRAMES = 200;

const input = ['-y', '-f', 'image2pipe', '-framerate', '25', '-i', '-'];
const coding = ['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '30', '-tune', 'animation', '-pix_fmt', 'yuv420p'];

/** The farthest shapes are drawn first, so a shape's place in the drawing tells how near it is. */
const moveCamera = (page: Page, turn: number) =>
  page.evaluate((angle) => {
    const shapes = [...document.querySelectorAll<SVGElement>('svg > :not(defs)')];
    for (const [index, shape] of shapes.entries()) {
      const nearness = (index + 1) / shapes.length;
      const across = 600 + Math.sin(angle) * 14 * nearness;
      const growth = 1.05 + (1 - Math.cos(angle)) * 0.012 * nearness;
      shape.dataset.own ??= shape.getAttribute('transform') ?? '';
      const movement = `translate(${across} 400) scale(${growth}) translate(-600 -400)`;
      shape.setAttribute('transform', `${movement} ${shape.dataset.own}`);
    }
  }, turn);

async function makeFilm(scene: Scene): Promise<void> {
  await prepareBrowser();
  const browser = await chromium.launch(launchOptions);
  const page = await browser.newPage({ viewport: SIZE });
  await page.setContent(`<style>body { margin: 0 }</style>${drawScene(scene, SIZE.width, SIZE.height)}`);
  const output = ['-movflags', '+faststart', join(__dirname, `${scene}.mp4`)];
  const ffmpeg = spawn('ffmpeg', [...input, ...coding, ...output], { stdio: ['pipe', 'ignore', 'ignore'] });
  for (let frame = 0; frame < FRAMES; frame += 1) {
    // One picture after the other: that is what a film is.
    // oxlint-disable-next-line no-await-in-loop
    await moveCamera(page, (frame / FRAMES) * 2 * Math.PI);
    // oxlint-disable-next-line no-await-in-loop
    ffmpeg.stdin.write(await page.screenshot());
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, 'close');
  await browser.close();
}

const [name = ''] = process.argv.slice(2);
if (!isScene(name)) throw new Error(`There is no scene "${name}"`);
void makeFilm(name);
