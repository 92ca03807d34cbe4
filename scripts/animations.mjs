// Writes the app's animations to src/assets/*.json, in the form lottie-web plays.
import { writeFile } from 'node:fs/promises';

const INK = '#5d82ad';
const PALE = '#a9bdd4';
const PAPER = '#f3f6fa';
const BRASS = '#b7893b';
const GREEN = '#3f9168';
const RED = '#c4574e';

const SIZE = 200;
/**
 * Times below are counted in frames: 75 frames last 2.5 seconds.
 */
const FPS = 30;

const round = (value, digits = 1) => Number(value.toFixed(digits));
/**
 * Lottie wants channels from 0 to 1 with opacity last: '#5d82ad' becomes [0.365, 0.51, 0.678, 1].
 */
const colour = (hex) =>
  [1, 3, 5].map((at) => round(parseInt(hex.slice(at, at + 2), 16) / 255, 3)).concat(1);

/**
 * Handles of the timing curve between two keys: `o` leaves the first, `i` reaches the next. These
 * start and stop gently; those of LINEAR lie on the diagonal and keep an even speed.
 */
const EASE = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };
const LINEAR = { o: { x: [0.5], y: [0.5] }, i: { x: [0.5], y: [0.5] } };

/** A value that moves through `[frame, value]` pairs. */
const moving = (frames, pace = EASE) => ({
  a: 1,
  k: frames.map(([t, value]) => ({ t, s: [value].flat(), ...pace })),
});
/**
 * Lets callers pass either a plain number or the result of `moving`, which is known by its `a: 1`.
 */
const property = (value) => (value?.a === 1 ? value : { a: 0, k: value });

/** The bezier of an SVG path that uses only M, L, C and Z, each in absolute coordinates. */
function bezier(path) {
  // Lottie keeps vertices in `v` and, for each one, the handles into and out of it as offsets from
  // that vertex. 'M58,140C58,104 142,104 142,140Z' gives v [58,140] and [142,140], with the first
  // `o` and the second `i` both [0,-36], and `c` true.
  const shape = { c: false, v: [], i: [], o: [] };
  for (const [, command, numbers] of path.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const n = numbers.trim().split(/[ ,]+/).map(Number);
    if (command === 'Z') {
      shape.c = true;
      continue;
    }
    // One letter stands for one segment: extra points after an L would be dropped. A second M
    // would be joined to the first outline by a straight side, so separate strokes need a `path`
    // each.
    const point = n.slice(-2);
    const relative = (handle, from) => [round(handle[0] - from[0]), round(handle[1] - from[1])];
    if (command === 'C') {
      // The first handle belongs to the previous vertex and replaces the zero stored with it, so a
      // C needs a point before it.
      shape.o[shape.o.length - 1] = relative(n.slice(0, 2), shape.v.at(-1));
      shape.i.push(relative(n.slice(2, 4), point));
    } else {
      shape.i.push([0, 0]);
    }
    shape.v.push(point.map((value) => round(value)));
    shape.o.push([0, 0]);
  }
  return shape;
}

const path = (d) => ({ ty: 'sh', ks: { a: 0, k: bezier(d) } });
/**
 * Vertices are matched by position in the list, so the paths of one morph must have the same
 * commands in the same order.
 */
const morph = (frames, pace = EASE) => ({
  ty: 'sh',
  ks: { a: 1, k: frames.map(([t, d]) => ({ t, s: [bezier(d)], ...pace })) },
});
/**
 * Takes the top left corner as SVG does, while Lottie wants the centre: rect(48, 28, 104, 144) is
 * centred on [100, 100].
 */
const rect = (x, y, width, height, radius = 0) => ({
  ty: 'rc',
  p: { a: 0, k: [x + width / 2, y + height / 2] },
  s: { a: 0, k: [width, height] },
  r: { a: 0, k: radius },
});
const circle = (x, y, radius) => ({
  ty: 'el',
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [radius * 2, radius * 2] },
});
/**
 * Start and end are percentages of the length of the shapes listed before it in the group.
 */
const trim = (start, end) => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: { a: 0, k: 0 },
  m: 1,
});

const stroke = (hex, width) => ({
  ty: 'st',
  c: { a: 0, k: colour(hex) },
  o: { a: 0, k: 100 },
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});
const fill = (hex) => ({ ty: 'fl', c: { a: 0, k: colour(hex) }, o: { a: 0, k: 100 }, r: 1 });

/** Shapes with one look; `turnAt` is the point about which they turn and grow. */
function group(
  shapes,
  {
    line,
    width = 5,
    inside,
    turnAt = [0, 0],
    move = [0, 0],
    turn = 0,
    scale = [100, 100],
    opacity = 100,
  } = {},
) {
  // The pivot is both anchor and part of the position, so the two cancel out and the drawing stays
  // where its coordinates put it. With turnAt [100, 100] and no move, the position is [100, 100];
  // an animated move is shifted likewise at each key.
  const position =
    move.a === 1
      ? {
          a: 1,
          k: move.k.map((key) => ({ ...key, s: key.s.map((value, axis) => value + turnAt[axis]) })),
        }
      : { a: 0, k: move.map((value, axis) => value + turnAt[axis]) };
  // What stands earlier is painted on top, so the line covers the edge of the fill. The transform
  // closes the list, as the format demands.
  return {
    ty: 'gr',
    it: [
      ...shapes,
      ...(line ? [stroke(line, width)] : []),
      ...(inside ? [fill(inside)] : []),
      {
        ty: 'tr',
        a: { a: 0, k: turnAt },
        p: position,
        r: property(turn),
        s: property(scale),
        o: property(opacity),
      },
    ],
  };
}

const still = {
  o: { a: 0, k: 100 },
  r: { a: 0, k: 0 },
  p: { a: 0, k: [0, 0, 0] },
  a: { a: 0, k: [0, 0, 0] },
  s: { a: 0, k: [100, 100, 100] },
};
/**
 * `st` shifts the inner clock: a clip placed at frame 20 shows its own frame 0 there.
 */
const timing = (from, until) => ({
  ip: from,
  op: until,
  st: from,
  sr: 1,
  bm: 0,
  ddd: 0,
  ao: 0,
  ks: still,
});

/** Parts are given from the back to the front, as in SVG. */
const drawing = (frames, parts) => ({ ty: 4, ...timing(0, frames), shapes: parts.toReversed() });

/** The clip of that id, played from a frame on. */
const clip = (refId, from, frames) => ({
  ty: 0,
  refId,
  w: SIZE,
  h: SIZE,
  ...timing(from, from + frames),
});

/** Layers are given from the back to the front; clips are drawings that are played more than once. */
const layered = (name, frames, layers, clips = []) => ({
  v: '5.13.0',
  fr: FPS,
  ip: 0,
  op: frames,
  w: SIZE,
  h: SIZE,
  nm: name,
  ddd: 0,
  assets: clips,
  layers: layers.toReversed().map((layer, at) => ({ ind: at + 1, ...layer })),
});
const animation = (name, frames, parts) => layered(name, frames, [drawing(frames, parts)]);

/** A line of writing that appears, stays and is wiped away in the direction of reading. */
const writing = (d, from, until, { line = PALE, width = 5 } = {}) =>
  group(
    [
      path(d),
      trim(
        moving([
          [until, 0],
          [until + 10, 100],
        ]),
        moving([
          [from, 0],
          [from + 10, 100],
        ]),
      ),
    ],
    { line, width },
  );

/** A leaf of an open book: 0° lies on the right, 180° on the left. */
function leaf(degrees) {
  const angle = (degrees * Math.PI) / 180;
  // `along` runs from the spine (0) to the outer edge (1), `down` from top (0) to bottom (1). The
  // outer top corner lies at 176,66 for 0°, rises to 100,32 at 90° and lands at 24,66 for 180°.
  // The term with 22 bows the paper between spine and edge.
  const at = (along, down) => {
    const x = 100 + 76 * along * Math.cos(angle);
    const y = 62 + down * 78 - 34 * along * Math.sin(angle) - 22 * along * (1 - along) + 4 * along;
    return `${round(x)},${round(y)}`;
  };
  const line = (down, from, to) =>
    `M${at(from, down)}C${at(from + (to - from) / 3, down)} ${at(from + ((to - from) * 2) / 3, down)} ${at(to, down)}`;
  // Out along the top, down the outer edge and back along the bottom; Z closes at the spine. The
  // commands are the same at any angle, as the morph requires.
  return {
    page: `${line(0, 0, 1)}L${at(1, 1)}C${at(2 / 3, 1)} ${at(1 / 3, 1)} ${at(0, 1)}Z`,
    lines: [0.25, 0.45, 0.65].map((down) => line(down, 0.2, 0.82)),
  };
}

function citation() {
  const lying = (degrees) => {
    const { page, lines } = leaf(degrees);
    return [
      group([path(page)], { line: INK, inside: PAPER }),
      group(lines.map(path), { line: PALE }),
    ];
  };
  // Six degrees a frame, so the half turn takes 30 frames. Points travel straight between keys,
  // and the steps in between are what make the leaf rise in an arc.
  const steps = [0, 36, 72, 108, 144, 180].map((degrees) => [degrees / 6, leaf(degrees)]);
  const turning = [
    group(
      [
        morph(
          steps.map(([t, { page }]) => [t, page]),
          LINEAR,
        ),
      ],
      { line: INK, inside: PAPER },
    ),
    group(
      [0, 1, 2].map((row) =>
        morph(
          steps.map(([t, { lines }]) => [t, lines[row]]),
          LINEAR,
        ),
      ),
      { line: PALE },
    ),
  ];
  // The clip that starts first, at frame 4, is listed last and so lies on top. Each ends after 30
  // frames, when it coincides with the still left page; the last is done at frame 66, so the loop
  // closes on an open book.
  return layered(
    'citation',
    75,
    [
      drawing(75, [...lying(0), ...lying(180)]),
      ...[36, 20, 4].map((from) => clip('leaf', from, 30)),
      drawing(75, [group([path('M100,62L100,140')], { line: INK })]),
    ],
    [{ id: 'leaf', layers: [{ ind: 1, ...drawing(30, turning) }] }],
  );
}

/**
 * The grey lines begin 6 frames apart, and the last is wiped away from frame 65 to 75. The sheet
 * is therefore blank at both ends of the loop.
 */
function loaddata() {
  return animation('loaddata', 75, [
    group([path('M48,26L124,26L152,54L152,174L48,174Z')], { line: INK, inside: PAPER }),
    group([path('M124,26L124,54L152,54')], { line: INK }),
    writing('M68,56L100,56', 2, 54, { line: BRASS, width: 7 }),
    ...[80, 100, 120, 140].map((y, row) =>
      writing(`M68,${y}L${row === 3 ? 108 : 132},${y}`, 8 + row * 6, 56 + row * 3),
    ),
  ]);
}

/**
 * The brass arc is 24% of the ring. Its turn is linear, since easing would make it falter at each
 * repeat.
 */
function account() {
  return animation('account', 75, [
    group([circle(100, 100, 72)], { line: PALE }),
    group([circle(100, 100, 72), trim(0, 24)], {
      line: BRASS,
      width: 7,
      turnAt: [100, 100],
      turn: moving(
        [
          [0, 0],
          [75, 360],
        ],
        LINEAR,
      ),
    }),
    group([circle(100, 80, 21)], { line: INK, inside: PAPER }),
    group([path('M58,140C58,104 142,104 142,140Z')], { line: INK, inside: PAPER }),
  ]);
}

function bookmark() {
  // The notch sits 12 above the two tips: length 84 puts the tips at y 112 and the notch at 100.
  // The ribbon drops to 84, then springs back to 76.
  const ribbon = (length) =>
    `M108,28L132,28L132,${28 + length}L120,${16 + length}L108,${28 + length}Z`;
  return animation('bookmark', 75, [
    group([rect(48, 28, 104, 144, 8)], { line: INK, inside: PAPER }),
    group([path('M66,28L66,172')], { line: INK }),
    group([path('M84,128L134,128'), path('M84,146L116,146')], { line: PALE }),
    group(
      [
        morph([
          [0, ribbon(14)],
          [24, ribbon(84)],
          [32, ribbon(76)],
          [54, ribbon(76)],
          [75, ribbon(14)],
        ]),
      ],
      { inside: BRASS },
    ),
  ]);
}

function plr() {
  const rows = [66, 90, 114];
  // Offsets from the first row, where the pen is drawn with its tip at 70,66. Row 1 runs from [0,
  // 24] at frame 21 to [52, 24] at frame 33; its line starts at the same frame, so both timings
  // must change together.
  const pen = moving([
    [0, [0, 0]],
    ...rows.flatMap((y, row) => [
      [4 + row * 17, [0, y - 66]],
      [16 + row * 17, [52, y - 66]],
    ]),
    [60, [52, 48]],
    [75, [0, 0]],
  ]);
  return animation('plr', 75, [
    group([rect(44, 28, 104, 144, 8)], { line: INK, inside: PAPER }),
    group(
      [52, 84, 116, 148].map((y) => path(`M36,${y}L52,${y}`)),
      { line: INK },
    ),
    ...rows.map((y, row) => writing(`M70,${y}L122,${y}`, 4 + row * 17, 60)),
    group([path('M70,66L75,50L108,17L119,28L86,61Z')], { line: BRASS, inside: PAPER, move: pen }),
  ]);
}

function product() {
  // The height is worked out from `top`, so that the books stand at y 160 whatever their size. The
  // marks on the spine share the cover's move, or they would stay behind when it lifts.
  const book = (x, top, cover, start) => {
    const move = moving([
      [0, [0, 0]],
      [start, [0, 0]],
      [start + 14, [0, -16]],
      [start + 28, [0, 0]],
      [75, [0, 0]],
    ]);
    return [
      group([rect(x, top, 34, 160 - top, 4)], { line: INK, inside: cover, move }),
      group(
        [
          path(`M${x + 10},${top + 18}L${x + 24},${top + 18}`),
          path(`M${x + 10},${top + 28}L${x + 24},${top + 28}`),
        ],
        { line: cover === PAPER ? BRASS : PAPER, width: 4, move },
      ),
    ];
  };
  return animation('product', 75, [
    ...book(42, 62, PAPER, 4),
    ...book(83, 48, INK, 18),
    ...book(124, 70, PAPER, 32),
    group([path('M26,163L174,163')], { line: BRASS, width: 7 }),
  ]);
}

function caselawresearch() {
  // Shared by handle, lens and the lines within it, so that they travel as one; it returns to its
  // start for the loop.
  const sweep = moving([
    [0, [0, 0]],
    [20, [38, 6]],
    [38, [6, 42]],
    [56, [40, 46]],
    [75, [0, 0]],
  ]);
  // The white lens is drawn after the page's lines and hides them, then gets two of its own. The
  // handle begins at 97,93, on the rim of the circle.
  return animation('caselawresearch', 75, [
    group([rect(44, 26, 104, 148, 8)], { line: INK, inside: PAPER }),
    group(
      [50, 70, 90, 110, 130, 150].map((y, row) =>
        path(`M64,${y}L${row % 3 === 2 ? 104 : 128},${y}`),
      ),
      { line: PALE },
    ),
    group([path('M97,93L118,114')], { line: BRASS, width: 10, move: sweep }),
    group([circle(80, 76, 24)], { line: BRASS, width: 7, inside: '#ffffff', move: sweep }),
    group([path('M70,71L90,71'), path('M70,82L84,82')], { line: INK, move: sweep }),
  ]);
}

function loadsend() {
  const flight = moving([
    [0, [-54, 30]],
    [32, [0, 0]],
    [42, [4, -2]],
    [74, [44, -36]],
  ]);
  // The plane is invisible from frame 70 and again at frame 0, which hides its jump back to the
  // start of the flight.
  const shown = moving([
    [0, 0],
    [12, 100],
    [52, 100],
    [70, 0],
  ]);
  const trail = 'M22,150C60,150 70,118 96,112';
  return animation('loadsend', 75, [
    group(
      [
        path(trail),
        trim(
          moving([
            [30, 0],
            [60, 100],
          ]),
          moving([
            [4, 0],
            [34, 100],
          ]),
        ),
      ],
      { line: PALE },
    ),
    group([path('M60,98L152,56L122,142L98,114Z')], {
      line: INK,
      inside: PAPER,
      move: flight,
      opacity: shown,
    }),
    group([path('M98,114L152,56L104,138Z')], {
      line: INK,
      inside: BRASS,
      move: flight,
      opacity: shown,
    }),
  ]);
}

/** A ring that closes, then a sign drawn inside it; the last frame stays. */
function verdict(name, hex, strokes) {
  // The ring closes by frame 24, then swells to 108% and settles by 42. Strokes follow 8 frames
  // apart: the first is drawn from 22 to 34, a second from 30 to 42.
  return animation(name, 60, [
    group(
      [
        circle(100, 100, 66),
        trim(
          0,
          moving([
            [0, 0],
            [24, 100],
          ]),
        ),
      ],
      {
        line: hex,
        width: 9,
        turnAt: [100, 100],
        scale: moving([
          [24, [100, 100]],
          [32, [108, 108]],
          [42, [100, 100]],
        ]),
      },
    ),
    ...strokes.map((d, at) =>
      group(
        [
          path(d),
          trim(
            0,
            moving([
              [22 + at * 8, 0],
              [34 + at * 8, 100],
            ]),
          ),
        ],
        { line: hex, width: 12 },
      ),
    ),
  ]);
}

const animations = [
  citation(),
  loaddata(),
  account(),
  bookmark(),
  plr(),
  product(),
  caselawresearch(),
  loadsend(),
  verdict('success', GREEN, ['M70,102L92,124L132,80']),
  verdict('failure', RED, ['M78,78L122,122', 'M122,78L78,122']),
];
for (const drawn of animations) {
  // The name given to each animation becomes its file name, and an existing file is overwritten.
  // The folder must already exist, as writeFile creates none; a failure stops the run before the
  // remaining files.
  await writeFile(
    new URL(`../src/assets/${drawn.nm}.json`, import.meta.url),
    `${JSON.stringify(drawn)}\n`,
  );
}
