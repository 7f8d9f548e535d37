namespace Drellix.Game.UI.Battle;

/// <summary>Says for a while where to take those who ride along, whenever another one has got in.</summary>
public sealed class RescueNote : Component
{
    /// <summary>Seconds.</summary>
    const float StayTime = 6;

    [Setting("What is shown and hidden.")] SceneObject _note;
    [Inject] readonly SignalBus _signalBus;

    float _left;

    protected override void OnCreated()
    {
        _note.Hide();
        _signalBus.Subscribe<GotPOWSignal>(() => _left = StayTime);
    }

    protected override void OnStep()
    {
        _left -= GameTime.StepLength;
        bool isShown = _left > 0 && LevelManager.Instance.GetNonValidatedPOWs > 0;
        if (_note.IsSwitchedOn != isShown) _note.SetActive(isShown);
    }
}
