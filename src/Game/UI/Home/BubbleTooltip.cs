using Drellix.Engine.Tweens;
using Drellix.Game.UI.Base.Staff;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Home;

/// <summary>
/// A speech bubble beside something that was tapped: it explains it in a word, or tells what a resource is for and how much
/// of it there is. The next press closes it.
/// </summary>
public sealed class BubbleTooltip : Singleton<BubbleTooltip>
{
    const float NameFont = 35;

    /// <summary>Canvas units between the bubble and what it explains, and at least to the sides of the screen.</summary>
    const float Distance = 30, Margin = 20;

    /// <summary>Canvas units by which the tail stands out of the bubble.</summary>
    const float TailOut = 12;

    const float CloseTime = 0.1f;

    /// <summary>Share of the height of the screen above which the card of somebody opens below the target.</summary>
    const float StaffPercent = 0.75f;

    [Setting] UIRect _bubble = null!;
    [Setting("Its tail.")] UIRect _subBubble = null!;
    [Setting] TextWidget _textTMP = null!;
    [Setting("Holds what is told of a resource.")] UIRect _resourceInfo = null!;
    [Setting] TextWidget _resourceNameTMP = null!;
    [Setting] TextWidget _resourceDesTMP = null!;
    [Setting("How much of it the player has.")] TextWidget _amountTMP = null!;
    [Setting("Holds a reward that cannot be taken yet.")] UIRect _rewardInfo = null!;
    [Setting] TextWidget _bpRewardNameTMP = null!;
    [Setting] TextWidget _bpRewardAmountTMP = null!;
    [Setting("Says why.")] TextWidget _bpStatusTMP = null!;
    [Setting("Holds the card of somebody of the staff.")] UIRect _staffInfo = null!;
    [Setting] StaffDetailInfoView _staffDetailInfoView = null!;
    [Setting("The way to it.")] Button _purchaseBtn = null!;

    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly ResourceItemBlueprint _descriptions;
    [Inject] readonly UserRecordManager _userRecordManager;

    UIRect? _target;

    public bool IsShowingTooltip => _bubble.Object.IsActive;

    /// <param name="percent">Share of the height of the screen, from below.</param>
    public static bool OnTopSideOfScreen(UIRect target, float percent) => target.Centre.Y > UIRect.Screen.Y * (percent - 0.5f);

    /// <param name="percent">Share of the height of the screen above which it opens below the target; so for all that follow.</param>
    public void ShowTooltip(UIRect target, string info, float percent, float fontSize)
    {
        if (!Open(target, percent, _textTMP.Rect)) return;
        _textTMP.Font = $"{fontSize} bold";
        _textTMP.Text = info;
    }

    /// <summary>Things that one owns or not only tell their names.</summary>
    public void ShowTextResourceTooltip(UIRect target, ResourceRecord resource, float percent)
    {
        bool isThing = resource.Type is ResourceType.Vehicle or ResourceType.Weapon or ResourceType.Drone or ResourceType.Attachment or ResourceType.Skin
            or ResourceType.Staff or ResourceType.WeaponMod;
        if (isThing) ShowTooltip(target, _resourceIconSo.GetResourceName(resource.Type, resource.ItemID) ?? "", percent, NameFont);
        else ShowTooltipResource(target, resource, percent);
    }

    public void ShowTooltipResource(UIRect target, ResourceRecord resource, float percent)
    {
        if (!Open(target, percent, _resourceInfo)) return;
        _resourceNameTMP.Text = _resourceIconSo.GetResourceName(resource.Type) ?? "";
        _resourceDesTMP.Text = _descriptions.ContainsKey(resource.Type) ? _descriptions.GetDescription(resource.Type) : "";
        _amountTMP.Write(_userRecordManager.GetResourceWithType(resource.Type, resource.ItemID));
    }

    /// <param name="isReward">Somebody of the player's base; else the number is one of the table of predefined staff.</param>
    public void ShowTooltipStaff(UIRect target, int staffID, bool isReward)
    {
        if (!Open(target, StaffPercent, _staffInfo)) return;
        if (isReward) _staffDetailInfoView.InitStaffInfo(staffID);
        else _staffDetailInfoView.InitStaticStaffInfo(staffID);
    }

    /// <param name="purchaseAction">What its button does; without it the status is shown instead.</param>
    public void ShowTooltipBattlePassReward(UIRect target, ResourceRecord resource, Action? purchaseAction, string textBtn, string desText, float percent)
    {
        if (!Open(target, percent, _rewardInfo)) return;
        _bpRewardNameTMP.Text = _resourceIconSo.GetResourceName(resource.Type) ?? "";
        _bpRewardAmountTMP.Write(resource.Amount);
        _bpStatusTMP.Text = desText;
        _bpStatusTMP.Object.SetActive(purchaseAction is null);
        _purchaseBtn.Text = textBtn;
        _purchaseBtn.Object.SetActive(purchaseAction is not null);
        _purchaseBtn.OnClick.RemoveAll();
        _purchaseBtn.OnClick.Add(HideTooltip);
        if (purchaseAction is not null) _purchaseBtn.OnClick.Add(purchaseAction);
    }

    public void HideTooltip()
    {
        if (!IsShowingTooltip) return;
        _bubble.KillTweens();
        _bubble.ScaleTo(0, CloseTime).On(Clock.Real).OnComplete(Close);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Close();
    }

    protected override void OnFrame()
    {
        if (!IsShowingTooltip) return;
        var input = World.Input;
        bool isAway = input.PointerWentDown && !_bubble.Contains(UITree.FromScreen(input.PointerPosition));
        if (isAway || input.WentDown(Key.Escape)) HideTooltip();
    }

    /// <summary>False when the same target was tapped again: then the bubble closes.</summary>
    bool Open(UIRect target, float percent, UIRect content)
    {
        if (IsShowingTooltip && _target == target)
        {
            _target = null;
            return false;
        }
        _target = target;
        _textTMP.Object.SetActive(content == _textTMP.Rect);
        _resourceInfo.Object.SetActive(content == _resourceInfo);
        _rewardInfo.Object.SetActive(content == _rewardInfo);
        _staffInfo.Object.SetActive(content == _staffInfo);
        Place(target, OnTopSideOfScreen(target, percent));
        _bubble.KillTweens();
        _bubble.LocalScale = Vector3.One;
        _bubble.PunchScale(new Vector3(0.1f), 0.2f, vibrato: 0).On(Clock.Real);
        // It has the size of its content by then.
        Later(Wait.NextFrame, KeepOnScreen);
        return true;
    }

    void KeepOnScreen()
    {
        float room = UIRect.Screen.X / 2 - Margin, left = _bubble.AnchoredPosition.X - _bubble.Pivot.X * _bubble.Width;
        float over = Math.Max(0, -room - left) - Math.Max(0, left + _bubble.Width - room);
        _bubble.AnchoredPosition += new Vector2(over, 0);
    }

    /// <summary>Away from the nearer edge of the screen.</summary>
    void Place(UIRect target, bool isBelow)
    {
        float third = UIRect.Screen.X / 6, x = target.Centre.X;
        var pivot = new Vector2(x < -third ? 0.1f : x > third ? 0.9f : 0.5f, isBelow ? 1 : 0);
        var area = target.CanvasArea;
        var at = ((UIRect)Transform).FromCanvas(new Vector2(x, isBelow ? area.Min.Y - Distance : area.Max.Y + Distance));
        _bubble.Pivot = pivot;
        _bubble.Anchor = Anchor.Middle with { Own = pivot };
        _bubble.AnchoredPosition = at;
        _subBubble.AnchoredPosition = at + new Vector2(0, isBelow ? TailOut : -TailOut);
        _subBubble.LocalRotation = Rotations.FromEuler(0, 0, isBelow ? 180 : 0);
        _bubble.Object.Show();
        _subBubble.Object.Show();
    }

    void Close()
    {
        _bubble.Object.Hide();
        _subBubble.Object.Hide();
    }
}
