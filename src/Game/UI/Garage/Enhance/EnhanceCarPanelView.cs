/*
 * Gives the vehicle screen its page and its first tab, the tuning map.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

public sealed class EnhanceCarPanelView : EnhancePanelView
{
    [Setting("The whole page.")] UIRect BG;
    [Setting("The tab with the tuning map.")] VehicleTuning vehicleTuning;

    public VehicleTuning VehicleTuning => vehicleTuning;

    public override IEnhancePanel FirstTab => vehicleTuning;

    public void ResetScale()
    {
        // A tween still running would overwrite the scale set next.
        BG.KillTweens();
        BG.LocalScale = Vector3.One;
    }
}
