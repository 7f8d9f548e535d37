/*
 * Plays the tutorial level in a battle run and checks how its lessons start, exclude one another
 * and end, and what the squad, the prison and the gate do meanwhile. The tests move the guide on
 * by firing signals rather than by tapping, then read the tutorial manager, the time scale or the
 * level. xUnit makes a new instance for each test, so each has its own run, which Dispose ends.
 */
using Drellix.Game.Tests.Battle;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Tutorials;

public sealed class FirstLevelTests : IDisposable
{
    readonly BattleRun _run = new(scene: "Level_tut");

    CanvasTutorials Manager => CanvasTutorials.Instance!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void One_tutorial_runs_at_a_time()
    {
        // The level's own guide is already running, so this start is refused, and its wish to stop
        // time with it.
        Start(TutorialIndex.SlotSwap, stopTime: true);
        Assert.Equal(((int)TutorialIndex.IntroGuide, 1f), (Manager.PerformingTutorial, _run.World.Time.Scale));

        // Completing a lesson that is not running still records it for the player, but leaves the
        // running one alone.
        Complete(TutorialIndex.SlotSwap);
        Assert.True(_run.Player.GetTutorialState((int)TutorialIndex.SlotSwap));
        Assert.Equal((int)TutorialIndex.IntroGuide, Manager.PerformingTutorial);

        Complete(TutorialIndex.IntroGuide);
        // A lesson already done does not start again, so time keeps its scale of 1.
        Start(TutorialIndex.IntroGuide, stopTime: true);
        Assert.Equal((false, 1f), (Manager.IsPerformingTutorial, _run.World.Time.Scale));
    }

    [Fact]
    public void A_scene_that_ends_in_the_middle_gives_time_and_back_key_back()
    {
        bool isEscapable = false;
        _run.World.Project.Signals.Subscribe<ForceScreenEscapableSignal>(signal => isEscapable = signal.Escapable);
        // Five shifts bring the guide to a step at which time stands still; without that the scene
        // change would have nothing to restore.
        for (int lesson = 0; lesson < 5; lesson++) Shift();
        Assert.Equal(0, _run.World.Time.Scale);

        var load = _run.World.Scenes.Load("BattleField");
        // Each poll runs a frame, because this loop is all that drives the game while the test
        // waits.
        Assert.True(SpinWait.SpinUntil(() => IsLoaded(load), TimeSpan.FromSeconds(120)));
        Assert.Equal((true, 1f), (isEscapable, _run.World.Time.Scale));
        Assert.False(_run.Player.GetTutorialState((int)TutorialIndex.IntroGuide));
    }

    [Fact]
    public void Before_it_has_the_gun_the_squad_cannot_shoot_and_is_not_hurt()
    {
        var shooter = _run.Squad.Get<PlayerShooter>()!;
        var combat = _run.Squad.Get<PlayerCombat>()!;
        _run.Run(0.1f);
        Assert.Equal((false, 0), (shooter.Enabled, HealthLostBy(combat)));
        _run.Drive(Key.W, 2);
        Assert.True(shooter.Enabled && HealthLostBy(combat) > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_prison_is_spoken_of_while_it_is_shut(bool isOpen)
    {
        _run.Run(0.1f);
        Shift();
        Shift();
        // This must come before the third shift, which reaches the step about the prison.
        if (isOpen) _run.Level.RescuePOW(0, default);
        Shift();
        var texts = _run.World.Scenes.FindAll<TextWidget>().Select(static text => text.Text);
        Assert.Equal(!isOpen, texts.Contains(ScriptLocalization.tut_rescue_pows));
    }

    [Fact]
    public void Whoever_comes_out_of_the_prison_rides_along()
    {
        _run.Run(0.1f);
        _run.World.Scenes.FindFirst<EnemyPrison>()!.TakeDamage(new DamageInfo(9999, 0, WMGunType.Neutral));
        _run.Run(1);
        Assert.Equal((1, null), (_run.Level.TotalRescuedPOWs, _run.World.Scenes.FindFirst<Prisoner>()));
    }

    [Fact]
    public void Guns_aim_at_a_gate_once_its_guards_are_down()
    {
        var gate = _run.Level.GetAllSpecificConstructs<Gate>().MinBy(static gate => gate.Transform.Position.Y)!;
        _run.Run(2);
        // The gate stands in the level but is not yet among the targets.
        Assert.DoesNotContain(gate, _run.Level.AliveConstructs);
        foreach (var enemy in _run.Level.AliveEnemies.FindAll(enemy => enemy.Transform.Position.Y < gate.Transform.Position.Y))
            enemy.TakeDamage(new DamageInfo(9999, 0, WMGunType.Neutral));
        _run.Run(0.1f);
        Assert.Contains(gate, _run.Level.AliveConstructs);
    }

    void Start(TutorialIndex tutorial, bool stopTime) => _run.Signals.Fire(new TutorialStartSignal { tutorialIndex = tutorial, stopTime = stopTime });

    void Complete(TutorialIndex tutorial) => _run.Signals.Fire(new TutorialCompleteSignal { tutorialIndex = tutorial });

    void Shift() => _run.Signals.Fire(new TutorialShiftStateSignal { tutorialIndex = TutorialIndex.IntroGuide });

    bool IsLoaded(SceneLoad load)
    {
        _run.World.Loop.Frames(1);
        return load.IsDone;
    }

    static float HealthLostBy(PlayerCombat combat)
    {
        // The damage is real: each call may leave the squad with less health.
        float before = combat.Health;
        combat.TakeDamage(100);
        return before - combat.Health;
    }
}
