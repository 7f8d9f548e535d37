using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Name and level of a building over its plot. A tap chooses the building.</summary>
public sealed class FacilityLabel : Component, IPointerClick
{
    /// <summary>Height on the canvas from which the amounts at the top would cover it.</summary>
    const float HighestPlace = 745;

    [Setting("All but the time.")] UIRect _plate;
    [Setting] Image _icon;
    [Setting] TextWidget _nameTMP;
    [Setting("Hidden where there are no levels.")] TextWidget _levelTMP;
    [Setting("How long it still grows.")] public TimeFiller TimeFill { get; private set; }

    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly BasementRecordManager _basement;

    public Action? Pressed { get; set; }

    /// <summary>Behind the closed gate there is nothing to choose.</summary>
    bool IsGateOpen => _player.IsOpen(Feature.Base) || _basement.GetAllStaff().Count >= BaseLock.StaffNeeded;

    public void Show(FacilityType type, string name, int level)
    {
        _icon.Icon = _facilitySo.GetIcon(type);
        _nameTMP.Text = name;
        _levelTMP.Object.SetActive(level > 0);
        _levelTMP.Write(level);
    }

    public void OnPointerClick(PointerEvent pointer) => Pressed?.Invoke();

    protected override void OnLate() => _plate.IsShown = Transform.Position.Y < HighestPlace && IsGateOpen;
}
