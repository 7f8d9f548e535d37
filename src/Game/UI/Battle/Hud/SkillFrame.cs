namespace Drellix.Game.UI.Battle;

/// <summary>Lies below a round button. Where that grows pale over a fight, this tells what it does and how far it has recovered.</summary>
public sealed class SkillFrame : Component
{
    const float SignWhileWaiting = 0.45f;

    [Setting("The button above.")] SkillButton _button;
    [Setting("What it does.")] Image _sign;
    [Setting("A ring that closes until it is ready.")] Image _ring;

    protected override void OnFrame()
    {
        _sign.Icon = _button.Btn.Icon;
        _sign.Rect.Alpha = _button.Ready >= 1 ? 1 : SignWhileWaiting;
        _ring.Shown = _button.Ready;
    }
}
