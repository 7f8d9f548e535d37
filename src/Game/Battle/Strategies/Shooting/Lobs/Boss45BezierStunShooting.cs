namespace Drellix.Game.Battle.Strategies;

/// <summary>Ends in the air short of the squad, always after the same time.</summary>
public sealed class Boss45BezierStunShooting : ALobStrategy
{
    /// <summary>Share of the way to the squad, and of the height of the control point.</summary>
    const float Way = 0.6f, Height = 0.5f;

    [Setting("Height of the control point for each unit of distance.")] float heightPerUnit = 1;
    [Setting("Seconds.")] float flyTime = 1.2f;
    [Inject] readonly PlayerTransform _player;

    public override void Shoot()
    {
        var from = Barrel.Position;
        var way = _player.GetPosition - from;
        var up = -Vector3.UnitZ * (heightPerUnit * way.Length());
        Throw(from, from + way / 2 + up, from + way * Way + up * Height, flyTime);
    }
}
