/*
 * Holds the GLSL sources for quads, danger areas, cover and blur. QUAD_CORNERS feeds QUAD_PIXELS;
 * the others take uv from VIEW_CORNERS, where vertices 0, 1 and 2 get (0, 0), (2, 0) and (0, 2),
 * so that the view sees just 0 to 1. MARKS is shared by quads and danger areas, so a change there
 * alters both. The stage size of 1280 by 720 is written into the sources, and uniform names must
 * match the strings the callers look up.
 */
namespace Qvx.Engine;

/// <summary>All colours are premultiplied; positions are in stage units.</summary>
static class Shaders
{
    /// <summary>
    /// Must come first in each source, because GLSL allows only comments and white space before the
    /// version line. The line break at its end is needed as well: the raw strings joined to it
    /// begin directly with code, which would otherwise land on the directive's line. Version 330
    /// core also provides what the sources rely on, such as layout places for vertex inputs, and it
    /// is why even a triangle without buffers needs a vertex array bound.
    /// </summary>
    const string HEAD = "#version 330 core\n";

    /// <summary>
    /// Stage y runs down and clip y runs up: (0, 0) becomes (-1, 1) and (1280, 720) becomes (1,
    /// -1). Paint is flat because whole numbers cannot be interpolated. It chooses how QUAD_PIXELS
    /// reads the rest: 0 is a tinted picture, 1 takes coverage from red, 2 is a plain fill, 4 a
    /// soft box whose blur is uv.x * 256, and other values are marks whose uv holds the stage
    /// position as (position + 16) / 8192. For pictures and marks, a tint byte of 128 leaves a
    /// channel alone, 0 takes it to black and 255 to full.
    /// </summary>
    public const string QUAD_CORNERS = HEAD + """
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec3 edgeAndPaint;
        out vec2 uv;
        out vec4 colour;
        out vec2 edge;
        flat out int paint;
        void main() {
            uv = texel;
            colour = tint;
            edge = edgeAndPaint.xy;
            paint = int(edgeAndPaint.z);
            gl_Position = vec4(position.x / 640.0 - 1.0, 1.0 - position.y / 360.0, 0.0, 1.0);
        }
        """;

    /// <summary>What will be hit: dashed outline 14 on, 8 off, stripes that rise to the right, faint tint.</summary>
    const string MARKS = """
        const vec3 TINT = vec3(215.0, 1.0, 83.0) / 255.0, HATCH = vec3(240.0, 72.0, 126.0) / 255.0, OUTLINE = vec3(255.0, 127.0, 163.0) / 255.0;
        const float LINE = 4.0, SPACING = 14.0, DASH = 14.0, GAP = 8.0;

        float stripe(float at, float period, float width, float pixel) {
            float middle = abs(mod(at, period) - width / 2.0);
            return clamp((width / 2.0 - min(middle, period - middle)) / pixel + 0.5, 0.0, 1.0);
        }

        vec4 mark(float tint, float hatch, float rim) {
            vec4 colour = vec4(TINT, 1.0) * tint;
            colour = vec4(HATCH, 1.0) * hatch + colour * (1.0 - hatch);
            return vec4(OUTLINE, 1.0) * rim + colour * (1.0 - rim);
        }

        """;

    /// <summary>
    /// Edges run from -1 to 1 across a box half a pixel larger than it should look, or larger by its glow; their slope tells how wide that is in pixels.
    /// </summary>
    public const string QUAD_PIXELS = HEAD + MARKS + """
        in vec2 uv;
        in vec4 colour;
        in vec2 edge;
        flat in int paint;
        out vec4 result;
        uniform sampler2D pixels;
        uniform float slide;
        uniform float strength;
        uniform float pixel;

        vec4 tinted(vec4 texel) {
            vec3 shift = colour.rgb * 255.0 - 128.0;
            shift /= mix(vec3(128.0), vec3(127.0), greaterThan(shift, vec3(0.0)));
            return vec4(clamp(texel.rgb + shift * texel.a, 0.0, texel.a), texel.a) * colour.a;
        }

        // how much of a blurred edge is seen so far inside of it
        vec2 soft(vec2 depth, float blur) { return 1.0 / (1.0 + exp(-1.702 * depth / blur)); }

        void main() {
            vec4 texel = texture(pixels, uv);
            vec4 slope = vec4(dFdx(edge), dFdy(edge));
            vec2 steep = max(vec2(length(slope.xz), length(slope.yw)), 0.00001);
            vec2 at = uv * 8192.0 - 16.0;
            float unit = max(length(vec2(dFdx(at.x), dFdy(at.x))), 0.00001);
            if (paint == 0) {
                result = tinted(texel);
            } else if (paint == 1) {
                result = vec4(colour.rgb, 1.0) * (colour.a * texel.r);
            } else if (paint == 4) {
                float blur = uv.x * 256.0;
                vec2 near = (1.0 - abs(edge)) / steep * pixel - 3.0 * blur, far = (1.0 + abs(edge)) / steep * pixel - 3.0 * blur;
                vec2 seen = max(soft(near, blur) + soft(far, blur) - 1.0, 0.0);
                result = vec4(colour.rgb, 1.0) * (colour.a * strength * seen.x * seen.y);
            } else {
                vec2 inside = clamp((1.0 - abs(edge)) / steep, vec2(0.0), min(vec2(1.0), 2.0 / steep - 1.0));
                float cover = inside.x * inside.y;
                if (paint == 2) {
                    result = vec4(colour.rgb, 1.0) * (colour.a * cover);
                    return;
                }
                vec2 depth = ((1.0 - abs(edge)) / steep - 0.5) * unit, size = (2.0 / steep - 1.0) * unit;
                // thin beams have thin lines
                float line = clamp(min(size.x, size.y) / 10.0, 1.25, LINE);
                float hatch = stripe((at.x + at.y - slide) * 0.70710678, SPACING, line, unit) * strength;
                float along = depth.x < depth.y ? at.y : at.x;
                float rim = clamp((line - min(depth.x, depth.y)) / unit + 0.5, 0.0, 1.0) * stripe(along, DASH + GAP, DASH, unit);
                result = tinted(mark(0.12, hatch, rim) * cover);
            }
        }
        """;

    /// <summary>One triangle over the whole view.</summary>
    public const string VIEW_CORNERS = HEAD + """
        out vec2 uv;
        void main() {
            uv = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2);
            gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// The colour arrives with alpha not yet multiplied in, unlike what the blending expects, so it
    /// is done here: red at alpha 0.5 leaves as (0.5, 0, 0, 0.5), and half of the picture below
    /// shows through. Using vec4(colour.rgb, 1.0) before the product keeps alpha itself from being
    /// multiplied twice, which would give 0.25 and let too much through. The uv from VIEW_CORNERS
    /// is not needed, as each pixel gets the same value.
    /// </summary>
    public const string COVER_PIXELS = HEAD + """
        out vec4 result;
        uniform vec4 colour;
        void main() { result = vec4(colour.rgb, 1.0) * colour.a; }
        """;

    /// <summary>Eight taps in a ring around the middle; done on a small picture and again on smaller ones, it blurs far for little.</summary>
    public const string BLUR_PIXELS = HEAD + """
        in vec2 uv;
        out vec4 result;
        uniform sampler2D pixels;
        uniform vec2 reach;
        void main() {
            vec4 sum = texture(pixels, uv) * 4.0;
            sum += (texture(pixels, uv + vec2(reach.x, 0.0)) + texture(pixels, uv - vec2(reach.x, 0.0))
                + texture(pixels, uv + vec2(0.0, reach.y)) + texture(pixels, uv - vec2(0.0, reach.y))) * 2.0;
            sum += texture(pixels, uv + reach) + texture(pixels, uv - reach)
                + texture(pixels, uv + vec2(reach.x, -reach.y)) + texture(pixels, uv + vec2(-reach.x, reach.y));
            result = vec4(sum.rgb / 16.0, 1.0);
        }
        """;

    /// <summary>Whole areas of the view, which breathe.</summary>
    public const string DANGER_PIXELS = HEAD + MARKS + """
        in vec2 uv;
        out vec4 result;
        uniform vec4 areas[8];
        uniform int count;
        uniform float phase;
        uniform float hatching;
        uniform float pixel;
        const float BREATH = 30.0;

        void main() {
            vec2 at = vec2(uv.x * 1280.0, 720.0 - uv.y * 720.0);
            float outside = 10000.0, along = 0.0;
            for (int i = 0; i < count; i++) {
                vec2 half_ = areas[i].zw / 2.0;
                vec2 from = abs(at - areas[i].xy - half_) - half_;
                float distance = max(from.x, from.y);
                if (distance >= outside) continue;
                outside = distance;
                along = from.x > from.y ? at.y - areas[i].y : at.x - areas[i].x;
            }
            float inside = clamp(0.5 - outside / pixel, 0.0, 1.0);
            if (inside <= 0.0) discard;
            float breath = 0.5 - 0.5 * cos(phase / BREATH * 6.2831853);
            float line = LINE + 2.0 * breath;
            float hatch = stripe((at.x + at.y) * 0.70710678 - phase, SPACING, LINE, pixel) * hatching;
            float rim = clamp((outside + line) / pixel + 0.5, 0.0, 1.0) * stripe(along, DASH + GAP, DASH, pixel);
            result = mark(0.12 + 0.12 * breath, hatch, rim) * inside;
        }
        """;
}
