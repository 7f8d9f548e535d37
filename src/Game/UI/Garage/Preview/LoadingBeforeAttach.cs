namespace Drellix.Game.UI.Garage;

/// <summary>Shows something while a thing of its kind is being loaded.</summary>
public sealed class LoadingBeforeAttach : Component
{
    [Setting("Shown meanwhile.")] SceneObject loadingObj;
    [Setting("Vehicle or Popup.")] TypeLoading _type;

    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => _signalBus.Subscribe<LoadAddressableSignal>(OnLoad);

    void OnLoad(LoadAddressableSignal signal)
    {
        if (signal.type == _type) loadingObj.SetActive(!signal.isSuccess);
    }
}
