/*
 * A player bullet that fires fans of parts. ResolveRelease times the volleys, either at intervals
 * or once at the end of its life, and EndsAt may add one at the contact that ends it; all go
 * through Explode.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Sends volleys out: again and again on its way, or at its end.</summary>
public sealed class SpawnableBullet : PlayerBullet, IChecked
{
    [Setting("Bullets of a volley.")] int _noBullet = 4;
    [Setting("Degrees from one to the next.")] float _angleSplit = 20;
    [Setting("Seconds from one volley to the next.")] float _timeToExplode = 0.5f;
    [Setting("Only one volley, when its time is over.")] bool _isSpawnWhenRelease;
    [Setting("Also one where it ends at something.")] bool _isSpawnWhenTrigger;
    [Setting("With each volley.", PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting(Names = "Sound")] string _explodeSound = "";

    float _nextVolley;

    public IEnumerable<string> Check()
    {
        if (_splitBullet?.Get<SpawnedBullet>() is null) yield return "splitBullet names nothing that comes out of another bullet.";
        if (_timeToExplode <= 0) yield return $"timeToExplode is {_timeToExplode}; it is above 0.";
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _nextVolley = _timeToExplode;
    }

    protected override bool ResolveRelease()
    {
        // Before the base call, which may release the bullet whose place and angle the volley
        // needs.
        if (_isSpawnWhenRelease && _selfTimeCount >= AutoReleaseTime) Explode(null);
        if (!_isSpawnWhenRelease && _selfTimeCount >= _nextVolley)
        {
            // Moved on from the planned moment, not from the clock, so late steps do not delay the
            // later volleys.
            _nextVolley += _timeToExplode;
            Explode(null);
        }
        return base.ResolveRelease();
    }

    protected override bool EndsAt(Collider collider)
    {
        bool ends = base.EndsAt(collider);
        // The answer is also a trigger: asking twice for one contact would fire two volleys.
        if (ends && _isSpawnWhenTrigger) Explode(collider);
        return ends;
    }

    /// <param name="except">Where it ended: its parts leave that one alone.</param>
    void Explode(Collider? except)
    {
        if (_explodeSound.Length > 0) AudioManager.Play2DSfx(_explodeSound);
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        for (int i = 0; i < _noBullet; i++)
        {
            // The fan is centred on the bullet's own angle: 4 parts at 20 degrees leave at -30,
            // -10, 10 and 30.
            var part = Send(_splitBullet!, Transform.Position, MAngle + _angleSplit * (i - (_noBullet - 1) / 2f)) as SpawnedBullet;
            // Null for timed volleys, whose parts then have no collider to spare.
            part?.SetExceptCollider(except);
        }
    }
}
