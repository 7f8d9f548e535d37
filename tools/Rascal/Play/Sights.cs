using System.Collections.Concurrent;
using Drellix.Game.App.Screens.Views;

namespace Drellix.Rascal.Play;

/// <summary>How often each screen was seen in all careers: in those that nobody saw nothing was tried, in the others little or much.</summary>
static class Sights
{
    static readonly ConcurrentDictionary<Type, int> _seen = [];

    public static void Begin(SignalBus signals) =>
        signals.Subscribe<ScreenShowSignal>(static signal => _seen.AddOrUpdate(signal.ScreenPresenter.GetType(), 1, static (_, times) => times + 1));

    /// <summary>Those that were seen at most so many times, with that number.</summary>
    public static IEnumerable<string> FindRare(int most) => typeof(UserRecordManager).Assembly.GetTypes()
        .Where(static type => type.IsDefined(typeof(ScreenInfoAttribute), inherit: true) && !type.Namespace!.Contains("DevTools"))
        .Select(static type => (Name: type.Name.Replace("Presenter", ""), Times: _seen.GetValueOrDefault(type)))
        .Where(each => each.Times <= most).OrderBy(static each => each.Times).ThenBy(static each => each.Name, StringComparer.Ordinal)
        .Select(static each => $"{each.Name} {each.Times}");
}
