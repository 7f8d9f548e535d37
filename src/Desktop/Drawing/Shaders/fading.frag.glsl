#version 330
in vec3 colour;
in vec3 local;
flat in vec2 fading;                 // dissolved, opacity
uniform float alpha;
out vec4 pixel;

float grain(vec3 at) { return fract(sin(dot(floor(at * 9.0), vec3(12.99, 78.23, 37.72))) * 43758.5); }

void main()
{
    vec3 shown = colour;
    if (fading.x > 0.0)
    {
        float left = grain(local) - fading.x;
        if (left < 0.0) discard;
        if (left < 0.12) shown = mix(vec3(1.0, 0.55, 0.12), shown, left / 0.12 * 0.5);
    }
    // See-through by leaving out pixels, so that nothing needs sorting.
    vec2 cell = mod(gl_FragCoord.xy, 2.0);
    if (fading.y < 0.999 && fading.y <= (cell.x * 2.0 + mod(cell.x + cell.y, 2.0) + 0.5) / 4.0) discard;
    pixel = vec4(shown, alpha);
}
