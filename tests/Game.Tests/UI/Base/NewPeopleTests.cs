/*
 * Checks what the player sees when new staff arrive, and that the portraits given to them do not
 * repeat. The first two tests open the popup for received staff in a BattleRun and look at what it
 * shows, or at what follows when it closes. The other two draw many people and compare picture
 * names through PictureOf and HeadOf. They repeat their draws because the outcome is random, so
 * one round would prove little.
 */
using Drellix.Game.Tests.Battle;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Base;

public sealed class NewPeopleTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_rank_is_announced_after_them_unless_a_tutorial_runs(bool isLearning)
    {
        using var run = new BattleRun(Promote, "Level_tut");
        // The intro guide runs from the start in this scene, and this signal ends it. The next
        // line makes sure that the run is in the wanted state.
        if (!isLearning) run.Signals.Fire(new TutorialCompleteSignal { tutorialIndex = TutorialIndex.IntroGuide });
        Assert.Equal(isLearning, CanvasTutorials.Instance!.IsPerformingTutorial);
        var screens = run.World.Project.Resolve<IScreenManager>();
        // Its view is there already, so that it would be filled at once.
        screens.GetScreen<RankUpNotifyPresenter>();
        // The promotion made by Promote has to reach the screen manager before the popup opens, or
        // closing it would have nothing to announce.
        run.RunUntil(screens.IsExistPresenter<RankUpNotifyPresenter>);
        screens.OpenScreen<PopupStaffReceiveCWPresenter, StaffNoticeModel>(new StaffNoticeModel());
        run.RunUntil(screens.PresenterIsShowing<PopupStaffReceiveCWPresenter>);
        screens.GetPresenterByType<PopupStaffReceiveCWPresenter>()!.CloseView();
        run.Run(0.1f);
        // The presenter exists in both cases, so its presence proves nothing. Its confirm label
        // gets the translated text only when the screen is really filled, which tells an announced
        // rank from a waiting one.
        Assert.Equal(!isLearning, screens.GetPresenterByType<RankUpNotifyPresenter>()!.View.TmpConfirm.Text == ScriptLocalization.confirm);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Whoever_comes_alone_is_welcomed_by_name(int people, bool isWelcomed)
    {
        using var run = new BattleRun(scene: "Level_tut");
        var basement = run.World.Project.Resolve<BasementRecordManager>();
        var notice = new StaffNoticeModel();
        for (int i = 0; i < people; i++)
        {
            var staff = basement.CreateNewStaffWithRank(0, 0, -1);
            basement.SaveNewStaff(staff);
            notice.staffs.Add(staff.ID);
        }
        var screens = run.World.Project.Resolve<IScreenManager>();
        screens.OpenScreen<PopupStaffReceiveCWPresenter, StaffNoticeModel>(notice);
        run.RunUntil(screens.PresenterIsShowing<PopupStaffReceiveCWPresenter>);
        var view = screens.GetPresenterByType<PopupStaffReceiveCWPresenter>()!.View;
        // Exactly one of the two parts is active: the welcome for one person, the list for two.
        Assert.Equal((isWelcomed, !isWelcomed), (view.Transform.FindDeep("welcome")!.Object.IsActive, view.StaffScrollView.Object.IsActive));
        if (isWelcomed) Assert.NotEmpty(view.Transform.FindDeep("nameTMP")!.Object.Get<TextWidget>()!.Text);
    }

    /// <summary>Some are taken in at once, others only after all have been drawn.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void People_who_come_together_look_different(bool areTakenIn)
    {
        using var run = new BattleRun(scene: "Level_tut");
        var (basement, avatars) = (run.World.Project.Resolve<BasementRecordManager>(), run.World.Project.Resolve<AvatarSO>());
        for (int draw = 0; draw < 4; draw++)
        {
            var faces = new List<string>();
            for (int i = 0; i < 20; i++)
            {
                // The second argument tells how many were drawn before this one and are not saved
                // yet. Whoever is saved at once is known to the basement already, so it stays 0
                // there.
                var staff = basement.CreateNewStaffWithRank(0, areTakenIn ? 0 : i, -1);
                if (areTakenIn) basement.SaveNewStaff(staff);
                faces.Add(PictureOf(staff, avatars));
            }
            Assert.Distinct(faces);
            // Clothes may vary a head over all twenty, but among the first ten even the heads have
            // to differ.
            Assert.Distinct(faces.Take(10).Select(HeadOf));
        }
    }

    [Fact]
    public void Nobody_looks_like_the_people_from_the_table()
    {
        using var run = new BattleRun(scene: "Level_tut");
        var (basement, avatars) = (run.World.Project.Resolve<BasementRecordManager>(), run.World.Project.Resolve<AvatarSO>());
        var table = run.World.Project.Resolve<StaticStaffBlueprint>();
        // Pictures of all people in the table, to be compared with those of the ordinary people
        // drawn below.
        var fromTable = table.Select(person => PictureOf(basement.CreateNewStaticStaff(person.ID, 0), avatars)).ToHashSet();
        int met = 0;
        for (int draw = 0; draw < 200; draw++)
        {
            basement.StaffGacha(out var drawn, GachaDraws.StaffBanner, 10);
            var pictures = drawn.ToLookup(static each => each.IsStatic, each => PictureOf(each.Staff, avatars));
            Assert.DoesNotContain(pictures[false], fromTable.Contains);
            // One person from the table may be drawn twice, so their pictures are reduced to
            // distinct ones first. Ordinary people are not, because two alike among them are an
            // error. A lookup gives an empty sequence for a missing key, so draws without table
            // people pass through here too.
            Assert.Distinct(pictures[true].Distinct().Concat(pictures[false]).Select(HeadOf));
            met += pictures[true].Count();
        }
        // If nobody from the table had come in 200 draws of ten, the comparison with them would
        // have tested nothing.
        Assert.NotEqual(0, met);
    }

    static string PictureOf(StaffRecord staff, AvatarSO avatars) => avatars.GetAvatar((StaffAvatarType)staff.AvatarTypeID, staff.AvatarID)!;

    /// <summary>The same head in other clothes has the same name with a number.</summary>
    static string HeadOf(string picture) => picture.TrimEnd('2', '3', '4');

    /// <summary>
    /// Wins the highest reached level again and again until the player leaves level 1, which brings
    /// the new rank. The staff lesson is marked as done afterwards.
    /// </summary>
    static void Promote(UserRecordManager player)
    {
        while (player.GetPlayerLevel() == 1) player.CompleteLevel(player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        player.SetCompleteStep((int)TutorialIndex.StaffManagement);
    }
}
