namespace Drellix.Game.Tests.UI.Battle;

public sealed class ChapterMapTests : HomeRun
{
    /// <summary>Canvas units from the middle of a level to that of a bridge, so that both are seen.</summary>
    const float Apart = 100;

    /// <summary>Canvas units of land between a level with its stars and what stands next to it: about a third of a level.</summary>
    const float Air = 40;

    /// <summary>The road finds its way by itself: a level that was moved may lead it past a bridge, or hide one.</summary>
    [Fact]
    public void Each_river_has_one_bridge_that_no_level_hides()
    {
        var faults = new List<string>();
        foreach (var map in ReadMaps())
        {
            var bridges = map.Object.GetBelow<MapRoad>()!.Bridges.ToArray();
            int rivers = map.Object.GetAllBelow<MapBand>().Count(static band => band.Bridged);
            if (bridges.Length != rivers) faults.Add($"{map.Object.Path}: {rivers} rivers, {bridges.Length} bridges");
            var levels = Array.ConvertAll(map.LevelButtons, static level => ((UIRect)level.Transform).LocalPosition.Flat());
            foreach (var ends in bridges)
                if (levels.Min(level => Vector2.Distance(level, (ends[0] + ends[1]) / 2)) < Apart) faults.Add($"{map.Object.Path}: a level hides a bridge");
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Their places are written by hand, a course of its own for each chapter.</summary>
    [Fact]
    public void Levels_keep_apart_from_each_other_and_the_sign_and_stay_on_the_map()
    {
        var faults = new List<string>();
        foreach (var map in ReadMaps())
        {
            float edge = ((UIRect)map.Transform).Width / 2;
            Area[] taken = [Around(map.Transform.FindDeep("gate")!), .. map.LevelButtons.Select(static level => Around(level.Transform))];
            for (int i = 0; i < taken.Length; i++)
            {
                if (taken[i].Min.X < -edge || taken[i].Max.X > edge) faults.Add($"{map.Object.Path}: level {i} leaves the map");
                for (int j = 0; j < i; j++)
                    if (Gap(taken[i], taken[j]) < Air) faults.Add($"{map.Object.Path}: level {i} crowds {(j == 0 ? "the sign" : $"level {j}")}");
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void A_level_that_is_not_open_yet_has_no_stars_and_never_the_arrow_that_says_where_to_play()
    {
        OpenHome();
        var screen = Game.WaitFor(Game.Get<IScreenManager>().OpenScreen<SelectLevelPresenter>())!;
        Game.World.Loop.Frames(12);
        var levels = screen.View.ChapterMaps[^1].LevelButtons;
        Assert.Equal([true, false, false], levels.Take(3).Select(static level => level.Transform.FindDeep("strip")!.Object.IsActive));
        levels[2].BtnLevel.Click();
        Assert.Same(levels[2], screen.GetCurrentLevelButton);
        Assert.Same(levels[0].Transform, screen.View.ImgIndicator.Parent);
    }

    static Area Around(Transform node)
    {
        var rect = (UIRect)node;
        return new Area(rect.LocalPosition.Flat() - rect.Size / 2, rect.LocalPosition.Flat() + rect.Size / 2);
    }

    static float Gap(Area one, Area other) => Vector2.Max(Vector2.Zero, Vector2.Max(one.Min - other.Max, other.Min - one.Max)).Length();

    ChapterMap[] ReadMaps()
    {
        OpenHome();
        var screen = Game.World.Scenes.FindFirst<HomeScreenView>()!;
        var panel = Game.World.Content.Make("SelectLevelPanel", screen.Transform, screen.Container)!;
        Game.World.Loop.Frames(1);
        return panel.Get<SelectLevelPanelView>()!.ChapterMaps;
    }
}
