// Invents the outlines of the regions and writes their topology. Run this script after a change of
// `sketch`.
import { writeFileSync } from 'node:fs';
import { topology } from 'topojson-server';
import { runnerImport } from 'vite';

// The sketch, in the units of the maps' view box. A shore runs clockwise, and neighbours name the
// same corners along their border. An isle or a lake is "x,y,length,width,angle". The legends need
// open water in the north-east, the zoom buttons in the south-east.
const sketch = {
  'VM-LR': {
    shore: `50,398 36,374 47,352 26,328 33,298 58,286 44,264 22,242 27,208 47,186 42,156 64,126
      94,106 103,130 87,158 97,184 121,194 116,222 134,246 156,246 160,280 134,302 136,334 158,352
      116,394 84,414`,
    isles: ['124,104,13,7,-40', '148,90,7,4,-30', '124,158,9,6,60'],
  },
  'VM-FR': {
    shore: `156,246 177,228 168,200 188,170 220,160 243,180 233,212 250,240 272,226 292,240 276,278
      292,318 320,352 312,398 268,436 228,424 182,392 158,352 136,334 134,302 160,280`,
    isles: ['222,124,25,12,-15', '268,188,8,5,70'],
    lakes: ['250,376,22,8,25'],
  },
  'VM-PC': {
    shore: `292,240 298,212 320,192 350,198 362,228 388,248 418,252 440,276 464,290 458,314 434,326
      446,356 432,384 402,410 366,436 334,424 312,398 320,352 292,318 276,278`,
    isles: ['316,142,40,21,25', '374,184,11,6,50', '284,92,14,8,10', '486,276,8,5,30'],
  },
  'VM-EV': {
    shore: `50,398 84,414 116,394 124,446 154,480 142,528 156,564 148,590 122,610 94,606 104,580
      88,558 73,538 79,514 71,494 53,482 62,458 39,438 55,418`,
    isles: ['44,520,21,9,65', '62,566,11,6,50', '24,474,7,4,80'],
  },
  'VM-BR': {
    shore: `158,352 182,392 228,424 234,464 208,494 212,540 222,584 196,582 178,558 156,564 142,528
      154,480 124,446 116,394`,
  },
  'VM-LK': {
    shore: `228,424 268,436 312,398 334,424 326,468 298,500 292,552 306,590 286,612 256,620 240,598
      222,584 212,540 208,494 234,464`,
  },
  'VM-AU': {
    shore: `334,424 366,436 402,410 408,450 372,484 394,522 374,540 380,566 358,590 330,580 306,590
      292,552 298,500 326,468`,
    isles: ['402,596,12,7,-35'],
  },
  'VM-GL': {
    shore: `432,384 455,400 480,390 500,408 494,446 512,480 520,520 540,548 556,578 542,596 522,600
      508,622 478,632 455,614 463,590 440,576 430,548 410,540 394,522 372,484 408,450 402,410`,
    lakes: ['436,438,21,9,-35', '468,452,13,6,50', '485,556,16,7,25'],
  },
  'VM-MV': {
    shore: `500,408 512,384 504,364 524,338 562,312 574,342 558,386 578,418 572,452 586,470 574,500
      568,530 574,556 556,578 540,548 520,520 512,480 494,446`,
    isles: ['524,298,10,6,-20'],
  },
  'VM-DV': {
    shore:
      '586,470 598,486 613,500 620,514 626,527 616,540 612,554 594,548 574,556 568,530 574,500',
  },
  'VM-CH': {
    shore: '626,527 635,517 650,519 667,525 675,537 658,542 648,554 630,549 612,554 616,540',
  },
  'VM-MR': {
    shore:
      '628,485 640,485 652,494 670,502 694,503 708,513 690,520 668,515 650,511 634,507 627,497',
  },
  'VM-HD': {
    shore: `614,475 603,452 610,426 596,400 602,370 591,344 607,316 632,294 648,304 640,330 660,346
      683,338 692,364 673,386 677,410 654,426 642,446 638,467 628,479`,
    isles: ['676,296,12,7,-45', '700,270,7,4,-45', '706,404,9,5,80'],
  },
};

const finestStep = 2.6;
const roughness = { coast: 0.27, border: 0.2 };

const numbers = (text) => text.split(',').map(Number);
const sides = (corners) =>
  corners.map((from, index) => [from, corners[(index + 1) % corners.length]]);

/** Returns a number from -1 to 1, which is always the same for the same point. */
function noise([x, y]) {
  const wave = Math.sin(x * 12.9898 + y * 78.233) * 43758.5453;
  return 2 * (wave - Math.floor(wave)) - 1;
}

/**
 * The points between two corners. The middle of the line is pushed aside, then the middle of each
 * half, and so on.
 */
function roughen(from, to, amount) {
  // Both neighbours must get the same line, though they walk it in opposite directions.
  if (String(from) > String(to)) return roughen(to, from, amount).reverse();
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  if (Math.hypot(dx, dy) < finestStep) return [];
  const middle = [from[0] + dx / 2, from[1] + dy / 2];
  const push = noise(middle) * amount;
  const point = [middle[0] - dy * push, middle[1] + dx * push];
  return [...roughen(from, point, amount), point, ...roughen(point, to, amount)];
}

function ovalCorners(oval) {
  const [x, y, length, width, degrees] = numbers(oval);
  const [cos, sin] = [Math.cos, Math.sin].map((of) => of((degrees * Math.PI) / 180));
  return Array.from({ length: 7 }, (_, index) => {
    const turn = (index / 7) * 2 * Math.PI;
    const reach = 1 + 0.25 * noise([x + index, y]);
    const [along, across] = [length * reach * Math.cos(turn), width * reach * Math.sin(turn)];
    return [x + along * cos - across * sin, y + along * sin + across * cos];
  });
}

const shoreCorners = ({ shore }) => shore.split(/\s+/).map(numbers);
const shoreSides = new Set(Object.values(sketch).map(shoreCorners).flatMap(sides).map(String));

const { module } = await runnerImport('./src/stats/outlines/mapProjection.ts');
const { invert } = module.mapProjection();

function ring(corners) {
  const points = sides(corners).flatMap(([from, to]) => {
    const kind = shoreSides.has(String([to, from])) ? 'border' : 'coast';
    return [from, ...roughen(from, to, roughness[kind])];
  });
  return [...points, points[0]].map(invert);
}

const features = Object.entries(sketch).map(([id, region]) => {
  const lakes = (region.lakes ?? []).map((lake) => ring(ovalCorners(lake).reverse()));
  const isles = (region.isles ?? []).map((isle) => [ring(ovalCorners(isle))]);
  const coordinates = [[ring(shoreCorners(region)), ...lakes], ...isles];
  return { type: 'Feature', id, geometry: { type: 'MultiPolygon', coordinates } };
});

const outlines = topology({ provinces: { type: 'FeatureCollection', features } }, 10_000);
writeFileSync('src/stats/outlines/regionTopology.json', `${JSON.stringify(outlines)}\n`);
