/*
 * Holds what one vehicle card allows at the moment and slides it on and off the screen. SwapArea
 * sets it up with a callback, then drives its states and its slides. A tap and Click both end in
 * Choose, which calls back only while the card is Available. State is what counts and shows, while
 * _innerState remembers what a shut card goes back to.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>The card of a vehicle that can take over.</summary>
public sealed class SwappableButton : Component
{
    [Setting] Button _button;
    [Setting] Image _icon, _dmgClass;
    [Setting("Covers the card until the next swap.")] Image _progress;
    [Setting] VehicleHealth _health;
    [Setting("Shown when the vehicle is lost.")] SceneObject _lostSign;

    /// <summary>Comes back once the card is no longer shut.</summary>
    SwapState _innerState;

    public SwapState State { get; private set; }

    UIRect Rect => (UIRect)Transform;

    /// <param name="trigger">The player has chosen it.</param>
    public void Setup(string? visual, string? dmgClass, SwapState state, Action trigger)
    {
        _icon.Icon = visual;
        _dmgClass.Icon = dmgClass;
        // Without this, a second setup would leave the earlier trigger in place and one tap would
        // swap twice.
        _button.OnClick.RemoveAll();
        _button.OnClick.Add(() => Choose(trigger));
        ChangeState(state);
    }

    /// <summary>As if the player had tapped it.</summary>
    public void Click() => _button.Click();

    /// <summary>There is no such vehicle.</summary>
    public void Off()
    {
        // Both are set, so that neither a later SwapShut nor ChangeOthers in SwapArea wakes the
        // card of an empty slot.
        _innerState = State = SwapState.Disable;
        Object.Hide();
    }

    public void ChangeState(SwapState state)
    {
        bool isShut = State == SwapState.TemporaryShut;
        if (state != SwapState.TemporaryShut) _innerState = state;
        // A shut card only notes the new state, except for a loss, which shows at once. Told
        // Available while shut, it stays TemporaryShut until SwapShut(false) brings Available out.
        if (isShut && state != SwapState.Disable) return;
        State = state;
        Show();
    }

    public void SwapShut(bool isShut)
    {
        if (State == SwapState.Disable) return;
        State = isShut ? SwapState.TemporaryShut : _innerState;
        Show();
    }

    /// <param name="share">Of full health.</param>
    public void UpdateHealthInfo(float share) => _health.ShowHealth(share);

    /// <param name="share">Of full health.</param>
    public void UpdateVirtualHealth(float share) => _health.ShowShield(share);

    /// <param name="percent">Of the pause that is left.</param>
    public void Processing(float percent)
    {
        // A lost vehicle doesn't come back.
        if (State != SwapState.Disable) _progress.Shown = percent;
    }

    public void PutTo(Vector2 place)
    {
        Rect.KillTweens();
        Rect.AnchoredPosition = place;
    }

    /// <param name="delta">Downwards.</param>
    public void MoveOut(float delta, float time)
    {
        Rect.KillTweens();
        Rect.SlideTo(Rect.AnchoredPosition - new Vector2(0, delta), time).OnComplete(Object.Hide);
    }

    /// <param name="delta">From below.</param>
    public void MoveIn(Vector2 place, float delta, float time)
    {
        Rect.KillTweens();
        // It is put below its place before it is shown, so it isn't seen where it last stood.
        Rect.AnchoredPosition = place - new Vector2(0, delta);
        Object.Show();
        Rect.SlideTo(place, time).WithEase(Ease.OutBack);
    }

    public void MoveToDestination(Vector2 place, float time)
    {
        Rect.KillTweens();
        Rect.SlideTo(place, time);
    }

    void Choose(Action trigger)
    {
        // Keys and taps arrive here in any state, so this check is what enforces the pause between
        // swaps.
        if (State != SwapState.Available) return;
        // Comes before the trigger, so a second tap finds the card no longer Available.
        ChangeState(SwapState.Active);
        trigger();
    }

    void Show()
    {
        bool isReady = State == SwapState.Available;
        Rect.Grey = isReady ? 0 : 1;
        _health.Object.SetActive(State is SwapState.Available or SwapState.Unavailable);
        _lostSign.SetActive(State == SwapState.Disable);
        if (State is SwapState.Active or SwapState.Disable) _progress.Shown = 0;
    }
}
