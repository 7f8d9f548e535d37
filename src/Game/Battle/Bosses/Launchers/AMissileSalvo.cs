namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Empties a launcher in waves, with a rest after each of them and a longer one after each round. It aims anew before a wave, and follows
/// the squad while it fires; the missiles come down around that.
/// </summary>
public abstract class AMissileSalvo : AVolleyAction, IChecked
{
    const string Sound = "helicopter_missile";

    [Setting("Template of the missiles, which fly a curve.", Required = true)] SceneObject _bulletPrefab;
    [Setting("Turns to the squad.", Required = true)] Transform _rotateRig;
    [Setting("Lifts the tubes.", Required = true)] Transform _verticleRotateRig;
    [Setting("The tubes.", Required = true)] protected Transform[] _missileSlots = [];
    [Setting("At a tube that fires.", PlaysOnce = true)] SceneObject? _fireEffect;
    [Setting("Seconds between two missiles.")] float _delayBetween = 0.2f;
    [Setting("A part counts as one more.")] float _missilePerWave = 10;
    [Setting] int _wavePerRound = 3;
    [Setting("Seconds after a wave.")] float _waveRestTime = 1;
    [Setting("Seconds by which the rest after a round is longer.")] float _shotCooldownTime = 2;
    [Setting] int _maxRound = 1;
    [Setting("Degrees a second.")] float _rotateSpeed = 60;
    [Setting("World units around the squad.")] float _randomRange = 3;
    [Setting("World units of a control point above the ground.")] float _height = 20;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly List<Transform> _readySlots = [];
    bool _isFiring;

    protected override int Shots => (int)MathF.Ceiling(_missilePerWave);

    protected override float Delay => _delayBetween;

    protected override int Volleys => _wavePerRound * _maxRound;

    public IEnumerable<string> Check()
    {
        if (_bulletPrefab.Get<IBezierBullet>() is null) yield return $"\"{_bulletPrefab.Name}\" is no missile that flies a curve.";
        if (_missileSlots.Length == 0) yield return "missileSlots is empty; a launcher has one tube at least.";
    }

    /// <summary>The points of a curve from a tube to where the missile lands; by itself it rises high and comes down steeply.</summary>
    protected virtual Vector3[] WayTo(Vector3 from, Vector3 to) => [from, (from + to) / 2 - Vector3.UnitZ * _height, to];

    /// <summary>Each tube once, in any order, before one comes again.</summary>
    protected virtual Transform NextSlot()
    {
        if (_readySlots.Count == 0) _readySlots.AddRange(_missileSlots);
        var slot = World.Random.Pick(_readySlots);
        _readySlots.Remove(slot);
        return slot;
    }

    protected override float RestAfter(int volleys) => volleys % _wavePerRound == 0 ? _waveRestTime + _shotCooldownTime : _waveRestTime;

    protected override bool MayBegin() => _isFiring = Aim();

    protected override void Step()
    {
        if (_isFiring) Aim();
        base.Step();
    }

    protected override void Fire(int shot)
    {
        _isFiring = shot < Shots - 1;
        var slot = NextSlot();
        var goal = _playerTransform.GetPosition + (World.Random.InDisc() * _randomRange).At(0);
        PoolServices.SpawnBezierBullet(_bulletPrefab, slot.Position)?.Shoot(0, WayTo(slot.Position, goal));
        if (_fireEffect is not null) PoolServices.SpawnEffect(_fireEffect, slot.Position, slot.Rotation);
        AudioManager.Play2DSfx(Sound);
    }

    bool Aim() => Launcher.Aim(_rotateRig, _verticleRotateRig, _playerTransform.GetPosition, _height, _rotateSpeed);
}
