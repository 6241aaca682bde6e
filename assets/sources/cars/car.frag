#version 300 es
precision highp float;
precision highp sampler2D;

// Lengths in metres: x runs from the nose to the tail, y across, z up.
uniform vec2 uSize;
uniform vec2 uOffset;
uniform vec3 uEye, uTarget;
uniform float uZoom;
uniform vec2 uShift;
uniform sampler2D uOutline;  // r: lower body, g: cabin, both as distances
uniform vec4 uOutlineBox;    // left, bottom, width, height
uniform sampler2D uSection;  // r: how far the side steps in at a height, g: taper along x
uniform sampler2D uSide, uSideKind, uEnds, uEndsKind, uTop, uTopKind;
uniform sampler2D uBackdrop, uFloor, uFloorShade;
uniform vec3 uPaint;
uniform vec4 uPaintLook;     // metal, gloss, flake, -
uniform float uLength, uHalf, uBelt, uRise, uBow, uBowRear, uCrown;
uniform vec4 uCabin;         // half width at the belt, lean, curve, roof crown
uniform vec4 uCabinBow;      // front, rear, corner radius, middle x
uniform vec4 uWheel;         // front axle, rear axle, tyre radius, rim radius
uniform vec4 uSpokes;        // count, width, taper, twin gap
uniform vec4 uArch;          // gap, flare, -, -
uniform vec4 uBed;           // from x, to x, half width, floor z (0 = none)
uniform vec4 uMirror;        // x, y, z, size
uniform vec4 uRails;         // from x, to x, y, z (0 = none)
uniform vec3 uSun, uSunColor, uSkyTop, uSkyLow, uGround;
uniform vec2 uWall;
uniform vec4 uScene;         // floor gloss, backdrop turn, exposure, soft boxes
uniform int uPass;           // 0 picture, 1 floor shade
out vec4 outColor;

const float PI = 3.14159265;

float smax(float a, float b, float k) {
  float h = max(k - abs(a - b), 0.0) / k;
  return max(a, b) + h * h * k * 0.25;
}
float smin(float a, float b, float k) { return -smax(-a, -b, k); }

vec2 outline(vec2 p) {
  vec2 uv = (p - uOutlineBox.xy) / uOutlineBox.zw;
  vec2 inside = clamp(uv, 0.004, 0.996);
  return texture(uOutline, inside).rg + length((uv - inside) * uOutlineBox.zw);
}

float sideInset(float x, float z) {
  float lifted = z - uRise * (x - uLength * 0.5);
  return texture(uSection, vec2(lifted / 2.4, 0.5)).r;
}
float halfWidth(float x) { return uHalf - texture(uSection, vec2(x / 6.0, 0.5)).g; }

float lowerBody(vec3 p) {
  float ay = abs(p.y);
  float q = min(ay / uHalf, 1.15);
  float q2 = q * q;
  float x = p.x - uBow * q2 * (1.0 - smoothstep(0.1, 1.5, p.x))
                + uBowRear * q2 * smoothstep(uLength - 1.2, uLength - 0.1, p.x);
  float profile = outline(vec2(x, p.z + uCrown * q2 * smoothstep(0.5, 0.9, p.z))).r;
  float w = halfWidth(p.x) - sideInset(p.x, p.z);
  float df = length(p.xz - vec2(uWheel.x, uWheel.z));
  float dr = length(p.xz - vec2(uWheel.y, uWheel.z));
  float d = min(df, dr) - uWheel.z - uArch.x;
  w += uArch.y * exp(-max(d, 0.0) * max(d, 0.0) / 0.018) * smoothstep(0.95, 0.7, p.z);
  float side = (ay - w) * 0.93;
  float ends = max(1.0 - smoothstep(0.05, 0.8, p.x), smoothstep(uLength - 0.6, uLength - 0.05, p.x));
  float f = smax(profile, side, mix(0.06, 0.24, ends));
  f = smax(f, -max(d, (uHalf - 0.34) - ay), 0.012);
  if (uBed.w > 0.0) {
    vec3 b = vec3(abs(p.x - (uBed.x + uBed.y) * 0.5) - (uBed.y - uBed.x) * 0.5, ay - uBed.z, uBed.w - p.z);
    f = smax(f, -max(b.x, max(b.y, b.z)), 0.02);
  }
  return f;
}

float cabinHalf(float z) {
  float up = max(z - uBelt, -0.1);
  return uCabin.x - uCabin.y * up - uCabin.z * up * up;
}
float cabin(vec3 p) {
  float ay = abs(p.y);
  float q = min(ay / uCabin.x, 1.1);
  float q2 = q * q;
  float x = p.x - uCabinBow.x * q2 * (1.0 - smoothstep(uCabinBow.w - 0.9, uCabinBow.w + 0.2, p.x))
                + uCabinBow.y * q2 * smoothstep(uCabinBow.w, uCabinBow.w + 1.2, p.x);
  float profile = outline(vec2(x, p.z + uCabin.w * q2)).g;
  float taper = texture(uSection, vec2(p.x / 6.0, 0.5)).b;
  float side = (ay - cabinHalf(p.z) + taper) * 0.92;
  return smax(profile, side, uCabinBow.z);
}

float roundBox(vec3 p, vec3 b, float r) {
  vec3 q = abs(p) - b + r;
  return length(max(q, 0.0)) + min(max(q.x, max(q.y, q.z)), 0.0) - r;
}

// x: distance, y: what it is (1 lower body, 2 cabin, 3 tyre, 4 rim, 5 dark parts, 6 painted parts, 7 bright trim)
vec2 nearer(vec2 a, float d, float kind) { return d < a.x ? vec2(d, kind) : a; }

vec2 wheels(vec3 p, vec2 best) {
  float ay = abs(p.y);
  float ax = abs(p.x - uWheel.x) < abs(p.x - uWheel.y) ? uWheel.x : uWheel.y;
  vec2 c = vec2(p.x - ax, p.z - uWheel.z);
  float r = length(c);
  float face = uHalf - 0.035;
  float half_ = 0.115;
  float across = abs(ay - face + half_) - half_;
  float bound = max(r - uWheel.z, across);
  if (bound > 0.12) return nearer(best, bound - 0.02, 3.0);
  float rr = 0.045;
  vec2 t = vec2(r - uWheel.z + rr, across + rr);
  float tyre = length(max(t, 0.0)) + min(max(t.x, t.y), 0.0) - rr;
  tyre = max(tyre, -max(r - uWheel.w, (face - 0.16) - ay));
  best = nearer(best, tyre, 3.0);
  float depth = face - ay;
  float lip = length(vec2(r - uWheel.w + 0.004, depth - 0.008)) - 0.013;
  float barrel = max(abs(r - uWheel.w + 0.002) - 0.005, max(depth - 0.17, -depth));
  float sector = 2.0 * PI / uSpokes.x;
  float a = atan(c.x, c.y);
  a = a - sector * floor(a / sector + 0.5);
  vec2 s = r * vec2(sin(a), cos(a));
  float sx = abs(s.x) - uSpokes.w * smoothstep(0.03, uWheel.w, s.y);
  float spokeHalf = uSpokes.y * (1.0 - uSpokes.z * s.y / uWheel.w);
  float dish = 0.03 + 0.035 * smoothstep(uWheel.w, 0.04, r);
  float spoke = max(max(abs(sx) - spokeHalf, abs(depth - dish - 0.015) - 0.015), r - uWheel.w);
  float hub = max(r - 0.065, abs(depth - dish - 0.012) - 0.018);
  best = nearer(best, min(min(lip, barrel), min(spoke * 0.8, hub)), 4.0);
  float disc = max(r - uWheel.w * 0.72, abs(depth - 0.125) - 0.01);
  best = nearer(best, disc, 8.0);
  best = nearer(best, max(r - uWheel.w, abs(depth - 0.165) - 0.01), 5.0);
  return best;
}

vec2 scene(vec3 p) {
  float low = lowerBody(p), high = cabin(p);
  vec2 best = vec2(smin(low, high, 0.02), low < high ? 1.0 : 2.0);
  best = wheels(p, best);
  // What shows under the body and inside the arches.
  best = nearer(best, roundBox(p - vec3(uLength * 0.5, 0.0, 0.42), vec3(uLength * 0.5 - 0.3, uHalf - 0.3, 0.16), 0.05), 5.0);
  vec3 m = vec3(p.x, abs(p.y), p.z) - uMirror.xyz;
  m.x += m.y * 0.25;
  float house = roundBox(m, vec3(0.055, 0.11, 0.075) * uMirror.w, 0.05 * uMirror.w);
  best = nearer(best, house, 6.0);
  vec3 stalk = m + vec3(0.0, 0.15, 0.055) * uMirror.w;
  best = nearer(best, roundBox(stalk, vec3(0.035, 0.1, 0.018), 0.015), 5.0);
  if (uRails.w > 0.0) {
    float mid = (uRails.x + uRails.y) * 0.5;
    float span = (uRails.y - uRails.x) * 0.5;
    float sag = 0.06 * pow(abs(p.x - mid) / span, 6.0);
    vec3 r = vec3(p.x - mid, abs(p.y) - uRails.z, p.z - uRails.w + sag);
    best = nearer(best, roundBox(r, vec3(span, 0.018, 0.016), 0.012), 7.0);
  }
  return best;
}

vec3 normalAt(vec3 p, float e) {
  vec2 h = vec2(1.0, -1.0) * e;
  return normalize(h.xyy * scene(p + h.xyy).x + h.yyx * scene(p + h.yyx).x +
                   h.yxy * scene(p + h.yxy).x + h.xxx * scene(p + h.xxx).x);
}

// Where a ray enters and leaves the box around the car.
vec2 reach(vec3 o, vec3 d) {
  vec3 lo = vec3(-0.1, -uHalf - 0.3, 0.0), hi = vec3(uLength + 0.1, uHalf + 0.3, 2.2);
  vec3 a = (lo - o) / d, b = (hi - o) / d;
  vec3 n = min(a, b), f = max(a, b);
  return vec2(max(max(n.x, n.y), n.z), min(min(f.x, f.y), f.z));
}

vec2 trace(vec3 o, vec3 d, int steps) {
  vec2 span = reach(o, d);
  if (span.x > span.y || span.y < 0.0) return vec2(-1.0);
  float t = max(span.x, 0.0);
  vec2 hit = vec2(1.0);
  for (int i = 0; i < steps; i++) {
    hit = scene(o + d * t);
    if (hit.x < 0.0012) return vec2(t, hit.y);
    t += hit.x * 0.85;
    if (t > span.y) return vec2(-1.0);
  }
  return hit.x < 0.02 ? vec2(t, hit.y) : vec2(-1.0);
}

float shadow(vec3 o, vec3 d) {
  vec2 span = reach(o, d);
  if (span.x > span.y || span.y < 0.0) return 1.0;
  float light = 1.0;
  float t = max(span.x, 0.03);
  for (int i = 0; i < 40; i++) {
    float h = scene(o + d * t).x;
    light = min(light, 0.5 + 0.5 * h / (0.05 * t + 0.004));
    if (light < 0.0) break;
    t += clamp(h, 0.02, 0.3);
    if (t > span.y) break;
  }
  light = clamp(light, 0.0, 1.0);
  return light * light * (3.0 - 2.0 * light);
}

// The horizon stands as a round wall at uWall.x metres, drawn uWall.y metres high.
vec3 backdrop(vec3 o, vec3 d, float blur) {
  vec2 at = o.xy - vec2(uLength * 0.5, 0.0);
  float a = max(dot(d.xy, d.xy), 1e-5);
  float b = dot(at, d.xy);
  float t = (-b + sqrt(max(b * b - a * (dot(at, at) - uWall.x * uWall.x), 0.0))) / a;
  vec2 w = at + d.xy * t;
  float z = (o.z + d.z * t) / uWall.y;
  vec2 uv = vec2(atan(w.y, w.x) / (2.0 * PI) + uScene.y, 1.0 - clamp(z, 0.004, 0.996));
  vec3 far = textureLod(uBackdrop, uv, blur).rgb;
  far *= far;
  vec3 sky = mix(uSkyLow, uSkyTop, smoothstep(0.1, 0.9, d.z));
  if (uScene.w > 0.0) {
    // Rows of lamps under the showroom's ceiling.
    vec2 c = o.xy + d.xy * (4.6 - o.z) / max(d.z, 0.02);
    float row = smoothstep(0.95, 0.45, abs(fract(c.y / 3.2) - 0.5) * 3.2) * smoothstep(2.7, 2.2, abs(fract(c.x / 6.4) - 0.5) * 6.4);
    sky = mix(sky, vec3(uScene.w), row * smoothstep(0.1, 0.2, d.z));
  }
  return mix(far, sky, smoothstep(0.94, 1.0, z));
}

vec3 floorColor(vec3 p) {
  vec3 c = texture(uFloor, p.xy / 40.0 + 0.5).rgb;
  return c * c;
}
float floorShade(vec2 p) {
  vec2 uv = (p - vec2(-1.5, -2.6)) / vec2(uLength + 3.0, 5.2);
  if (uv.x < 0.0 || uv.x > 1.0 || uv.y < 0.0 || uv.y > 1.0) return 1.0;
  return texture(uFloorShade, uv).r;
}

vec3 surroundings(vec3 o, vec3 d, float blur) {
  if (d.z < 0.0) {
    vec3 p = o + d * (o.z / -d.z);
    vec2 at = p.xy - vec2(uLength * 0.5, 0.0);
    if (dot(at, at) < uWall.x * uWall.x) return floorColor(p) * mix(0.16, 1.0, floorShade(p.xy)) * uGround;
  }
  return backdrop(o, d, blur);
}

struct Skin { vec3 color; float cover; float gloss; float glow; float line; };

void lay(inout Skin s, vec4 c, vec4 k) {
  s.color = mix(s.color, c.rgb * c.rgb, c.a);
  s.gloss = mix(s.gloss, k.r, c.a);
  s.glow = mix(s.glow, k.b, c.a);
  s.cover = mix(s.cover, 1.0, c.a);
}

Skin skinAt(vec3 p, vec3 n, float kind) {
  Skin s = Skin(vec3(0.0), 0.0, 0.0, 0.0, 0.0);
  vec2 side = vec2((p.x + 0.2) / 6.0, 1.0 - (p.z + 0.1) / 2.25);
  vec2 end = vec2((p.x < uLength * 0.5 ? 0.0 : 0.5) + ((p.x < uLength * 0.5 ? -p.y : p.y) + 1.12) / 4.48, 1.0 - (p.z + 0.1) / 2.25);
  vec2 top = vec2((p.x + 0.2) / 6.0, (p.y + 1.12) / 2.24);
  vec4 sk = texture(uSideKind, side);
  float ending = max(-n.x, n.x);
  if (kind < 1.5) {
    if (n.z < 0.8) lay(s, texture(uSide, side), sk);
    if (n.z > 0.55) lay(s, texture(uTop, top), texture(uTopKind, top));
    // The side skin marks how far lamps and bumper parts wrap around the corners.
    float wrap = sk.g;
    if (wrap > 0.4 || ending > 0.8) lay(s, texture(uEnds, end), texture(uEndsKind, end));
  } else {
    if (abs(n.y) > 0.62) lay(s, texture(uSide, side), sk);
    else if (n.x > 0.62) lay(s, texture(uEnds, end), texture(uEndsKind, end));
    else lay(s, texture(uTop, top), texture(uTopKind, top));
  }
  return s;
}

vec3 shade(vec3 o, vec3 d, float t, float kind) {
  vec3 p = o + d * t;
  vec3 n = normalAt(p, kind < 2.5 ? 0.006 : 0.0025);
  vec3 r = reflect(d, n);
  float facing = clamp(-dot(n, d), 0.0, 1.0);
  float fresnel = pow(1.0 - facing, 5.0);

  float open = 0.0;
  for (int i = 1; i <= 5; i++) {
    float h = 0.05 * float(i * i) * 0.5;
    open += clamp(scene(p + n * h).x / h, 0.0, 1.0) * 0.2;
  }
  float near = smoothstep(0.0, 0.55, p.z);
  open *= mix(0.45, 1.0, max(near, n.z));
  float sun = max(dot(n, uSun), 0.0);
  if (sun > 0.0) sun *= shadow(p + n * 0.012, uSun);

  vec3 sky = mix(uSkyLow, uSkyTop, 0.5 + 0.5 * n.z);
  vec3 bounce = uGround * floorColor(vec3(p.xy + n.xy * 1.5, 0.0)) * (0.5 - 0.5 * n.z);
  vec3 ambient = (sky * (0.5 + 0.5 * n.z) + bounce) * open;
  vec3 light = ambient + uSunColor * sun;

  // Reflections low on the body see the car's own shadow on the floor.
  vec3 mirror = surroundings(p, r, 1.5);
  vec3 haze = surroundings(p, normalize(r + n * 0.25), 6.0);
  float seen = mix(0.35, 1.0, open);

  if (kind < 2.5 || kind > 5.5 && kind < 6.5) {
    Skin s = Skin(vec3(0.0), 0.0, 0.0, 0.0, 0.0);
    if (kind < 2.5) s = skinAt(p, n, kind);
    float metal = uPaintLook.x;
    vec3 base = uPaint * light;
    vec3 flake = uPaint * haze * 1.25 * seen;
    vec3 paint = mix(base, flake * 0.62 + base * 0.5, metal);
    float glint = pow(max(dot(r, uSun), 0.0), 60.0) * sun;
    paint += uPaint * uSunColor * glint * 0.5 * metal;
    float coat = 0.045 + 0.9 * fresnel;
    paint = mix(paint, mirror * seen * 1.45, coat * uPaintLook.y);
    paint += uSunColor * pow(max(dot(r, uSun), 0.0), 1500.0) * step(0.01, sun) * 6.0;

    vec3 part = s.color * light;
    float partCoat = (0.04 + 0.9 * fresnel) * s.gloss + 0.03 * s.gloss;
    part = mix(part, mirror * seen * 1.2, partCoat);
    part += s.color * s.glow * 1.6;
    return mix(paint, part, s.cover);
  }
  if (kind < 3.5) return vec3(0.018) * light + 0.02 * haze * fresnel * open;
  if (kind < 4.5) return (vec3(0.3, 0.305, 0.315) * light * 0.55 + haze * 0.4 * open);
  if (kind < 5.5) return vec3(0.008) * light;
  if (kind < 7.5) return vec3(0.25) * light * 0.4 + mirror * 0.45 * seen;
  return vec3(0.12) * light * 0.6;
}

vec3 look(vec3 o, vec3 d) {
  vec2 hit = trace(o, d, 110);
  if (hit.x > 0.0) return shade(o, d, hit.x, hit.y);
  vec3 c = surroundings(o, d, 0.0);
  if (d.z < 0.0) {
    float t = o.z / -d.z;
    vec3 p = o + d * t;
    if (t < 30.0) {
      float sun = shadow(p + vec3(0.0, 0.0, 0.004), uSun);
      float direct = dot(uSunColor, vec3(0.33)) * uSun.z;
      float all = direct + dot(uSkyTop, vec3(0.33));
      c *= 1.0 - (1.0 - sun) * direct / all * 0.85;
    }
    if (uScene.x > 0.0 && t < 30.0) {
      vec3 r = vec3(d.xy, -d.z);
      float f = uScene.x * (0.25 + 0.75 * pow(1.0 + d.z, 4.0));
      vec2 m = trace(p + vec3(0.0, 0.0, 0.002), r, 60);
      vec3 up = m.x > 0.0 ? shade(p, r, m.x, m.y) : backdrop(p, r, 3.0);
      c = mix(c, up, f);
    }
  }
  return c;
}

float hash(float n) { return fract(sin(n) * 43758.5453); }

void main() {
  if (uPass == 1) {
    vec2 uv = gl_FragCoord.xy / uSize;
    vec3 p = vec3(vec2(-1.5, -2.6) + uv * vec2(uLength + 3.0, 5.2), 0.003);
    float free = 0.0;
    const int N = 48;
    for (int i = 0; i < N; i++) {
      float u = (float(i) + 0.5) / float(N);
      float a = float(i) * 2.39996;
      float s = sqrt(u);
      vec3 d = vec3(s * cos(a), s * sin(a), sqrt(1.0 - u));
      free += trace(p, d, 36).x > 0.0 ? 0.0 : 1.0;
    }
    outColor = vec4(vec3(free / float(N)), 1.0);
    return;
  }
  vec2 px = (gl_FragCoord.xy + uOffset) / uSize * 2.0 - 1.0;
  px.x *= uSize.x / uSize.y;
  px += uShift;
  vec3 f = normalize(uTarget - uEye);
  vec3 s = normalize(cross(f, vec3(0.0, 0.0, 1.0)));
  vec3 u = cross(s, f);
  vec3 c = look(uEye, normalize(f * uZoom + s * px.x + u * px.y));
  c *= uScene.z;
  // Soft shoulder, so that skies and lamps do not burn out.
  c = (c * (2.51 * c + 0.03)) / (c * (2.43 * c + 0.59) + 0.14);
  outColor = vec4(pow(clamp(c, 0.0, 1.0), vec3(1.0 / 2.2)), 1.0);
}
