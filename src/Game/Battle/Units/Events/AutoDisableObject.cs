namespace Drellix.Game.Battle.Units;

/// <summary>Hides something some time after this was shown.</summary>
public sealed class AutoDisableObject : Component
{
    [Setting] SceneObject _target;
    [Setting("Seconds.")] float _enableDuration;

    protected override void OnEnabled() => Later(Wait.Seconds(_enableDuration), _target.Hide);
}
