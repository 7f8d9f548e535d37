using Drellix.Rascal.Orders;

namespace Drellix.Rascal;

/// <summary>What the command line asks for.</summary>
sealed record Options
{
    /// <summary>One career alone.</summary>
    public int? Seed { get; private init; }

    public IEnumerable<int> Seeds { get; private init; } = [];

    public IEnumerable<int> Steps { get; private init; } = Enumerable.Range(0, 200);

    /// <summary>Careers that may be spent on finding out which steps of a broken one are needed.</summary>
    public int Tries { get; private init; }

    /// <summary>After it no career begins.</summary>
    public TimeSpan Time { get; private init; } = TimeSpan.MaxValue;

    /// <summary>No careers, but all orders of up to so many events on two devices.</summary>
    public int? Length { get; private init; }

    /// <summary>One such order alone.</summary>
    public Step[]? Order { get; private init; }

    /// <summary>None for what makes no sense.</summary>
    public static Options? Read(string[] arguments)
    {
        var options = new Options();
        foreach (string[] pair in arguments.Chunk(2))
        {
            if (pair is ["--order", var order])
            {
                Step?[] events = [.. order.Split(' ').Select(Step.Read)];
                if (events.Contains(null)) return null;
                options = options with { Order = events! };
                continue;
            }
            if (pair is not [var name, var text] || !TryReadNumbers(text, out int[] numbers)) return null;
            switch (name)
            {
                case "--seed": options = options with { Seed = numbers[0] }; break;
                case "--seeds": options = options with { Seeds = numbers }; break;
                case "--steps": options = options with { Steps = numbers }; break;
                case "--length": options = options with { Steps = Enumerable.Range(0, numbers[0]) }; break;
                case "--shorten": options = options with { Tries = numbers[0] }; break;
                case "--orders": options = options with { Length = numbers[0] }; break;
                // Others each time: what the last run has seen is known.
                case "--minutes":
                    int first = Random.Shared.Next(1_000_000) * 1000;
                    options = options with { Time = TimeSpan.FromMinutes(numbers[0]), Seeds = Enumerable.Range(first, 1_000_000) };
                    break;
                default: return null;
            }
        }
        return options is { Seed: null, Length: null, Order: null } && !options.Seeds.Any() ? null : options;
    }

    /// <summary>Such as 5, 1-20 or 3,7,19.</summary>
    static bool TryReadNumbers(string text, out int[] numbers)
    {
        numbers = [];
        foreach (string part in text.Split(','))
        {
            string[] ends = part.Split('-');
            if (!int.TryParse(ends[0], out int first) || !int.TryParse(ends[^1], out int last) || last < first) return false;
            numbers = [.. numbers, .. Enumerable.Range(first, last - first + 1)];
        }
        return true;
    }
}
