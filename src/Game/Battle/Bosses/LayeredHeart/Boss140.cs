namespace Drellix.Game.Battle.Bosses;

/// <summary>A boss under layers, of which each cuts every hit by the same part of the whole. Its turrets hold them, and fall with it.</summary>
public sealed class Boss140 : BaseBoss
{
    [Setting("Percent of a hit that each layer holds off.")] float _damageReduction = 23;
    [Setting("What is seen of each layer. There are never more of them.")] SceneObject[] _shieldDefenseEffect = [];
    [Setting("Shown as long as there is no layer.")] SceneObject? _emptyDefenseEffect;
    [Setting("Turrets that wake with the boss.")] Boss140Turret[] _turrets = [];

    readonly List<BossDamageReductionPower> _layers = [];

    public void AddDefensePower()
    {
        if (_layers.Count >= _shieldDefenseEffect.Length) return;
        _layers.Add(new BossDamageReductionPower(_damageReduction));
        ShowLayers();
    }

    /// <summary>The oldest one.</summary>
    public void RemoveDefensePower()
    {
        if (_layers.Count == 0) return;
        _layers.RemoveAt(0);
        ShowLayers();
    }

    public override void StartActions()
    {
        foreach (var turret in _turrets) turret.SetStateActive();
        base.StartActions();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ShowLayers();
    }

    /// <summary>Layers add up; other powers then have their own say.</summary>
    protected override float AfterDefend(float damageIncome)
    {
        float held = Math.Clamp(_layers.Sum(static layer => layer.ReductionPercentage), 0, 100);
        return base.AfterDefend(damageIncome * (1 - held / 100));
    }

    /// <summary>The level is won with the boss, so whatever counts dead units has to hear of the turrets first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        foreach (var turret in _turrets) turret.EliminateTurret();
        base.Die(killedBy);
    }

    void ShowLayers()
    {
        for (int i = 0; i < _shieldDefenseEffect.Length; i++) _shieldDefenseEffect[i].SetActive(i < _layers.Count);
        _emptyDefenseEffect?.SetActive(_layers.Count == 0);
    }
}
