/*
 * Turns its own object without end and lets swipes turn it further, steered by two signals.
 * SwipePreview adds to the rotation, while ChangeRotatePreviewState stops the spin or starts it
 * anew through Play.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>A pedestal that turns by itself, and with the finger.</summary>
public sealed class RotatePedestal : Component
{
    /// <summary>Seconds of a full turn, and before it begins.</summary>
    const float TurnTime = 20, Delay = 1;

    [Setting("Degrees for each canvas unit of a swipe.")] float _swipeSpeed = 0.16f;
    [Setting("Angles in degrees.")] Vector3 _defaultRotation;

    [Inject] readonly SignalBus _signalBus;

    TweenRun _rotationAnim;

    public void Play()
    {
        // Ends the former spin first, else two would turn the object at once.
        Stop();
        _rotationAnim = Transform.SpinBy(new Vector3(0, 360, 0), TurnTime).After(Delay).WithEase(Ease.Linear).Loop(-1, LoopKind.Incremental);
    }

    public void Stop() => _rotationAnim.Kill();

    /// <summary>
    /// Leaves the pedestal still until Play is called.
    /// </summary>
    public void ResetToDefaultRotation()
    {
        Stop();
        Transform.LocalEuler = _defaultRotation;
    }

    protected override void OnStarted()
    {
        _signalBus.Subscribe<SwipePreview>(Rotate);
        _signalBus.Subscribe<ChangeRotatePreviewState>(ChangeState);
        Play();
    }

    /// <summary>
    /// At 0.16, a swipe of 50 units turns it by -8 degrees.
    /// </summary>
    void Rotate(SwipePreview signal) => Transform.LocalRotation *= Rotations.FromEuler(0, -signal.force * _swipeSpeed, 0);

    void ChangeState(ChangeRotatePreviewState signal)
    {
        if (signal.isRotate) Play();
        else Stop();
    }
}
