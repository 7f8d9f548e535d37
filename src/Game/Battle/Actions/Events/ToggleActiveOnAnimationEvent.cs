/*
 * Shows or hides one set object through two public methods without arguments.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class ToggleActiveOnAnimationEvent : Component
{
    [Setting] SceneObject _targetToggle;

    public void ChangeToggleTrue() => _targetToggle.Show();

    public void ChangeToggleFalse() => _targetToggle.Hide();
}
