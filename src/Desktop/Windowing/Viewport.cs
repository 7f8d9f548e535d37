namespace Drellix.Desktop.Windowing;

/// <summary>The part of the window that shows the canvas, in pixels from the window's upper left corner.</summary>
public readonly record struct Viewport(int X, int Y, int Width, int Height, int WindowWidth, int WindowHeight)
{
    public const float CanvasWidth = 1080, CanvasHeight = 1920;

    /// <summary>Pixels of the window for one canvas unit.</summary>
    public float Scale => Width / CanvasWidth;

    /// <summary>The window has another shape than the canvas.</summary>
    public bool HasBars => Width < WindowWidth || Height < WindowHeight;

    /// <summary>Lower edge from below, as the graphics library counts.</summary>
    public int Foot => WindowHeight - Y - Height;

    /// <summary>The largest place for the whole canvas, in the middle of a window.</summary>
    public static Viewport Fit(int windowWidth, int windowHeight)
    {
        float scale = MathF.Min(windowWidth / CanvasWidth, windowHeight / CanvasHeight);
        int width = Math.Max(1, (int)MathF.Round(CanvasWidth * scale)), height = Math.Max(1, (int)MathF.Round(CanvasHeight * scale));
        return new Viewport((windowWidth - width) / 2, (windowHeight - height) / 2, width, height, windowWidth, windowHeight);
    }

    /// <summary>From window pixels to canvas units from the lower left corner, y up.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - X) / Scale, (Y + Height - pixel.Y) / Scale);
}
