namespace Drellix.Engine.UI.Effects;

/// <summary>A band of light that runs over its node from left to right, or an icon that lights up.</summary>
public sealed class Shine : Widget
{
    const float Lean = -0.35f;

    /// <summary>A plate changes its colour from top to foot only, so both halves of the band lie on their side.</summary>
    static readonly Matrix3x2 _lying = new(0, -1, 1, 0, 0, 0);

    float _at = -1;

    [Setting("Seconds that one run takes.")] public float Time { get; set; } = 0.6f;

    [Setting("Seconds from one run to the next; 0 waits for Play.")] public float Every { get; set; }

    [Setting("Breadth as a share of the node's width.")] public float Breadth { get; set; } = 0.25f;

    [Setting("Opacity of the light, 0 to 1.")] public float Light { get; set; } = 0.35f;

    [Setting("Lights up as a whole in place of a band.", Names = "Icon")] public string? Icon { get; set; }

    public bool IsPlaying => _at >= 0;

    protected internal override bool CatchesTaps => false;

    public void Play()
    {
        if (!IsPlaying) _at = 0;
    }

    public void Restart() => _at = 0;

    public void Stop() => _at = -1;

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        _at = Every > 0 ? 0 : -1;
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying) return;
        _at += World.Time.RealDelta;
        if (_at >= MathF.Max(Time, Every)) _at = Every > 0 ? 0 : -1;
    }

    protected internal override void Draw(IPainter painter)
    {
        if (!IsPlaying || _at > Time) return;
        var area = Rect.Area;
        var light = Rendering.Colour.White.WithAlpha(Light * MathF.Sin(MathF.PI * _at / Time));
        if (Icon is not null)
        {
            painter.Icon(area.Min, area.Size, Icon, light);
            return;
        }
        if ((Rect.Parent as UIRect)?.Widget is Button { IsOff: true }) return;
        // Faint at both ends and wholly within the corners, so that nothing cuts it off and no light falls beside a round or cut one.
        if ((Rect.Parent as UIRect)?.Widget is { } plate) area = area.Inside(new Sides(plate.Look.Plate.Radius, 0, plate.Look.Plate.Cut, 0));
        float breadth = area.Width * Breadth, shift = area.Height * MathF.Abs(Lean);
        float left = area.Min.X + MathF.Max(0, area.Width - breadth - shift) * (_at / Time);
        painter.PushClip(area.Min, area.Size);
        var lean = new Matrix3x2(1, 0, -Lean, 1, -Lean * -area.Min.Y, 0);
        painter.Transform = _lying * lean * Seen;
        var half = new Vector2(area.Height, breadth / 2);
        painter.Plate(new Vector2(-area.Max.Y, left), half, new PlateLook { Face = new Paint(light, light.WithAlpha(0)) });
        painter.Plate(new Vector2(-area.Max.Y, left + half.Y), half, new PlateLook { Face = new Paint(light.WithAlpha(0), light) });
        painter.Transform = Seen;
        painter.PopClip();
    }
}
