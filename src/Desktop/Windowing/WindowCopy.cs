using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drellix.Desktop.Windowing;

public static class WindowCopy
{
    const uint ReadBuffer = 0x8CA8, DrawBuffer = 0x8CA9;
    const int Colours = 0x4000;

    /// <summary>What the window shows right now, without the bars around the canvas. Reading it directly would lose its smoothing.</summary>
    public static RenderTexture2D Take(in Viewport viewport)
    {
        Rlgl.DrawRenderBatchActive();
        var copy = Raylib.LoadRenderTexture(viewport.Width, viewport.Height);
        Rlgl.BindFramebuffer(ReadBuffer, 0);
        Rlgl.BindFramebuffer(DrawBuffer, copy.Id);
        rlBlitFramebuffer(viewport.X, viewport.Foot, viewport.X + viewport.Width, viewport.Foot + viewport.Height,
            0, 0, viewport.Width, viewport.Height, Colours);
        Rlgl.DisableFramebuffer();
        return copy;
    }

    // The binding leaves out this call's parameters.
    [DllImport("raylib")]
    static extern void rlBlitFramebuffer(int fromLeft, int fromFoot, int fromRight, int fromTop, int toLeft, int toFoot, int toRight, int toTop, int mask);
}
