/*
 * Gives each registered target a pooled sign and places it anew in every late step. OnLate first
 * collects in _taken the places on the frame that must stay free, then goes through _targets in
 * the order in which they were added. Place puts a sign on the target, on a clamped point or, as
 * an arrow, on the frame, where Settle adds it to _taken for the arrows that follow. A level state
 * other than Started or StartedBossFight releases and forgets the targets.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Shows the way to what lies out of sight. Near a boss nothing else counts.</summary>
public sealed class OffScreenIndicator : Singleton<OffScreenIndicator>
{
    /// <summary>Canvas units between two signs, with room for the text of one.</summary>
    const float Distance = 126;

    [Setting("The share of the picture within which signs stand.")] float _screenBoundOffset = 0.9f;
    [Setting("What is left free besides, in canvas units.")] Vector2 _offsetValue;
    [Setting("What is left free below, where the stick and the buttons are, in canvas units.")] float _controls;
    [Setting("How many signs would have room in what stays free in the middle above, where one looks through a gate.")] int _freeAbove;
    [Setting("Canvas units at the upper edge in which nothing counts as seen, for a plate lies over it.")] float _coveredAbove;
    [Setting("Canvas units at the lower edge in which nothing counts as seen, for the controls lie over it.")] float _coveredBelow = 276;
    [Setting("Canvas units at the left and right edges in which nothing counts as seen, for half of it is cut off.")] float _coveredBeside;
    [Setting("A plate at the upper edge: while it is shown, signs stand below it.")] UIRect? _plate;
    [Setting("One for each kind of sign.")] SceneObject[] _pools = [];
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _squad;

    readonly List<IndicatorTarget> _targets = [];
    /// <summary>
    /// Signs stay in this list after their release, inactive, so that GetPooledObject can hand them
    /// out again.
    /// </summary>
    readonly List<Indicator> _pooledObjects = [];

    /// <summary>How far along the frame signs stand in this frame.</summary>
    readonly List<float> _taken = [];
    SignFrame _wholeFrame, _frame;
    Area _squadArea;

    public void Add(IndicatorTarget target)
    {
        if (!_targets.Contains(target)) _targets.Add(target);
    }

    public void Remove(IndicatorTarget target)
    {
        // Hides the sign and lets go of it, which makes it idle for other targets with the same
        // id.
        Release(target);
        _targets.Remove(target);
    }

    /// <summary>Adds what the signs cover now.</summary>
    public void AddSigns(List<Area> areas)
    {
        foreach (var sign in _pooledObjects)
            if (sign.Active) areas.Add(sign.Area);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Half the screen is scaled first and cut by the offset afterwards: a half height of 1000
        // with 0.9 and an offset of 50 leaves 850 above, and _controls less than that below.
        var bounds = UIRect.Screen / 2 * _screenBoundOffset - _offsetValue;
        _wholeFrame = new SignFrame(bounds.X, bounds.Y, bounds.Y - _controls);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    protected override void OnLate()
    {
        if (World.Scenery.Cameras.Main is not { } camera) return;
        _taken.Clear();
        _frame = _plate is { Object.IsActive: true } ? _wholeFrame.Under(_plate.CanvasArea) : _wholeFrame;
        // Reserved places must be in _taken before the first target is placed, since Settle only
        // keeps away from what it finds there.
        _frame.KeepFree(_freeAbove, _taken, Distance);
        foreach (var part in World.Part<List<KeepsSignsAway>>()) _frame.KeepFree(part.Area, _taken, Distance);
        _squadArea = OwnHealthPlace.SquadWithBar(_squad.Squad, camera);
        foreach (var target in _targets)
        {
            // Stays null if no template has this id; the target is then skipped and the search
            // runs again in the next frame.
            target.Indicator ??= GetPooledObject(target.IndicatorId);
            if (target.Indicator is { } indicator) Place(target, indicator, camera);
        }
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is LevelState.Started or LevelState.StartedBossFight) return;
        foreach (var target in _targets) Release(target);
        _targets.Clear();
    }

    void Place(IndicatorTarget target, Indicator indicator, Camera camera)
    {
        var point = camera.WorldToCanvas(target.Transform.Position);
        // A point on the canvas still counts as out of sight while it lies in a covered margin.
        // IsBossSeen overrules both tests.
        bool isVisible = (OffScreenIndicatorCore.IsTargetVisible(point) && IsUncovered(point)) || target.IsBossSeen(camera);
        // The order decides: ShowAtTopOrBottom beats OnlyShowWithinScreenHeight, and visibility
        // matters only to targets with neither.
        if (target.ShowAtTopOrBottom) Show(target, indicator, OffScreenIndicatorCore.KeepOnScreen(point));
        else if (target.OnlyShowWithinScreenHeight)
        {
            if (OffScreenIndicatorCore.IsTargetVisibleWithinHeight(point)) Show(target, indicator, OffScreenIndicatorCore.KeepWithinWidth(point));
            else indicator.Activate(false);
        }
        else if (isVisible)
        {
            if (target.NeedBoxIndicator || !target.NeedArrowIndicator) Show(target, indicator, point.Flat());
            else indicator.Activate(false);
        }
        else if (target.NeedArrowIndicator)
        {
            // The angle comes from the true way to the target. Settle and Beside move only the
            // place afterwards, so a sign pushed aside keeps that angle.
            var (place, angle) = OffScreenIndicatorCore.GetArrowIndicatorPositionAndAngle(point, _frame);
            indicator.Rotate(angle);
            Show(target, indicator, SignFrame.Beside(_squadArea, _frame.Settle(place, _taken, Distance)));
        }
        else indicator.Activate(false);
    }

    bool IsUncovered(Vector3 point)
    {
        var edge = UIRect.Screen / 2;
        // Points count from the middle of the canvas, upwards positive: with a half height of 1000
        // and 276 covered below, y must be above -724.
        return point.Y < edge.Y - _coveredAbove && point.Y > _coveredBelow - edge.Y && MathF.Abs(point.X) < edge.X - _coveredBeside;
    }

    static void Show(IndicatorTarget target, Indicator indicator, Vector2 place)
    {
        indicator.Activate(true);
        indicator.SetPosition(place);
        if (target.NeedDistanceText) indicator.SetDistanceText(target.GetDistanceFromPlayer);
    }

    static void Release(IndicatorTarget target)
    {
        target.Indicator?.Activate(false);
        target.Indicator = null;
    }

    /// <summary>One that nobody uses, else a new one.</summary>
    Indicator? GetPooledObject(int id)
    {
        foreach (var idle in _pooledObjects)
            if (idle.Id == id && !_targets.Exists(target => target.Indicator == idle)) return idle;
        if (Array.Find(_pools, template => template.Get<Indicator>()?.Id == id) is not { } wanted) return null;
        var made = World.Content.Make(wanted, Transform).Get<Indicator>()!;
        _pooledObjects.Add(made);
        return made;
    }
}
