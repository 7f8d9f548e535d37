/*
 * Opens the mission info window for a given mission and stage and checks what it tells the player:
 * goal and rule texts, pictures and the plates of the goals. Tests go home first and then call
 * Open, which hands back the view of a window it has already closed. That lets one test open
 * several stages in a row without windows piling up.
 */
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
    public void Who_hunts_a_truck_is_not_told_of_wagons_and_sees_no_train()
    {
        OpenHome();
        // Stages 0 to 2 are won one after another, so that stage 3, the one with the truck, comes
        // next.
        for (int stage = 0; stage < StageOfTruck; stage++) Player.CompleteMissionLevel(Interception, stage, 111, 0);
        Assert.Contains("wagon", Open(Interception, StageOfTruck - 1).RuleInfo.Text);
        var view = Open(Interception, StageOfTruck);
        Assert.Contains("truck", view.RuleInfo.Text);
        // Inactive stages are searched too, and the switch of the parent decides: exactly one may
        // be on, so a train left on beside the truck fails here.
        var shown = Assert.Single(view.Pictures.Object.GetAllBelow<Stage>(withInactive: true), static stage => stage.Transform.Parent!.Object.IsSwitchedOn);
        Assert.Equal("Stage1_3", shown.Transform.Parent!.Object.Name);
    }

    [Theory, InlineData(0, "25%", "50%", "75%"), InlineData(1, "30%", "60%", "90%"), InlineData(2, "30")]
    public void The_goals_lead_up_to_gold(int mission, params string[] goals)
    {
        OpenHome();
        // Plates come in the order of the hierarchy and Take keeps as many as the case names. For
        // mission 2 that is one, so its first plate must already be the gold one.
        var plates = Open(mission, 0).Object.GetAllBelow<Label>(withInactive: true)
            .Where(static label => label.Object.Name == "quests").Take(goals.Length).ToList();
        Assert.Equal(goals, plates.Select(static plate => plate.Text));
        Assert.Equal("tagGold", plates[^1].Style);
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
