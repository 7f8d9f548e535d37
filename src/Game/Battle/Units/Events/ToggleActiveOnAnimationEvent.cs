/*
 * Shows or hides one set object through two methods without parameters.
 */
namespace Drellix.Game.Battle.Units;

public sealed class ToggleActiveOnAnimationEvent : Component
{
    [Setting] SceneObject _targetToggle;

    public void ChangeToggleTrue() => _targetToggle.Show();

    public void ChangeToggleFalse() => _targetToggle.Hide();
}
