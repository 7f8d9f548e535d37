/*
 * Adds two things to a player bullet: a size that rises in steps with its time, and a buff for
 * those who survive its hit.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>A blade that grows as it flies, and may stun whom it hits.</summary>
public sealed class GuillotineBullet : PlayerBullet
{
    [Setting("Grows.")] Transform _scalableObject;
    [Setting("Seconds from one growth to the next.")] float _scaleInterval = 0.1f;
    [Setting("Share of its first size by which it grows each time.")] Vector3 _growth = new(0.1f);
    [Setting] bool _stunEnemy;
    [Setting("Row in the table of buffs.")] int _stunBuffID = 44;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _scalableObject.LocalScale = Vector3.One;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // Worked out from the clock and not added up, so uneven steps cannot shift it: at 0.35 s
        // with an interval of 0.1, three growths of 0.1 give 1.3.
        if (_shooting) _scalableObject.LocalScale = Vector3.One + _growth * MathF.Floor(_selfTimeCount / _scaleInterval);
    }

    protected override void Hit(Collider collider)
    {
        var hit = _squad.HitByShot(collider, _damageMultiply, Transform.Position, _deBuff);
        // HitByShot returns null for a collider without ICombat and for one who dies of the hit,
        // so neither gets the buff.
        if (hit is not null && _stunEnemy && collider.TryGetComponent<IBuffHolder>() is { } holder) holder.AddBuff(_stunBuffID, null, holder);
    }
}
