namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// A turret that hits only knock out. Until it has been repaired and is active again, nobody aims at it and shots pass over it; it ends with its boss.
/// </summary>
public sealed class Boss140Turret : BaseBoss
{
    [Setting("It stands again.")] Calls _eventOnActive = new();
    [Setting("It is knocked out.")] Calls _eventOnDeActive = new();
    [Inject] readonly SignalBus _signalBus;

    bool _state, _isOver;

    protected override float ExecuteShare => BossExecuteShare;

    /// <summary>Not before it has some health.</summary>
    public void SetStateActive()
    {
        if (_state || IsDestroyed()) return;
        _state = true;
        Object.Layer = Layers.Enemy;
        SetTargetable(true);
        _eventOnActive.Run();
    }

    public void SetStateDeactive()
    {
        if (!_state) return;
        _state = false;
        Object.Layer = Layers.PathBlock;
        SetTargetable(false);
        _eventOnDeActive.Run();
    }

    /// <summary>For good.</summary>
    public void EliminateTurret()
    {
        if (_isOver) return;
        _isOver = true;
        SetStateDeactive();
        if (IsDestroyed()) base.Die(KilledBy.Other);
        else KnockOut();
    }

    public override void TakeDamage(DamageInfo damage)
    {
        if (_state) base.TakeDamage(damage);
        else if (!_isOver && UITextDamageManager.Exists)
            UITextDamageManager.Instance.ShowText(ScriptLocalization.call_immune, damage.positionContact, damage.damageType);
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
        if (_state) base.TakeAffectDamage(damage);
    }

    protected override void Die(KilledBy killedBy) => SetStateDeactive();

    void SetTargetable(bool isOn) => _signalBus.Fire(new EnemyUntargetableSignal { baseEnemy = this, targetable = isOn });
}
