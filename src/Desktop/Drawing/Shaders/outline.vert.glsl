uniform vec2 size;                   // of the picture, in pixels
uniform vec3 outline;

out vec3 colour;
out vec3 local;
flat out vec2 fading;

void main()
{
    vec4 at = project(place());
    vec2 way = (view * vec4(turn(outward), 0.0)).xy * size;
    at.xy += way / max(length(way), 1e-4) * tint.a * 2.0 / size * at.w;
    colour = outline;
    local = corner;
    fading = effects.xy;
    gl_Position = at;
#ifdef OPENS
    // Nothing of the far side may show through the opening, however low.
    seen = vec4(at.xyw, 1.0);
#endif
}
