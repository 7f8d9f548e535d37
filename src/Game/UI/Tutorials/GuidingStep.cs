using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// A tutorial that leads from control to control and lets the mechanic speak. <see cref="Lead"/> reads like the list of its steps.
/// When something that it needs does not come, it ends, and the player goes on by himself.
/// </summary>
public abstract class GuidingStep : TutorialStep
{
    /// <summary>Seconds for which it waits for a screen, and for a control to come into view.</summary>
    const float ScreenPatience = 15, ControlPatience = 3;

    /// <summary>Seconds in which a new screen or tab comes to rest, and in which the dark comes and goes.</summary>
    const float RestTime = 0.4f, FadeTime = 0.5f;

    /// <summary>Canvas units between a control and its frame, and from its edge to the middle of the hand.</summary>
    const float FrameGap = 12, HandWay = 92;

    /// <summary>Canvas units that the hand needs beside a control, and half of its size.</summary>
    const float HandRoom = 150, HandReach = 85;

    /// <summary>Degrees from the right, in which the finger of the picture points.</summary>
    const float HandLean = 90;

    [Setting("Darkens what lies around the control and takes the taps that miss it.")] Panel _bg;
    [Setting("Takes taps from anywhere while the mechanic speaks.")] Button _fullscreenBtn;
    [Setting("Lies over the control to tap.")] Button _guideBtn;
    [Setting("Points at the control.")] UIRect _handTutorial;
    [Setting("Lies around the control.")] UIRect _highlightRect;
    [Setting("What the mechanic says, one after the other.")] TypeWriterDialog[] _dialogs = [];
    [Inject] protected readonly IScreenManager _screenManager;

    UIRect? _target;
    TypeWriterDialog? _speaker;
    bool _isTapped;

    public override void BeginTutorial()
    {
        base.BeginTutorial();
        _bg.Rect.Alpha = 0;
        Perform(Lead()).Forget(this);
    }

    /// <summary>From the first step to the last one, which calls <see cref="TutorialStep.OnSelfFinishTutorial"/>.</summary>
    protected abstract Task Lead();

    protected override void OnCreated()
    {
        _guideBtn.OnClick.Add(() => _isTapped = true);
        _fullscreenBtn.OnClick.Add(() => _speaker?.OnClick_HandlePrintOrSkip());
    }

    /// <summary>Lists scroll and tabs slide while it points.</summary>
    protected override void OnLate()
    {
        if (_target is { Object.IsActive: true } target) PutTo(target.CanvasArea);
    }

    /// <summary>Whatever goes wrong in a step, the player is not left in the dark.</summary>
    protected async Task Perform(Task steps)
    {
        try
        {
            await steps;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error(error, this);
            PointAt(null);
            if (_isPerforming) OnSelfFinishTutorial();
        }
    }

    /// <param name="cover">One of the covers of <see cref="CanvasTutorials"/>. Without any the player may act on the scene again.</param>
    protected void Dim(Colour cover)
    {
        _bg.Rect.Hits = cover.A > 0;
        _bg.Rect.KillTweens();
        _bg.Rect.FadeTo(cover.A, FadeTime).On(Clock.Real);
    }

    /// <summary>Lets the player act on a window that lies below.</summary>
    protected void StepAside(bool isAside) => _bg.Object.SetActive(!isAside);

    /// <summary>Once it is open and stands still.</summary>
    protected async Task<T> Screen<T>() where T : class, IScreenPresenter
    {
        if (!await Delay.Until(_screenManager.PresenterIsShowing<T>, ScreenPatience, LifeToken))
            throw new TimeoutException($"{typeof(T).Name} did not open.");
        await Rest();
        return _screenManager.GetPresenterByType<T>()!;
    }

    protected Task Rest() => Delay.RealSeconds(RestTime, LifeToken);

    /// <summary>Until the player has tapped a button, which then does what it always does.</summary>
    protected Task Tap(Button control) => Tap(control.Rect, control.Click);

    /// <summary>A control that goes away meanwhile is passed over.</summary>
    /// <param name="act">What the tap is for. The control itself does not feel it.</param>
    protected async Task Tap(UIRect control, Action act)
    {
        if (!await Delay.Until(() => control.Object.IsActive && UIRect.ScreenArea.Contains(control.Centre), ControlPatience, LifeToken))
            throw new TimeoutException($"\"{control.Object.Path}\" is not in sight.");
        HighlightGameObject(control);
        PointAt(control);
        _isTapped = false;
        await Delay.Until(() => _isTapped || !control.Object.IsActive, token: LifeToken);
        PointAt(null);
        RemoveHighlightGameObject(control);
        if (_isTapped) act();
    }

    /// <summary>Until the player has tapped through all lines.</summary>
    protected async Task Talk(int index)
    {
        var dialog = _dialogs[index];
        bool isOver = false;
        AudioManager.Play2DSfx(CanvasTutorials.NPC_HEHEY);
        dialog.Object.Show();
        dialog.OnDialogFinish.Add(() => isOver = true);
        dialog.OnClick_HandlePrintOrSkip();
        _speaker = dialog;
        _fullscreenBtn.Object.Show();
        await Delay.Until(() => isOver, token: LifeToken);
        _speaker = null;
        _fullscreenBtn.Object.Hide();
        dialog.Object.Hide();
    }

    void PointAt(UIRect? control)
    {
        _target = control;
        if (control is not null) PutTo(control.CanvasArea);
        _guideBtn.Object.SetActive(control is not null);
        _handTutorial.Object.SetActive(control is not null);
        _highlightRect.Object.SetActive(control is not null);
    }

    /// <summary>The hand comes from below or from the side: what tells about a control mostly stands above it.</summary>
    void PutTo(in Area control)
    {
        _guideBtn.Rect.Cover(control);
        _highlightRect.Cover(control.Grown(FrameGap));
        var screen = UIRect.ScreenArea;
        bool isBelow = control.Min.Y - screen.Min.Y > HandRoom, isRight = screen.Max.X - control.Max.X > HandRoom;
        var side = isBelow ? -Vector2.UnitY : isRight ? Vector2.UnitX : -Vector2.UnitX;
        var edge = control.Centre + side * control.Size / 2;
        var place = Vector2.Clamp(edge + side * HandWay, screen.Min + new Vector2(HandReach), screen.Max - new Vector2(HandReach));
        _handTutorial.Position = place.At(_handTutorial.Position.Z);
        _handTutorial.LocalRotation = Rotations.FromEuler(0, 0, Angles.FromRight(-side) - HandLean);
    }
}
