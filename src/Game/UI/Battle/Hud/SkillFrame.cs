namespace Drellix.Game.UI.Battle;

/// <summary>Stands for a round button that grows pale over a fight: tells what it does and how far it has recovered.</summary>
public sealed class SkillFrame : Component
{
    const float SignWhileWaiting = 0.45f;

    [Setting("The button that it stands for.")] SkillButton _button;
    [Setting("Holds the sign, on the rim towards the edge of the screen.")] UIRect _badge;
    [Setting("What it does.")] Image _sign;
    [Setting("A ring that closes until it is ready.")] Image _ring;

    protected override void OnFrame()
    {
        _sign.Icon = _button.Btn.Icon;
        _sign.Rect.Alpha = _button.Ready >= 1 ? 1 : SignWhileWaiting;
        _badge.PutToSide(((UIRect)Transform).CanvasArea.Centre.X < 0);
        _ring.Shown = _button.Ready;
    }
}
