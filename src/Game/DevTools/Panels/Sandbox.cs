/*
 * Holds three independent checks, of signals in a nested container, of weighted random draws and
 * of vehicle stats, which report through the log. The signal check builds its own child container
 * and two subscribers; the others read shared services and leave the player's record unchanged.
 */
namespace Drellix.Game.DevTools.Panels;

/// <summary>Tries out what all the game stands on, and writes into the log what came of it.</summary>
public sealed class Sandbox : Component
{
    const int Draws = 100_000;

    static readonly float[] _rates = [50, 30, 15, 5];

    [Inject] readonly SquadStats _squad;
    [Inject] readonly UserRecordManager _player;

    /// <summary>A container within another one: its signals go to the nearest that declares them.</summary>
    public void TrySignals()
    {
        // Disposed at the end of the method, after the signal has been fired.
        using var inner = Container.MakeChild("Sandbox");
        inner.Signals.Declare<TestSignal>();
        inner.Signals.Subscribe<TestSignal>(signal => Log.Info($"{signal.Name} was heard inside: {signal.Value}"));
        inner.Bind<TestListener>();
        // The listener subscribes in its constructor, so it has to be built before the signal is
        // fired; the result itself is not needed.
        inner.Resolve<TestListener>();
        inner.Signals.Fire(new TestSignal { Name = Object.Name, Value = 9999 });
    }

    public void TryRates()
    {
        int[] counts = new int[_rates.Length];
        // The rates add up to 100, so 100,000 draws should come near 50,000, 30,000, 15,000 and
        // 5,000.
        for (int i = 0; i < Draws; i++) counts[GameServices.RandomIndexFromRates(_rates)]++;
        for (int i = 0; i < counts.Length; i++) Log.Info($"{_rates[i]}%: {counts[i]} of {Draws}");
    }

    public void TryStats()
    {
        // A slot with a negative vehicle number is skipped, so it gets no line in the log.
        for (int slot = 0; slot < UserRecordManager.SlotCount; slot++)
            if (_player.GetVehicleIDAtSlot(slot) is >= 0 and var vehicle)
                Log.Info($"Slot {slot}: damage {_squad.GetTemporaryDPSOfVehicle(vehicle)} a second, power {_squad.GetPowerAtSlot(slot)}");
    }

    sealed class TestSignal
    {
        public string Name = "";
        public int Value;
    }

    sealed class TestListener
    {
        public TestListener(SignalBus signalBus) => signalBus.Subscribe<TestSignal>(static signal => Log.Info($"{signal.Name} was heard by a service, too"));
    }
}
