/*
 * Checks what the player sees in boss fights: the squad and the boss stay inside the picture, and
 * signs for a boss out of view appear only where they should. Enter starts such a fight and hands
 * out the camera and the middle of the field, from which the tests measure sides. They then move
 * in quarter seconds or longer drives and look after each one. Several count how often the
 * situation in question came up, so that a fight in which it never did cannot pass.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class ArenaPictureTests
{
    [Theory]
    [InlineData("LongarmField")]
    [InlineData("NightExpressField")]
    [InlineData("FourCornersField")]
    public void The_squad_is_whole_in_the_picture_at_either_side(string field)
    {
        using var battle = Enter(field, out var camera, out float middle);
        // The drive to the left begins at the right edge, so four seconds must be enough to cross
        // the whole field.
        foreach (var key in new[] { Key.D, Key.A })
        {
            battle.Drive(key, 4);
            var squad = battle.Squad.Transform.Position;
            // Fails if the squad has not come near the side, where the checks of the picture would
            // mean little.
            Assert.InRange(MathF.Abs(squad.X - middle), 6, 10);
            Assert.InRange(camera.WorldToScreen(squad - Vector3.UnitX).X, 0, Camera.Screen.X);
            Assert.InRange(camera.WorldToScreen(squad + Vector3.UnitX).X, 0, Camera.Screen.X);
        }
    }

    [Theory]
    [InlineData("IronHeronField")]
    [InlineData("TheCrownField")]
    [InlineData("CarpetLayerField")]
    public void A_boss_is_in_the_picture_while_the_squad_is_at_the_other_side(string field)
    {
        using var battle = Enter(field, out var camera, out float middle);
        int looks = 0;
        for (float time = 0; time < 16; time += 0.25f)
        {
            if (battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss) is not { } boss) continue;
            var place = boss.Transform.Position;
            // The squad goes to the side away from the boss, which pulls the camera as far from
            // him as it can get.
            battle.Drive(place.X > middle ? Key.A : Key.D, 0.25f);
            // Some fly in from outside and leave again.
            if (MathF.Abs(place.X - middle) is < 2 or > 8) continue;
            looks++;
            // Read again, because the boss has moved during the drive.
            place = boss.Transform.Position;
            Assert.InRange(camera.WorldToScreen(place - Vector3.UnitX).X, 0, Camera.Screen.X);
            Assert.InRange(camera.WorldToScreen(place + Vector3.UnitX).X, 0, Camera.Screen.X);
        }
        Assert.True(looks > 4, "It has stood in the middle all the time.");
    }

    /// <summary>A train is longer than the picture: one sees its cars while its engine is far away.</summary>
    [Fact]
    public void No_sign_leads_to_a_boss_of_whom_one_sees_a_part()
    {
        using var battle = Enter("NightExpressField", out var camera, out _);
        var signs = battle.World.Scenes.FindFirst<OffScreenIndicator>()!.Object;
        int without = 0, with = 0;
        for (float time = 0; time < 24; time += 0.25f)
        {
            battle.Run(0.25f);
            if (battle.Level.AliveEnemies.Find(static enemy => enemy.IsBoss) is not { } boss) continue;
            // With the engine itself in view there is nothing to tell apart, so only moments with
            // its middle outside are judged.
            if (OffScreenIndicatorCore.IsTargetVisible(camera.WorldToCanvas(boss.Transform.Position))) continue;
            bool hasSign = signs.GetAllBelow<Indicator>().Count > 0;
            // A boss wholly outside may have a sign, and such signs are counted. Inside the area
            // shrunk by 300 on each side a part of him is plainly seen and no sign is allowed.
            // Between the two, at the very edge, nothing is judged.
            if (!camera.IsBodyIn(boss, UIRect.ScreenArea)) with += hasSign ? 1 : 0;
            else if (camera.IsBodyIn(boss, UIRect.ScreenArea.Grown(-300)))
            {
                Assert.False(hasSign);
                without++;
            }
        }
        Assert.True(with > 0 && without > 0, $"{with} times it was away, {without} times in part.");
    }

    [Fact]
    public void No_sign_lies_on_the_health_of_the_squad()
    {
        using var battle = Enter("NightExpressField", out var camera, out _);
        var signs = battle.World.Scenes.FindFirst<OffScreenIndicator>()!.Object;
        int close = 0;
        // The train leaves the picture above and below, and the squad drives to where its sign is.
        for (float time = 0; time < 40; time += 0.25f)
        {
            // Four seconds down and four up, five times over in the 40 seconds, so the squad nears
            // the signs at both ends.
            battle.Drive(time % 8 < 4 ? Key.S : Key.W, 0.25f);
            // Worked out anew after each drive, as the bar goes with the squad.
            var bar = OwnHealthPlace.BarOf(battle.Squad.Transform, camera);
            foreach (var sign in signs.GetAllBelow<Indicator>())
            {
                var text = ((UIRect)sign.Object.GetBelow<Label>()!.Transform).CanvasArea;
                Assert.False(text.Touches(bar), $"{text} lies on {bar}.");
                // Counts texts within 60 units of the bar. Without such near ones the test would
                // not show that signs make way.
                if (text.Touches(bar.Grown(60))) close++;
            }
        }
        Assert.True(close > 0, "No sign has come near.");
    }

    /// <summary>Begins a fight in which nobody is hurt.</summary>
    static BattleRun Enter(string field, out Camera camera, out float middle)
    {
        // The caller owns the battle and has to dispose it.
        var battle = new BattleRun(null, field);
        battle.HoldFire();
        battle.Protect();
        // Fire is held and the squad protected before this drive, so neither side can lose health
        // on the way in.
        battle.DriveIntoFight();
        camera = battle.World.Scenery.Cameras.Main!;
        middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.X;
        return battle;
    }
}
