namespace Drellix.Game.Battle.Abilities;

/// <summary>A field that burns all enemies in it, again and again.</summary>
[Partner]
public sealed class ElectricRange : Component
{
    [Setting("World units.")] float _radius = 3.5f;
    [Setting("What is seen of the field.")] SceneObject _effect;
    [Setting("Where it was, as it goes.", PlaysOnce = true)] SceneObject? _endEffect;
    [Setting("Layers that it burns, as a mask.")] int _obstacleLayer = 1 << Layers.Enemy | 1 << Layers.Air;
    [Inject] readonly SquadStats _squadStats;

    readonly AreaHit _area = new();
    float _timeCounter, _damageTrigger, _timeTakeDamage = 0.2f;
    bool _isActive;

    /// <param name="dameTrigger">Percent of what the squad does in a second at this moment.</param>
    /// <param name="timeTakeDamage">Seconds from one time to the next.</param>
    public void SetUp(float dameTrigger, float timeTakeDamage)
    {
        _damageTrigger = _squadStats.GetCurrentDPS() * dameTrigger / 100;
        _timeTakeDamage = timeTakeDamage;
    }

    public void Active()
    {
        _isActive = true;
        _timeCounter = _timeTakeDamage;
        _effect.Show();
    }

    public void DeActive()
    {
        if (!_isActive) return;
        _isActive = false;
        _effect.Hide();
        if (_endEffect is not null) PoolServices.SpawnEffect(_endEffect, Transform.Position, GameServices.RotIdentity);
    }

    protected override void OnStep()
    {
        if (!_isActive) return;
        _timeCounter -= GameTime.StepLength;
        if (_timeCounter > 0) return;
        _timeCounter += _timeTakeDamage;
        _area.Strike(Transform.Position.Flat(), _radius, _obstacleLayer, new DamageInfo(_damageTrigger, 0, WMGunType.Neutral, KilledBy.Other));
    }
}
