/*
 * Lets a bullet release children at moments chosen by flags. Shot, the steps of the flight,
 * contacts and the end of its time each test their flag and call SpawnBullet, which asks the style
 * for places and headings and takes children from the pool. They are set up at once, or after a
 * transition has moved them; either way SetUpBullet leads back to PlaceChild here. The counters of
 * the timed splits belong to one flight and are reset in OnEnabled, so an override of it has to
 * call the base.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>When a bullet splits. OverLifeTime: again and again. OnCustomLifeTime: once, at a share of its time.</summary>
[Flags]
public enum BulletSpawnedTime
{
    /// <summary>
    /// Each value is a bit of its own, so that moments combine: 5 is OnEnable with OnTriggerPlayer.
    /// </summary>
    OnEnable = 1,
    OverLifeTime = 2,
    OnTriggerPlayer = 4,
    OnLifeTimeEnd = 8,
    OnCustomLifeTime = 16,
    OnTriggerWithoutPlayer = 32,
}

/// <summary>A bullet that splits at chosen moments. Its style places the children, a transition may move them before they fly.</summary>
public class EnemySpawnableBullet : EnemyBulletBaseVly, IChecked
{
    [Setting("The moments at which it splits.")] BulletSpawnedTime _spawnWhen;
    [Setting("Template of the children.")] protected SceneObject? _toSpawnBullet;
    [Setting("Places the children.")] protected ASpawnedStyle? _spawnedStyle;
    [Setting("Moves the children before they fly.")] APreShotTransition? preShotTransition;
    [Setting("At each split.")] Calls _onSpawnEvent = new();
    [Setting("Seconds between two splits over its time.")] float _intervalSpawn;
    [Setting("Most splits over its time; below 1 for no limit.")] int _maxSpawn = -1;
    [Setting("The share of its time, 0 to 1, at which it splits once.")] float _customLifeTimeSpawn;
    [Setting("Flies on through what it touches.")] bool _piercing;
    [Setting("Shakes the picture where it ends.")] bool _needShakeCameraOnCollide = true;

    /// <summary>
    /// Filled anew at each split without a transition, so an OnSplit that needs the children later
    /// has to copy the list.
    /// </summary>
    readonly List<VlyBullet> _children = [];
    int _timedSplits;
    bool _spawnCustomLifeTime;

    public IEnumerable<string> Check()
    {
        if (_spawnWhen == 0) yield break;
        if (_toSpawnBullet?.Get<ISpawnedBullet>() is null) yield return "toSpawnBullet names no child of a bullet that splits.";
        if (_spawnedStyle is null) yield return "it has no style that places its children.";
        if (Splits(BulletSpawnedTime.OverLifeTime) && _intervalSpawn <= 0) yield return "intervalSpawn is 0; it splits over its time every so many seconds.";
    }

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        // A second shot in mid-flight ends here, before BeginSplitting could release children
        // again.
        if (_shooting) return;
        base.Shot(parentBaseShot, flight);
        BeginSplitting();
    }

    /// <summary>Once, whatever the moments are.</summary>
    public virtual void SpawnBullet()
    {
        if (_toSpawnBullet is null || _spawnedStyle?.GetInfoToSpawn(MAngle) is not { } infos) return;
        _onSpawnEvent.Run();
        // The places are copied, because the callback may read them after this method has
        // returned. OnSplit is not called on this way.
        if (preShotTransition is { } transition) ShowFirst(transition, _toSpawnBullet, [.. infos]);
        else
        {
            _children.Clear();
            for (int i = 0; i < infos.Count; i++)
            {
                if (PoolServices.SpawnBullet(_toSpawnBullet, SeenPlace) is not { } child) continue;
                SetUp(child, infos[i], false);
                _children.Add(child);
            }
            OnSplit(_children);
        }
    }

    /// <summary>Puts a child in its place, and gives it its heading.</summary>
    /// <param name="usingTransition">It stays where a transition has put it, and flies the way it looks.</param>
    public void PlaceChild(VlyBullet child, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        if (usingTransition)
        {
            // The heading is read back from how the child looks; offsetAngle and localOffsetPos
            // play no part.
            child.MAngle = Angles.FromUp(child.Transform.Up.Flat());
            return;
        }
        child.MAngle = MAngle + offsetAngle;
        // Only the ground part turns with the parent: (1, 2, -3) goes 1 to its right and 2 ahead,
        // and shifts the height by -3.
        child.Transform.Position = SeenPlace + localOffsetPos.Flat().Turned(MAngle).At(localOffsetPos.Z);
    }

    /// <summary>Seconds by which all splits over its time come later.</summary>
    protected virtual float FirstSpawnDelay => 0;

    /// <summary>The children fly.</summary>
    protected virtual void OnSplit(List<VlyBullet> children)
    {
    }

    /// <summary>As its flight begins.</summary>
    protected virtual void BeginSplitting()
    {
        if (Splits(BulletSpawnedTime.OnEnable)) SpawnBullet();
    }

    protected override void OnEnabled()
    {
        _timedSplits = 0;
        _spawnCustomLifeTime = false;
    }

    protected bool Splits(BulletSpawnedTime time) => (_spawnWhen & time) != 0;

    /// <summary>Splits when its seconds have come.</summary>
    protected void SplitInFlight()
    {
        SplitOverTime();
        // A bullet without a set time has no share to measure and counts as 0.
        SplitAtShare(AutoReleaseTime > 0 ? _selfTimeCount / AutoReleaseTime : 0);
    }

    protected void SplitOverTime()
    {
        // With an interval of 0.5 and no delay the splits fall due at 0.5, 1 and 1.5 seconds. Each
        // call makes at most one, so a long step is caught up over the next calls.
        if (!Splits(BulletSpawnedTime.OverLifeTime) || _intervalSpawn <= 0 || _selfTimeCount < FirstSpawnDelay + _intervalSpawn * (_timedSplits + 1)) return;
        if (_maxSpawn >= 1 && _timedSplits >= _maxSpawn) return;
        _timedSplits++;
        SpawnBullet();
    }

    /// <param name="share">Of its flight that is over, 0 to 1.</param>
    protected void SplitAtShare(float share)
    {
        if (_spawnCustomLifeTime || !Splits(BulletSpawnedTime.OnCustomLifeTime) || share < _customLifeTimeSpawn) return;
        // At a share of 0.5, a bullet of 4 seconds splits in the first step that reaches 2
        // seconds, and this flag stops the later ones.
        _spawnCustomLifeTime = true;
        SpawnBullet();
    }

    protected override bool ResolveRelease()
    {
        // A time of 0 or less never runs out. The step that reaches the end goes to EndFlight and
        // skips the splits in flight.
        if (AutoReleaseTime <= 0 || _selfTimeCount < AutoReleaseTime)
        {
            SplitInFlight();
            return false;
        }
        EndFlight();
        return true;
    }

    /// <summary>Its time is over.</summary>
    protected virtual void EndFlight()
    {
        // Children take their place and heading from this bullet, so it splits before it goes back
        // to the pool.
        if (Splits(BulletSpawnedTime.OnLifeTimeEnd)) SpawnBullet();
        ShowHit();
        PoolServices.DeSpawnBullet(this);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad())
        {
            HitPlayer(contact.Other);
            // One that pierces stays alive and may split again at each further contact.
            if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
        }
        else if (Splits(BulletSpawnedTime.OnTriggerWithoutPlayer)) SpawnBullet();
        if (!_piercing) PoolServices.DeSpawnBullet(this);
    }

    protected override void ShowHit()
    {
        base.ShowHit();
        if (_needShakeCameraOnCollide) World.Shakes.Short3D(0.2f, 20, 4);
    }

    void ShowFirst(APreShotTransition transition, SceneObject template, SpawnedBulletInfo[] infos)
    {
        // Not the shared list: another split could clear that while the transition still moves
        // these children.
        var children = new List<VlyBullet>(infos.Length);
        for (int i = 0; i < infos.Length; i++)
            if (PoolServices.SpawnBullet(template, SeenPlace) is { } child) children.Add(child);
        var parent = new Held<EnemySpawnableBullet>(this);
        // Who flies anew meanwhile is elsewhere: its children then go on from where they are.
        transition.Show(children, (child, i) => SetUp(child, infos[i], transition.useTransitionPosition || parent.Value is null));
    }

    void SetUp(VlyBullet? child, in SpawnedBulletInfo info, bool usingTransition) =>
        (child as ISpawnedBullet)?.SetUpBullet(this, info.localOffsetPos, info.offsetAngle, usingTransition);
}
