/*
 * Signals set a flag between questions, and IsFilled hands it out and clears it, so explosions
 * before one question give a single yes.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A building near it has blown up since it was last asked.</summary>
public sealed class DetectedExplosionCondition : ACondition
{
    /// <summary>
    /// 150 is a radius of about 12.2 units.
    /// </summary>
    [Setting("Squared world units.")] float _rangeDetect = 150;

    bool _isDetected;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<ConstructionExplodeSignal>(OnExplosion);
    }

    public override bool IsFilled()
    {
        bool isDetected = _isDetected;
        _isDetected = false;
        return isDetected;
    }

    /// <summary>
    /// A later explosion far away does not wipe out a near one not yet asked about.
    /// </summary>
    void OnExplosion(ConstructionExplodeSignal signal) =>
        _isDetected |= Vector3.DistanceSquared(signal.construct.Transform.Position, Transform.Position) < _rangeDetect;
}
