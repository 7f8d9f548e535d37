using Drellix.Game.UI.Garage.Infos;
using Drellix.Game.UI.Garage.StarRows;

namespace Drellix.Game.UI.Garage.Windows;

public sealed class InfoCarView : ConfirmWindowBaseView
{
    [Setting] Button closeBtn = null!;
    [Setting("Drives the vehicle.")] Button tryBtn = null!;
    [Setting] TextWidget tmpName = null!;
    [Setting] TextWidget tmpLevel = null!;
    [Setting] TextWidget tmpPower = null!;
    [Setting] StarView starView = null!;
    [Setting("How far the level is on its way to the next star.")] Bar levelSlider = null!;
    [Setting] VehicleStatInfo atkInfo = null!;
    [Setting] VehicleStatInfo droneAtkInfo = null!;
    [Setting] VehicleStatInfo defInfo = null!;
    [Setting] VehicleStatInfo hpInfo = null!;
    [Setting] VehicleStatInfo capacityInfo = null!;
    [Setting] VehicleStatInfo contactDmgInfo = null!;
    [Setting("What it gives to the squad.")] VehicleStatInfo buffInfo = null!;
    [Setting] Image classIcon = null!;
    [Setting] Image dmgClassIcon = null!;
    [Setting("Shows the vehicle of the turntable.")] Image imgCar = null!;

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
