/*
 * Checks that one set of figures comes out in the notation of each language, with the texts read
 * from the content folder. Write sets the language of the running world and joins the results of
 * the formatters, so one line per language covers decimal marks, percent signs and units together.
 */
namespace Drellix.Game.Tests.App.Localization;

public sealed class FiguresTests
{
    const long Hour = 3600, Day = 24 * Hour;

    /// <summary>With the texts that the game ships.</summary>
    [Fact]
    public void Languages_write_figures_their_own_way()
    {
        using var game = new GameRun();
        string Write(string language)
        {
            // Has to come before the calls below: they get no language as an argument, yet their
            // results change with it.
            game.World.Texts.Language = language;
            // 3725 seconds are 1 hour, 2 minutes and 5 seconds, hence 01 : 02 : 05.
            return string.Join(" | ", Figures.Level("2/9"), Figures.Share(12.5f), UIServices.GetUnitValueAsString("3", UnitType.PercentAdd),
                UIServices.ConvertCurrency(1_500_000, false), NumberServices.ToStringScientific(1234), TimeUtils.GetTimeLeftText(11 * Day + 5 * Hour),
                TimeFiller.TextOf(3725), game.World.Texts.Format("vip_attack", 2.5f));
        }

        Assert.Equal("Lv.2/9 | 12.5% | +3% | 1.5M | 1.23 K | 11d 5h | 01 : 02 : 05 | +2.5% damage", Write("en"));
        Assert.Equal("Ур. 2/9 | 12,5 % | +3 % | 1,5M | 1,23 K | 11д 5ч | 01 : 02 : 05 | +2,5 % урона", Write("ru"));
        Assert.Equal("Sv. 2/9 | %12,5 | +%3 | 1,5M | 1,23 K | 11g 5sa | 01 : 02 : 05 | +%2,5 hasar", Write("tr"));
        Assert.Equal("Lv.2/9 | 12.5% | +3% | 1.5M | 1.23 K | 11日 5時間 | 01 : 02 : 05 | ダメージ+2.5%", Write("ja"));
    }
}
