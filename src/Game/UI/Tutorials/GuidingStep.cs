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

    /// <summary>Seconds for which one sees where the hand presses.</summary>
    const float PressTime = 0.6f;

    /// <summary>Canvas units between a control and its frame, and from its edge to the middle of the hand.</summary>
    const float FrameGap = 12, HandWay = 92;

    /// <summary>Canvas units between a frame and what is only spoken of: its letters may stand where a control has its cut corner.</summary>
    const float WideFrameGap = 20;

    /// <summary>Canvas units by which a frame breathes outwards, and the narrowest gaps around plates and bare letters that others stand close to.</summary>
    const float Breath = 7, LeastGap = 2, LeastTextGap = 17;

    /// <summary>Canvas units that a frame keeps from the edge of the screen, however large what lies in it is.</summary>
    const float ScreenGap = 16;

    /// <summary>Canvas units that the hand needs beside a control, and half of its size.</summary>
    const float HandRoom = 150, HandReach = 85;

    /// <summary>From this width on, the hand lies on the right end of a control that leaves it no room beside.</summary>
    const float WideControl = 600;

    /// <summary>
    /// Canvas units between a dialog and the lower edge, or the upper one with the title of the screen, and what it needs there with the head
    /// that looks over its box.
    /// </summary>
    const float DialogBelow = 24, DialogAbove = 190, DialogRoom = 350;

    /// <summary>How far the head reaches to the right, in canvas units.</summary>
    const float HeadWidth = 242;

    /// <summary>Canvas units between a frame and the dialog over it.</summary>
    const float DialogGap = 20;

    /// <summary>Degrees from the right, in which the finger of the picture points.</summary>
    const float HandLean = 90;

    [Setting("Darkens what lies around the control and takes the taps that miss it.")] Panel _bg;
    [Setting("Takes taps from anywhere while the mechanic speaks.")] Button _fullscreenBtn;
    [Setting("Lies over the control to tap.")] Button _guideBtn;
    [Setting("Points at the control.")] UIRect _handTutorial;
    [Setting("Lies around the control.")] UIRect _highlightRect;
    [Setting("Hides what the lower edge of a dialog would cut, where the dialog stands at the foot of the screen.")] UIRect _foot;
    [Setting("What the mechanic says, one after the other.")] TypeWriterDialog[] _dialogs = [];
    [Inject] protected readonly IScreenManager _screenManager;

    UIRect? _target;
    TypeWriterDialog? _speaker;
    float _gap = DialogGap;
    bool _isToTap, _isTapped;

    /// <summary>Another scene is on its way, and the screens of this one are gone before it.</summary>
    bool _isSceneOver;

    /// <summary>The mechanic's voice before the first line of a dialog.</summary>
    protected virtual string Greeting => CanvasTutorials.NPC_HEHEY;

    public override void BeginTutorial()
    {
        base.BeginTutorial();
        Listen<StartLoadingNewSceneSignal>(() => _isSceneOver = true);
        _bg.Rect.Alpha = 0;
        Perform(Lead()).Forget(this);
    }

    /// <summary>From the first step to the last one, which calls <see cref="TutorialStep.OnSelfFinishTutorial"/>.</summary>
    protected abstract Task Lead();

    protected override void OnCreated()
    {
        _guideBtn.OnClick.Add(() => _isTapped = true);
        _fullscreenBtn.OnClick.Add(GoOn);
    }

    /// <summary>Lists scroll and tabs slide while it points.</summary>
    protected override void OnLate()
    {
        if (_target is { Object.IsActive: true } target) PutTo(target.CanvasArea);
    }

    /// <summary>Whatever goes wrong in a step, the player is not left in the dark. A lesson that is cut short by a change of scene comes again.</summary>
    protected async Task Perform(Task steps)
    {
        try
        {
            await steps;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            if (_isSceneOver) return;
            Log.Error(error, this);
            if (_isPerforming) OnSelfFinishTutorial();
        }
    }

    protected override void OnSelfFinishTutorial()
    {
        PointAt(null);
        Hush();
        _fullscreenBtn.Object.Hide();
        base.OnSelfFinishTutorial();
    }

    /// <param name="cover">One of the covers of <see cref="CanvasTutorials"/>. Without any the player may act on the scene again.</param>
    protected void Dim(Colour cover) => Dim(cover, takesTaps: cover.A > 0);

    /// <summary>Lets one see what happens behind the dark. Taps still go nowhere.</summary>
    protected void Uncover() => Dim(CanvasTutorials.NO_HOVER, takesTaps: true);

    void Dim(Colour cover, bool takesTaps)
    {
        _bg.Rect.Hits = takesTaps;
        _bg.Rect.KillTweens();
        _bg.Rect.FadeTo(cover.A, FadeTime).On(Clock.Real);
    }

    /// <summary>Lets the player act on a window that lies below.</summary>
    protected void StepAside(bool isAside)
    {
        Hush();
        _bg.Object.SetActive(!isAside);
    }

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

    /// <summary>A control that the player knows is pressed for him, unless he is faster.</summary>
    protected Task Press(UIRect control, Action act) => Tap(control, act, PressTime);

    /// <summary>A control that goes away meanwhile is passed over.</summary>
    /// <param name="act">What the tap is for. The control itself does not feel it.</param>
    /// <param name="patience">Seconds after which it happens by itself.</param>
    protected async Task Tap(UIRect control, Action act, float patience = float.PositiveInfinity)
    {
        if (!await Delay.Until(() => control.Object.IsActive && UIRect.ScreenArea.Contains(control.Centre), ControlPatience, LifeToken))
            throw new TimeoutException($"\"{control.Object.Path}\" is not in sight.");
        PointAt(control, isToTap: true);
        _isTapped = false;
        await Delay.Until(() => _isTapped || !control.Object.IsActive, patience, LifeToken);
        PointAt(null);
        Hush();
        if (_isTapped || control.Object.IsActive) act();
    }

    /// <summary>Until the player has tapped through all lines that are left of a dialog.</summary>
    protected Task Talk(int index) => Talk(index, int.MaxValue);

    /// <summary>Until the player has tapped through the next lines of a dialog.</summary>
    /// <param name="about">What they speak of.</param>
    /// <param name="gap">Canvas units between its frame and a dialog over it.</param>
    protected async Task Talk(int index, int lines, UIRect? about = null, float gap = DialogGap)
    {
        var dialog = Speaker(index);
        _gap = gap;
        PointAt(about);
        _fullscreenBtn.Object.Show();
        for (int i = 0; i < lines && !dialog.IsDialogEmptyLines; i++)
        {
            _isTapped = false;
            dialog.ShowScript();
            await Delay.Until(() => _isTapped, token: LifeToken);
        }
        _fullscreenBtn.Object.Hide();
        PointAt(null);
        if (dialog.IsDialogEmptyLines) Hush();
    }

    /// <summary>Begins the next line of a dialog, which stays until the player has tapped what it asks for.</summary>
    protected void Ask(int index) => Speaker(index).ShowScript();

    /// <summary>Brings a dialog into view, still without a word.</summary>
    protected TypeWriterDialog Speaker(int index)
    {
        var dialog = _dialogs[index];
        if (dialog == _speaker) return dialog;
        Hush();
        _speaker = dialog;
        dialog.Object.Show();
        PlaceSpeaker(isBelow: true, DialogBelow);
        if (dialog.LinePassed == 0) AudioManager.Play2DSfx(Greeting);
        return dialog;
    }

    void Hush()
    {
        _speaker?.Object.Hide();
        _speaker = null;
        _foot.Object.Hide();
    }

    /// <summary>The first tap shows the rest of a line, the next one goes on.</summary>
    void GoOn()
    {
        if (_speaker is { IsTyping: true }) _speaker.OnClick_HandlePrintOrSkip();
        else _isTapped = true;
    }

    /// <summary>Lifts it above the dark, into a frame.</summary>
    void PointAt(UIRect? control, bool isToTap = false)
    {
        if (_target is { } before) RemoveHighlightGameObject(before);
        (_target, _isToTap) = (control, isToTap);
        if (control is not null)
        {
            HighlightGameObject(control);
            PutTo(control.CanvasArea);
        }
        _highlightRect.Object.SetActive(control is not null);
        _guideBtn.Object.SetActive(isToTap);
        _handTutorial.Object.SetActive(isToTap);
    }

    void PutTo(in Area control)
    {
        var screen = UIRect.ScreenArea;
        _guideBtn.Rect.Cover(control);
        var frame = control.Grown(GapAround(_target!, control)).Within(screen.Grown(-ScreenGap));
        _highlightRect.Cover(frame);
        var (side, way) = ChooseHandPlace(control, screen);
        var place = control.Centre + side * (control.Size / 2 + new Vector2(way));
        _handTutorial.Position = Vector2.Clamp(place, screen.Min + new Vector2(HandReach), screen.Max - new Vector2(HandReach)).At(_handTutorial.Position.Z);
        _handTutorial.LocalRotation = Rotations.FromEuler(0, 0, Angles.FromRight(-side) - HandLean);
        PlaceSpeaker(frame, screen);
    }

    /// <summary>The frame keeps off what stands beside the control, as far as it doesn't cut letters of the control itself.</summary>
    float GapAround(UIRect target, in Area control)
    {
        float gap = _isToTap ? FrameGap : WideFrameGap, least = IsPlate(target) || target.Children.Any(IsPlate) ? LeastGap : MathF.Min(gap, LeastTextGap);
        // Cells and tabs are filled by a button.
        var cell = target;
        while (cell.Parent is UIRect parent && parent.CanvasArea.Within(control.Grown(WideFrameGap)) == parent.CanvasArea) cell = parent;
        foreach (var child in cell.Parent?.Children ?? [])
        {
            if (child == cell || child is not UIRect { Object.IsActive: true } other || other.CanvasArea.Touches(control)) continue;
            var area = other.CanvasArea;
            var apart = Vector2.Max(area.Min - control.Max, control.Min - area.Max);
            gap = MathF.Min(gap, MathF.Max(MathF.Max(apart.X, apart.Y) - Breath, least));
        }
        return gap;
    }

    static bool IsPlate(Transform part) => part is UIRect { Widget: { } widget } && widget.Look.Plate.Face.IsVisible;

    /// <summary>
    /// The hand comes from a side where there is room for it, last of all from above: what tells about a control mostly stands there. It lies on the
    /// right end of a wide one, beside its label.
    /// </summary>
    static (Vector2 Side, float Way) ChooseHandPlace(in Area control, in Area screen)
    {
        if (screen.Max.X - control.Max.X > HandRoom) return (Vector2.UnitX, HandWay);
        if (control.Min.Y - screen.Min.Y > HandRoom) return (-Vector2.UnitY, HandWay);
        if (control.Min.X - screen.Min.X > HandRoom) return (-Vector2.UnitX, HandWay);
        return control.Width >= WideControl ? (Vector2.UnitX, -HandReach) : (Vector2.UnitY, HandWay);
    }

    /// <summary>
    /// Nobody speaks before what he speaks of: he stands at the lower edge, over the frame, or at the upper edge, since what tells about a control
    /// to tap mostly stands over it. Beside his head there is room for a frame that his box alone leaves free.
    /// </summary>
    void PlaceSpeaker(in Area frame, in Area screen)
    {
        float below = frame.Min.Y - screen.Min.Y, above = screen.Max.Y - frame.Max.Y;
        bool isBesideHead = frame.Min.X - screen.Min.X >= HeadWidth;
        bool isFree = below >= DialogRoom || (!_isToTap && isBesideHead && below >= DialogBelow + _speaker?.BoxHeight);
        if (isFree) PlaceSpeaker(isBelow: true, DialogBelow);
        else if (!_isToTap && above >= DialogRoom) PlaceSpeaker(isBelow: true, frame.Max.Y - screen.Min.Y + _gap);
        else PlaceSpeaker(below >= above, below >= above ? DialogBelow : -DialogAbove);
    }

    void PlaceSpeaker(bool isBelow, float height)
    {
        if (_speaker?.Transform is not UIRect dialog) return;
        dialog.Anchor = new Anchor(new Vector2(0.5f, isBelow ? 0 : 1));
        dialog.AnchoredPosition = new Vector2(0, height);
        _foot.Object.SetActive(isBelow && height <= DialogBelow);
    }
}
