/*
 * Turns signals of the battle into two displays that do not depend on each other: a flashing tint
 * on the current vehicle and a warning frame. Hit starts Flash, which tints whatever SetRenderer
 * gave last, and OnHPChanged switches the frame. The subscriptions for both are made in OnStarted.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Flashes the vehicle that is hit, with a sound, and shows a frame of warning while its health is low.</summary>
[Partner]
public sealed class PlayerHitVisual : Component
{
    const int FramesOfOneFlash = 5;

    /// <summary>Brighter than the colour itself, so that it also shows on white.</summary>
    static readonly Colour _hitColor = new(2.7f * GameServices.HitColor.R, 2.7f * GameServices.HitColor.G, 2.7f * GameServices.HitColor.B);

    [Setting("Share of health at which the warning appears, 0 to 1.")] float _dangerRate = 0.2f;
    [Setting("Seconds that a hit flashes.")] float _hurtTime = 0.5f;
    [Setting("Of a hit.", Names = "Sound")] string _hitSound = "hit_hull";
    [Setting("The warning.")] SceneObject? _hurtVisualObject;
    [Inject] readonly SignalBus _signal;
    [Inject] readonly SquadStats _squad;

    Transform? _renderer;
    Routine? _flash;
    float _currentPercent = 1;
    bool _isBeingHit;

    public void SetVisual(bool enable)
    {
        if (_renderer.IsAlive()) Tinting.Set(_renderer, enable ? _hitColor : Colour.White);
    }

    public void SetScreenVisual(bool enable) => _hurtVisualObject?.SetActive(enable);

    /// <param name="renderer">The vehicle that is on the field now.</param>
    public void SetRenderer(Transform renderer)
    {
        // Takes the tint off the old vehicle before it is let go. A flash still running goes on
        // with the new one, since SetVisual reads _renderer each time.
        SetVisual(false);
        _renderer = renderer;
    }

    protected override void OnStarted()
    {
        SetScreenVisual(false);
        _signal.Subscribe<PlayerHitSignal>(Hit);
        _signal.Subscribe<PlayerHealthChangeSignal>(OnHPChanged);
        _signal.Subscribe<LoadPlayerHealthSignal>(() => SetScreenVisual(false));
    }

    void Hit()
    {
        // Hits during a flash neither prolong it nor repeat the sound.
        if (_isBeingHit) return;
        _flash ??= PrepareRoutine(Flash());
        _flash.Start();
    }

    IEnumerable<Wait> Flash()
    {
        _isBeingHit = true;
        AudioManager.Play2DSfx(_hitSound);
        double end = World.Time.Now + _hurtTime;
        for (bool isBright = true; World.Time.Now < end; isBright = !isBright)
        {
            SetVisual(isBright);
            yield return Wait.PlayedFrames(FramesOfOneFlash);
        }
        // The loop can end after a bright phase, so the tint is taken off here in any case.
        SetVisual(false);
        _isBeingHit = false;
    }

    void OnHPChanged(PlayerHealthChangeSignal signal)
    {
        if (signal.slot != _squad.CurrentSlot) return;
        float percent = signal.currentHealth / signal.maxHealth;
        // The frame is touched only if the share is low now or was low before: 0.5 to 0.15 shows
        // it, 0.15 to 0.3 hides it, 0.9 to 0.6 leaves it alone.
        if (percent <= _dangerRate || _currentPercent <= _dangerRate) SetScreenVisual(percent <= _dangerRate);
        _currentPercent = percent;
    }
}
