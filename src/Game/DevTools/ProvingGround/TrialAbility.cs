namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>A button of the battle that a key presses too, and that needs a rest after each use.</summary>
public sealed class TrialAbility : Component
{
    [Setting] Key _key;
    [Setting("Seconds.")] float _rest = 5;
    [Setting(Required = true)] Button _button = null!;
    [Setting("Covers the button while it rests.")] Image? _cooldown;
    [Setting] Calls _use = new();

    float _left;

    protected override void OnCreated() => _button.OnClick.Add(Use);

    protected override void OnFrame()
    {
        _left = MathF.Max(0, _left - World.Time.Delta);
        _cooldown?.Shown = _left / _rest;
        if (World.Time.Scale > 0 && World.Input.WentDown(_key)) _button.Click();
    }

    void Use()
    {
        if (_left > 0) return;
        _left = _rest;
        _use.Run();
    }
}
