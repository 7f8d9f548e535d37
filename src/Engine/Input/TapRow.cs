namespace Drellix.Engine.Input;

/// <summary>
/// Quick taps at one spot. Whoever hurries on with them means what lay there when he began, not what has come to lie there
/// since.
/// </summary>
public sealed class TapRow
{
    /// <summary>Seconds for which the finger rests before a new row.</summary>
    const float Rest = 0.3f;

    /// <summary>How far apart two taps of a row lie at most, in canvas units.</summary>
    const float Reach = 150;

    readonly GameTime _time;
    Vector2 _at;
    IPointerClick? _first;
    double _began, _ended = double.NegativeInfinity;
    long _frame = -1;
    bool _isAstray;

    internal TapRow(GameTime time) => _time = time;

    /// <summary>The tap of this frame belongs to a row that began on something else.</summary>
    public bool IsAstray => IsNow && _isAstray;

    /// <summary>Real time at which the finger went down for the tap of this frame; now if there is none.</summary>
    public double Began => IsNow ? _began : _time.ExactRealNow;

    /// <summary>False when something acts without a finger, for instance a guide.</summary>
    bool IsNow => _frame == _time.Frame;

    internal void Begin(Vector2 at, IPointerClick? touched)
    {
        (_frame, _began) = (_time.Frame, _time.ExactRealNow);
        if (_began - _ended >= Rest || Vector2.Distance(at, _at) > Reach) (_first, _isAstray) = (touched, false);
        else if (!ReferenceEquals(touched, _first)) _isAstray = true;
        _at = at;
    }

    internal void End() => (_frame, _ended) = (_time.Frame, _time.ExactRealNow);
}
