namespace Drellix.Game.UI.Base;

/// <summary>Sends two trucks through the valley, on roads that fit together. When both are through, they come back on others.</summary>
public sealed class TruckMovingDirector : Component
{
    /// <summary>The part of their way that can lie behind them when the player comes to look.</summary>
    const float EarliestStart = 0.16f, LatestStart = 0.6f;

    [Setting] CurveFollower _truck1;
    [Setting] CurveFollower _truck2;
    [Setting("In pairs: for the first truck, for the second.")] PathCurve[] _paths = [];
    [Setting("Seconds between two looks whether they are through.")] float _checkPeriod = 0.5f;

    protected override void OnEnabled() => StartRoutine(Direct());

    IEnumerator<Wait> Direct()
    {
        yield return Wait.NextFrame;
        // They are under way already.
        Start(float.Lerp(EarliestStart, LatestStart, Random.Shared.NextSingle()));
        while (true)
        {
            yield return Wait.StepSeconds(_checkPeriod);
            if (_truck1.Fraction >= 1 && _truck2.Fraction >= 1) Start(0);
        }
    }

    /// <summary>What is only seen draws its own chance, so that it never changes the course of a seeded run.</summary>
    void Start(float share)
    {
        int pair = Random.Shared.Next(_paths.Length / 2) * 2;
        (_truck1.Curve, _truck2.Curve) = (_paths[pair], _paths[pair + 1]);
        _truck1.Fraction = share;
        // As far as the first one, on a road that begins further away.
        _truck2.Fraction = share * _truck1.Curve.Length / _truck2.Curve.Length;
    }
}
