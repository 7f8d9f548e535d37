using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A reward in its frame, as the screens around a battle list it.</summary>
public sealed class RewardItem : Component
{
    /// <summary>Share of the height of the screen above which the explanation opens below the slot.</summary>
    const float TooltipShare = 0.8f;

    /// <summary>What is not to be had keeps a little of its colour.</summary>
    const float PaleGrey = 0.7f;

    [Setting] Panel _brightFrame;
    [Setting] Image _icon;
    [Setting("Photographs by kind of what a battle brings; the others show their sign.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];
    [Setting] Label _amount;
    [Setting("Left out where the picture has to say it.")] TextWidget? _nameTMP;
    [Setting("Shown on a reward that the player has.")] ClaimIcon _iconClaimed;
    [Setting("Shown on what is not money.")] SceneObject _newMark;
    [Setting("For rewards that tell more.")] Button _button;
    [Setting("Shown on what was just claimed.")] SceneObject? _claimEffect;

    bool _isReceivedNow;
    string _receivedSound = "";

    /// <summary>Neither coins nor cash.</summary>
    public static bool IsSpecial(ResourceRecord reward) => reward.Type is not (ResourceType.Coin or ResourceType.Cash);

    /// <param name="claimState">It is received now.</param>
    public void Init_Result(bool claimState, string? icon, ResourceRecord reward, bool specialReward)
    {
        _receivedSound = reward.Type switch
        {
            ResourceType.Coin => "ui_claim_coin",
            ResourceType.Cash => "ui_claim_cash",
            _ => "ui_claim_equip",
        };
        Show(_pictures.GetValueOrDefault(reward.Type) ?? icon, reward.Amount, isBright: claimState);
        ShowClaimed(claimState, isNow: claimState);
        _newMark.SetActive(claimState && specialReward);
    }

    /// <summary>The player got it in an earlier battle.</summary>
    public void Init_ResultMarkAlreadyClaim()
    {
        _brightFrame.Rect.Grey = PaleGrey;
        _newMark.Hide();
        _isReceivedNow = false;
    }

    /// <param name="claimState">It was received earlier.</param>
    public void Init_LevelInfo(bool claimState, string? icon, int amount, bool specialReward)
    {
        Show(icon, amount, isBright: !claimState);
        ShowClaimed(claimState, isNow: false);
        _newMark.SetActive(!claimState && specialReward);
    }

    /// <summary>What may be had.</summary>
    /// <param name="isClaim">The player has it.</param>
    public void Init_IconReward(string? icon, int amount, bool isClaim) => ShowClaimable(icon, amount, isBright: !isClaim, isClaim);

    /// <param name="isNew">It is received now.</param>
    public void Init_MissionReward(string? icon, int amount, bool isClaim, bool isNew) => ShowClaimable(icon, amount, isBright: isNew || !isClaim, isClaim);

    /// <summary>What something holds, without a mark.</summary>
    public void Init_InfoMissionReward(string? icon, int amount) => ShowClaimable(icon, amount, isBright: true, isClaimed: false);

    /// <summary>What was gathered on the way.</summary>
    public void Init_PlayReward(string? icon, int amount) => ShowClaimable(icon, amount, isBright: true, isClaimed: true);

    /// <summary>At home a tap explains it.</summary>
    public void SetResourceRecord(ResourceRecord reward) => SetListener(SceneDirector.CurrentSceneName == SceneNames.Home
        ? () => UIServices.ShowTooltipWithResourceRecord((UIRect)Transform, reward, TooltipShare)
        : null);

    public void ShowName(string? name) => _nameTMP?.Text = name ?? "";

    public void ShowFX() => _claimEffect?.SetActive(true);

    /// <summary>The mark pops up, then the slot gives a little jump.</summary>
    public void ShowVisualClaim()
    {
        var mark = _iconClaimed.Transform;
        mark.KillTweens();
        mark.LocalScale = Vector3.Zero;
        World.Tweens.Sequence(mark).On(Clock.Real).Append(mark.ScaleTo(1.1f, 0.5f)).Append(mark.ScaleTo(1, 0.05f)).Call(() =>
        {
            _brightFrame.Transform.PunchScale(new Vector3(0.1f), 0.12f, vibrato: 1).On(Clock.Real);
            _icon.Transform.PunchScale(new Vector3(0.1f), 0.2f, vibrato: 1).On(Clock.Real);
        });
    }

    /// <summary>What a tap on it opens; null for nothing.</summary>
    public void SetListener(Action? action)
    {
        _button.OnClick.RemoveAll();
        _button.Object.SetActive(action is not null);
        if (action is not null) _button.OnClick.Add(action);
    }

    public void FirstShowVisual()
    {
        Pop(_brightFrame.Transform, 0.12f);
        Pop(_icon.Transform, 0.2f);
        if (!_isReceivedNow) return;
        _iconClaimed.Play();
        AudioManager.Play2DSfx(_receivedSound);
    }

    void ShowClaimable(string? icon, int amount, bool isBright, bool isClaimed)
    {
        Show(icon, amount, isBright);
        ShowClaimed(isClaimed, isNow: false);
        _newMark.Hide();
    }

    static void Pop(Transform part, float seconds)
    {
        part.KillTweens();
        part.LocalScale = new Vector3(1.2f);
        part.ScaleTo(1, seconds).On(Clock.Real);
    }

    void ShowClaimed(bool isClaimed, bool isNow)
    {
        _isReceivedNow = isNow;
        if (isClaimed) _iconClaimed.ForcePlay();
        else _iconClaimed.ForceBack();
    }

    void Show(string? icon, int amount, bool isBright)
    {
        _icon.Icon = icon;
        _amount.Object.SetActive(amount > 0);
        _amount.Write(amount);
        _brightFrame.Rect.Grey = isBright ? 0 : PaleGrey;
    }
}
