using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Squad;

/// <summary>Brings the first vehicle of the squad to its place, sets it down and flies off.</summary>
public sealed class SquadHelicopter : Component
{
    const string FlightSound = "helicopter_idle";

    /// <summary>Seconds before it comes into view, and from its arrival to its descent.</summary>
    const float Delay = 0.25f;

    /// <summary>How high it stands over the ground as it lets go, in world units.</summary>
    const float ReleaseHeight = 2;

    [Setting("Where it comes from, seen from the landing place.")] Vector3 _from = new(0, -26, -9);
    [Setting("Where it leaves to.")] Vector3 _to = new(14, 30, -14);
    [Setting("Seconds on its way out.")] float _leaveTime = 1.6f;
    [Setting("What hangs below it.")] Mesh? _load;
    [Setting("Dust below its rotors.")] SceneObject? _landingEffect;
    [Setting("The moment of the touchdown.", PlaysOnce = true)] SceneObject? _touchdownEffect;

    Particles? _dust;

    /// <param name="body">Template of the model that it brings.</param>
    public void Carry(SceneObject body) => _load?.Of = body;

    /// <summary>A routine that ends at the touchdown. The helicopter leaves by itself.</summary>
    /// <param name="duration">Seconds of the way in.</param>
    public IEnumerator<Wait> Bring(float duration)
    {
        AudioManager.Play2DSfx(FlightSound);
        Transform.LocalPosition = _from;
        yield return Wait.Seconds(Delay);
        Transform.MoveLocalTo(new Vector3(0, 0, _from.Z), duration);
        yield return Wait.Seconds(duration + Delay);
        var ground = Transform.Position.WithZ(0);
        if (_landingEffect is not null) _dust = PoolServices.SpawnEffect(_landingEffect, ground, GameServices.RotIdentity).Object.Get<Particles>();
        Transform.MoveLocalTo(new Vector3(0, 0, -ReleaseHeight), duration / 4);
        yield return Wait.Seconds(duration / 4);
        _load?.Object.Hide();
        if (_touchdownEffect is not null) PoolServices.SpawnEffect(_touchdownEffect, ground, GameServices.RotIdentity);
        StartRoutine(Leave(duration / 4));
    }

    IEnumerator<Wait> Leave(float climbTime)
    {
        Transform.MoveLocalTo(new Vector3(0, 0, _from.Z), climbTime);
        yield return Wait.Seconds(climbTime + Delay);
        _dust?.Stop();
        Transform.MoveLocalTo(_to, _leaveTime);
        yield return Wait.Seconds(_leaveTime);
        Object.Hide();
    }
}
