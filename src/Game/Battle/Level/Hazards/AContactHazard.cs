using Drellix.Engine.Tweens;
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Hits the squad once as it touches it.</summary>
public abstract class AContactHazard : Component, IDanger
{
    /// <summary>No buff.</summary>
    protected const int None = -1;

    [Setting("Row in the tables of enemies and bosses with its damage; 0 for the one below.", RowOf = EnemyBlueprint.Tables)] int _partID;
    [Setting] float _damage;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] protected readonly DrellixPlayer _player;
    [Inject] readonly PlayerCombat _playerCombat;

    public virtual DangerArea? Danger => DangerArea.Of(Object.Get<Collider>());

    protected abstract void GiveBuffs();

    protected void Give(int buff, IFactor? caster = null)
    {
        if (buff != None) _player.AddBuff(buff, caster, _player);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        GiveBuffs();
        float damage = _partID > 0 ? _enemies.GetDamage(_partID) : _damage;
        if (damage > 0) _playerCombat.TakeDamage(damage);
    }
}

/// <summary>An area that can also change the squad as it leaves.</summary>
public sealed class DamagePlayerOnTrigger : AContactHazard
{
    [Setting("Row in the table of buffs: as the squad enters. -1 for none.")] int _buffId = None;
    [Setting("Row in the table of buffs: as it leaves. -1 for none.")] int _exitBuffID = None;
    [Setting("Whenever the area is switched on.")] Particles? _waveEffect;
    [Setting("As the squad leaves.")] Calls _onTriggerExit = new();

    int _inside;

    protected override void OnEnabled() => _waveEffect?.Play();

    /// <summary>Nobody hears of the end of a contact with what is gone.</summary>
    protected override void OnDisabled()
    {
        while (_inside > 0) Leave();
    }

    protected override void GiveBuffs()
    {
        _inside++;
        Give(_buffId);
    }

    /// <summary>What lasts until the squad leaves also holds another vehicle that takes over there.</summary>
    protected override void OnStep()
    {
        if (_inside > 0 && _exitBuffID != None && !_player.HasActiveBuff(_buffId)) Give(_buffId);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (_inside > 0 && contact.Other.IsSquad()) Leave();
    }

    void Leave()
    {
        _inside--;
        Give(_exitBuffID);
        _onTriggerExit.Run();
    }
}

/// <summary>A ring that grows over the ground, and goes back to its pool at its end.</summary>
public sealed class EnemyImpactWave : AContactHazard, IFactor
{
    [Setting("Rows in the table of buffs.")] int[] _buffIds = [];
    [Setting] Particles _waveEffect;
    [Setting("Holds the collider; at first it has a scale of 1.")] Transform _collider;
    [Setting("Its scale at the end.")] float _scaleRange = 10;
    [Setting("How it grows.")] Easing _curve = Ease.Linear;
    [Setting("Seconds; 0 for the time of the effect.")] float _durationFix;
    [Setting("It begins on the ground, however high it was made.")] bool _fixZeroOnZ;
    [Setting("As it begins.")] Calls _enableEvent = new();

    float WaveTime => _durationFix > 0 ? _durationFix : _waveEffect.Time;

    protected override void OnEnabled()
    {
        if (_fixZeroOnZ) Transform.Position = Transform.Position.WithZ(0);
        _collider.LocalScale = Vector3.One;
        _collider.Object.Show();
        _collider.ScaleTo(_scaleRange, WaveTime).WithEase(_curve).OnComplete(_collider.Object.Hide);
        _waveEffect.Play();
        _enableEvent.Run();
        StartRoutine(Leave());
    }

    /// <summary>One that is cut short may begin anew before its time would have been over.</summary>
    protected override void OnDisabled() => _collider.KillTweens();

    protected override void GiveBuffs()
    {
        foreach (int buff in _buffIds) Give(buff, this);
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.StepSeconds(WaveTime);
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
