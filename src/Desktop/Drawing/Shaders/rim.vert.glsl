uniform vec2 size;                   // of the picture, in pixels
uniform vec3 ground;                 // its depth is that times x, y and w of a place in the picture
uniform float unit;                  // how much deeper lies what is one unit lower

void main()
{
    vec4 at = view * vec4(place(), 1.0);
    float height = (dot(ground, at.xyw) - at.z) / (unit * at.w);
    float rim = sight.x;
    if (rim <= 0.0 || height < -0.2)
    {
        // Nothing, also where it is buried.
        gl_Position = vec4(0.0, 0.0, 2.0, 1.0);
        return;
    }
    // The ground hides the dark line around feet and wheels: there the rim takes its place.
    float line = tint.a * clamp(height / 0.08, 0.0, 1.0);
    vec2 way = (view * vec4(turn(outward), 0.0)).xy * size;
    at.xy += way / max(length(way), 1e-4) * (line + rim) * 2.0 / size * at.w;
    // Behind the whole unit, so that no rim runs across it, but never in the ground.
    at.z = min(at.z + unit * at.w, dot(ground, at.xyw));
    gl_Position = at;
}
