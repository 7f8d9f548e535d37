namespace Drellix.Game.Battle.Units;

/// <summary>Sets the unit off from the ground, flashes it when it is hit, and dyes it while it is frozen.</summary>
[Partner]
public class EnemyHitVisual : Component
{
    /// <summary>Brighter than the colour itself, so that it also shows on white.</summary>
    const float Brightness = 2.7f;

    /// <summary>Canvas units.</summary>
    const float RimWidth = 2.6f;

    [Setting("Milliseconds of a flash.")] protected int _milisecondDelay = 60;
    [Setting("Milliseconds until the next flash may begin.")] protected int _cooldownTime = 100;
    [Setting("What flashes, with all below it; the whole unit without one.")] Transform? _renderer;
    [Setting("Of the usual brightness; less on what has details to be seen in the middle of a fight.")] float _strength = 1;
    [Setting("The fallen look burnt, so that they do not pass for the living.")] bool _charsFallen;
    [Setting("Seen where somebody falls who then looks burnt.", PlaysOnce = true)] SceneObject? _fallEffect;
    [Inject] readonly SignalBus _signal;

    readonly List<Mesh> _looks = [];
    Colour _hitColor, _normalColor = Colour.White;
    Routine? _flash;
    bool _doHit, _hasFallen;

    public void Hit()
    {
        // Units out of sight sleep, and may be hit all the same.
        if (_doHit || !IsOn) return;
        _flash ??= PrepareRoutine(Flash());
        _flash.Start();
    }

    /// <summary>For harm that comes without a hit.</summary>
    public void ForceHitVisual() => Hit();

    /// <param name="multiple">Of the usual brightness.</param>
    public void SetCustomHitColor(float multiple)
    {
        _hitColor = Bright(multiple);
        _cooldownTime = _milisecondDelay;
    }

    /// <summary>How it looks between two flashes.</summary>
    public void Tint(Colour colour)
    {
        _normalColor = colour;
        if (!_doHit) Dye(colour);
    }

    protected override void OnStarted()
    {
        if (_hitColor == default) _hitColor = Bright(_strength);
        Gather(_looks, _renderer ?? Transform);
        foreach (var look in _looks) look.Material.RimWidth = RimWidth;
        _signal.Subscribe<EnemyHitSignal>(Hit);
        _signal.Subscribe<EnemyHitVisualSignal>(ChangeVisual);
        if (_charsFallen) _signal.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnDisabled()
    {
        _doHit = false;
        _normalColor = Colour.White;
        Dye(_normalColor);
        if (!_hasFallen) return;
        Char(_hasFallen = false);
    }

    /// <summary>Collects what flashes.</summary>
    protected virtual void Gather(List<Mesh> looks, Transform body) => body.Object.GetAllBelow(looks, withInactive: true);

    /// <summary>A weak flash is also paler, or it would only redden the details.</summary>
    static Colour Bright(float multiple)
    {
        float factor = Brightness * multiple;
        var hue = Colour.Mix(Colour.White, GameServices.HitColor, MathF.Min(1, multiple));
        return new Colour(factor * hue.R, factor * hue.G, factor * hue.B);
    }

    IEnumerable<Wait> Flash()
    {
        _doHit = true;
        Dye(_hitColor);
        yield return Wait.RealSeconds(_milisecondDelay / 1000f);
        Dye(_normalColor);
        yield return Wait.RealSeconds(_cooldownTime / 1000f);
        _doHit = false;
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0 || _hasFallen) return;
        // What he wears today may not have been there when he first came.
        _looks.Clear();
        Gather(_looks, _renderer ?? Transform);
        Tint(Colour.White);
        Char(_hasFallen = true);
        if (_fallEffect is not null) PoolServices.SpawnEffect(_fallEffect, Transform.Position, GameServices.RotIdentity);
    }

    void ChangeVisual(EnemyHitVisualSignal signal)
    {
        if (_hasFallen) return;
        _normalColor = signal.enemyVisualType == EnemyVisualType.Freeze ? GameServices.IceColor : Colour.White;
        Dye(_normalColor);
    }

    void Dye(Colour colour)
    {
        foreach (var look in _looks) look.Material.Colour = colour;
    }

    void Char(bool isCharred)
    {
        foreach (var look in _looks) look.Material.IsCharred = isCharred;
    }
}

/// <summary>For units of several bodies, which flash as one.</summary>
public sealed class EnemyHitsVisual : EnemyHitVisual
{
    [Setting("Bodies besides its own that show hits.")] Transform[] _externalRenderers = [];

    protected override void Gather(List<Mesh> looks, Transform body)
    {
        base.Gather(looks, body);
        foreach (var other in _externalRenderers) looks.AddRange(other.Object.GetAllBelow<Mesh>(withInactive: true));
    }
}
