using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A round button that recovers after each use. A shade shows how long it still takes, a flash that it is ready.</summary>
public sealed class SkillButton : Component
{
    static readonly Vector3 _readyPunch = new(0.18f);

    [Setting] public Button Btn { get; private set; }
    [Setting("The shade.")] Image _coolDownMask;
    [Setting("What it does, above the shade.")] Image _icon;
    [Setting("Shown at the moment when it is ready.")] SceneObject _flash;

    float _waitDuration;

    /// <summary>Seconds from a use until it is ready again.</summary>
    public float CooldownTime { get; private set; }

    public float CooldownCount { get; set; }

    public bool Castable => _waitDuration <= 0 && CooldownTime <= CooldownCount;

    /// <summary>Another vehicle recovers at another pace. What is ready stays ready.</summary>
    public void SetUp(float time)
    {
        bool wasReady = Castable;
        CooldownTime = time;
        if (wasReady) CooldownCount = time;
        Refresh();
    }

    public void WarmUp() => Show(0);

    /// <summary>Part of the first wait of a battle.</summary>
    public void Initial(float counted, float duration)
    {
        Show(counted / duration);
        if (counted < duration) return;
        (CooldownCount, _waitDuration) = (CooldownTime, 0);
        _flash.Show();
    }

    /// <summary>Shows another state at once.</summary>
    public void Bind(string? icon, float time, float counted)
    {
        _icon.Icon = icon;
        CooldownTime = time;
        CooldownCount = counted;
        Refresh();
    }

    /// <param name="wait">Seconds before it begins to recover.</param>
    public void Use(float wait = 0)
    {
        CooldownCount = 0;
        _waitDuration = wait;
        Show(0);
    }

    public void Refresh() => Show(Castable ? 1 : CooldownCount / CooldownTime);

    public void SelfUpdate(float deltaTime)
    {
        if (_waitDuration > 0)
        {
            _waitDuration -= deltaTime;
            return;
        }
        if (Castable) return;
        CooldownCount += deltaTime;
        Refresh();
        if (!Castable) return;
        Btn.Transform.PunchScale(_readyPunch, 0.3f, vibrato: 1);
        _flash.Show();
    }

    public void Lock() => Allow(false);

    /// <param name="ready">Share, 0 to 1.</param>
    void Show(float ready)
    {
        Allow(ready >= 1);
        _coolDownMask.Shown = Math.Clamp(1 - ready, 0, 1);
    }

    void Allow(bool isReady)
    {
        Btn.Interactable = isReady;
        Btn.IsOff = !isReady;
    }
}
