/*
 * Gives InfoCarPresenter read-only access to the widgets of the window and holds no logic. The
 * fields are marked as settings and stay private, so the presenter can fill the widgets but not
 * replace them.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class InfoCarView : ConfirmWindowBaseView
{
    [Setting] Button closeBtn;
    [Setting("Drives the vehicle.")] Button tryBtn;
    [Setting] TextWidget tmpName;
    [Setting] TextWidget tmpLevel;
    [Setting] TextWidget tmpPower;
    [Setting] StarView starView;
    /// <summary>
    /// Set together with the level text and the stars by one call to VehicleFacts.ShowLevel.
    /// </summary>
    [Setting("How far the level is on its way to the next star.")] Bar levelSlider;
    [Setting] VehicleStatInfo atkInfo;
    /// <summary>
    /// The presenter hides it when the drone's attack is exactly 0.
    /// </summary>
    [Setting] VehicleStatInfo droneAtkInfo;
    [Setting] VehicleStatInfo defInfo;
    [Setting] VehicleStatInfo hpInfo;
    [Setting] VehicleStatInfo capacityInfo;
    [Setting] VehicleStatInfo contactDmgInfo;
    /// <summary>
    /// Stays hidden while the level of the party buff is below 0.
    /// </summary>
    [Setting("What it gives to the squad.")] VehicleStatInfo buffInfo;
    [Setting] Image classIcon;
    [Setting] Image dmgClassIcon;
    /// <summary>
    /// Gets its picture once, when the view is ready, and not at each binding.
    /// </summary>
    [Setting("Shows the vehicle of the turntable.")] Image imgCar;

    public Button CloseBtn => closeBtn;

    public Button TryBtn => tryBtn;

    public TextWidget TmpName => tmpName;

    public TextWidget TmpLevel => tmpLevel;

    public TextWidget TmpPower => tmpPower;

    public StarView StarView => starView;

    public Bar LevelSlider => levelSlider;

    public VehicleStatInfo AtkInfo => atkInfo;

    public VehicleStatInfo DroneAtkInfo => droneAtkInfo;

    public VehicleStatInfo DefInfo => defInfo;

    public VehicleStatInfo HpInfo => hpInfo;

    public VehicleStatInfo CapacityInfo => capacityInfo;

    public VehicleStatInfo ContactDmgInfo => contactDmgInfo;

    public VehicleStatInfo BuffInfo => buffInfo;

    public Image ClassIcon => classIcon;

    public Image DmgClassIcon => dmgClassIcon;

    public Image ImgCar => imgCar;
}
