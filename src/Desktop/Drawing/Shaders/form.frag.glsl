#version 330
in vec2 at;
in vec4 colour;
flat in vec4 kind;                   // 1 bar, 2 ring, 3 danger, 4 pool; then its values

out vec4 pixel;

void main()
{
    if (kind.x < 1.5)
    {
        // at runs from 0 to 1; kind.y is the filled part, which lies in a dark bar with round ends
        vec2 size = 1.0 / max(fwidth(at), vec2(1e-4)), place = at * size;
        float radius = min(size.x, size.y) * 0.5, full = mix(radius, size.x - radius, kind.y / 255.0);
        float fromBar = length(vec2(place.x - clamp(place.x, radius, size.x - radius), place.y - radius));
        float fromFull = length(vec2(place.x - clamp(place.x, radius, full), place.y - radius));
        float isFull = clamp(radius * 0.66 - fromFull + 0.5, 0.0, 1.0) * step(0.5, kind.y);
        pixel = mix(vec4(0.03, 0.08, 0.11, 1.0) * colour.a, colour, isFull) * clamp(radius - fromBar + 0.5, 0.0, 1.0);
    }
    else if (kind.x < 2.5)
    {
        // at is the distance from the middle in radii; kind.y is the cut-out part of the turn, kind.z the width
        float reach = length(at), soft = fwidth(reach) + 1e-4;
        float ring = clamp((1.0 - reach) / soft, 0.0, 1.0) * clamp((reach - 1.0 + kind.z / 255.0) / soft, 0.0, 1.0);
        float turn = fract(atan(at.x, at.y) / 6.2831853 + 1.0);
        pixel = colour * (ring * step(kind.y / 255.0, turn));
    }
    else if (kind.x > 3.5)
    {
        // at is the distance from the middle in radii; what lies beyond must not hide other discs
        if (dot(at, at) > 1.0) discard;
        pixel = colour;
    }
    else
    {
        // at is the distance from the middle in radii; kind.y is the width of the rim in 1020ths of the radius, kind.z how many dashes it has
        float reach = length(at), soft = fwidth(reach) + 1e-4, rim = max(kind.y / 1020.0, soft * 4.5);
        float past = 0.0, fill = 0.0;
        if (kind.z > 0.5)
        {
            float period = 6.2831853 / kind.z;
            past = max(0.0, abs(fract(atan(at.x, at.y) / period) - 0.5) * period - period * 0.25);
        }
        else fill = clamp((1.0 - rim * 0.5 - reach) / soft + 0.5, 0.0, 1.0);
        // A dark edge on both sides keeps the rim clear of any ground.
        float from = length(vec2(past, reach - 1.0 + rim * 0.5));
        float edge = clamp((rim * 0.5 - from) / soft + 0.5, 0.0, 1.0), core = clamp((rim * 0.31 - from) / soft + 0.5, 0.0, 1.0);
        // Pale and half covering, so that it is the same red on any ground.
        vec4 pale = mix(colour, vec4(colour.a), 0.24) * 0.46;
        pixel = mix(pale * fill, mix(vec4(0.24, 0.02, 0.08, 1.0) * colour.a, colour, core), edge);
    }
}
