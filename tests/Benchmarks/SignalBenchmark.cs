/*
 * Compares firing a signal through the SignalBus with raising a C# event. Both reach the same ten
 * Counter objects with the same Hit, so the difference lies in the delivery. Stopwatches.Compare
 * runs the two loops in turn.
 */
using Drellix.Engine.Injection;

namespace Drellix.Benchmarks;

/// <summary>A signal with ten subscribers beside a plain C# event.</summary>
static class SignalBenchmark
{
    const int Subscribers = 10, Fires = 1000;

    sealed class Hit
    {
        public int Damage;
    }

    sealed class Counter
    {
        public int Sum;

        public void Count(Hit hit) => Sum += hit.Damage;
    }

    static event Action<Hit>? Struck;

    public static void Run()
    {
        using var world = new Engine.Scenes.World();
        var bus = world.Project.Resolve<SignalBus>();
        // Declared before the first subscription and the first shot.
        bus.Declare<Hit>();
        for (int i = 0; i < Subscribers; i++)
        {
            var counter = new Counter();
            bus.Subscribe<Hit>(counter.Count);
            Struck += counter.Count;
        }
        var hit = new Hit { Damage = 1 };
        // One measured call fires 1000 times, as a single one is too short for the clock.
        var figures = Stopwatches.Compare(200, 2000,
            () => { for (int i = 0; i < Fires; i++) bus.Fire(hit); },
            () => { for (int i = 0; i < Fires; i++) Struck!(hit); });
        Console.WriteLine($"Firing a signal with {Subscribers} subscribers");
        // Milliseconds per 1000 fires to nanoseconds per fire: 0.05 ms gives 50 ns.
        Console.WriteLine($"  signal          {figures[0].Milliseconds * 1e6 / Fires,7:0.0} ns  {figures[0].Bytes / Fires,9:0} bytes");
        Console.WriteLine($"  plain C# event  {figures[1].Milliseconds * 1e6 / Fires,7:0.0} ns");
        Console.WriteLine($"  times as long   {figures[0].Milliseconds / figures[1].Milliseconds,7:0.00}     (reach: below 3)");
    }
}
