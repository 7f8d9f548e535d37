namespace Drellix.Game.Tests.UI.Battle;

public sealed class ChapterMapTests : HomeRun
{
    /// <summary>Canvas units from the middle of a level to that of a bridge, so that both are seen.</summary>
    const float Apart = 100;

    /// <summary>The road finds its way by itself: a level that was moved may lead it past a bridge, or hide one.</summary>
    [Fact]
    public void Each_river_has_one_bridge_that_no_level_hides()
    {
        OpenHome();
        var screen = Game.World.Scenes.FindFirst<HomeScreenView>()!;
        var panel = Game.World.Content.Make("SelectLevelPanel", screen.Transform, screen.Container)!;
        Game.World.Loop.Frames(1);
        var faults = new List<string>();
        foreach (var map in panel.Get<SelectLevelPanelView>()!.ChapterMaps)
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
}
