using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>A vehicle that comes into view turns its gun to both sides. What has none stands still.</summary>
public sealed class LooksAroundWithGun : Component
{
    const string Turret = "Turret";

    [Setting("Part of the model that is there when all of it is.")] BaseAttacher _model;
    [Setting("Degrees to each side.")] float _angle = 24;
    [Setting("Seconds from the middle to a side.")] float _time = 0.45f;

    protected override void OnEnabled() => StartRoutine(LookAround());

    IEnumerator<Wait> LookAround()
    {
        yield return Wait.Until(() => _model.IsAttached);
        if (Transform.FindDeep(Turret) is not { } turret) yield break;
        foreach (float angle in (float[])[_angle, -_angle, 0])
            yield return Wait.For(turret.SpinTo(new Vector3(0, angle, 0), angle < 0 ? 2 * _time : _time).WithEase(Ease.InOutQuad));
    }
}
