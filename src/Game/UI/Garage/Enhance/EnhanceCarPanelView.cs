using Drellix.Engine.Tweens;
using Drellix.Game.UI.Garage.Tuning;

namespace Drellix.Game.UI.Garage.Enhance;

public sealed class EnhanceCarPanelView : BaseView
{
    [Setting("The whole page.")] UIRect BG = null!;
    [Setting] Button backBtn = null!;
    [Setting("The tab with the tuning map.")] VehicleTuning vehicleTuning = null!;

    public Button BackBtn => backBtn;

    public VehicleTuning VehicleTuning => vehicleTuning;

    public void ResetScale()
    {
        BG.KillTweens();
        BG.LocalScale = Vector3.One;
    }
}
