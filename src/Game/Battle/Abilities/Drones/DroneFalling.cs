namespace Drellix.Game.Battle.Abilities;

/// <summary>The drone falls out of the air when the squad has no vehicle left.</summary>
public sealed class DroneFalling : Component
{
    /// <summary>World units a second, squared.</summary>
    const float HalfGravity = 4.905f, Weight = 0.7f;

    [Setting(PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting("Size of the blast.")] float _scaleFactor = 1;
    [Setting] BaseDrone _drone;
    [Setting("Of the drone's model.")] Animator _animator;

    /// <summary>When it left the field, in seconds.</summary>
    float _leftAt;

    protected override void OnStarted() => Listen<PlayerNoMoreSignal>(FallDown);

    protected override void OnDisabled() => _leftAt = World.Time.Now;

    /// <summary>It has just left the field with its vehicle: it is seen once more. Those of other vehicles stay away.</summary>
    public void FallDown()
    {
        if (!Object.IsActive && _leftAt < World.Time.Now) return;
        Object.Show();
        _drone.ForceStopAction();
        _animator.Enabled = false;
        StartRoutine(Fall());
    }

    IEnumerator<Wait> Fall()
    {
        var start = Transform.Position;
        var spin = new Vector3(0.02f, 4, 2);
        for (float time = 0; Transform.Position.Z < 0; time += GameTime.StepLength)
        {
            spin += new Vector3(0, 0.08f, 0.04f);
            Transform.Position = start + Vector3.UnitZ * (Weight * HalfGravity * time * time);
            Transform.LocalEuler += spin;
            yield return Wait.Step;
        }
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, Transform.Position.WithZ(0), GameServices.RotIdentity, _scaleFactor);
        Transform.LocalRotation = Quaternion.Identity;
        _animator.Enabled = true;
        Object.Hide();
    }
}
