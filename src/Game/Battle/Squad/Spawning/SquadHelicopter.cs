using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Squad;

/// <summary>Brings the first vehicle of the squad to its place, sets it down and flies off.</summary>
public sealed class SquadHelicopter : Component
{
    const string FlightSound = "helicopter_idle";

    /// <summary>Seconds before it comes into view, and from its arrival to its descent.</summary>
    const float Delay = 0.25f;

    /// <summary>How high its load hangs over the ground as it lets go, in world units.</summary>
    const float ReleaseHeight = 2;

    /// <summary>How far its nose rises as it brakes, and sinks as it leaves, in degrees.</summary>
    const float Braking = -16, Leaving = 20;

    /// <summary>What is left of its ropes once they are wound up.</summary>
    const float ShortRopes = 0.1f;

    [Setting("Where it comes from, seen from the landing place.")] Vector3 _from = new(0, -26, -5);
    [Setting("Where it leaves to.")] Vector3 _to = new(-24, 4, -8);
    [Setting("Seconds on its way out.")] float _leaveTime = 0.8f;
    [Setting("The part that turns into its way.")] Transform _craft;
    [Setting("The part of it that leans.")] Transform _body;
    [Setting("They are wound up when it has let go.")] Transform _ropes;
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
        _body.LocalEuler = new Vector3(Braking, 0, 0);
        yield return Wait.Seconds(Delay);
        Transform.MoveLocalTo(new Vector3(0, 0, _from.Z), duration);
        _body.TurnTo(default, duration + Delay).WithEase(Ease.InQuad);
        _craft.TurnTo(new Vector3(0, 0, Angles.FromUp(_to.Flat())), duration + Delay).WithEase(Ease.InOutQuad);
        yield return Wait.Seconds(duration + Delay);
        var ground = Transform.Position.WithZ(0);
        if (_landingEffect is not null) _dust = PoolServices.SpawnEffect(_landingEffect, ground, GameServices.RotIdentity).Object.Get<Particles>();
        Transform.MoveLocalTo(new Vector3(0, 0, -ReleaseHeight), duration / 4);
        yield return Wait.Seconds(duration / 4);
        _load?.Object.Hide();
        if (_touchdownEffect is not null) PoolServices.SpawnEffect(_touchdownEffect, ground, GameServices.RotIdentity);
        StartRoutine(Leave(duration / 4));
    }

    /// <summary>It rises sideways, so that one soon sees again what lies ahead of the squad.</summary>
    IEnumerator<Wait> Leave(float climbTime)
    {
        float away = climbTime + Delay + _leaveTime;
        _ropes.ScaleTo(Axis.Y, ShortRopes, climbTime);
        _body.TurnTo(new Vector3(Leaving, 0, 0), climbTime + Delay);
        Transform.MoveLocalTo(Axis.Z, _from.Z, climbTime);
        Transform.MoveLocalTo(Axis.X, _to.X, away).WithEase(Ease.InQuad);
        Transform.MoveLocalTo(Axis.Y, _to.Y, away).WithEase(Ease.InQuad);
        yield return Wait.Seconds(climbTime + Delay);
        _dust?.Stop();
        Transform.MoveLocalTo(Axis.Z, _to.Z, _leaveTime);
        yield return Wait.Seconds(_leaveTime);
        Object.Hide();
    }
}
