using Drellix.Game.Definitions.Offers;
using Drellix.Game.UI.Shop;

namespace Drellix.Economy;

/// <summary>What a player has from the shop who takes every offer as soon as it is there, and needs cash for nothing but coins.</summary>
/// <param name="saves">He waits until he can pay the largest exchange, which is the best.</param>
sealed class FreeOffers(GameTables tables, bool saves)
{
    const int DaysPerWeek = 7, DaysPerMonth = 30;

    /// <summary>Cash that the attendance pack pays on each of its days.</summary>
    const int Attendance = 100;

    /// <summary>For which chapter, week or month each package was taken last, from 1.</summary>
    readonly Dictionary<int, int> _taken = [];

    int _accountLevel, _day = -1;

    /// <param name="won">Campaign levels, by difficulty.</param>
    /// <param name="day">From 0.</param>
    /// <returns>What is new since the last time, with the cash of the account's levels.</returns>
    public List<ResourceRecord> Take(int[] won, int day)
    {
        List<ResourceRecord> found = [];
        while (tables.AccountLevels.TryGetValue(_accountLevel + 1, out var next) && won.Sum() >= next.StarReq)
        {
            found.AddRange(next.Reward);
            _accountLevel++;
        }
        for (int i = 0; _day < 0 && i < tables.Shop.CountCashExchange; i++) AddCash(tables.Shop.GetTotalCashExchange(i, isFirstPurchase: true));
        foreach (var package in tables.Packages)
        {
            int period = PeriodOf(package, won[0], day);
            if (won[0] <= package.AvailableAtLevel || _taken.GetValueOrDefault(package.ID) == period) continue;
            _taken[package.ID] = period;
            var rewards = package.GetLevelRecord(IsOfChapter(package) ? period - 1 : 0).Rewards;
            for (int i = 0; i < Math.Max(1, Math.Max(package.MonthlyShow, package.WeeklyShow)); i++) found.AddRange(rewards);
        }
        if (_taken.ContainsKey((int)OfferKind.AttendancePack)) AddCash(Attendance * (day - _day));
        _day = day;
        return found;

        void AddCash(int amount) => found.Add(new ResourceRecord(ResourceType.Cash, 0, amount));
    }

    /// <summary>Leaves what is too little for an exchange.</summary>
    public int MakeCoins(ref double cash)
    {
        int coins = 0, last = tables.Shop.CountCoinExchange - 1;
        for (int i = last; i >= (saves ? last : 0); i--)
            for (int price = tables.Shop.GetPriceCoinExchange(i); cash >= price; cash -= price) coins += tables.Shop.GetTotalCoinExchange(i);
        return coins;
    }

    static bool IsOfChapter(PackageRecord package) => package.ID == (int)OfferKind.ChapterCompletionPack;

    static int PeriodOf(PackageRecord package, int won, int day) =>
        IsOfChapter(package) ? won / ChapterBlueprint.LevelsInChapter
        : package.MonthlyShow > 0 ? 1 + day / DaysPerMonth
        : package.WeeklyShow > 0 ? 1 + day / DaysPerWeek
        : package.NoDayShow > 0 ? 1 + day / package.NoDayShow : 1;
}
