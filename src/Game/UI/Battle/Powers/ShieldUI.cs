namespace Drellix.Game.UI.Battle;

/// <summary>Beside the health of the squad while hits are kept away from it.</summary>
public sealed class ShieldUI : Component
{
    [Setting("What is shown and hidden.")] SceneObject _shield;
    [Setting("How many hits are left.")] Label _count;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated()
    {
        _shield.Hide();
        _signalBus.Subscribe<UpdateShieldSignal>(OnShieldUpdate);
    }

    void OnShieldUpdate(UpdateShieldSignal signal)
    {
        _shield.SetActive(signal.shieldCount >= 1);
        _count.Object.SetActive(signal.shieldCount > 1);
        _count.Write(signal.shieldCount);
    }
}
