uniform vec3 sunColour, sky, earth;
uniform float spot;                  // how much brighter figures are
uniform vec4 haze;                   // middle, clear radius, depth
uniform vec4 hazeColour;

out vec3 colour;
out vec3 local;
flat out vec2 fading;

void main()
{
    vec3 world = place(), face = turn(normal);
    vec3 light = mix(earth, sky, 0.5 - face.z * 0.5) + sunColour * max(0.0, dot(face, sun));
    // Sides are darker at the foot.
    light *= mix(0.66, 1.0, max(clamp(-world.z / 0.8, 0.0, 1.0), max(0.0, -face.z)));
    vec3 own = paint.rgb;
    float embers = 0.0;
    if (tint.a < 0.0)
    {
        // Burnt: charcoal, with ash on what was light, and dim embers here and there. Blue enough to stay black in warm light.
        own = mix(vec3(0.10, 0.105, 0.13), vec3(0.52, 0.53, 0.56), dot(own, vec3(0.3, 0.5, 0.2)));
        vec3 wave = sin(corner * vec3(11.0, 13.0, 9.0) + vec3(0.7, 2.1, 4.0));
        embers = 0.2 * smoothstep(0.45, 0.9, wave.x * wave.y * wave.z);
    }
    vec3 lit = own * tint.rgb * mix(vec3(1.5), light, paint.a);
    lit = mix(lit, vec3(1.0, 0.42, 0.12), embers);
    // Only what has an outline is a figure. Its dark colours gain most, so that light ones keep their shades.
    if (tint.a > 0.0) lit *= mix(spot, 1.0, clamp(max(lit.r, max(lit.g, lit.b)), 0.0, 1.0));
    // What is brighter than white turns white.
    lit += 0.9 * max(0.0, max(lit.r, max(lit.g, lit.b)) - 1.0);
    float far = clamp((distance(world.xy, haze.xy) - haze.z) / haze.w, 0.0, 1.0) * hazeColour.a;
    colour = mix(lit, hazeColour.rgb, far);
    local = corner;
    fading = effects.xy;
    gl_Position = project(world);
#ifdef OPENS
    seen = vec4(gl_Position.xyw, dot(whole, vec4(world, 1.0)));
#endif
}
