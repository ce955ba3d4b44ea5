import type { Service } from '../service';
import { helpApi } from './helpApi';
import { legalPages } from './legalPages';
import { supportPages } from './supportPages';
import { videoPages } from './videoPages';

export const help: Service = {
  api: [helpApi],
  pages: [legalPages, supportPages, videoPages],
};
