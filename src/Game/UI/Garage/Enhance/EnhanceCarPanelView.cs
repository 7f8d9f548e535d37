using Drellix.Engine.Tweens;
using Drellix.Game.UI.Garage.Tuning;

namespace Drellix.Game.UI.Garage.Enhance;

public sealed class EnhanceCarPanelView : EnhancePanelView
{
    [Setting("The whole page.")] UIRect BG = null!;
    [Setting("The tab with the tuning map.")] VehicleTuning vehicleTuning = null!;

    public VehicleTuning VehicleTuning => vehicleTuning;

    public override IEnhancePanel FirstTab => vehicleTuning;

    public void ResetScale()
    {
        BG.KillTweens();
        BG.LocalScale = Vector3.One;
    }
}
