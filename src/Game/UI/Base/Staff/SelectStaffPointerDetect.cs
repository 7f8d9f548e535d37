namespace Drellix.Game.UI.Base;

/// <summary>A tap beside the cards closes their options.</summary>
public sealed class SelectStaffPointerDetect : Component, IPointerDown
{
    [Inject] readonly SignalBus _signalBus;

    public void OnPointerDown(PointerEvent pointer) => _signalBus.Fire(new ShowInfoStaffSignal());
}
