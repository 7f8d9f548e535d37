#version 330
in vec3 colour;
in vec4 seen;                        // place in the picture with its depth; how far it stands before what stays whole

uniform vec4 opening;                // middle and radius in the picture
uniform float alpha;
out vec4 pixel;

// A wall or machine before something that has to be seen: solid around the opening; what is left within comes later, as a thin veil.
void main()
{
    float reach = length((seen.xy / seen.z - opening.xy) / opening.zw);
    bool isOpen = seen.w > 0.0 && reach < 1.0;
#if VARIANT == 0
    if (isOpen) discard;
    pixel = vec4(colour, alpha);
#else
    if (!isOpen) discard;
    // It thins out from the line on which the hidden one stands, so that no cut runs across a roof.
    pixel = vec4(colour, mix(1.0, mix(0.2, 1.0, smoothstep(0.6, 1.0, reach)), smoothstep(0.0, 0.6, seen.w)));
#endif
}
