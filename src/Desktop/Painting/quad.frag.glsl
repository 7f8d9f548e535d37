#version 330
in vec2 p;
flat in vec4 k;
flat in vec2 l;
in vec4 a;
in vec4 b;
flat in vec4 m;
flat in vec4 e;
uniform sampler2D picture;
out vec4 colour;

// Distance from the cut's line, then from the whole outline; inside is negative.
vec2 outline()
{
    float radius = k.w > 0.0 && p.x > 0.0 && p.y < 0.0 ? 0.0 : k.z;
    vec2 s = abs(p) - k.xy + radius;
    float d = length(max(s, 0.0)) + min(max(s.x, s.y), 0.0) - radius;
    if (k.w <= 0.0) return vec2(-1e4, d);
    float c = (p.x - p.y - k.x - k.y + k.w) * 0.7071, h = max(l.y - abs(d - c), 0.0);
    return vec2(c, max(d, c) + (l.y > 0.0 ? h * h / (4.0 * l.y) : 0.0));
}

vec4 plate(vec2 d)
{
    vec4 o = a;
    if (l.x > 0.0) o = mix(o, o * (1.0 - b.a) + b, clamp(0.5 + d.y + l.x, 0.0, 1.0));
    if (m.z > 0.0)
    {
        float wide = l.y * 0.7071, top = p.x > k.z - k.x ? wide - p.y - k.y : -1e4;
        o = mix(o, vec4(1.0), m.z * clamp(0.5 + max(top, wide + d.x), 0.0, 1.0));
    }
    return o * clamp(0.5 - d.y, 0.0, 1.0);
}

vec4 sector()
{
    float far = length(p), span = k.w - k.z;
    float edge = clamp(0.5 + min(k.x - far, k.y > 0.0 ? far - k.y : 1.0), 0.0, 1.0);
    if (span < 6.2831)
    {
        // Less than half a turn lies inside both edges, more lies inside one of them.
        float first = dot(p, e.xy), last = dot(p, e.zw);
        edge *= clamp(0.5 + (span < 3.14159 ? min(first, last) : max(first, last)), 0.0, 1.0);
    }
    return a * edge;
}

// Without a graphics card every branch is worked out for every pixel. So there is a variant for each QuadFill, which knows only
// its own part, and each costly part stands here only once for the last, which knows them all.
void main()
{
    vec4 o;
    if (VARIANT == 0) o = a;
    else if (VARIANT == 1 || (VARIANT == 3 && m.x < 2.0))
    {
        vec4 t = texture(picture, p);
        vec4 faded = vec4(mix(t.rgb, vec3(dot(t.rgb, vec3(0.3, 0.59, 0.11))), m.w), t.a);
        o = m.x < 1.0 ? a * t.r + b * max(t.g - t.r, 0.0) : a * faded;
    }
    else if (VARIANT == 2 || m.x < 4.0)
    {
        vec2 d = outline();
        o = m.x < 3.0 ? plate(d) : a * (1.0 - smoothstep(-l.x, l.x, d.y)) * (1.0 - m.z * clamp(0.5 - d.y, 0.0, 1.0));
    }
    else o = sector();
    colour = o * m.y;
}
