using System.Collections.Concurrent;
using Drellix.Game.App.Screens.Views;

namespace Drellix.Rascal.Play;

/// <summary>The screens that somebody has seen in any career: in the others nothing was tried.</summary>
static class Sights
{
    static readonly ConcurrentDictionary<Type, bool> _seen = [];

    public static void Begin(SignalBus signals) => signals.Subscribe<ScreenShowSignal>(static signal => _seen[signal.ScreenPresenter.GetType()] = true);

    public static IEnumerable<string> FindMissing() => typeof(UserRecordManager).Assembly.GetTypes()
        .Where(static type => type.IsDefined(typeof(ScreenInfoAttribute), inherit: true) && !type.Namespace!.Contains("DevTools"))
        .Where(static type => !_seen.ContainsKey(type))
        .Select(static type => type.Name.Replace("Presenter", "")).Order(StringComparer.Ordinal);
}
