namespace Drellix.Engine.Input;

/// <summary>
/// Whether something is held and when it went down. A physics step that asks gets what
/// happened since the step before, so that a short tap between two steps is never lost.
/// </summary>
struct Press
{
    long _downIn;
    bool _wentDownSinceStep;

    public bool IsHeld { get; private set; }

    /// <summary>Frame in which it went down last.</summary>
    public readonly long Began => _downIn;

    public void Set(bool isDown, long frame)
    {
        if (IsHeld == isDown) return;
        IsHeld = isDown;
        if (isDown) (_downIn, _wentDownSinceStep) = (frame, true);
    }

    public readonly bool WentDown(GameTime time) => time.IsInStep ? _wentDownSinceStep : _downIn == time.Frame && _downIn > 0;

    public void EndStep() => _wentDownSinceStep = false;
}
