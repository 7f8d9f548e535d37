/*
 * BeginSplitting fixes the goal and the mark, UpdateMove ends the flight near the goal, and
 * ShowHit deals the blast, whichever way the flight ends.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies to where the squad was at its shot, and bursts there, or wherever its flight ends.</summary>
public sealed class Boss140ExplodeSpawnableBullet : AMarkedSpawnableBullet
{
    /// <summary>World units.</summary>
    const float Near = 0.5f;

    [Setting("Reach of the blast in world units, squared.")] float _sqrRange = 4;
    [Inject] readonly PlayerTransform _enemyTarget;

    Vector2 _targetPos;
    Vector3 _end;
    bool _explode;

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        Mark(_end);
        // Tested after the base move, which may itself have ended the flight.
        if (!_shooting || _explode || Vector2.Distance(Transform.Position.Flat(), _targetPos) >= Near) return;
        SpawnBullet();
        ShowHit();
        PoolServices.DeSpawnBullet(this);
    }

    protected override void OnEnabled()
    {
        // Cleared on each enabling, so that a reused bullet can burst again.
        _explode = false;
        base.OnEnabled();
    }

    protected override void BeginSplitting()
    {
        base.BeginSplitting();
        _targetPos = _enemyTarget.GetPosition.Flat();
        // Half a unit short of the goal, on the side of the shot: fired from X 10 at X 0, the mark
        // lies at 0.5.
        _end = Vectors.Toward(_targetPos.At(0), Transform.Position.WithZ(0), Near);
        Mark(_end);
    }

    /// <summary>Whatever ends it sets it off.</summary>
    protected override void ShowHit()
    {
        // The flag keeps a second call from dealing damage again. A _sqrRange of 4 means a radius
        // of 2.
        if (!_explode) BulletServices.DealExplodeDamage(Transform.Position, MathF.Sqrt(_sqrRange), _bulletDamage);
        _explode = true;
        base.ShowHit();
    }
}
