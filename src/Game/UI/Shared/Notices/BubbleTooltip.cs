using Drellix.Engine.Tweens;
using Drellix.Game.UI.Base;

namespace Drellix.Game.UI.Shared;

/// <summary>What a bubble tells.</summary>
public enum TooltipType { Text, StaffInfo, ResourceInfo, BattlePassReward }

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

    /// <summary>Seconds.</summary>
    const float OpenTime = 0.2f, CloseTime = 0.1f;

    /// <summary>Share of the height of the screen above which the card of somebody opens below the target.</summary>
    const float StaffPercent = 0.75f;

    [Setting] UIRect _bubble;
    [Setting("Its tail.")] UIRect _subBubble;
    [Setting("What it may hold, in the order of TooltipType.")] UIRect[] _infos = [];
    [Setting("What else happens whenever something is tapped that it explains.")] Calls _openAction = new();
    [Setting] TextWidget _textTMP;
    [Setting] StaffDetailInfoView _staffDetailInfoView;
    [Setting] TextWidget _resourceNameTMP;
    [Setting] TextWidget _resourceDesTMP;
    [Setting("How much of it the player has.")] TextWidget _amountTMP;
    [Setting] TextWidget _bpRewardNameTMP;
    [Setting] TextWidget _bpRewardAmountTMP;
    [Setting("Says why a reward cannot be taken yet.")] TextWidget _bpStatusTMP;
    [Setting("The way to it.")] CustomButton _purchaseBtn;

    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly ResourceItemBlueprint _descriptions;
    [Inject] readonly UserRecordManager _userRecordManager;

    UIRect? _currentTarget;
    bool _holdsBack;

    /// <summary>Also while it closes.</summary>
    public bool IsShowingTooltip => _bubble.Object.IsActive;

    /// <param name="percent">Share of the height of the screen, from below.</param>
    public static bool OnTopSideOfScreen(UIRect target, float percent) => target.Centre.Y > UIRect.Screen.Y * (percent - 0.5f);

    /// <returns>-1 in the left third of the screen, 1 in the right one, else 0.</returns>
    public static int CheckSideOfScreen(UIRect target) => MathF.Abs(target.Centre.X) < UIRect.Screen.X / 6 ? 0 : MathF.Sign(target.Centre.X);

    /// <param name="percent">Share of the height of the screen above which it opens below the target; so for all that follow.</param>
    public void ShowTooltip(UIRect target, string info, float percent, float fontSize) => Show(TooltipType.Text, target, percent, () =>
    {
        _textTMP.Font = $"{fontSize} bold";
        _textTMP.Text = info;
    });

    /// <summary>Things that one owns or not only tell their names.</summary>
    public void ShowTextResourceTooltip(UIRect target, ResourceRecord resource, float percent)
    {
        bool isThing = resource.Type is ResourceType.Vehicle or ResourceType.Weapon or ResourceType.Drone or ResourceType.Attachment or ResourceType.Skin
            or ResourceType.Staff or ResourceType.WeaponMod;
        if (isThing) ShowTooltip(target, _resourceIconSo.GetResourceName(resource.Type, resource.ItemID) ?? "", percent, NameFont);
        else ShowTooltipResource(target, resource, percent);
    }

    public void ShowTooltipResource(UIRect target, ResourceRecord resource, float percent) => Show(TooltipType.ResourceInfo, target, percent, () =>
    {
        _resourceNameTMP.Text = _resourceIconSo.GetResourceName(resource.Type) ?? "";
        _resourceDesTMP.Text = _descriptions.ContainsKey(resource.Type) ? _descriptions.GetDescription(resource.Type) : "";
        _amountTMP.Write(_userRecordManager.GetResourceWithType(resource.Type, resource.ItemID));
    });

    /// <param name="isReward">Somebody of the player's base; else the number is one of the table of predefined staff.</param>
    public void ShowTooltipStaff(UIRect target, int staffID, bool isReward) => Show(TooltipType.StaffInfo, target, StaffPercent, () =>
    {
        if (isReward) _staffDetailInfoView.InitStaffInfo(staffID);
        else _staffDetailInfoView.InitStaticStaffInfo(staffID);
    });

    /// <param name="purchaseAction">What its button does; without it the status is shown instead.</param>
    public void ShowTooltipBattlePassReward(UIRect target, ResourceRecord resource, Action? purchaseAction, string textBtn, string desText, float percent) =>
        Show(TooltipType.BattlePassReward, target, percent, () =>
        {
            _bpRewardNameTMP.Text = _resourceIconSo.GetResourceName(resource.Type) ?? "";
            _bpRewardAmountTMP.Write(resource.Amount);
            _bpStatusTMP.Text = desText;
            _bpStatusTMP.Object.SetActive(purchaseAction is null);
            _purchaseBtn.RemoveAllListeners();
            _purchaseBtn.Object.SetActive(purchaseAction is not null);
            if (purchaseAction is null) return;
            _purchaseBtn.SetText(textBtn);
            _purchaseBtn.SetListener(purchaseAction);
            _purchaseBtn.Button.Interactable = true;
        });

    public void HideTooltip()
    {
        if (!IsShowingTooltip) return;
        _bubble.KillTweens();
        _bubble.LocalScale = Vector3.One;
        _bubble.ScaleTo(0, CloseTime).On(Clock.Real).OnComplete(Close);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Close();
    }

    protected override void OnLate()
    {
        var input = World.Input;
        if (!input.IsHeld(Key.Escape)) KeepBack(false);
        if (!IsShowingTooltip) return;
        if (input.WentDown(Key.Escape))
        {
            KeepBack(true);
            HideTooltip();
        }
        else if (input.PointerWentDown)
        {
            if (UIServices.GetDrellixButtonWithPointer() == _purchaseBtn) Purchase();
            HideTooltip();
        }
    }

    protected override void OnDestroyed()
    {
        KeepBack(false);
        base.OnDestroyed();
    }

    void Show(TooltipType type, UIRect target, float percent, Action fill)
    {
        _openAction.Run();
        if (IsShowingTooltip && _currentTarget == target)
        {
            // It was tapped again: that press closes the bubble.
            _currentTarget = null;
            return;
        }
        _currentTarget = target;
        for (int i = 0; i < _infos.Length; i++) _infos[i].Object.SetActive(i == (int)type);
        _bubble.Object.Show();
        _subBubble.Object.Show();
        _bubble.KillTweens();
        _bubble.LocalScale = Vector3.One;
        fill();
        World.UI.Layout(_bubble);
        Place(target, CheckSideOfScreen(target), OnTopSideOfScreen(target, percent));
        _bubble.PunchScale(new Vector3(0.1f), OpenTime, vibrato: 0).On(Clock.Real);
    }

    /// <summary>Away from the nearer edges of the screen, and never beyond them.</summary>
    void Place(UIRect target, int side, bool isBelow)
    {
        var pivot = new Vector2(0.5f + 0.4f * side, isBelow ? 1 : 0);
        var area = target.CanvasArea;
        var at = ((UIRect)Transform).FromCanvas(new Vector2(target.Centre.X, isBelow ? area.Min.Y - Distance : area.Max.Y + Distance));
        float room = UIRect.Screen.X / 2 - Margin, left = at.X - pivot.X * _bubble.Width;
        float over = Math.Max(0, -room - left) - Math.Max(0, left + _bubble.Width - room);
        _bubble.Pivot = pivot;
        _bubble.Anchor = Anchor.Middle with { Own = pivot };
        _bubble.AnchoredPosition = at + new Vector2(over, 0);
        _subBubble.AnchoredPosition = at + new Vector2(0, isBelow ? TailOut : -TailOut);
        _subBubble.LocalRotation = Rotations.FromEuler(0, 0, isBelow ? 180 : 0);
    }

    /// <summary>The press that closes the bubble is enough; letting go does not buy once more.</summary>
    void Purchase()
    {
        _purchaseBtn.Button.Click();
        _purchaseBtn.Button.Interactable = false;
    }

    /// <summary>The key that closes the bubble must not close the screen behind it, too, when it is let go.</summary>
    void KeepBack(bool isKept)
    {
        if (_holdsBack == isKept) return;
        _holdsBack = isKept;
        World.Input.IsBackOn = !isKept;
    }

    void Close()
    {
        _bubble.Object.Hide();
        _subBubble.Object.Hide();
    }
}
