/*
 * Gathers the display of the proving ground. Coins, freed prisoners and hits are reported by calls
 * from outside, while health and kills are read from the vehicle and the crowd in each frame. Bars
 * are a fixed set found at the start and lent to units that were hit; OnFrame takes them back when
 * their time is up or their unit is no longer active.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Shows what happens on the proving ground: counters, the vehicle's health, floating numbers and bars over units.</summary>
public sealed class TrialHud : Singleton<TrialHud>
{
    /// <summary>Seconds that a bar stays after a hit.</summary>
    const float BarTime = 1;

    [Setting(Required = true)] TextWidget _coins = null!;
    [Setting(Required = true)] TextWidget _prisoners = null!;
    [Setting(Required = true)] TextWidget _kills = null!;
    [Setting(Required = true)] RangeWidget _health = null!;
    [Setting("Holds the bars over units.", Required = true)] SceneObject _bars = null!;
    [Setting("Holds the numbers.", Required = true)] Transform _numbers = null!;
    [Setting(Required = true)] SceneObject _number = null!;
    [Setting(Required = true)] SceneObject _criticalNumber = null!;

    readonly TextScatter _scatter = new();
    /// <summary>
    /// These three arrays belong together: one index means the same bar in all of them. The widgets
    /// must therefore be found in the same order as the points, one for each.
    /// </summary>
    FollowPoint[] _points = [];
    RangeWidget[] _levels = [];
    float[] _ends = [];
    int _coinCount, _freed, _prisons;

    public void AddCoins(int count) => _coins.Write(_coinCount += count);

    public void AddFreed() => ShowFreed(++_freed);

    public void ShowHit(TrialUnit unit, int damage, Vector3 place, bool isCritical)
    {
        var canvas = World.Scenery.Cameras.Main!.WorldToCanvas(place).Flat();
        // A hit outside the picture gets neither a number nor a bar.
        if (!UIRect.ScreenArea.Contains(canvas)) return;
        var number = World.Pools[PoolServices.TEXT_DAMAGE_POOL].Take(isCritical ? _criticalNumber : _number, (canvas + _scatter.Next()).At(0), _numbers);
        number.GetBelow<TextWidget>()!.Write(damage, suffix: isCritical ? "!" : "");
        World.Pools[PoolServices.TEXT_DAMAGE_POOL].ReturnAfter(number, 0.7f);

        // The unit's earlier bar is used again if it has one, and its time starts anew. For a
        // fallen unit the time ends at once, so a following frame hides the bar.
        int bar = BarOf(unit.Object);
        (_points[bar].Target, _levels[bar].Value, _ends[bar]) = (unit.Object, unit.Health, World.Time.Now + (unit.IsDown ? 0 : BarTime));
        _points[bar].Object.Show();
    }

    protected override void OnStarted()
    {
        _points = [.. _bars.GetAllBelow<FollowPoint>(withInactive: true)];
        _levels = [.. _bars.GetAllBelow<RangeWidget>(withInactive: true)];
        _ends = new float[_points.Length];
        AddCoins(0);
        // The closed prisons at the start are the total behind the slash, so they are counted
        // before the first ShowFreed.
        _prisons = TrialPrison.Closed(World).Count;
        ShowFreed(0);
    }

    protected override void OnFrame()
    {
        _health.Value = TrialVehicle.Instance.Health;
        _kills.Write(TrialCrowd.Instance.Fallen);
        for (int i = 0; i < _points.Length; i++)
            if (_points[i].Target is { } target && (World.Time.Now > _ends[i] || !target.IsActive))
            {
                // Without a target the bar is free, and this branch passes over it until the next
                // hit.
                _points[i].Target = null;
                _points[i].Object.Hide();
            }
    }

    void ShowFreed(int freed)
    {
        // Written on the stack, without making a string. Text such as "3/12" has to fit into 16
        // characters.
        Span<char> text = stackalloc char[16];
        text.TryWrite($"{freed}/{_prisons}", out int length);
        _prisoners.Write(text[..length]);
    }

    /// <summary>The unit's own bar, else the one that was shown first.</summary>
    int BarOf(SceneObject unit)
    {
        // Ends of 4.2, 3.9 and 5.0 give bar 1. A bar that was never used has an end of 0 and so
        // goes before used ones. At least one bar must exist.
        int first = 0;
        for (int i = 0; i < _points.Length; i++)
        {
            if (_points[i].Target == unit) return i;
            if (_ends[i] < _ends[first]) first = i;
        }
        return first;
    }
}
