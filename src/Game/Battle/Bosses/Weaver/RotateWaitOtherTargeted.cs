namespace Drellix.Game.Battle.Bosses;

/// <summary>One of two that turn to the squad and wait for each other: both end when both have looked there.</summary>
public sealed class RotateWaitOtherTargeted : RotateToLivePointAction
{
    [Setting("Its partner.")] RotateWaitOtherTargeted _other;

    public bool Targeted { get; private set; }

    protected override void OnReached()
    {
        Targeted = true;
        if (!_other.Targeted) return;
        _other.End();
        End();
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        Targeted = false;
    }
}
