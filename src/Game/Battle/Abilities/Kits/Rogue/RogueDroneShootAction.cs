namespace Drellix.Game.Battle.Abilities;

/// <summary>Draws a line across the target, again and again.</summary>
public sealed class RogueDroneShootAction : DroneShootAction
{
    [Setting("Seconds from the start of one line to that of the next.")] float _delayBetween = 0.6f;

    protected override float Interval => _delayBetween;
}
