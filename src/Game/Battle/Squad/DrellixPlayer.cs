using Drellix.Game.Battle.Combat.BuffSystem;
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.Battle.Squad;

/// <summary>The squad's object, whatever vehicle stands on it. It stays for the whole battle and carries the squad's buffs.</summary>
[Partner]
public sealed class DrellixPlayer : BuffHolder
{
    [Setting("Vehicles are put below it.")] Transform _modelTransform;
    [Setting("The wreck that stays when no vehicle is left.")] SceneObject? _deathModel;
    [Setting("Holds a mounted attachment.")] SceneObject? _extensionObject;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly SquadStats _squadStats;

    SceneObject? _movingEffects;

    public Transform ModelTrans => _modelTransform;

    public bool HavingExtension => _extensionObject is { Transform.ChildCount: > 0 };

    public Transform? GetChildExtension() => HavingExtension ? _extensionObject!.Transform.Children[0] : null;

    public void SetEnableExtension(bool isOn) => _extensionObject?.SetActive(isOn);

    /// <summary>An attachment has no exhaust and leaves no tracks.</summary>
    public void SetEnableEffects(bool isOn)
    {
        if (!HavingExtension) _movingEffects?.SetActive(isOn);
    }

    /// <param name="movingEffects">Exhaust and tracks of the vehicle on the field.</param>
    /// <param name="body">Template of its model, which its wreck looks like.</param>
    public void SetMap(SceneObject? movingEffects, SceneObject body)
    {
        _movingEffects = movingEffects;
        _deathModel?.GetBelow<Mesh>(withInactive: true)?.Of = body;
        if (HavingExtension) _movingEffects?.Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _signal.Subscribe<PlayerDieSignal>(ForceEndBuffs);
        _signal.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signal.Subscribe<PlayerReviveSignal>(OnRevive);
        _signal.Subscribe<PlayerHitSignal>(OnHit);
    }

    /// <summary>The vehicle's resistance shortens whatever holds it up.</summary>
    protected override float PaceOf(Buff buff) => buff.BuffRecord.BuffType is BuffType.Disarm or BuffType.Root or BuffType.Slow or BuffType.Stun
        ? 1 + NumberHelper.ToPercent(_squadStats.GetTotalStatsCurrentVehicle()?.perks.statusResistancePercent.Value ?? 0)
        : 1;

    void OnNoMore()
    {
        SetEnableExtension(false);
        _deathModel?.Transform.Rotation = _modelTransform.Rotation;
        _deathModel?.Show();
        PoolServices.SpawnEffect(LevelServices.FX_DEBUFF_EXPLODE, Transform.Position, GameServices.RotIdentity);
    }

    void OnRevive()
    {
        SetEnableExtension(true);
        _deathModel?.Hide();
    }

    /// <summary>A buff may end while it loses a stack.</summary>
    void OnHit()
    {
        for (int i = 0; i < Buffs.Count; i++)
        {
            var buff = Buffs[i];
            if (buff.IsActive && buff.BuffRecord.LostStackType == BuffLostStackType.OnPlayerGetHit) buff.ForceReduceStack(null);
        }
    }
}
