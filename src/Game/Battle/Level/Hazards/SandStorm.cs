/*
 * Runs one storm through its stages: the squad's first entry calls Begin, the end of the slide
 * calls Arrive, and OnStep calls End when the time is up. _activated covers the span from Begin to
 * End, _isHere only the part after arrival, and sight is cut only in the latter. Enemies get their
 * ranges by signals sent to each of them, the squad by one signal on the bus, with _blindsSquad
 * telling which storms hold it.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>The side from which something comes.</summary>
public enum Direction { Top, Down, Left, Right }

/// <summary>
/// Blows in from the side when the squad first comes, and away after a while. Whoever is in it sees less far, friend and foe.
/// </summary>
public sealed class SandStorm : AHazardGround
{
    const string Sound = "sand_storm";

    [Setting("Top and Right: from the left to the right; the others the other way.")] Direction _direction;
    [Setting("Seconds.")] float _duration = 15;
    [Setting("Seconds in which it slides in, and out again.")] float _appearDuration = 1;
    [Setting("Seconds between two reminders for those who have come in meanwhile.")] float _fireReq = 1;
    [Setting("The value for enemies is a factor, else a distance.")] bool _enemyChangeRangeByPercent = true;
    [Setting] float _enemyRangeValue = 0.5f;
    [Setting("The value for the squad is a factor, else a distance.")] bool _playerChangeRangeByPercent = true;
    [Setting] float _playerRangeValue = 0.5f;
    [Setting("What is seen of it.")] Transform _fogParentTrans;
    [Setting("Width of what is seen, in world units.")] float _width = 24;
    [Setting] Collider _box;
    [Inject] readonly SignalBus _bus;

    /// <summary>
    /// One signal of each kind is filled anew before each firing, so its values hold only for that
    /// firing.
    /// </summary>
    readonly EnemyDetectRangeChangedSignal _enemyDetectRangeChangedSignal = new();
    readonly EnemyFireRangeChangedSignal _enemyFireRangeChangedSignal = new();
    readonly PlayerDetectRangeChangedSignal _playerDetectRangeChangedSignal = new();
    bool _activated, _isHere, _blindsSquad;
    float _counter, _sinceReminder;

    bool ComesFromLeft => _direction is Direction.Top or Direction.Right;

    protected override void OnCreated() => _fogParentTrans.Object.Hide();

    protected override void OnSquadEntered()
    {
        AudioManager.Play2DSfx(Sound);
        // While the storm still slides in, this changes nothing, and Arrive dims the squad later.
        if (_activated) Dim(_isHere);
        else Begin();
    }

    protected override void OnSquadLeft()
    {
        AudioManager.StopSpecificSfx(Sound);
        Dim(false);
    }

    protected override void OnEnemyLeft(BaseEnemy enemy)
    {
        // Before arrival no enemy has been dimmed by this storm, so there is nothing to give back.
        if (_isHere && IsThere(enemy)) Dim(enemy, false);
    }

    protected override void OnStep()
    {
        if (!_activated) return;
        // Runs from Begin, so the time of sliding in counts towards the duration.
        _counter += GameTime.StepLength;
        _sinceReminder += GameTime.StepLength;
        if (_counter >= _duration) End();
        else if (_isHere && _sinceReminder >= _fireReq) DimEnemies(true);
    }

    void Begin()
    {
        _activated = true;
        // Where the fog was placed is where it shall arrive, so this is read before the fog is
        // moved out of view.
        float place = _fogParentTrans.Position.X;
        var view = LevelManager.Instance.GetActivatedRect;
        // Half a width beyond the edge: with a view from -10 to 10 and a width of 24 it starts at
        // -22 or 22.
        float start = ComesFromLeft ? view.Min.X - _width / 2 : view.Max.X + _width / 2;
        _fogParentTrans.Position = _fogParentTrans.Position with { X = start };
        _fogParentTrans.Object.Show();
        _fogParentTrans.MoveTo(Axis.X, place, _appearDuration).OnComplete(Arrive);
    }

    void Arrive()
    {
        // After End, OnStep does nothing more, so a late arrival would dim everyone with no End to
        // undo it.
        if (!_activated) return;
        _isHere = true;
        DimEnemies(true);
        if (HasSquad) Dim(true);
    }

    void End()
    {
        // Cleared first, so that an enemy leaving from here on gets no second reset.
        _activated = _isHere = false;
        DimEnemies(false);
        Dim(false);
        // The squad may long hear the next storm.
        if (HasSquad) AudioManager.StopSpecificSfx(Sound);
        // The storm blows only once; without its box nobody sets it off again.
        _box.Enabled = false;
        var view = LevelManager.Instance.GetActivatedRect;
        float goal = ComesFromLeft ? view.Max.X + _width / 2 : view.Min.X - _width / 2;
        // The slide in may still be running if the duration is short, and would pull against the
        // way out.
        _fogParentTrans.KillTweens();
        _fogParentTrans.MoveTo(Axis.X, goal, _appearDuration).OnComplete(Object.Hide);
    }

    void DimEnemies(bool isOn)
    {
        // Enemies have no handler for entering here, so those who come later are dimmed by the
        // next reminder, at most about _fireReq seconds on.
        _sinceReminder = 0;
        foreach (var enemy in Enemies) Dim(enemy, isOn);
    }

    void Dim(BaseEnemy enemy, bool isOn)
    {
        // Switching off sends a factor of 1, even where switching on sent a distance.
        bool isPercent = !isOn || _enemyChangeRangeByPercent;
        float value = isOn ? _enemyRangeValue : 1;
        _enemyDetectRangeChangedSignal.isPercent = _enemyFireRangeChangedSignal.isPercent = isPercent;
        _enemyDetectRangeChangedSignal.value = _enemyFireRangeChangedSignal.value = value;
        enemy.FireSignal(_enemyDetectRangeChangedSignal);
        enemy.FireSignal(_enemyFireRangeChangedSignal);
    }

    /// <summary>The squad, which may long be in the next storm when this one ends. Then that one decides how far it sees.</summary>
    void Dim(bool isOn)
    {
        // Only a change is sent, so leaving and ending may both call this without harm.
        if (isOn == _blindsSquad) return;
        // Set before the search below, which would otherwise find this storm itself when it lets
        // go.
        _blindsSquad = isOn;
        var storm = isOn ? this : World.Scenes.FindAll<SandStorm>().Find(static other => other._blindsSquad);
        _playerDetectRangeChangedSignal.isPercent = storm?._playerChangeRangeByPercent ?? true;
        _playerDetectRangeChangedSignal.value = storm?._playerRangeValue ?? 1;
        _bus.Fire(_playerDetectRangeChangedSignal);
    }
}
