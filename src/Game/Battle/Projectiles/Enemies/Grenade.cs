namespace Drellix.Game.Battle.Projectiles;

/// <summary>The way of a grenade, whatever kind of bullet it is: it turns along a curve, lies for a moment in a growing circle, and goes off.</summary>
/// <param name="body">Turns in flight.</param>
/// <param name="range">The whole circle of the blast.</param>
/// <param name="growing">Grows up to it.</param>
sealed class Grenade(Transform bullet, Transform body, SceneObject? range, SceneObject? growing)
{
    const string Sound = "grenade_explode";

    /// <summary>Of the growing circle.</summary>
    const float LeastScale = 0.01f;

    Vector3 _spin;
    float _flown, _flownInStep, _lying;

    /// <summary>The control points of its curve.</summary>
    public Vector3[] Points { get; } = new Vector3[3];

    public bool IsFlying => _flown < 1;

    /// <param name="flownInStep">The share of the curve that it covers in a physics step.</param>
    /// <param name="spin">Degrees in a physics step.</param>
    public void Throw(float flownInStep, Vector3 spin)
    {
        _flownInStep = flownInStep;
        _spin = spin;
        _flown = 0;
        _lying = 0;
        ShowRange(false);
    }

    /// <summary>One step in the air.</summary>
    public void Fly()
    {
        _flown = MathF.Min(1, _flown + _flownInStep);
        bullet.Position = Vectors.Bezier(Points, _flown);
        body.LocalRotation *= Rotations.FromEuler(_spin);
        if (!IsFlying) ShowRange(true);
    }

    /// <summary>One step on the ground.</summary>
    /// <param name="fuse">Seconds from the landing to the blast.</param>
    /// <returns>Whether it goes off.</returns>
    public bool Lie(float fuse)
    {
        _lying += GameTime.StepLength;
        growing?.Transform.LocalScale = new Vector3(Math.Clamp(_lying / fuse, LeastScale, 1));
        return _lying >= fuse;
    }

    /// <param name="reach">World units.</param>
    public void Explode(float reach, float damage, SceneObject? effect, float effectScale)
    {
        BulletServices.DealExplodeDamage(bullet.Position, reach, damage);
        AudioManager.Play3DSfxAtPosition(Sound, bullet.Position);
        bullet.Object.World.Shakes.Short3D(0.125f, 15, 4);
        if (effect is not null) PoolServices.SpawnEffect(effect, bullet.Position, GameServices.RotIdentity, effectScale);
    }

    public void ShowRange(bool isOn)
    {
        range?.SetActive(isOn);
        growing?.SetActive(isOn);
        growing?.Transform.LocalScale = new Vector3(LeastScale);
    }
}
