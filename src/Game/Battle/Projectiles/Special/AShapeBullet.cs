namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Carries bullets that stand in a shape. It turns after its target and spins. At the end of its time they end with it, unless
/// something else is to happen to them.
/// </summary>
public abstract class AShapeBullet : Component
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _bulletId;
    [Setting("Holds the bullets, and spins.")] public Transform Child { get; private set; }
    [Setting("Degrees a second.")] float _rotateSpeed = 90;
    [Setting("It turns after the squad.")] bool _homing = true;
    [Setting("Degrees a second.")] float _homingSpeed = 15;
    [Setting("Template of the bullets.")] SceneObject _subBulletPrefab;
    [Setting] AShapeCreator _shapeCreator;
    [Setting("What becomes of the bullets at the end of its time.")] ASelfExplodeStrategy? _explodeStrategy;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly EnemyBlueprint _enemies;

    readonly List<Vector3> _places = [];
    float _timer;

    /// <summary>Those that it carried at the shot; some may have hit something since.</summary>
    public List<VlyBullet> Bullets { get; } = [];

    /// <param name="angle">Degrees from the right, counter-clockwise.</param>
    public void Shoot(float angle)
    {
        _timer = 0;
        Transform.Rotation = Heading.OfUnit(Angles.DirectionFromRight(angle).At(0));
        Child.LocalRotation = Quaternion.Identity;
        Bullets.Clear();
        _places.Clear();
        _shapeCreator.GetShape(_places);
        foreach (var place in _places) SpawnSubBullet(_subBulletPrefab, place);
    }

    /// <summary>False for one that has hit something, or was let go.</summary>
    public bool Carries(VlyBullet bullet) => bullet.Transform.Parent == Child;

    /// <summary>Ends at once, with all that it carries.</summary>
    public void Burst()
    {
        foreach (var bullet in Bullets)
            if (Carries(bullet)) BulletServices.Burst(bullet.Transform);
        End();
    }

    protected abstract void SpawnSubBullet(SceneObject template, Vector3 place);

    /// <summary>It stops flying by itself, but still hurts.</summary>
    protected void Carry(VlyBullet bullet)
    {
        bullet.OnFinishedShot();
        bullet.Transform.SetParent(Child);
        Bullets.Add(bullet);
    }

    protected override void OnStep()
    {
        const float Step = GameTime.StepLength;
        Transform.Position += Transform.Forward * (_enemies.GetShotSpeed(_bulletId) * Step);
        Child.LocalRotation *= Rotations.FromEuler(0, _rotateSpeed * Step, 0);
        if (_homing) TurnToSquad(_homingSpeed * Step);
        _timer += Step;
        if (_timer >= _enemies[_bulletId].LifeTime) Leave();
    }

    void TurnToSquad(float degrees)
    {
        var way = (_playerTransform.GetPosition - Transform.Position).WithZ(0);
        if (way.HasDirection()) Transform.Rotation = Rotations.Toward(Transform.Rotation, Heading.OfUnit(way), degrees);
    }

    void Leave()
    {
        _explodeStrategy?.Explode(this);
        foreach (var bullet in Bullets)
            if (Carries(bullet)) PoolServices.DeSpawnBullet(bullet);
        End();
    }

    void End()
    {
        Bullets.Clear();
        PoolServices.DeSpawnBullet(Transform);
    }
}

/// <summary>Bullets on the arms of a cross, or of a star.</summary>
public sealed class CrossBullet : AShapeBullet
{
    protected override void SpawnSubBullet(SceneObject template, Vector3 place)
    {
        if (PoolServices.SpawnBullet(template, place) is { } bullet) Carry(bullet);
    }
}
