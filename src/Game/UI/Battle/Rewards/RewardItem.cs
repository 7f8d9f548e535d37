using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A reward in its frame, as the screens around a battle list it.</summary>
public sealed class RewardItem : Component
{
    [Setting] Panel _brightFrame;
    [Setting] Image _icon;
    [Setting] Label _amount;
    [Setting("Shown on a reward that the player has.")] SceneObject _iconClaimed;
    [Setting("Shown on what is not money.")] SceneObject _newMark;

    /// <param name="claimState">It is received now.</param>
    public void Init_Result(bool claimState, string? icon, int amount, bool specialReward)
    {
        Show(icon, amount, isBright: claimState);
        _iconClaimed.SetActive(claimState);
        _newMark.SetActive(claimState && specialReward);
    }

    /// <summary>The player got it in an earlier battle.</summary>
    public void Init_ResultMarkAlreadyClaim()
    {
        _brightFrame.Rect.Grey = 1;
        _newMark.Hide();
    }

    /// <param name="claimState">It was received earlier.</param>
    public void Init_LevelInfo(bool claimState, string? icon, int amount, bool specialReward)
    {
        Show(icon, amount, isBright: !claimState);
        _iconClaimed.SetActive(claimState);
        _newMark.SetActive(!claimState && specialReward);
    }

    public void FirstShowVisual()
    {
        _brightFrame.Transform.KillTweens();
        _brightFrame.Transform.LocalScale = new Vector3(1.2f);
        _brightFrame.Transform.ScaleTo(1, 0.12f).On(Clock.Real);
    }

    void Show(string? icon, int amount, bool isBright)
    {
        _icon.Icon = icon;
        _amount.Object.SetActive(amount > 0);
        _amount.Write(amount);
        _brightFrame.Rect.Grey = isBright ? 0 : 1;
    }
}
