using System.Collections.Concurrent;
using System.Diagnostics;

namespace Drellix.Rascal.Orders;

/// <summary>
/// Looks at all short orders of events on two devices of one player, the shortest first. Where several have led to the same state, only one of
/// them goes on.
/// </summary>
sealed class Search(Household past, TimeSpan time)
{
    /// <summary>Up to this length each order ends in all ways, a longer one in one of them.</summary>
    const int LongestForAllEnds = 2;

    readonly Stopwatch _watch = Stopwatch.StartNew();
    readonly ConcurrentDictionary<string, bool> _states = [];
    readonly ConcurrentDictionary<string, int> _known = [];

    /// <summary>One order, with all that happens, in each way in which it can end.</summary>
    public static bool Tell(Step[] order)
    {
        using var past = Household.MakePast();
        bool isWell = true;
        foreach (var end in Reckoning.All)
        {
            Console.WriteLine(end);
            using var house = new Household(past) { Story = Console.Out };
            foreach (var step in order) house.Do(step);
            end.Ask(house);
            isWell &= house.Broken.Count == 0;
        }
        return isWell;
    }

    /// <param name="length">Of the longest orders.</param>
    /// <param name="time">After it no order begins.</param>
    public static bool Run(int length, TimeSpan time)
    {
        using var past = Household.MakePast();
        return new Search(past, time).Run(length);
    }

    bool Run(int length)
    {
        (Step[] Order, string Before)[] orders = [([], "")];
        for (int i = 0; i <= length; i++)
        {
            // One that time cuts off is seen evenly.
            Random.Shared.Shuffle(orders);
            var longer = new ConcurrentBag<(Step[], string)>();
            int seen = LookAtAll(orders, longer);
            Console.WriteLine($"{_watch.Elapsed.TotalMinutes:0.0} minutes: {seen} of {orders.Length} orders of length {i}, {_states.Count} states");
            orders = [.. longer];
        }
        foreach (var (kind, times) in _known.OrderByDescending(static each => each.Value)) Console.WriteLine($"{times} times {kind}");
        return _known.IsEmpty;
    }

    /// <summary>Games belong to their threads, so orders go on side by side.</summary>
    int LookAtAll((Step[] Order, string Before)[] orders, ConcurrentBag<(Step[], string)> longer)
    {
        int next = -1, seen = 0;
        var threads = new Thread[Environment.ProcessorCount];
        for (int i = 0; i < threads.Length; i++) (threads[i] = new Thread(LookOn)).Start();
        foreach (var thread in threads) thread.Join();
        return seen;

        void LookOn()
        {
            for (int i; _watch.Elapsed < time && (i = Interlocked.Increment(ref next)) < orders.Length; Interlocked.Increment(ref seen))
                LookAt(orders[i].Order, orders[i].Before, longer);
        }
    }

    void LookAt(Step[] order, string before, ConcurrentBag<(Step[], string)> longer)
    {
        string name = string.Join<Step>(' ', order);
        var ends = order.Length <= LongestForAllEnds ? Reckoning.All : [Reckoning.All[name.Sum(static letter => letter) % Reckoning.All.Length]];
        foreach (var end in ends)
        {
            using var house = new Household(past);
            try
            {
                foreach (var step in order) house.Do(step);
                if (end == ends[0] && !IsNew(house)) return;
                end.Ask(house);
            }
            catch (Exception error)
            {
                house.Break(error.GetType().Name, $"{error.Message}\n{error.StackTrace}");
            }
            foreach (var broken in house.Broken)
                if (_known.AddOrUpdate(broken.Kind, 1, static (_, times) => times + 1) == 1)
                    Console.WriteLine($"{broken.Promise}: {broken.Text}\n  Rascal --order \"{name}\"");
        }

        bool IsNew(Household house)
        {
            // While something is under way there is more than one could compare.
            string state = order is [.., { Pause: > 0 } last] ? $"{before} {last}" : Likeness.Of(house);
            if (!_states.TryAdd(state, true)) return false;
            foreach (var step in house.FindNext()) longer.Add(([.. order, step], state));
            return true;
        }
    }
}
