using Drellix.Engine.Tweens;

namespace Drellix.Game.App.Screens;

/// <summary>
/// Shows a short text that pops up, rises a little and goes. A new one takes the place of the old. All end in the same place: below the currencies
/// or, where a title, a value or a button stands there, in the first free place below.
/// </summary>
public sealed class ToastManager : Singleton<ToastManager>
{
    /// <summary>Seconds. A line stays at least as long as it takes to read it.</summary>
    const float PopTime = 0.05f, UsualTime = 0.4f, TimeToLook = 0.4f, TimePerLetter = 0.05f;

    /// <summary>Where a toast ends, in canvas units above its anchor.</summary>
    const float Height = 100;

    /// <summary>Canvas units that a text needs around it for its plate, and for a gap between that and what stands beside it.</summary>
    static readonly Vector2 _room = new(90, 52);

    [Setting("Lies where toasts are anchored.")] UIRect? _place;
    [Setting("What rises; shown only meanwhile.")] UIRect? _rectTrans;
    [Setting] TextWidget? _tmpToast;
    [Setting] public Colour MessageColor { get; private set; } = Colour.White;
    [Setting("For refusals and faults.")] public Colour WarningColor { get; private set; } = Colour.White;
    [Setting("Where a toast starts.")] Vector2 _startPos = new(0, -20);

    TweenRun _sequence;

    /// <summary>A line of the usual length.</summary>
    public static void Say(string message) => Instance.ShowToast(message, Instance.MessageColor, UsualTime, UsualTime);

    /// <summary>Why something cannot be done.</summary>
    public static void Warn(string message) => Instance.ShowToast(message, Instance.WarningColor, UsualTime, UsualTime);

    /// <param name="duration">Seconds of its rise.</param>
    /// <param name="interval">Seconds for which it then stays.</param>
    public void ShowToast(string toastMessage, Colour colorMessage, float duration, float interval) =>
        Show(toastMessage, colorMessage, _startPos, Height, duration, interval);

    /// <param name="endPos">Where it ends, in canvas units above its anchor.</param>
    public void ShowToast(string toastMessage, float endPos, float duration, float interval) =>
        Show(toastMessage, MessageColor, new Vector2(0, endPos - Height), endPos, duration, interval);

    /// <summary>What it speaks of is no longer what the player sees.</summary>
    public void Hide()
    {
        _sequence.Kill();
        _rectTrans?.Object.Hide();
    }

    void Show(string message, Colour colour, Vector2 from, float to, float duration, float interval)
    {
        if (_rectTrans is not { } toast || _tmpToast is not { } text)
        {
            Log.Warning($"This scene has no toast to say: {message}");
            return;
        }
        (text.Text, text.Colour) = (message, colour);
        _sequence.Kill();
        _place?.AnchoredPosition = new Vector2(0, FreeStrip.Find(_place, text.TextSize + _room) - to);
        toast.AnchoredPosition = from;
        toast.LocalScale = Vector3.Zero;
        toast.Object.SetActive(true);
        float reading = TimeToLook + TimePerLetter * message.Length;
        _sequence = World.Tweens.Sequence(toast).On(Clock.Real)
            .Append(toast.ScaleTo(1, PopTime)).Append(toast.SlideTo(Axis.Y, to, duration))
            .Interval(MathF.Max(interval, reading - duration)).Call(toast.Object.Hide);
    }
}
