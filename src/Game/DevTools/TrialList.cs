namespace Drellix.Game.DevTools;

/// <summary>Fills a list with a thousand records of mixed heights, to see how it scrolls.</summary>
public sealed class TrialList : Component
{
    const int Count = 1000, HeadingEvery = 10, MostLines = 4;

    [Setting] AdvanceScrollView _list;

    public void GoToMiddle() => _list.ScrollToItem(Count / 2);

    public void GoToEnd() => _list.MoveScrollViewToItem(Count);

    protected override void OnStarted() =>
        _list.LoadData([.. Enumerable.Range(0, Count).Select(number => new TrialRecord(number, number % HeadingEvery == 0 ? 0 : 1 + number * 7 % MostLines))]);
}
