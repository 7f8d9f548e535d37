namespace Drellix.Game.Tests.UI.Battle;

public sealed class MissionInfoTests : HomeRun
{
    const int Interception = 1, StageOfTruck = 3;

    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>Some terms are put together from the mission and the stage, so no search for unused words finds them.</summary>
    [Fact]
    public void Every_mission_says_what_counts_in_words()
    {
        OpenHome();
        foreach (var mission in Game.Get<MissionBlueprint>())
        {
            var view = Open(mission.ID, 0);
            Assert.DoesNotContain(mission.Name, view.Goal.Text);
            Assert.NotEmpty(view.RuleInfo.Text);
        }
    }

    [Fact]
    public void Who_hunts_a_truck_is_not_told_of_wagons()
    {
        OpenHome();
        for (int stage = 0; stage < StageOfTruck; stage++) Player.CompleteMissionLevel(Interception, stage, 111, 0);
        Assert.Contains("wagon", Open(Interception, StageOfTruck - 1).RuleInfo.Text);
        Assert.Contains("truck", Open(Interception, StageOfTruck).RuleInfo.Text);
    }

    /// <summary>The missions list their goals in different orders.</summary>
    [Theory, InlineData(0, "75%"), InlineData(1, "90%"), InlineData(2, "30")]
    public void The_gold_medal_is_for_the_hardest_goal(int mission, string hardest)
    {
        OpenHome();
        var plates = Open(mission, 0).Object.GetAllBelow<Label>(withInactive: true).Where(static label => label.Object.Name == "quests");
        Assert.Equal(hardest, Assert.Single(plates, static plate => plate.Style == "tagGold").Text);
    }

    MissionInfoView Open(int mission, int stage)
    {
        var window = Game.WaitFor(Screens.OpenScreen<UIMissionInfoPresenter, MissionLevelInfoModel>(new() { missionType = mission, level = stage }))!;
        Game.World.Loop.Frames(5);
        var view = window.View;
        window.CloseView();
        Game.World.Loop.Frames(30);
        return view;
    }
}
