namespace Drellix.Game.DevTools;

/// <summary>Fires shots at the squad, one kind again and again until <see cref="Next"/> goes on to another.</summary>
public sealed class ShotStand : Component, IChecked
{
    [Setting("Templates of bullets, or of guns: objects with a strategy.")] SceneObject[] _shots = [];
    [Setting("Seconds between two shots.")] float _between = 2.2f;
    [Setting("Says what is shown.")] Label? _label;
    [Inject] readonly PlayerTransform _player;

    int _shown = -1;
    AEnemyShootStrategy? _gun;

    public IEnumerable<string> Check()
    {
        if (_shots.Length == 0) yield return "shots is empty.";
    }

    public void Next()
    {
        _shown = (_shown + 1) % _shots.Length;
        _label?.Text = _shots[_shown].Name;
        _gun?.Object.Destroy();
        _gun = _shots[_shown].Get<AEnemyShootStrategy>() is null ? null : World.Content.Make(_shots[_shown], Transform)!.Get<AEnemyShootStrategy>();
        _gun?.Init(Transform, _player.Value);
    }

    /// <summary>Throws what flies a curve, and sends all else straight on.</summary>
    public static void Fire(SceneObject template, Vector3 from, Vector3 to)
    {
        if (template.Get<IBezierBullet>() is not null)
            PoolServices.SpawnBezierBullet(template, from)!.Shoot(GameTime.StepLength / 1.4f, [from, (from + to) / 2 - Vector3.UnitZ * 8, to]);
        else if (PoolServices.SpawnBullet(template, from) is { } bullet) VlyUtil.ShotBullet(bullet, 1, VlyUtil.GetAngleFromTwoPosition(from, to));
    }

    protected override void OnStarted()
    {
        Next();
        StartRoutine(Shoot());
    }

    IEnumerator<Wait> Shoot()
    {
        while (true)
        {
            yield return Wait.Seconds(_between);
            _gun?.SetTarget(_player.GetPosition);
            if (_gun is not null) _gun.Shoot();
            else Fire(_shots[_shown], Transform.Position, _player.GetPosition);
        }
    }
}
