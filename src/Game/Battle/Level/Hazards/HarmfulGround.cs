namespace Drellix.Game.Battle.Level;

/// <summary>Hurts whoever stands on it at once, and then again and again.</summary>
public sealed class HarmfulGround : AHazardGround, IDanger
{
    [Setting("Seconds between two hits.")] float _interval = 0.5f;
    [Setting("Percent of the vehicle's full health.")] float _squadPercent = 5;
    [Setting("Percent of an enemy's full health.")] float _enemyPercent = 12;
    [Setting("Row in the table of buffs, for the squad with each hit; -1 for none.")] int _buffId = -1;
    [Inject] readonly DrellixPlayer _player;

    IntervalTimer _harm;

    public DangerArea? Danger => _squadPercent > 0 ? DangerArea.Of(Get<Collider>()) : null;

    /// <summary>Time also passes while nobody is there, so that whoever enters late is hurt at once.</summary>
    protected override void OnStep()
    {
        _harm.Step();
        if ((!HasSquad && !HasEnemy) || !_harm.IsDue(_interval)) return;
        if (HasSquad && _buffId >= 0) _player.AddBuff(_buffId, null, _player);
        HurtAll(_squadPercent, _enemyPercent);
    }
}
