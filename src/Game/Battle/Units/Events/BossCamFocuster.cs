namespace Drellix.Game.Battle.Units;

/// <summary>Goes close to a boss with a camera of its own, and back to the battle.</summary>
public sealed class BossCamFocuster : Component
{
    static readonly int _focusTrigger = Animator.IdOf("Focus");

    [Setting] Animator? _subCamAnimator;
    [Setting("The close one.")] Camera _subCam;

    Camera? _mainCam;

    public void ShowTransition() => _subCamAnimator?.SetTrigger(_focusTrigger);

    public void Focus()
    {
        _mainCam ??= World.Scenery.Cameras.Main;
        _subCam.Enabled = true;
        _mainCam?.Enabled = false;
    }

    public void LostFocus()
    {
        _mainCam?.Enabled = true;
        _subCam.Enabled = false;
    }
}
