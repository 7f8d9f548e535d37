namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// Makes plasma of the squad that passes it stronger, and splits more off it. It also stops a number of enemy bullets; after that
/// they fly through.
/// </summary>
[Partner]
public sealed class RiftGate : Component
{
    const int MostBullets = 16;

    /// <summary>World units of the space between its posts, in which it sees plasma.</summary>
    static readonly Vector2 _size = new(1.8f, 0.7f);

    [Setting("Shown while it stops bullets.")] SceneObject? _canBlockGate;
    [Setting("Template of what it splits off.")] SceneObject _subPlasmaBullet;
    [Setting("Where plasma passes.", PlaysOnce = true)] SceneObject? _passEffect;
    [Setting("Where it stops a bullet.", PlaysOnce = true)] SceneObject? _blockEffect;
    [Setting("Percent by which plasma gets faster.")] float _bonusShootSpeed = 100;
    [Setting("Percent of the damage of a shot.")] float _subBulletDamagePercent = 60;
    [Setting("Split off each shot.")] int _spawnBulletNum = 2;
    [Setting("Degrees from the first of them to the last.")] float _spawnAngle = 60;
    [Inject] readonly KitValues _kitValues;

    readonly CastHit[] _bullets = new CastHit[MostBullets];
    readonly List<AWMBulletInstantStatModifier> _instantCustomDamageMod = new(2);
    int _blockBulletTimesLeft;

    RiftGateValues Values => _kitValues.Of<RiftGateValues>();

    protected override void OnCreated()
    {
        _instantCustomDamageMod.Add(new WMInstantCustomDamageMod(new WMStatModifierRecord(), _subBulletDamagePercent));
        _instantCustomDamageMod.Add(new WMInstantCustomSpeedMod(new WMStatModifierRecord(), _bonusShootSpeed));
    }

    protected override void OnEnabled()
    {
        _blockBulletTimesLeft = Values.BlockBulletTimes;
        ShowBlocking();
    }

    protected override void OnDisabled()
    {
        if (_blockBulletTimesLeft > 0) Values.Blocking--;
    }

    /// <summary>It looks for plasma by itself, since a spent gate touches nothing.</summary>
    protected override void OnStep()
    {
        var here = Transform.Position.Flat();
        int count = World.Physics.BoxCast(here, _size, Transform.Euler.Z, Vector2.Zero, 0, 1 << Layers.PlayerShot, _bullets);
        for (int i = 0; i < count; i++)
            if (_bullets[i].Collider.TryGetComponent<WMPlasmaBullet>() is { } bullet && bullet.Pass(this)) Boost(bullet);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_blockBulletTimesLeft < 1 || contact.Other.Object.Layer != Layers.EnemyShot) return;
        if (_blockEffect is not null) PoolServices.SpawnEffect(_blockEffect, contact.Other.Transform.Position, GameServices.RotIdentity);
        _blockBulletTimesLeft--;
        if (_blockBulletTimesLeft > 0) return;
        Values.Blocking--;
        Object.Layer = Layers.Inert;
        _canBlockGate?.Hide();
    }

    void ShowBlocking()
    {
        bool canBlock = _blockBulletTimesLeft > 0;
        if (canBlock) Values.Blocking++;
        Object.Layer = canBlock ? Layers.PlayerShield : Layers.Inert;
        _canBlockGate?.SetActive(canBlock);
    }

    void Boost(WMPlasmaBullet bullet)
    {
        bullet.UpdateStatOnGate(Values.BonusDamage, _bonusShootSpeed);
        var place = bullet.Transform.Position;
        if (_passEffect is not null) PoolServices.SpawnEffect(_passEffect, place, GameServices.RotIdentity);
        float heading = Angles.FromUp(bullet.Transform.Up.Flat()) - _spawnAngle / 2;
        float between = _spawnBulletNum > 1 ? _spawnAngle / (_spawnBulletNum - 1) : 0;
        for (int i = 0; i < _spawnBulletNum; i++) Split(place, heading + i * between);
    }

    void Split(Vector3 place, float heading)
    {
        var way = new TrajectoryParam { startPosition = place, shootDirection = Heading.OfShot(heading) };
        PoolServices.SpawnPlayerBullet(_subPlasmaBullet, place, Quaternion.Identity)?.Shoot(way, _instantCustomDamageMod, null);
    }
}

/// <summary>What the passives make of the gates.</summary>
public sealed class RiftGateValues
{
    /// <summary>Percent by which plasma hurts more.</summary>
    public float BonusDamage { get; set; }

    /// <summary>Enemy bullets that a gate stops.</summary>
    public int BlockBulletTimes { get; set; }

    /// <summary>Gates that can still stop one.</summary>
    public int Blocking { get; set; }
}
