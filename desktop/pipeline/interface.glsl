#shader quads
// The whole interface: pieces of the atlas, each with its place, tint and cut. Kept short, as without a graphics card every line counts.
// `place`, `edges` and `lines` could be `noperspective`, as all is flat. But without a graphics card, the driver then draws half of a quad
// wrongly if it reaches far out of the window, as turning rays do.
#ifdef VERTEX
layout(location = 0) in vec4 box;
layout(location = 1) in vec4 axes;
layout(location = 2) in vec4 clipIn;
layout(location = 3) in vec4 piece;
layout(location = 4) in vec4 lookIn;
layout(location = 5) in vec4 stretchIn;
layout(location = 6) in vec4 crop;
layout(location = 7) in vec4 tintIn;
layout(location = 8) in float fade;
uniform vec4 screen;
flat out vec4 limits, stretch, tint, look;
out vec4 place, edges, lines;
void main() {
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0, p = corner * box.zw, pixel = box.xy + p.x * axes.xy + p.y * axes.zw;
    if (axes.y == 0.0 && axes.x * axes.w != 0.0) {
        pixel = clamp(pixel, crop.xy, max(crop.xy, crop.zw));
        p = (pixel - box.xy) / axes.xw;
    }
    vec2 squeeze = stretchIn.xy - stretchIn.zw, texels = (piece.zw - piece.xy) * 0.5 / (box.zw - squeeze), saved = squeeze * texels;
    place = vec4((piece.xy + piece.zw) * 0.5 + p * texels, p * saved / max(stretchIn.xy, 1e-4));
    stretch = vec4(-saved, saved);
    limits = piece + vec4(1, 1, -1, -1) * 0.5 * screen.z;                   // half a texel inside, or a neighbour's edge would show
    edges = vec4(pixel - clipIn.xy, clipIn.zw - pixel);
    edges = fade > 0.0 ? vec4(edges.x + 0.5, edges.y / fade, edges.z + 0.5, edges.w / fade) : edges + 0.5;
    // A clock shows what lies between 12 o'clock and its hand, which are two lines through the middle: up to half a turn, what is past both
    // of them; after that, what is past either.
    float turn = (1.0 - lookIn.w) * 6.2831853, either = turn > 3.1415927 ? 1.0 : -1.0;
    lines.xy = lookIn.w > 0.0 ? (vec2(p.x, -dot(p, vec2(cos(turn), sin(turn)))) + 0.5) * either : vec2(1);
    lines.zw = lookIn.x > 0.0 ? vec2((p.x + p.y) / lookIn.x + 0.25, lookIn.x * 0.045) : vec2(0, 1);
    look = vec4(vec2(lookIn.y, 1.0 - lookIn.y) * (1.0 - lookIn.z), lookIn.z, either);
    tint = vec4(tintIn.rgb * tintIn.a, tintIn.a);
    gl_Position = vec4(pixel.x / screen.x * 2.0 - 1.0, 1.0 - pixel.y / screen.y * 2.0, 0, 1);
}
#else
uniform sampler2D atlas;
flat in vec4 limits, stretch, tint, look;           // look: shares of colour, grey and white
in vec4 place, edges, lines;                        // lines: the clock's two, then the stripes
out vec4 result;
void main() {
    vec4 c = textureLod(atlas, clamp(place.xy - clamp(place.zw, stretch.xy, stretch.zw), limits.xy, limits.zw), 0.0).bgra * tint;
#ifdef PLAIN
    result = c;
#else
    float stripe = clamp((0.25 - abs(fract(lines.z) - 0.5)) * lines.w + 0.0225, 0.0, 0.045);
    c.rgb = c.rgb * look.x + (dot(c.rgb, vec3(0.3, 0.55, 0.15)) * look.y + c.a * (look.z + stripe));
    vec2 inside = min(edges.xy, edges.zw);
    result = c * clamp(min(min(inside.x, inside.y), max(lines.x, lines.y) * look.w), 0.0, 1.0);
#endif
}
#endif

#shader box
// Paints a box for the atlas, blue first. Its middle, where nothing happens but a gradient, is squeezed; the quad stretches it again.
#ifdef VERTEX
out vec2 corner;
void main() {
    corner = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2.0 - 1.0;
    gl_Position = vec4(corner, 0, 1);
}
#else
in vec2 corner;
out vec4 result;
uniform vec4 sizes;                 // half the box, half its picture
uniform vec4 squeezed;              // half the middle of the box, and of the picture
uniform vec4 measures;              // radius, outline, lip, how far the picture's middle lies below the box's
uniform vec4 shadow;                // strength, blur, drop
uniform vec4 shine;                 // rim light, gloss
uniform vec4 faceTop, faceBottom, lineColor, lipColor;

// The distance to a rounded box's edge, negative inside; and how much of a pixel the box covers.
float edge(vec2 p, vec2 h, float r) { r = min(r, min(h.x, h.y)); vec2 q = abs(p) - h + r; return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - r; }
float cover(vec2 p, vec2 h, float r) { return clamp(0.5 - edge(p, h, r), 0.0, 1.0); }
vec4 over(vec4 under, vec4 c, float share) { share *= c.a; return vec4(c.rgb * share, share) + under * (1.0 - share); }

void main() {
    vec2 p = corner * sizes.zw, size = sizes.xy;
    p += clamp(p, -squeezed.zw, squeezed.zw) * (squeezed.xy / max(squeezed.zw, 1e-4) - 1.0) + vec2(0, measures.w);
    float radius = measures.x, line = measures.y, lip = measures.z, r = max(radius - line, 0.0);
    float dark = 1.0 - smoothstep(-shadow.y, shadow.y + 1e-3, edge(p - vec2(0, shadow.z), size, radius));
    vec4 c = over(vec4(0.04, 0.04, 0.12, 1) * shadow.x * dark * dark, lineColor, cover(p, size, radius));
    c = over(c, lipColor, cover(p, size - line, r));
    vec2 face = size - line - vec2(0, lip * 0.5), q = p + vec2(0, lip * 0.5);
    float t = clamp(q.y / face.y * 0.5 + 0.5, 0.0, 1.0);
    vec4 color = mix(faceTop, faceBottom, t);
    color.rgb = mix(color.rgb, vec3(1), shine.y * cover(q + vec2(0, face.y * 0.5), vec2(face.x - r * 0.35, face.y * 0.5 - r * 0.28), r * 0.7));
    color.rgb = mix(color.rgb, vec3(1), shine.x * (1.0 - cover(q - vec2(0, max(line * 0.8, 2.0)), face, r)) * (1.0 - smoothstep(0.1, 0.75, t)));
    result = over(c, color, cover(q, face, r)).bgra;
}
#endif
