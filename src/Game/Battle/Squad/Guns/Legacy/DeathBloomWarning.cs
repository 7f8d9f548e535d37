namespace Drellix.Game.Battle.Squad;

/// <summary>Shows where a gun aims: while it has a target, but not right after a shot.</summary>
public sealed class DeathBloomWarning : Component
{
    /// <summary>Seconds.</summary>
    const float AfterShot = 0.5f;

    [Setting] PlayerGun _playerGun;
    [Setting] SceneObject _warningFX;

    float _hidden;

    /// <summary>With each shot.</summary>
    public void ShowAimRay() => _hidden = AfterShot;

    protected override void OnStep()
    {
        _hidden -= GameTime.StepLength;
        _warningFX.SetActive(_hidden <= 0 && _playerGun.HasTarget);
    }
}
