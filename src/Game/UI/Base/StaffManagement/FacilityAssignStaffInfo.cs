/*
 * Shows one facility with its level and head count, and what a planned move would add or take.
 * Show stores the type and both changes; OnChoosing redraws the numbers from them, so it has to
 * come after Show. A tap on the button just fires a signal with the type, and the choice comes
 * back through OnChoosing.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A place to which people can move, or from which they come, with what the move does to it.</summary>
public sealed class FacilityAssignStaffInfo : Component
{
    const string NoLevel = "-";

    [Setting] Image _icon;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _levelTMP;
    [Setting] TextWidget _quantityTMP;
    [Setting("Missing where the people come from.")] Button? _selfBtn;

    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly SignalBus _signalBus;

    int _levelChange, _staffChange;

    public FacilityType Type { get; private set; }

    int Quantity => _basementRecordManager.GetStaffQuantity(Type);

    int Capacity => _basementRecordManager.GetFacilityCapacity(Type);

    /// <param name="levelChange">What the move does to its level, and to the number of its people.</param>
    public void Show(FacilityType type, int levelChange, int staffChange)
    {
        (Type, _levelChange, _staffChange) = (type, levelChange, staffChange);
        _icon.Icon = _facilitySo.GetIcon(type);
        _nameTMP.Text = _basementRecordManager.GetFacilityName(type);
        // A negative change marks the place people leave; its numbers show the change at once,
        // without being chosen.
        ShowNumbers(isChosen: staffChange < 0);
    }

    public void OnChoosing(FacilityType? chosen)
    {
        _selfBtn?.Chosen = chosen == Type;
        ShowNumbers(chosen == Type);
    }

    protected override void OnCreated() => _selfBtn?.OnClick.Add(Choose);

    void Choose() => _signalBus.Fire(new ChoosingFacilityToAssignSignal { type = Type });

    void ShowNumbers(bool isChosen)
    {
        // With a capacity of 10 and 8 people, a change of +2 fits and is shown once chosen, while
        // +3 is left out. The place counts as full from 10 people on.
        bool isFull = _staffChange > 0 && Quantity >= Capacity, isChanging = isChosen && (_staffChange < 0 || Capacity >= Quantity + _staffChange);
        _selfBtn?.IsOff = isFull;
        _levelTMP.Text = !Type.IsWorkplace() || isFull
            ? NoLevel
            : Figures.Level(_basementRecordManager.GetFacilityLevel(Type)) + (isChanging ? Change(_levelChange) : "");
        _quantityTMP.Text = isFull
            ? $"<color=#{TextColours.Bad}>{ScriptLocalization.full}</color>"
            : $"{Quantity}/{Capacity}{(isChanging ? Change(_staffChange) : "")}";
    }

    /// <summary>
    /// Gives nothing for 0; 3 becomes +3 in the good colour and -2 stays -2 in the bad one.
    /// </summary>
    static string Change(int by) =>
        by == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $" <color=#{(by < 0 ? TextColours.Bad : TextColours.Good)}>{by:+0;-0}</color>");
}
