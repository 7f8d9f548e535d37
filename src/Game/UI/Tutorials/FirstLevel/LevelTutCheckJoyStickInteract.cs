namespace Drellix.Game.UI.Tutorials;

/// <summary>A hand shows how to use the stick, for as long as nobody does.</summary>
public sealed class LevelTutCheckJoyStickInteract : Component
{
    /// <summary>Canvas units from its rest at which the handle counts as moved.</summary>
    const float LeastWay = 0.01f;

    /// <summary>From this lesson on everybody knows.</summary>
    const int LessonOfGun = 2;

    [Setting] TutorialLevelTutStep _runningTut;
    [Setting] SceneObject _guideControlHand;
    [Setting("The part of the stick that thumb and keys move.")] UIRect _joystickTrans;

    Vector2 _primalPos;

    public bool IsInteracting { get; private set; }

    protected override void OnCreated() => _primalPos = _joystickTrans.AnchoredPosition;

    protected override void OnStep()
    {
        IsInteracting = _runningTut.State >= LessonOfGun || Vector2.Distance(_joystickTrans.AnchoredPosition, _primalPos) > LeastWay;
        bool isShown = !IsInteracting && _joystickTrans.Object.IsActive;
        if (_guideControlHand.IsSwitchedOn != isShown) _guideControlHand.SetActive(isShown);
    }
}
