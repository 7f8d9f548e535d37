namespace Drellix.Game.Battle.Actions;

// What animations and other events of a boss switch.

/// <summary>Shakes the picture.</summary>
public sealed class ShakeCamOnInvoke : Component
{
    [Setting] float _strength = 0.22f;
    [Setting("Swings a second.")] float _freq = 15;
    [Setting("Swings.")] int _numBounces = 1;
    [Setting("Also whenever it is switched on.")] bool _autoPlayOnEnable;
    [Setting("Seconds before it.")] float _delayInvokeTime;

    public void Shake_Short3D()
    {
        if (_delayInvokeTime <= 0) Shake();
        else Later(Wait.Seconds(_delayInvokeTime), Shake);
    }

    protected override void OnEnabled()
    {
        if (_autoPlayOnEnable) Shake_Short3D();
    }

    void Shake() => World.Shakes.Short3D(_strength, _freq, _numBounces);
}

/// <summary>Hides something some time after this was shown.</summary>
public sealed class AutoDisableObject : Component
{
    [Setting] SceneObject _target;
    [Setting("Seconds.")] float _enableDuration;

    protected override void OnEnabled() => Later(Wait.Seconds(_enableDuration), _target.Hide);
}

public sealed class ToggleActiveOnAnimationEvent : Component
{
    [Setting] SceneObject _targetToggle;

    public void ChangeToggleTrue() => _targetToggle.Show();

    public void ChangeToggleFalse() => _targetToggle.Hide();
}

/// <summary>Passes two moments of an animation on.</summary>
public sealed class InvokeOnAnimationEvent : Component
{
    [Setting] Calls _event1 = new();
    [Setting] Calls _event2 = new();

    public void TriggerFirstEvent() => _event1.Run();

    public void TriggerSecondEvent() => _event2.Run();
}

/// <summary>Takes all that stands over the battle off the picture, and brings it back.</summary>
public sealed class ToggleRootUI : Component
{
    [Setting("The scene's own without one.")] SceneObject? _rootUI;

    public void Toggle_On() => _rootUI?.Show();

    public void Toggle_Off() => _rootUI?.Hide();

    protected override void OnStarted() => _rootUI ??= World.Scenes.FindFirst<RootUICanvas>(withInactive: true)?.Object;
}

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
